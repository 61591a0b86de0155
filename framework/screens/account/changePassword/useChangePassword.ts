import { useLayoutEffect } from 'react';
import { actionsOf, useFields } from '@/framework/core/store/hooks';
import { useForm } from '@/framework/screens/shared/useForm';

export const useChangePassword = () => {
  const { initialState, sendPasswordForm } = actionsOf('password');
  // Before the first paint, which would show the success panel of the last visit.
  useLayoutEffect(() => void initialState(), [initialState]);

  const { pending, isSuccess, error } = useFields(({ password }) => ({
    pending: password.pending,
    isSuccess: password.isSuccess,
    error: password.error,
  }));
  const form = useForm({
    initial: { old_password: '', new_password1: '', new_password2: '' },
    rules: { old_password: 'password', new_password1: 'newPassword', new_password2: 'confirmPassword' },
    error,
    isDone: isSuccess,
    submit: (values) => sendPasswordForm(values),
  });

  return { form, pending, isSuccess };
};

export type ChangePasswordScreen = ReturnType<typeof useChangePassword>;
