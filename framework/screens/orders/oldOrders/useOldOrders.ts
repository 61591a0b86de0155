import { useEffect } from 'react';
import { actionsOf, useFields } from '@/framework/core/store/hooks';
import { usePages } from '@/framework/screens/shared/usePages';

export const useOldOrders = () => {
  const { fetchOldOrders } = actionsOf('oldOrders');
  const load = () => void fetchOldOrders('', 1);
  useEffect(load, [fetchOldOrders]);

  return {
    ...useFields(({ oldOrders }) => ({ orders: oldOrders.oldOrders })),
    ...usePages({ name: 'oldOrders', slice: ({ oldOrders }) => oldOrders, load }),
    handleEndReached: () => fetchOldOrders('_AS_INFINITE_OLD_ORDERS'),
  };
};

export type OldOrdersScreen = ReturnType<typeof useOldOrders>;
