import { useCallback, useEffect, useState } from 'react';
import { shopUrl } from '@/framework/core/http/shopUrl';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { actionsOf } from '@/framework/core/store/hooks';
import { isStillUnpaid } from '@/framework/screens/buying/shared/isStillUnpaid';
import { useOrderReport } from '@/framework/screens/buying/shared/useOrderReport';
import type { PageMessage, PageState } from '@/framework/ui/kit';
import { readPageMessage } from './pageMessage';

/** "unreachable": the checkout never opened. "interrupted": one of its pages didn't arrive, perhaps the response to a payment. */
type Stage = 'preparing' | 'unreachable' | 'open' | 'interrupted';

/** Address, delivery and payment are the shop's own pages. The app only follows them until an order is placed. */
export const useWebCheckout = () => {
  const [stage, setStage] = useState<Stage>('preparing');
  const { reportOrder, isReported } = useOrderReport();

  const prepare = useCallback(async () => {
    setStage('preparing');
    if (!(await actionsOf('checkout').getIndexPage())) return setStage('unreachable');
    actionsOf('webCheckout').webCheckoutOpened();
    setStage('open');
  }, []);
  useEffect(() => void prepare(), [prepare]);

  /** Reopens the checkout where it stands; nothing is sent again. */
  const resume = async () => {
    setStage('preparing');
    setStage((await isStillUnpaid()) ? 'open' : 'interrupted');
  };

  const onMessage = (message: PageMessage) => {
    const { addShippingInfo, addPaymentInfo } = actionsOf('webCheckout');
    const { url, event, ecommerce } = readPageMessage(message);
    if (event === 'add_shipping_info') addShippingInfo(ecommerce);
    if (event === 'add_payment_info') addPaymentInfo(ecommerce);
    if (url) void reportOrder(url);
  };

  return {
    stage,
    isReported,
    pageUrl: shopUrl(ServiceContainer.get('integrationMaps').urls.CHECKOUT),
    onMessage,
    onNavigation: ({ url }: PageState) => void reportOrder(url),
    onPageError: () => setStage('interrupted'),
    prepare,
    resume,
  };
};

export type WebCheckoutScreen = ReturnType<typeof useWebCheckout>;
