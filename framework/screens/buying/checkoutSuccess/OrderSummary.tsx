import type { ReactNode } from 'react';
import type { CompletedOrder } from '@/framework/containers/checkout/records';
import { listFrom } from '@/framework/core/container/records';
import { texts } from '@/framework/core/locale/language';
import { Price, Text } from '@/framework/ui/components';
import { Icon, View } from '@/framework/ui/kit';
import { DashedSeparator } from './DashedSeparator';
import { countsAsNothing, deducted } from './orderTexts';

const SHEET = 'checkoutSuccess.views.orderSummary';
const plain = `${SHEET}.text`;
const bold = [plain, `${SHEET}.boldText`] as const;
const ginger = [plain, `${SHEET}.gingerText`] as const;
const green = [plain, `${SHEET}.greenText`] as const;

const Row = ({ first, last, children }: { first?: boolean; last?: boolean; children: ReactNode }) => (
  <View className={[`${SHEET}.itemContainer`, first && `${SHEET}.sectionFirstItem`, last && `${SHEET}.sectionLastItem`]}>
    {children}
  </View>
);

/** The amounts stand as the shop has sent them. */
export const OrderSummary = ({ order }: { order: CompletedOrder }) => {
  const { amount, amountWithoutDiscount, shippingAmount, itemCount, items, attributes } = order;
  const currency = order.currency?.label;
  const discounts = listFrom(attributes.discountItemSet);
  const { checkout } = texts();

  return (
    <View className={`${SHEET}.container`}>
      <Row first>
        <Text role="heading" className={bold}>
          {checkout.ORDER_SUMMARY}
        </Text>
        <Text className={plain} textParams={{ productCount: itemCount || items.length }}>
          {checkout.PRODUCT_COUNT}
        </Text>
      </Row>
      <Row>
        <Text className={plain}>{checkout.PRODUCTS_AMOUNT}</Text>
        <Price className={bold} price={amountWithoutDiscount} currency={currency} />
      </Row>
      <Row>
        <Text className={ginger}>{checkout.BASKET_AMOUNT}</Text>
        <View className={`${SHEET}.priceTagWithIconContainer`}>
          <Icon name="basket" className={`${SHEET}.priceTagIcon`} />
          <Price className={[...ginger, `${SHEET}.boldText`]} price={amount} currency={currency} />
        </View>
      </Row>
      {countsAsNothing(shippingAmount) && (
        <View className={`${SHEET}.freeShippingContainer`}>
          <Icon name="delivery" className={`${SHEET}.freeShippingIcon`} />
          <Text className={plain}>{checkout.FREE_SHIPPING}</Text>
        </View>
      )}
      <DashedSeparator />
      <Row first>
        <Text className={plain}>{checkout.SUB_TOTAL}</Text>
        <Price className={plain} price={amountWithoutDiscount} currency={currency} />
      </Row>
      <Row>
        <Text className={plain}>{checkout.SHIPPING_AMOUNT}</Text>
        <Price className={plain} price={shippingAmount} currency={currency} />
      </Row>
      {discounts.map((discount, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: discounts have no key, two may share a name, and the list never changes
        <Row key={place} last={place === discounts.length - 1}>
          <Text className={[...green, `${SHEET}.discountName`]}>{discount.name && `${discount.name}:`}</Text>
          <Price className={green} price={deducted(discount.amount)} currency={currency} />
        </Row>
      ))}
      <DashedSeparator />
      <Row first last>
        <Text className={[plain, `${SHEET}.totalText`]}>{checkout.TOTAL}</Text>
        <Price className={bold} price={amount} currency={currency} />
      </Row>
    </View>
  );
};
