import { useEffect } from 'react';
import { actionsOf, useFields } from '@/framework/core/store/hooks';
import { orderWithId } from '@/framework/screens/orders/shared/orderWithId';
import type { ScreenProps } from '@/framework/screens/shared/ScreenFactory';
import { useLoadAgain } from '@/framework/screens/shared/useLoadAgain';

export const useOldOrderDetail = ({ route }: ScreenProps<'OldOrderDetail'>) => {
  const { orderId } = route.params;
  const load = () => void actionsOf('oldOrders').fetchOldOrderDetail(orderId);
  useEffect(load, [orderId]);

  const { order, isLoading } = useFields(({ oldOrders }) => ({
    order: orderWithId(oldOrders.oldOrderDetail, orderId),
    isLoading: oldOrders.pendingOldOrderDetail,
  }));
  // An order of the former system no longer changes, so one from an earlier visit will do.
  return { order, page: useLoadAgain({ hasData: order !== undefined, isLoading, load }) };
};

export type OldOrderDetailScreen = ReturnType<typeof useOldOrderDetail>;
