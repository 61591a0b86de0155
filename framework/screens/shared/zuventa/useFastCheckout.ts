import { useNavigation } from '@react-navigation/core';
import { useEffect, useState } from 'react';
import { openFailureSnackBar } from '@/framework/core/actions/snackBar';
import { texts } from '@/framework/core/locale/language';
import { actionsOf, dispatch, storeState } from '@/framework/core/store/hooks';
import { sameShopper } from '@/framework/core/store/shopper';
import { hasSessionEnded } from '@/framework/screens/shared/hasSessionEnded';
import { useZuventa } from './useZuventa';

const PROVIDER_SLUG = 'zuventa';

/** One run at a time across all screens: they share the basket and the provider data. */
let isRunning = false;

/** For a payment page that was left. The shop knows one fast checkout at a time, so the next one takes its place by itself. */
export const cancelFastCheckout = () => {
  if (!isRunning && storeState().app.currentPage !== 'ZuventaCheckout') void actionsOf('checkout').cancelProvider();
};

/** For a failure whose reason shows nowhere yet. */
type TellFailure = (shopWords?: string) => void;

const currentProviders = () => storeState().checkout.providers;

/** The URL of the provider's payment page for the basket as it is. None if a step fails, or if Zuventa isn't offered. */
const requestPaymentUrl = async (tellFailure: TellFailure) => {
  const { providerIndexPage, providerSelectionPage } = actionsOf('checkout');
  // The shop's refusal shows under the button.
  const fail = () => void (currentProviders().error.non_field_errors || tellFailure());

  if (!(await providerIndexPage())) return fail();
  const provider = currentProviders().list.find(({ slug }) => slug === PROVIDER_SLUG);
  if (!provider) return undefined;
  return (await providerSelectionPage(provider)) ? currentProviders().redirect_url : fail();
};

/** On a broken connection the phone repeats a request by itself, and the shop then adds the product twice. */
const correctQuantity = async (pk: number, quantity: number) => {
  const line = storeState().basket.basket.products?.find((product) => product.pk === pk);
  return !line || line.quantity === quantity || actionsOf('basket').setQuantity(pk, quantity, line.basketItem);
};

/** Gives the former basket back if the product can't be added. */
const replaceBasket = async (product: { pk: number }, quantity: number, tellFailure: TellFailure, isHere: () => boolean) => {
  const { refreshBasket, cleanBasket, addToCart, restoreBasket } = actionsOf('basket');
  // An order that emptied the basket unseen must show before this empties it too.
  if (!(await refreshBasket())) {
    tellFailure();
    return false;
  }
  // Whoever has left by now may have added another product, which this would remove.
  if (!isHere()) return false;
  const former = storeState().basket.basket;
  const isSameShopper = sameShopper();
  const isCleaned = await cleanBasket({ checkoutProvider: true });
  const isAdded = isCleaned && (await addToCart(product, quantity, { modal: false, checkoutProvider: true }));
  if (isAdded && (await correctQuantity(product.pk, quantity))) return true;
  if (!isSameShopper()) return false;

  const shopWords = storeState().basket.error.apiError?.nonFieldMessage;
  if (!(await restoreBasket(former, product.pk))) dispatch(openFailureSnackBar());
  // Only a refused add has opened a dialog.
  else if (!isCleaned || isAdded) tellFailure(shopWords);
  return false;
};

/** The way from a screen to the provider's payment page. Call it once per screen, above all of its payment buttons. */
export const useFastCheckout = (paymentPageTitle = texts().zuventa.ZUVENTA_PAYMENT_PAGE_TITLE) => {
  const navigation = useNavigation();
  const { isOffered } = useZuventa();
  const { providerReset, cancelProvider } = actionsOf('checkout');
  const [isBusy, setBusy] = useState(false);

  useEffect(
    () => () => {
      if (!isRunning) providerReset();
    },
    [providerReset],
  );

  /** A shopper who has left isn't told on another screen. */
  const tellFailure = (shopWords?: string) => {
    if (navigation.isFocused()) dispatch(openFailureSnackBar(shopWords));
  };

  const run = async (prepareBasket: () => Promise<boolean> | boolean) => {
    if (isRunning || !navigation.isFocused()) return;
    isRunning = true;
    setBusy(true);
    providerReset();
    try {
      // The shop would take a member whose session has ended for a new guest, with an empty basket.
      if (await hasSessionEnded()) {
        if (navigation.isFocused()) navigation.navigate('SignIn', { title: texts().signIn.PAGE_TITLE });
        return;
      }
      const url = (await prepareBasket()) && (await requestPaymentUrl(tellFailure));
      if (!navigation.isFocused()) {
        // The shopper has left: no payment page opens over another screen, and no refusal shows there.
        providerReset();
        if (url) void cancelProvider();
      } else if (url) navigation.navigate('ZuventaCheckout', { url, title: paymentPageTitle });
    } finally {
      isRunning = false;
      setBusy(false);
    }
  };

  return {
    isOffered,
    isBusy,
    payBasket: () => run(() => true),
    /** Buys this product alone: whatever the basket held is removed. */
    buyProduct: (product: { pk: number }, quantity = 1) =>
      run(() => replaceBasket(product, quantity, tellFailure, navigation.isFocused)),
  };
};

export type FastCheckout = ReturnType<typeof useFastCheckout>;
