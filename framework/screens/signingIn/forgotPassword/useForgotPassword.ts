import { useLayoutEffect, useState } from 'react';
import { NavigationService } from '@/framework/core/navigation/service';
import { actionsOf, useFields } from '@/framework/core/store/hooks';
import { useFormRequest } from '@/framework/screens/shared/useFormRequest';
import { hasMessages } from '@/framework/ui/kit';

export const useForgotPassword = () => {
  const { passwordInitialState, setPasswordForm } = actionsOf('auth');
  // Before the first picture, which would show the confirmation of an earlier request.
  useLayoutEffect(() => void passwordInitialState(), [passwordInitialState]);

  const [email, setEmail] = useState('');
  const { pending, isSuccess, validation, apiError } = useFields(({ auth }) => ({
    pending: auth.forgotPasswordPending,
    isSuccess: auth.forgotPasswordSuccess,
    validation: auth.forgotPasswordError.validation,
    apiError: auth.forgotPasswordError.apiError,
  }));

  const emailMessages = [validation?.email, apiError?.email];
  const { send, failure } = useFormRequest(
    () => setPasswordForm({ email: email.trim() }),
    isSuccess || hasMessages([...emailMessages, apiError?.non_field_errors]),
  );

  return {
    email,
    setEmail,
    pending,
    isSuccess,
    messages: { email: emailMessages, form: [apiError?.non_field_errors, failure] },
    handleFormSubmit: send,
    goHome: () => NavigationService.navigationReset([{ name: 'App' }]),
  };
};

export type ForgotPasswordScreen = ReturnType<typeof useForgotPassword>;
