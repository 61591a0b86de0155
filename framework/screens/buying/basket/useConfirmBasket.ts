import { useNavigation } from '@react-navigation/core';
import { useEffect, useRef, useState } from 'react';
import { openFailureSnackBar } from '@/framework/core/actions/snackBar';
import { texts } from '@/framework/core/locale/language';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { actionsOf, dispatch, storeState } from '@/framework/core/store/hooks';
import { shopperOf } from '@/framework/core/store/shopper';
import { useOneAtATime } from '@/framework/screens/shared/useOneAtATime';

const isGuest = () => shopperOf(storeState()) === undefined;

/**
 * The gate to the checkout. Whether a guest may buy comes with the checkout's state, so a guest's press waits for that, and
 * asks again if its first request has failed.
 */
export const useConfirmBasket = () => {
  const navigation = useNavigation();
  const [isConfirming, setConfirming] = useState(false);
  const checkoutRequest = useRef<Promise<boolean>>(undefined);
  useEffect(() => {
    checkoutRequest.current = actionsOf('checkout').fetchCheckout();
  }, []);

  const knowsCheckout = async () => {
    if (storeState().checkout.indexPage.canGuestPurchase !== undefined) return true;
    setConfirming(true);
    const isKnown = (await checkoutRequest.current) || (await actionsOf('checkout').fetchCheckout());
    setConfirming(false);
    return isKnown;
  };

  const confirmBasket = useOneAtATime(async () => {
    const isKnown = !isGuest() || (await knowsCheckout());
    if (!navigation.isFocused()) return;
    const { checkout, signIn } = texts();
    const { canGuestPurchase } = storeState().checkout.indexPage;
    const offersGuest = canGuestPurchase && ServiceContainer.get('themeConfig').appSettings.HAS_CHECKOUT_GUEST_LOGIN;
    if (!isGuest()) navigation.navigate('Checkout', { title: checkout.PAGE_TITLE });
    else if (isKnown) navigation.navigate(offersGuest ? 'GuestLogin' : 'SignIn', { title: signIn.PAGE_TITLE });
    else dispatch(openFailureSnackBar());
  });

  return { confirmBasket, isConfirming };
};
