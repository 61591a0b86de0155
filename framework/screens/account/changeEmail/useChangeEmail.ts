import { useLayoutEffect } from 'react';
import { actionsOf, useFields } from '@/framework/core/store/hooks';
import { useForm } from '@/framework/screens/shared/useForm';
import { useLoadAgain } from '@/framework/screens/shared/useLoadAgain';

export const useChangeEmail = () => {
  const { initialState, sendEmailForm } = actionsOf('email');
  const { fetchProfile } = actionsOf('profile');
  // Before the first paint, which would show the success panel of the last visit.
  useLayoutEffect(() => {
    initialState();
    void fetchProfile();
  }, [initialState, fetchProfile]);

  const { error, isProfileLoading, ...fields } = useFields(({ email, profile }) => ({
    isProfileLoading: profile.pending,
    pending: email.pending,
    isSuccess: email.isSuccess,
    error: email.error,
    currentEmail: profile.profile.email,
  }));
  useLoadAgain({ hasData: fields.currentEmail !== undefined, isLoading: isProfileLoading, load: fetchProfile });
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
