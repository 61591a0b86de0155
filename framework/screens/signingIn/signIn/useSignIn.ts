import { useFields } from '@/framework/core/store/hooks';
import type { ScreenProps } from '@/framework/screens/shared/ScreenFactory';
import { useOwnRoute } from '@/framework/screens/shared/useOwnRoute';
import { useOnSignIn } from '@/framework/screens/signingIn/shared/useOnSignIn';
import { useSignInForm } from '@/framework/screens/signingIn/shared/useSignInForm';
import { useFastSignIn } from './useFastSignIn';

export const useSignIn = ({ route }: ScreenProps<'SignIn'>) => {
  const signInForm = useSignInForm();
  const fastSignIn = useFastSignIn();
  const { close, replace } = useOwnRoute();
  const { showsOrder } = useFields(({ app }) => ({ showsOrder: app.currentPage === 'CheckoutSuccess' }));

  useOnSignIn(() => {
    const redirectPage = route.params?.redirectPage;
    if (redirectPage) replace(redirectPage);
    else if (!showsOrder) close();
  });

  return { ...signInForm, fastSignIn };
};

export type SignInScreen = ReturnType<typeof useSignIn>;
