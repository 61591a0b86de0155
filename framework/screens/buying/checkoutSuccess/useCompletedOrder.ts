import { useCallback, useEffect, useState } from 'react';
import { actionsOf, useFields } from '@/framework/core/store/hooks';

/** The order behind this address, and never the one that the slice still holds from an earlier purchase. */
export const useCompletedOrder = (url: string) => {
  const [outcome, setOutcome] = useState<'pending' | 'loaded' | 'failed'>('pending');
  const { order, status } = useFields(({ webCheckout: { sucess } }) => ({
    order: sucess.order.order,
    status: sucess.error.response?.status,
  }));

  const load = useCallback(async () => {
    const { getCheckoutCompleted, handleFirstPurchase } = actionsOf('webCheckout');
    setOutcome('pending');
    const listing = actionsOf('orders').fetchOrders('', 1);
    const isLoaded = await getCheckoutCompleted(url);
    setOutcome(isLoaded ? 'loaded' : 'failed');
    if (isLoaded && (await listing)) handleFirstPurchase();
  }, [url]);
  useEffect(() => void load(), [load]);

  // What kept the order away has kept the emptied basket away too: ask again with the next try, or on the way out.
  useEffect(() => (outcome === 'failed' ? () => void actionsOf('basket').refreshBasket() : undefined), [outcome]);

  return {
    pending: outcome === 'pending',
    order: outcome === 'loaded' ? order : undefined,
    /** The shop knows no such order. Any page can lead the web view to an address that only looks like one's. */
    isDenied: outcome === 'failed' && status === 404,
    load,
  };
};
