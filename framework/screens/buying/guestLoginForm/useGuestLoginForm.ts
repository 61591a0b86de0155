import { useEffect } from 'react';
import { texts } from '@/framework/core/locale/language';
import { actionsOf, useFields } from '@/framework/core/store/hooks';
import { useForm } from '@/framework/screens/shared/useForm';
import { useOwnRoute } from '@/framework/screens/shared/useOwnRoute';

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
  const { isLogin, error } = useFields(({ checkout }) => ({ isLogin: checkout.guestLogin.isLogin, error: checkout.error }));

  useEffect(() => {
    if (isLogin) replace({ name: 'Checkout', params: { title: texts().checkout.PAGE_TITLE } });
  }, [isLogin, replace]);

  const form = useForm({
    initial: EMPTY_FORM,
    rules: RULES,
    apiErrorKeys: { user_email: 'userEmail' },
    error,
    isDone: isLogin,
    prepare: (values) => ({ ...values, user_email: values.user_email.trim() }),
    submit: actionsOf('checkout').guestLogin,
  });

  return { form, close };
};

export type GuestLoginFormScreen = ReturnType<typeof useGuestLoginForm>;
