import { CommonActions, type NavigationState, useNavigation } from '@react-navigation/core';
import { useEffect, useRef } from 'react';
import { completedOrderUrl } from '@/framework/containers/webCheckout';
import { cookieJar } from '@/framework/core/platform/cookieJar';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { actionsOf, storeState } from '@/framework/core/store/hooks';
import { watchForOrder } from './watchForOrder';

/** The pages of a web-hosted shop keep their session on another host, and only that session may read the order. */
const takeOverSession = () => {
  const { SHOP_URL, BASE_URL } = ServiceContainer.get('integrationMaps').urls;
  // The order is placed either way, so the shopper must hear of it.
  return cookieJar.copy('osessionid', SHOP_URL, BASE_URL).catch(() => {});
};

/**
 * Leaves nothing below the confirmation but the tabs: the purchase is over. The payment page's web view must unmount too,
 * since on iOS it keeps writing its cookies back, over the session of a guest who signs up.
 */
const replacePurchase = (url: string) => (state: NavigationState) => {
  // An earlier purchase's confirmation keeps its key: its unmount would lead home.
  const held = state.routes.find(({ name }) => name === 'CheckoutSuccess');
  const routes = [...state.routes.slice(0, 1), { ...held, name: 'CheckoutSuccess', params: { url } }];
  // The whole state, since a partial one gets a new key, and the way home is open only from the stack that it knows.
  return CommonActions.reset({ ...state, index: routes.length - 1, routes });
};

/**
 * Call `reportOrder` with every URL that a payment page reaches. The shop's page for a completed order opens
 * the confirmation: once, although it is told by the page's message, by its URL, and often twice by each.
 * When the page has closed, the basket is watched for an order that wasn't reported, and an unpaid fast checkout is cancelled.
 */
export const useOrderReport = ({ isFast = false } = {}) => {
  const navigation = useNavigation();
  const hasReported = useRef(false);

  useEffect(() => {
    const { url: lastOrder } = storeState().webCheckout;
    return () => void watchForOrder(lastOrder, isFast);
  }, [isFast]);

  const reportOrder = async (pageUrl: string) => {
    const url = completedOrderUrl(pageUrl);
    if (!url || hasReported.current) return;
    hasReported.current = true;

    const { webHosted } = ServiceContainer.get('projectConfig').webEnv;
    if (webHosted) await takeOverSession();
    actionsOf('webCheckout').checkoutSuccess(pageUrl, webHosted);
    navigation.dispatch(replacePurchase(url));
  };

  return reportOrder;
};
