import { texts } from '@/framework/core/locale/language';
import { Page } from '@/framework/screens/shared/Page';
import { Text } from '@/framework/ui/components';
import { Content, Icon, View } from '@/framework/ui/kit';
import { DetailItem } from './DetailItem';
import { Delivery, OrderInfo, Payment, Summary } from './OrderSections';
import { OrderStatusTrack } from './OrderStatusTrack';
import type { OrderDetailScreen } from './useOrderDetail';

const SHEET = 'orders.orderDetail.gridElements';

export const OrderDetailGrid = ({ order, page, goToOrderCancel }: OrderDetailScreen) => (
  <Page className={`${SHEET}.container`} {...page}>
    {order && !page.pending && (
      <Content className={`${SHEET}.content`}>
        <OrderStatusTrack order={order} goToOrderCancel={goToOrderCancel} />
        <OrderInfo order={order} />
        {!!order.attributes.isCancelled && (
          // The notice reaches up by this much, and would cover the padding of the block above.
          <View className="custom.spacing.mt15">
            <View className={`${SHEET}.cancelledWrapper`}>
              <Text className={`${SHEET}.cancelledMessage`}>{texts().orderDetail.CANCELLED_ORDER_MESSAGE}</Text>
              <Icon name="iptaledildi" className={`${SHEET}.cancelledIcon`} />
            </View>
          </View>
        )}
        <View className={`${SHEET}.detailItemsContainer`}>
          {order.items.map((item) => (
            <DetailItem key={item.id} item={item} />
          ))}
        </View>
        <Delivery order={order} />
        <Payment order={order} />
        <Summary order={order} />
      </Content>
    )}
  </Page>
);
