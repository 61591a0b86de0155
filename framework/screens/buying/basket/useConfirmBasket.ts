import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { texts } from '@/framework/core/locale/language';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { actionsOf, storeState } from '@/framework/core/store/hooks';
import { useOneAtATime } from '@/framework/screens/shared/useOneAtATime';

const readGate = () => {
  const { auth, checkout } = storeState();
  return { isLogin: Boolean(auth.auth.user), canGuestPurchase: checkout.indexPage.canGuestPurchase };
};

/** The gate to the checkout. Whether a guest may buy comes with the checkout's state, so a guest's press waits for that. */
export const useConfirmBasket = () => {
  const navigation = useNavigation();
  const [isConfirming, setConfirming] = useState(false);
  const checkoutRequest = useRef<Promise<unknown>>(undefined);
  useEffect(() => {
    checkoutRequest.current = actionsOf('checkout').fetchCheckout();
  }, []);

  const confirmBasket = useOneAtATime(async () => {
    const atPress = readGate();
    if (!atPress.isLogin && atPress.canGuestPurchase === undefined) {
      setConfirming(true);
      await checkoutRequest.current;
      setConfirming(false);
      if (!navigation.isFocused()) return;
    }
    const { isLogin, canGuestPurchase } = readGate();
    const { checkout, signIn } = texts();
    const offersGuest = canGuestPurchase && ServiceContainer.get('themeConfig').appSettings.HAS_CHECKOUT_GUEST_LOGIN;
    if (isLogin) navigation.navigate('Checkout', { title: checkout.PAGE_TITLE });
    else navigation.navigate(offersGuest ? 'GuestLogin' : 'SignIn', { title: signIn.PAGE_TITLE });
  });

  return { confirmBasket, isConfirming };
};
