import { CommonActions, type NavigationState, useFocusEffect, useNavigation } from '@react-navigation/core';
import { useCallback, useEffect, useEffectEvent, useRef } from 'react';
import { completedOrderUrl } from '@/framework/containers/webCheckout';
import { newest } from '@/framework/core/newest';
import { cookieJar } from '@/framework/core/platform/cookieJar';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { actionsOf } from '@/framework/core/store/hooks';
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

/** Only the payment page that was in front last watches for a lost order: each makes the check stale that an earlier one holds. */
const trackPayment = newest();

/**
 * Call `reportOrder` with every URL that a payment page reaches. The shop's page for a completed order opens
 * the confirmation: once, although it is told by the page's message, by its URL, and often twice by each.
 * `onUnpaid` is called once the page has closed, if the shop still holds the basket then.
 */
export const useOrderReport = (onUnpaid?: () => void) => {
  const navigation = useNavigation();
  const hasReported = useRef(false);
  const isLatest = useRef<() => boolean>(() => true);

  useFocusEffect(
    useCallback(() => {
      isLatest.current = trackPayment();
    }, []),
  );
  const leave = useEffectEvent(() => {
    // A covered page also closes with the purchase that was completed above it.
    if (!hasReported.current && isLatest.current()) void watchForOrder(isLatest.current, onUnpaid);
  });
  useEffect(() => () => leave(), []);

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
