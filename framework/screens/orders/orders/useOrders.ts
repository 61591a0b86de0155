import { useFocusEffect } from '@react-navigation/core';
import { useCallback } from 'react';
import { actionsOf, useFields } from '@/framework/core/store/hooks';
import { pagingOf } from '@/framework/screens/orders/shared/OrderListPage';

export const useOrders = () => {
  const { fetchOrders } = actionsOf('orders');
  useFocusEffect(useCallback(() => void fetchOrders('', 1), [fetchOrders]));

  const list = useFields(({ orders }) => ({ ...pagingOf(orders), orders: orders.orders }));
  return { ...list, handleEndReached: () => fetchOrders('_AS_INFINITE') };
};

export type OrdersScreen = ReturnType<typeof useOrders>;
