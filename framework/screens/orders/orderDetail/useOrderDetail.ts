import { useEffect } from 'react';
import { texts } from '@/framework/core/locale/language';
import { actionsOf, useFields } from '@/framework/core/store/hooks';
import { orderWithId } from '@/framework/screens/orders/shared/orderWithId';
import type { ScreenProps } from '@/framework/screens/shared/ScreenFactory';

export const useOrderDetail = ({ route, navigation }: ScreenProps<'OrderDetail'>) => {
  const { orderId } = route.params;
  useEffect(() => void actionsOf('orders').fetchOrderDetail(orderId), [orderId]);

  const fields = useFields(({ orders }) => ({
    pendingOrderDetail: orders.pendingOrderDetail,
    order: orderWithId(orders.orderDetail, orderId),
  }));
  return { ...fields, goToOrderCancel: () => navigation.navigate('OrderCancel', { title: texts().orderCancel.PAGE_TITLE }) };
};

export type OrderDetailScreen = ReturnType<typeof useOrderDetail>;
