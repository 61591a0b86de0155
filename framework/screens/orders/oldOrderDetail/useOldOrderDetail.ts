import { useEffect } from 'react';
import { actionsOf, useFields } from '@/framework/core/store/hooks';
import { orderWithId } from '@/framework/screens/orders/shared/orderWithId';
import type { ScreenProps } from '@/framework/screens/shared/ScreenFactory';

export const useOldOrderDetail = ({ route }: ScreenProps<'OldOrderDetail'>) => {
  const { orderId } = route.params;
  useEffect(() => void actionsOf('oldOrders').fetchOldOrderDetail(orderId), [orderId]);

  return useFields(({ oldOrders }) => ({
    pending: oldOrders.pendingOldOrderDetail,
    order: orderWithId(oldOrders.oldOrderDetail, orderId),
  }));
};

export type OldOrderDetailScreen = ReturnType<typeof useOldOrderDetail>;
