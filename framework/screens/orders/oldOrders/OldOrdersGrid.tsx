import { texts } from '@/framework/core/locale/language';
import { MultiItemCard } from '@/framework/screens/orders/shared/MultiItemCard';
import { type OrderListClasses, OrderListPage } from '@/framework/screens/orders/shared/OrderListPage';
import { View } from '@/framework/ui/kit';
import type { OldOrdersScreen } from './useOldOrders';

const CLASSES: OrderListClasses = {
  container: 'orders.oldOrders.gridElements.container',
  content: 'orders.oldOrders.gridElements.content',
  loadMore: 'orders.oldOrders.gridElements.loadOrdersContainer',
  loadMoreText: 'orders.oldOrders.gridElements.allOrdersText',
  empty: 'orders.oldOrders.gridElements.emptyOrderContainer',
  emptyText: 'orders.oldOrders.gridElements.emptyOrder',
};

export const OldOrdersGrid = (list: OldOrdersScreen) => (
  <OrderListPage list={list} classes={CLASSES} loadMoreText={texts().orders.ALL_ORDERS} emptyText={texts().orders.EMPTY_ORDER}>
    <View className="orders.oldOrders.gridElements.orderCardsWraper">
      {list.orders.map((order) => (
        <MultiItemCard key={order.id} order={order} isOldOrder />
      ))}
    </View>
  </OrderListPage>
);
