import { useEffect, useState } from 'react';
import { texts } from '@/framework/core/locale/language';
import { actionsOf, useFields } from '@/framework/core/store/hooks';
import { formValidation } from '@/framework/core/validation';
import { useFormRequest } from '@/framework/screens/shared/useFormRequest';
import { useOwnRoute } from '@/framework/screens/shared/useOwnRoute';
import { hasMessages } from '@/framework/ui/kit';

export interface GuestCheckoutForm {
  user_email: string;
  /** Both consents are given. */
  confirm: boolean;
  /** Digits only. */
  phone: string;
}

const EMPTY_FORM: GuestCheckoutForm = { user_email: '', confirm: false, phone: '' };
const RULES = { user_email: 'email', confirm: 'confirm', phone: 'phone' };

export const useGuestLoginForm = () => {
  const { close, replace } = useOwnRoute();
  const [form, setForm] = useState(EMPTY_FORM);
  const { isLogin, validation, apiError } = useFields(({ checkout }) => ({
    isLogin: checkout.guestLogin.isLogin,
    validation: checkout.error.validation,
    apiError: checkout.error.apiError,
  }));

  useEffect(() => {
    if (isLogin) replace({ name: 'Checkout', params: { title: texts().checkout.PAGE_TITLE } });
  }, [isLogin, replace]);

  const messages = {
    phone: [validation?.phone, apiError?.phone],
    email: [validation?.email, apiError?.userEmail],
    confirm: [validation?.confirm, apiError?.confirm],
    form: [apiError?.non_field_errors],
  };

  const { send, failure } = useFormRequest(() => {
    const details = { ...form, user_email: form.user_email.trim() };
    return actionsOf('checkout').guestLogin(details, formValidation(details, RULES));
  }, isLogin || Object.values(messages).some(hasMessages));

  return {
    form,
    messages: { ...messages, form: [...messages.form, failure] },
    handleOnChange: <Field extends keyof GuestCheckoutForm>(field: Field, value: GuestCheckoutForm[Field]) =>
      setForm((held) => ({ ...held, [field]: value })),
    send,
    close,
  };
};

export type GuestLoginFormScreen = ReturnType<typeof useGuestLoginForm>;
