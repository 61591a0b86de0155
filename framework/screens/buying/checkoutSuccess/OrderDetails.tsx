import type { ReactNode } from 'react';
import type { CompletedOrder, ShippingAddress } from '@/framework/containers/checkout/records';
import { joined } from '@/framework/core/formatting';
import { texts } from '@/framework/core/locale/language';
import { Text } from '@/framework/ui/components';
import { View } from '@/framework/ui/kit';
import { OrderItems } from './OrderItems';
import { OrderSummary } from './OrderSummary';
import { addressText, maskedPhone } from './orderTexts';

const Section = ({ children }: { children: ReactNode }) => (
  <View className="checkoutSuccess.gridElements.sectionContainer">
    <View className="checkoutSuccess.gridElements.sectionContentContainer">{children}</View>
  </View>
);

const ShippingInfo = ({ shippingAddress }: { shippingAddress: ShippingAddress }) => (
  <Section>
    <Text className={['checkoutSuccess.views.shippingInfo.text', 'custom.spacing.mb20']}>{addressText(shippingAddress)}</Text>
    {shippingAddress.phone_number ? (
      <Text className="checkoutSuccess.views.shippingInfo.text">{maskedPhone(shippingAddress.phone_number)}</Text>
    ) : null}
  </Section>
);

/** Whoever pays at the door has no bank. */
const PaymentInfo = ({ paymentInfo: { firstName, lastName, bankName } }: Required<Pick<CompletedOrder, 'paymentInfo'>>) => (
  <Section>
    <Text role="heading" className="checkoutSuccess.views.paymentInfo.title">
      {texts().checkout.PAYMENT_INFO}
    </Text>
    <Text className="checkoutSuccess.views.paymentInfo.text">{joined(' ', firstName, lastName)}</Text>
    {bankName ? <Text className="checkoutSuccess.views.paymentInfo.text">{bankName}</Text> : null}
  </Section>
);

export const OrderDetails = ({ order }: { order: CompletedOrder }) => {
  const { attributes, paymentInfo, items, currency } = order;
  return (
    <>
      {attributes.shippingAddress && <ShippingInfo shippingAddress={attributes.shippingAddress} />}
      {paymentInfo && <PaymentInfo paymentInfo={paymentInfo} />}
      {items.length > 0 && (
        <>
          <View className="checkoutSuccess.gridElements.sectionContainer">
            <OrderSummary order={order} />
          </View>
          <View className="checkoutSuccess.gridElements.sectionContentContainer">
            <OrderItems orderItems={items} currency={currency} />
          </View>
        </>
      )}
    </>
  );
};
