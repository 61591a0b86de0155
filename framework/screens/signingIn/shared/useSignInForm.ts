import { useNavigation } from '@react-navigation/core';
import { useState } from 'react';
import { texts } from '@/framework/core/locale/language';
import { actionsOf, useFields } from '@/framework/core/store/hooks';
import { useFormRequest } from '@/framework/screens/shared/useFormRequest';
import { useOwnRoute } from '@/framework/screens/shared/useOwnRoute';
import { hasMessages } from '@/framework/ui/kit';

/** Signing in by password. Where it leads is up to the screen, which watches `shopper`. */
export const useSignInForm = () => {
  const navigation = useNavigation();
  const { close } = useOwnRoute();
  const [form, setForm] = useState({ email: '', password: '' });
  const { shopper, pending, validation, refusal } = useFields(({ auth }) => ({
    shopper: auth.auth.user ? auth.auth.user.pk : undefined,
    pending: auth.pending,
    validation: auth.error.validation,
    refusal: auth.error.apiError?.non_field_errors,
  }));

  const { send, failure } = useFormRequest(
    // A phone's keyboard puts a blank behind the address that it suggests.
    () => actionsOf('auth').login(form.email.trim(), form.password),
    pending || shopper !== undefined || hasMessages([validation?.email, validation?.password, refusal]),
  );

  return {
    form,
    shopper,
    pending,
    messages: { email: [validation?.email], password: [validation?.password], form: [refusal, failure] },
    handleOnChange: (field: keyof typeof form, value: string) => setForm((held) => ({ ...held, [field]: value })),
    handleLogin: send,
    close,
    openSignUp: () => navigation.navigate('SignUp', { title: texts().signUp.PAGE_TITLE }),
    openForgotPassword: () => navigation.navigate('ForgotPassword', { title: texts().forgotPassword.PAGE_TITLE }),
  };
};

export type SignInForm = ReturnType<typeof useSignInForm>;
