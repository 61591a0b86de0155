import { useLayoutEffect } from 'react';
import { actionsOf, useFields } from '@/framework/core/store/hooks';
import { useForm } from '@/framework/screens/shared/useForm';

export const useForgotPassword = () => {
  const { passwordInitialState, setPasswordForm } = actionsOf('auth');
  // Before the first picture, which would show the confirmation of an earlier request.
  useLayoutEffect(() => void passwordInitialState(), [passwordInitialState]);

  const { pending, isSuccess, error } = useFields(({ auth }) => ({
    pending: auth.forgotPasswordPending,
    isSuccess: auth.forgotPasswordSuccess,
    error: auth.forgotPasswordError,
  }));
  const form = useForm({
    initial: { email: '' },
    error,
    isDone: isSuccess,
    submit: ({ email }) => setPasswordForm({ email: email.trim() }),
  });

  return { form, pending, isSuccess };
};

export type ForgotPasswordScreen = ReturnType<typeof useForgotPassword>;
