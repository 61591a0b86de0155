import { useNavigation } from '@react-navigation/core';
import { texts } from '@/framework/core/locale/language';
import { actionsOf, useFields } from '@/framework/core/store/hooks';
import { useForm } from '@/framework/screens/shared/useForm';
import { useOwnRoute } from '@/framework/screens/shared/useOwnRoute';
import { useShopper } from '@/framework/screens/shared/useShopper';

/** Signing in by password. Where it leads is up to the screen, which watches `shopper`. */
export const useSignInForm = () => {
  const navigation = useNavigation();
  const { close } = useOwnRoute();
  const shopper = useShopper();
  const { pending, error } = useFields(({ auth }) => ({ pending: auth.pending, error: auth.error }));
  const form = useForm({
    initial: { email: '', password: '' },
    error,
    isDone: pending || shopper !== undefined,
    // A phone's keyboard puts a blank behind the address that it suggests.
    submit: ({ email, password }) => actionsOf('auth').login(email.trim(), password),
  });

  return {
    form,
    shopper,
    pending,
    close,
    openSignUp: () => navigation.navigate('SignUp', { title: texts().signUp.PAGE_TITLE }),
    openForgotPassword: () => navigation.navigate('ForgotPassword', { title: texts().forgotPassword.PAGE_TITLE }),
  };
};

export type SignInForm = ReturnType<typeof useSignInForm>;
