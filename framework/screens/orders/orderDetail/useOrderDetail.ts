import { useEffect } from 'react';
import { texts } from '@/framework/core/locale/language';
import { actionsOf, useFields } from '@/framework/core/store/hooks';
import { orderWithId } from '@/framework/screens/orders/shared/orderWithId';
import type { ScreenProps } from '@/framework/screens/shared/ScreenFactory';
import { useLoadAgain } from '@/framework/screens/shared/useLoadAgain';

export const useOrderDetail = ({ route, navigation }: ScreenProps<'OrderDetail'>) => {
  const { orderId } = route.params;
  const load = () => void actionsOf('orders').fetchOrderDetail(orderId);
  useEffect(load, [orderId]);

  const { order, hasFailed, isLoading } = useFields(({ orders }) => ({
    order: orderWithId(orders.orderDetail, orderId),
    hasFailed: 'message' in orders.errorDetail,
    isLoading: orders.pendingOrderDetail,
  }));
  const page = useLoadAgain({ hasData: order !== undefined, hasFailed, isLoading, load });
  const goToOrderCancel = () => navigation.navigate('OrderCancel', { title: texts().orderCancel.PAGE_TITLE, orderId });
  return { order, page, goToOrderCancel };
};

export type OrderDetailScreen = ReturnType<typeof useOrderDetail>;
