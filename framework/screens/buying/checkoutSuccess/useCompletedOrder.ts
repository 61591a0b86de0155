import { useCallback, useEffect, useState } from 'react';
import { actionsOf, storeState, useFields } from '@/framework/core/store/hooks';

/** An order empties the basket, so one that still has pieces has probably missed the fetch that followed the order. */
const refreshFilledBasket = () => {
  if (storeState().basket.basket.totalQuantity) void actionsOf('basket').refreshBasket();
};

/** The order behind this address, and never the one that the slice still holds from an earlier purchase. */
export const useCompletedOrder = (url: string) => {
  const [outcome, setOutcome] = useState<'pending' | 'loaded' | 'failed'>('pending');
  const { order } = useFields(({ webCheckout }) => ({ order: webCheckout.sucess.order.order }));

  const load = useCallback(async () => {
    const { getCheckoutCompleted, handleFirstPurchase } = actionsOf('webCheckout');
    setOutcome('pending');
    const listing = actionsOf('orders').fetchOrders('', 1);
    const isLoaded = await getCheckoutCompleted(url);
    setOutcome(isLoaded ? 'loaded' : 'failed');
    if (isLoaded && (await listing)) handleFirstPurchase();
  }, [url]);
  useEffect(() => void load(), [load]);

  useEffect(() => refreshFilledBasket, []);

  return {
    pending: outcome === 'pending',
    order: outcome === 'loaded' ? order : undefined,
    load,
  };
};
