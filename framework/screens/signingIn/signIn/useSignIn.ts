import { CommonActions, useNavigation } from '@react-navigation/core';
import { useFields } from '@/framework/core/store/hooks';
import type { ScreenProps } from '@/framework/screens/shared/ScreenFactory';
import { useOwnRoute } from '@/framework/screens/shared/useOwnRoute';
import { useOnSignIn } from '@/framework/screens/signingIn/shared/useOnSignIn';
import { useSignInForm } from '@/framework/screens/signingIn/shared/useSignInForm';
import { useFastSignIn } from './useFastSignIn';

export const useSignIn = ({ route }: ScreenProps<'SignIn'>) => {
  const signInForm = useSignInForm();
  const fastSignIn = useFastSignIn();
  const navigation = useNavigation();
  const { close, replace } = useOwnRoute();
  const { showsOrder } = useFields(({ app }) => ({ showsOrder: app.currentPage === 'CheckoutSuccess' }));

  useOnSignIn((shopper) => {
    const { redirectPage, redirectOwner = shopper } = route.params ?? {};
    // In this page's place the tabs would stand twice.
    if (redirectPage?.name === 'HomePage') navigation.dispatch(CommonActions.navigate('HomePage', redirectPage.params));
    else if (redirectPage && redirectOwner === shopper) replace(redirectPage);
    else if (!showsOrder) close();
  });

  return { ...signInForm, fastSignIn };
};

export type SignInScreen = ReturnType<typeof useSignIn>;
