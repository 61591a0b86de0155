import { useNavigation } from '@react-navigation/core';
import { useEffect, useState } from 'react';
import { texts } from '@/framework/core/locale/language';
import { actionsOf, storeState } from '@/framework/core/store/hooks';
import { useZuventa } from './useZuventa';

const PROVIDER_SLUG = 'zuventa';

/** One run at a time across all screens: they share the basket and the provider data. */
let isRunning = false;

const currentProviders = () => storeState().checkout.providers;

/** The URL of the provider's payment page for the basket as it is, or nothing if a step fails. */
const requestPaymentUrl = async () => {
  const { providerIndexPage, providerSelectionPage } = actionsOf('checkout');
  if (!(await providerIndexPage())) return undefined;
  const provider = currentProviders().list.find(({ slug }) => slug === PROVIDER_SLUG);
  return provider && (await providerSelectionPage(provider)) ? currentProviders().redirect_url : undefined;
};

const replaceBasket = async (product: { pk: number }, quantity: number) => {
  const { cleanBasket, addToCart } = actionsOf('basket');
  return (
    (await cleanBasket({ checkoutProvider: true })) && addToCart(product, quantity, { modal: false, checkoutProvider: true })
  );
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

  const run = async (prepareBasket: () => Promise<boolean> | boolean) => {
    if (isRunning || !navigation.isFocused()) return;
    isRunning = true;
    setBusy(true);
    providerReset();
    try {
      const url = (await prepareBasket()) && (await requestPaymentUrl());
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
    buyProduct: (product: { pk: number }, quantity = 1) => run(() => replaceBasket(product, quantity)),
  };
};

export type FastCheckout = ReturnType<typeof useFastCheckout>;
