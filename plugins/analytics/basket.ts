import { difference } from '@/framework/core/formatting';
import type { State } from '@/framework/core/store/types';
import { objectSelector, stringifySafely, toNumber } from './values';

/** An emptied basket, and one that isn't loaded yet, have no fields at all. */
export const basketOf = ({ basket: { basket } }: State) => ({
  products: basket.products ?? [],
  totalQuantity: basket.totalQuantity ?? 0,
  totalAmount: basket.amounts?.totalAmount,
  voucherCode: basket.voucherCode,
});

/** The first line that has left the basket. A lower quantity alone is no removal. */
export const removedLine = (after: State, before: State) => {
  const now = basketOf(after);
  const earlier = basketOf(before);
  return now.totalQuantity < earlier.totalQuantity ? difference(earlier.products, now.products, 'pk')[0] : undefined;
};

/** The checkout under way: the checkout page's record, which nobody has checked yet, completed from the basket. */
export const checkoutStep = (state: State, ecommerce: unknown) => {
  const { products, totalAmount } = basketOf(state);
  const textAt = (key: string) => stringifySafely(objectSelector(ecommerce, key)) || undefined;
  return {
    value: toNumber(textAt('value')) ?? toNumber(totalAmount),
    currency: textAt('currency') ?? products[0]?.currency,
    shippingTier: textAt('shipping_tier'),
    paymentType: textAt('payment_type'),
    lines: products,
  };
};
