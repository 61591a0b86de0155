import { useCallback, useEffect, useState } from 'react';
import { shopUrl } from '@/framework/core/http/shopUrl';
import { texts } from '@/framework/core/locale/language';
import { signInBefore } from '@/framework/core/navigation/linkTo';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { actionsOf } from '@/framework/core/store/hooks';
import { useInterruption } from '@/framework/screens/buying/shared/useInterruption';
import { useOrderReport } from '@/framework/screens/buying/shared/useOrderReport';
import { hasSessionEnded } from '@/framework/screens/shared/hasSessionEnded';
import { useOwnRoute } from '@/framework/screens/shared/useOwnRoute';
import type { PageMessage, PageState } from '@/framework/ui/kit';
import { readPageMessage } from './pageMessage';

type Stage = 'preparing' | 'unreachable' | 'open';

/** Address, delivery and payment are the shop's own pages. The app only follows them until an order is placed. */
export const useWebCheckout = () => {
  const [stage, setStage] = useState<Stage>('preparing');
  const { replace } = useOwnRoute();
  const reportOrder = useOrderReport();
  const interruption = useInterruption();

  const prepare = useCallback(async () => {
    setStage('preparing');
    // The shop would show a member whose session has ended the empty basket of a new guest.
    const [isSignedOut, isReady] = await Promise.all([hasSessionEnded(), actionsOf('checkout').getIndexPage()]);
    if (isSignedOut) return replace(signInBefore({ name: 'Checkout', params: { title: texts().checkout.PAGE_TITLE } }));
    if (!isReady) return setStage('unreachable');
    actionsOf('webCheckout').webCheckoutOpened();
    setStage('open');
  }, [replace]);
  useEffect(() => void prepare(), [prepare]);

  const onMessage = (message: PageMessage) => {
    const { addShippingInfo, addPaymentInfo } = actionsOf('webCheckout');
    const { url, event, ecommerce } = readPageMessage(message);
    if (event === 'add_shipping_info') addShippingInfo(ecommerce);
    if (event === 'add_payment_info') addPaymentInfo(ecommerce);
    if (url) void reportOrder(url);
  };

  return {
    stage,
    prepare,
    interruption,
    pageUrl: shopUrl(ServiceContainer.get('integrationMaps').urls.CHECKOUT),
    onMessage,
    onNavigation: ({ url }: PageState) => void reportOrder(url),
  };
};

export type WebCheckoutScreen = ReturnType<typeof useWebCheckout>;
