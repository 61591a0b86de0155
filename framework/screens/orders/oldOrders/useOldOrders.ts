import { useEffect } from 'react';
import { actionsOf, useFields } from '@/framework/core/store/hooks';
import { pagingOf } from '@/framework/screens/orders/shared/OrderListPage';

export const useOldOrders = () => {
  const { fetchOldOrders } = actionsOf('oldOrders');
  useEffect(() => void fetchOldOrders('', 1), [fetchOldOrders]);

  const list = useFields(({ oldOrders }) => ({ ...pagingOf(oldOrders), orders: oldOrders.oldOrders }));
  return { ...list, handleEndReached: () => fetchOldOrders('_AS_INFINITE_OLD_ORDERS') };
};

export type OldOrdersScreen = ReturnType<typeof useOldOrders>;
