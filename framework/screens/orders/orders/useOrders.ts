import { useEffect } from 'react';
import { actionsOf, useFields } from '@/framework/core/store/hooks';
import { usePages } from '@/framework/screens/shared/usePages';

export const useOrders = () => {
  const { fetchOrders } = actionsOf('orders');
  const load = () => void fetchOrders('', 1);
  useEffect(load, [fetchOrders]);

  return {
    ...useFields(({ orders }) => ({ orders: orders.orders })),
    ...usePages({ name: 'orders', slice: ({ orders }) => orders, loadsOnReturn: true, load }),
    handleEndReached: () => fetchOrders('_AS_INFINITE'),
  };
};

export type OrdersScreen = ReturnType<typeof useOrders>;
