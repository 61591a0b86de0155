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

const SHEET = 'orders.oldOrderDetail.gridElements';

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
    <View className={`${SHEET}.infoContainer`}>
      <InfoLine label={NUMBER} className={`${SHEET}.numberLabel`} value={order.number} />
      <InfoLine label={DATE} className={`${SHEET}.dateLabel`} value={date && `${date}/${formatTime(order.createdDate)}`} />
      <InfoLine label={SHIPPING_ADDRESS} className={`${SHEET}.shippingAddressLabel`} value={order.shippingAddress} />
      <InfoLine label={STATUS} className={`${SHEET}.statusLabel`} value={order.status.label} />
    </View>
  );
};

const Summary = ({ order }: { order: OldOrder }) => {
  const { ORDER_SUMMARY, TOTAL, TOTAL_DISCOUNT_AMOUNT, SHIPPING_AMOUNT, TOTAL_AMOUNT } = texts().orderDetail;
  const renderRow = (label: Translation, amount?: string, className?: ClassName) => (
    <View className={`${SHEET}.summaryItem`}>
      <Text className={className}>{label}</Text>
      {!!amount && <Price price={amount} currency={order.currency.label} className={className} />}
    </View>
  );
  const discount = order.getDiscountAmount();
  const shipping = order.getShippingAmount();
  return (
    <>
      {renderRow(ORDER_SUMMARY, undefined, `${SHEET}.summaryTitle`)}
      {!!(order.discountAmount || order.totalAmount) && renderRow(TOTAL, order.getTotalAmount())}
      {/* Its label is empty, so without an amount it would be a blank row. */}
      {!!discount && renderRow(TOTAL_DISCOUNT_AMOUNT, discount)}
      {!!shipping && renderRow(SHIPPING_AMOUNT, shipping)}
      {renderRow(TOTAL_AMOUNT, order.getAmount(), `${SHEET}.totalAmountLabel`)}
    </>
  );
};

export const OldOrderDetailGrid = ({ order, page }: OldOrderDetailScreen) => (
  <Page className={`${SHEET}.container`} {...page}>
    {order && !page.pending && (
      <Content className={`${SHEET}.content`}>
        <Info order={order} />
        <View className={`${SHEET}.itemsContainer`}>
          <View className={`${SHEET}.itemsHeader`}>
            <Text role="heading">{texts().orderDetail.PRODUCTS}</Text>
          </View>
          <View className={`${SHEET}.detailItemsContainer`}>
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
