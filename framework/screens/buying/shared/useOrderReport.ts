import { useNavigation } from '@react-navigation/core';
import { useEffect, useRef, useState } from 'react';
import { completedOrderUrl } from '@/framework/containers/webCheckout';
import { cookieJar } from '@/framework/core/platform/cookieJar';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { actionsOf } from '@/framework/core/store/hooks';

/** The pages of a web-hosted shop keep their session on another host, and only that session may read the order. */
const takeOverSession = () => {
  const { SHOP_URL, BASE_URL } = ServiceContainer.get('integrationMaps').urls;
  // The order is placed either way, so the shopper must hear of it.
  return cookieJar.copy('osessionid', SHOP_URL, BASE_URL).catch(() => {});
};

/**
 * Call `reportOrder` with every URL that a payment page reaches. The shop's page for a completed order opens
 * the confirmation: once, although it is told by the page's message, by its URL, and often twice by each.
 */
export const useOrderReport = () => {
  const navigation = useNavigation();
  const hasReported = useRef(false);
  const [isReported, setReported] = useState(false);

  // A payment whose response was lost, or wasn't waited for, has emptied the basket that the shopper comes back to.
  useEffect(
    () => () => {
      if (!hasReported.current) void actionsOf('basket').refreshBasket();
    },
    [],
  );

  const reportOrder = async (pageUrl: string) => {
    const url = completedOrderUrl(pageUrl);
    if (!url || hasReported.current) return;
    hasReported.current = true;

    const { webHosted } = ServiceContainer.get('projectConfig').webEnv;
    if (webHosted) await takeOverSession();
    actionsOf('webCheckout').checkoutSuccess(pageUrl, webHosted);
    navigation.navigate('CheckoutSuccess', { url });
    setReported(true);
  };

  return {
    reportOrder,
    /** True from the moment the order is seen, for code that runs before the next render. */
    hasReported,
    /** Unmount the web view then: on iOS it keeps writing its cookies back, over the session of a guest who signs up. */
    isReported,
  };
};
