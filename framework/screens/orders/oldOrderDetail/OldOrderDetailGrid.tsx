import type { OldOrder } from '@/framework/containers/oldOrders/records';
import { formatDate, formatTime } from '@/framework/core/formatting';
import { texts } from '@/framework/core/locale/language';
import type { Translation } from '@/framework/core/locale/Translation';
import { Page } from '@/framework/screens/shared/Page';
import { Price, Text } from '@/framework/ui/components';
import { Content, View } from '@/framework/ui/kit';
import type { ClassName } from '@/framework/ui/styles';
import { OldDetailItem } from './OldDetailItem';
import type { OldOrderDetailScreen } from './useOldOrderDetail';

const sheet = 'orders.oldOrderDetail.gridElements';

const InfoLine = ({ label, className, value }: { label: Translation; className: ClassName; value?: string }) =>
  value ? (
    <Text>
      <Text className={className}>{label}</Text> {value}
    </Text>
  ) : null;

const Info = ({ order }: { order: OldOrder }) => {
  const { NUMBER, DATE, SHIPPING_ADDRESS, STATUS } = texts().orderDetail;
  const date = formatDate(order.createdDate);
  return (
    <View className={`${sheet}.infoContainer`}>
      <InfoLine label={NUMBER} className={`${sheet}.numberLabel`} value={order.number} />
      <InfoLine label={DATE} className={`${sheet}.dateLabel`} value={date && `${date}/${formatTime(order.createdDate)}`} />
      <InfoLine label={SHIPPING_ADDRESS} className={`${sheet}.shippingAddressLabel`} value={order.shippingAddress} />
      <InfoLine label={STATUS} className={`${sheet}.statusLabel`} value={order.status.label} />
    </View>
  );
};

const Summary = ({ order }: { order: OldOrder }) => {
  const { ORDER_SUMMARY, TOTAL, TOTAL_DISCOUNT_AMOUNT, SHIPPING_AMOUNT, TOTAL_AMOUNT } = texts().orderDetail;
  const renderRow = (label: Translation, amount?: string, className?: ClassName) => (
    <View className={`${sheet}.summaryItem`}>
      <Text className={className}>{label}</Text>
      {!!amount && <Price price={amount} currency={order.currency.label} className={className} />}
    </View>
  );
  const discount = order.getDiscountAmount();
  const shipping = order.getShippingAmount();
  return (
    <>
      {renderRow(ORDER_SUMMARY, undefined, `${sheet}.summaryTitle`)}
      {!!(order.discountAmount || order.totalAmount) && renderRow(TOTAL, order.getTotalAmount())}
      {/* Its label is empty, so without an amount it would be a blank row. */}
      {!!discount && renderRow(TOTAL_DISCOUNT_AMOUNT, discount)}
      {!!shipping && renderRow(SHIPPING_AMOUNT, shipping)}
      {renderRow(TOTAL_AMOUNT, order.getAmount(), `${sheet}.totalAmountLabel`)}
    </>
  );
};

export const OldOrderDetailGrid = ({ order, pending }: OldOrderDetailScreen) => (
  <Page className={`${sheet}.container`} pending={pending}>
    {order && !pending && (
      <Content className={`${sheet}.content`}>
        <Info order={order} />
        <View className={`${sheet}.itemsContainer`}>
          <View className={`${sheet}.itemsHeader`}>
            <Text role="heading">{texts().orderDetail.PRODUCTS}</Text>
          </View>
          <View className={`${sheet}.detailItemsContainer`}>
            {order.items.map((item) => (
              <OldDetailItem key={item.id} item={item} isLast={item === order.items.at(-1)} />
            ))}
          </View>
          <Summary order={order} />
        </View>
      </Content>
    )}
  </Page>
);
