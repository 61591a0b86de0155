import type { ReactNode } from 'react';
import type { Address, Order } from '@/framework/containers/orders/records';
import { listFrom } from '@/framework/core/container/records';
import type { Amount } from '@/framework/core/formatting';
import { joined } from '@/framework/core/formatting';
import { texts } from '@/framework/core/locale/language';
import type { Translation } from '@/framework/core/locale/Translation';
import { dateInWords } from '@/framework/screens/orders/shared/dateInWords';
import { maskPhoneNumber } from '@/framework/screens/shared/maskPhoneNumber';
import { Price, Text } from '@/framework/ui/components';
import { View } from '@/framework/ui/kit';
import type { ClassName } from '@/framework/ui/styles';

const SHEET = 'orders.orderDetail.gridElements';

interface Props {
  order: Order;
}

const fullName = ({ user }: Address) => joined(' ', user.firstName, user.lastName);

const OrderPrice = ({ order, amount, className }: Props & { amount: Amount; className: ClassName }) =>
  amount ? <Price price={amount} currency={order.currency.label} className={className} /> : null;

const ProductCount = ({ order, className }: Props & { className: ClassName }) => (
  <Text className={className} textParams={{ count: order.items.length }}>
    {texts().orderDetail.PRODUCT_COUNT}
  </Text>
);

const InfoRow = ({ label, isFirst, children }: { label: Translation; isFirst?: boolean; children: ReactNode }) => (
  <View className={[`${SHEET}.orderInfoRowWrapper`, !isFirst && `${SHEET}.orderInfoRowMargin`]}>
    <Text className={`${SHEET}.orderInfoRowText`}>{label}</Text>
    {children}
  </View>
);

export const OrderInfo = ({ order }: Props) => {
  const { NUMBER, DATE, ORDER_SUMMARY, TOTAL_AMOUNT } = texts().orderDetail;
  return (
    <View className={`${SHEET}.orderInfoWrapper`}>
      <InfoRow label={NUMBER} isFirst>
        <Text className={`${SHEET}.orderInfoRowText`}>{order.number}</Text>
      </InfoRow>
      <InfoRow label={DATE}>
        <Text className={`${SHEET}.orderInfoRowText`}>{dateInWords(order.createdDate)}</Text>
      </InfoRow>
      <InfoRow label={ORDER_SUMMARY}>
        <ProductCount order={order} className={`${SHEET}.orderInfoRowText`} />
      </InfoRow>
      <InfoRow label={TOTAL_AMOUNT}>
        <OrderPrice order={order} amount={order.amount} className={`${SHEET}.orderInfoRowTextBold`} />
      </InfoRow>
    </View>
  );
};

const Title = ({ children }: { children: Translation }) => (
  <Text role="heading" className={`${SHEET}.orderExtraInfoSectionTitle`}>
    {children}
  </Text>
);

const Line = ({ children, count }: { children?: Translation | string; count?: number }) =>
  children ? (
    <Text className={`${SHEET}.orderExtraInfoSectionText`} textParams={{ count }}>
      {children}
    </Text>
  ) : null;

export const Delivery = ({ order: { shippingAddress: to } }: Props) => (
  <View className={`${SHEET}.orderExtraInfoSectionWrapper`}>
    <Title>{texts().orderDetail.SHIPPING_ADDRESS}</Title>
    <Line>{joined(' - ', to.title, fullName(to))}</Line>
    <Line>{joined(' ', to.address, joined('/', to.townshipName, to.cityName))}</Line>
    <Line>{maskPhoneNumber(to.user.phoneNumber)}</Line>
  </View>
);

export const Payment = ({ order: { shippingAddress, attributes, installment } }: Props) => {
  const { PAYMENT_INFOS, INSTALLMENT_COUNT, ONE_SHOT } = texts().orderDetail;
  return (
    <View className={`${SHEET}.orderExtraInfoSectionWrapper`}>
      <Title>{PAYMENT_INFOS}</Title>
      <Line>{fullName(shippingAddress)}</Line>
      <Line>{attributes.bank?.name}</Line>
      <Line count={installment.count}>{Number(installment.count) > 1 ? INSTALLMENT_COUNT : ONE_SHOT}</Line>
    </View>
  );
};

export const Summary = ({ order }: Props) => {
  const { ORDER_SUMMARY_TITLE, PRODUCTS_TOTAL_PRICE, SHIPPING_AMOUNT, TOTAL } = texts().orderDetail;
  const { amountWithoutDiscount, discountItemSet } = order.attributes;
  const renderTotal = (label: Translation, amount: Amount) => (
    <View className={`${SHEET}.sectionRow`}>
      <Line>{label}</Line>
      <OrderPrice order={order} amount={amount} className={`${SHEET}.orderExtraInfoSectionTextBold`} />
    </View>
  );
  return (
    <View className={`${SHEET}.orderExtraInfoSectionWrapper`}>
      <View className={`${SHEET}.sectionRow`}>
        <Title>{ORDER_SUMMARY_TITLE}</Title>
        <ProductCount order={order} className={`${SHEET}.orderExtraInfoSectionTitleText`} />
      </View>
      {renderTotal(PRODUCTS_TOTAL_PRICE, amountWithoutDiscount)}
      {listFrom(discountItemSet).map(({ name, amount }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a discount has no id, and two may be alike
        <View key={index} className={`${SHEET}.sectionRow`}>
          <Text className={[`${SHEET}.orderInfoRowGreen`, 'custom.layout.flexOne']}>{name}</Text>
          {!!amount && <Text className={`${SHEET}.orderInfoRowGreen`}>{`-${amount} TL`}</Text>}
        </View>
      ))}
      {Number(order.shippingAmount) > 0 && renderTotal(SHIPPING_AMOUNT, order.shippingAmount)}
      {renderTotal(TOTAL, order.amount)}
    </View>
  );
};
