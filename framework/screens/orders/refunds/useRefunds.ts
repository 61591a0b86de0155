import { useEffect } from 'react';
import { actionsOf, useFields } from '@/framework/core/store/hooks';
import { pagingOf } from '@/framework/screens/orders/shared/OrderListPage';

export const useRefunds = () => {
  const { fetchRefunds } = actionsOf('orders');
  useEffect(() => void fetchRefunds('', 1), [fetchRefunds]);

  const list = useFields(({ orders }) => ({ ...pagingOf(orders), orders: orders.orders }));
  return { ...list, handleEndReached: () => fetchRefunds('_AS_INFINITE_REFUND') };
};

export type RefundsScreen = ReturnType<typeof useRefunds>;
