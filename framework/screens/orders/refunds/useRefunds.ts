import { useEffect } from 'react';
import { actionsOf, useFields } from '@/framework/core/store/hooks';
import { usePages } from '@/framework/screens/shared/usePages';

export const useRefunds = () => {
  const { fetchRefunds } = actionsOf('orders');
  const load = () => void fetchRefunds('', 1);
  useEffect(load, [fetchRefunds]);

  return {
    ...useFields(({ orders }) => ({ orders: orders.orders })),
    ...usePages({ name: 'refunds', slice: ({ orders }) => orders, load }),
    handleEndReached: () => fetchRefunds('_AS_INFINITE_REFUND'),
  };
};

export type RefundsScreen = ReturnType<typeof useRefunds>;
