import { texts } from '@/framework/core/locale/language';
import { MultiItemCard } from '@/framework/screens/orders/shared/MultiItemCard';
import { type OrderListClasses, OrderListPage } from '@/framework/screens/orders/shared/OrderListPage';
import { View } from '@/framework/ui/kit';
import type { RefundsScreen } from './useRefunds';

const CLASSES: OrderListClasses = {
  container: 'orders.refunds.gridElements.container',
  content: 'orders.refunds.gridElements.content',
  loadMore: 'orders.refunds.gridElements.loadRefundsContainer',
  loadMoreText: 'orders.refunds.gridElements.allRefundsText',
  empty: 'orders.refunds.gridElements.emptyContainer',
  emptyText: 'orders.refunds.gridElements.emptyRefunds',
};

export const RefundsGrid = (list: RefundsScreen) => (
  <OrderListPage list={list} classes={CLASSES} loadMoreText={texts().refunds.ALL} emptyText={texts().refunds.EMPTY}>
    <View className="orders.refunds.gridElements.refundsCardsWraper">
      {list.orders.map((order) => (
        <MultiItemCard key={order.id} order={order} />
      ))}
    </View>
  </OrderListPage>
);
