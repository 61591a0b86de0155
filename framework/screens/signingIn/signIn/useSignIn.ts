import { useEffect, useEffectEvent, useRef } from 'react';
import { useFields } from '@/framework/core/store/hooks';
import type { ScreenProps } from '@/framework/screens/shared/ScreenFactory';
import { useOwnRoute } from '@/framework/screens/shared/useOwnRoute';
import { useSignInForm } from '@/framework/screens/signingIn/shared/useSignInForm';

export const useSignIn = ({ route }: ScreenProps<'SignIn'>) => {
  const signInForm = useSignInForm();
  const { close, replace } = useOwnRoute();
  const { showsOrder } = useFields(({ app }) => ({ showsOrder: app.currentPage === 'CheckoutSuccess' }));

  const leave = useEffectEvent(() => {
    const redirectPage = route.params?.redirectPage;
    if (redirectPage) replace(redirectPage);
    else if (!showsOrder) close();
  });

  const { shopper } = signInForm;
  const formerShopper = useRef(shopper);
  useEffect(() => {
    if (shopper !== undefined && shopper !== formerShopper.current) leave();
    formerShopper.current = shopper;
  }, [shopper]);

  return signInForm;
};

export type SignInScreen = ReturnType<typeof useSignIn>;
