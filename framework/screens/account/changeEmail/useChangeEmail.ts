import { useLayoutEffect } from 'react';
import { actionsOf, useFields } from '@/framework/core/store/hooks';
import { useForm } from '@/framework/screens/shared/useForm';

export const useChangeEmail = () => {
  const { initialState, sendEmailForm } = actionsOf('email');
  // Before the first paint, which would show the success panel of the last visit.
  useLayoutEffect(() => {
    initialState();
    void actionsOf('profile').fetchProfile();
  }, [initialState]);

  const { error, ...fields } = useFields(({ email, profile }) => ({
    pending: email.pending,
    isSuccess: email.isSuccess,
    error: email.error,
    currentEmail: profile.profile.email,
  }));
  const form = useForm({
    initial: { email: '', repeat_email: '', password: '' },
    rules: { email: 'email', repeat_email: 'repeatEmail', password: 'password' },
    error,
    isDone: fields.isSuccess,
    // A phone's keyboard puts a blank behind the address that it suggests.
    prepare: (values) => ({ ...values, email: values.email.trim(), repeat_email: values.repeat_email.trim() }),
    submit: (values) => sendEmailForm(values),
  });

  return { ...fields, form };
};

export type ChangeEmailScreen = ReturnType<typeof useChangeEmail>;
