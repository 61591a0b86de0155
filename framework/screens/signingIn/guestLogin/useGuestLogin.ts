import { useEffect } from 'react';
import { texts } from '@/framework/core/locale/language';
import { actionsOf } from '@/framework/core/store/hooks';
import { useOwnRoute } from '@/framework/screens/shared/useOwnRoute';
import { useSignInForm } from '@/framework/screens/signingIn/shared/useSignInForm';

/** Both ways on take this screen's place, so that the way back from the checkout leads to the basket. */
export const useGuestLogin = () => {
  const signInForm = useSignInForm();
  const { replace } = useOwnRoute();

  // The guest of an earlier purchase would be waved through the form.
  useEffect(() => void actionsOf('checkout').initialState(), []);

  const isSignedIn = signInForm.shopper !== undefined;
  useEffect(() => {
    if (isSignedIn) replace({ name: 'Checkout', params: { title: texts().checkout.PAGE_TITLE, safelyTranslation: true } });
  }, [isSignedIn, replace]);

  return {
    ...signInForm,
    continueAsGuest: () => replace({ name: 'GuestLoginForm', params: { title: texts().checkoutGuestLogin.PAGE_TITLE } }),
  };
};

export type GuestLoginScreen = ReturnType<typeof useGuestLogin>;
