import { texts } from '@/framework/core/locale/language';
import { upperCase } from '@/framework/core/locale/letterCase';
import { type OrderListClasses, OrderListPage } from '@/framework/screens/orders/shared/OrderListPage';
import { spoken } from '@/framework/ui/kit';
import { ListOrderItems } from './ListOrderItems';
import type { OrdersScreen } from './useOrders';

const CLASSES: OrderListClasses = {
  container: 'orders.gridElements.container',
  content: 'orders.gridElements.content',
  loadMore: 'orders.gridElements.loadOrdersButton',
  loadMoreText: 'orders.gridElements.loadOrdersText',
  empty: 'orders.gridElements.emptyOrderContainer',
  emptyText: 'orders.gridElements.emptyOrderText',
};

export const OrdersGrid = (list: OrdersScreen) => {
  const { ALL_ORDERS, EMPTY_ORDER } = texts().orders;
  return (
    <OrderListPage list={list} classes={CLASSES} loadMoreText={upperCase(spoken(ALL_ORDERS))} emptyText={EMPTY_ORDER}>
      <ListOrderItems orders={list.orders} />
    </OrderListPage>
  );
};
