import type { Product as Line } from '@/framework/containers/basket/records';
import type { OrderItem } from '@/framework/containers/checkout/records';
import { difference } from '@/framework/core/formatting';
import type { State } from '@/framework/core/store/types';
import { basketOf, checkoutStep } from '@/plugins/analytics/basket';
import type { Events } from '@/plugins/analytics/events';
import { currencyOf } from '@/plugins/analytics/product';
import { completedOrder, pageOf } from '@/plugins/analytics/state';
import { objectSelector, toNumber } from '@/plugins/analytics/values';
import { childSku, ifItemFieldsWanted, itemFields, storedItem, storedItems } from '@/plugins/firebase/items';
import { logEvent, screenPair } from '@/plugins/firebase/logEvent';
import { mergeDuplicateItems } from '@/plugins/firebase/payloads';

const diffByQuantityHandler = (line: Line, other: Line) => line.pk === other.pk && line.quantity !== other.quantity;

const firstChangedLine = (lines: Line[], others: Line[]) =>
  difference(lines, others, lines.length === others.length ? diffByQuantityHandler : 'pk')[0];

const taxOf = (lines: OrderItem[]) =>
  lines.reduce((sum, { price, taxRate }) => sum + ((toNumber(price) ?? 0) * (toNumber(taxRate) ?? 0)) / 100, 0).toFixed(2);

const checkoutFields = async (state: State, step: ReturnType<typeof checkoutStep>) => ({
  value: step.value,
  currency: currencyOf(step),
  ...screenPair(state),
  items: mergeDuplicateItems(await storedItems(step.lines)),
});

/** The basket, the checkout and the purchase. */
export const basketEvents = {
  /** The quantity is the change of the whole basket, not that of the line. */
  async cartChanges(after, before) {
    const now = basketOf(after);
    const earlier = basketOf(before);
    const isAdded = now.totalQuantity > earlier.totalQuantity;
    const changed = isAdded ? firstChangedLine(now.products, earlier.products) : firstChangedLine(earlier.products, now.products);
    if (!changed) return;
    const quantity = Math.abs(now.totalQuantity - earlier.totalQuantity);
    const line = { ...changed, quantity };
    const item = await storedItem(line);
    const price = toNumber(line.price);
    return logEvent(isAdded ? 'ADD_TO_CART' : 'REMOVE_FROM_CART', {
      currency: currencyOf(line),
      value: price && price * quantity,
      items: [item],
      ...screenPair(after),
      ...ifItemFieldsWanted({ ...itemFields(item, line), quantity }),
      ...childSku(line),
    });
  },
  async basketImpression(after) {
    const { products, totalAmount } = basketOf(after);
    if (!products.length || pageOf(after) !== 'Basket') return;
    return logEvent('VIEW_CART', {
      value: toNumber(totalAmount) ?? totalAmount,
      currency: currencyOf(products[0]),
      ...screenPair(after),
      items: await storedItems(products),
    });
  },
  async checkoutImpression(after) {
    const { products, totalAmount, voucherCode } = basketOf(after);
    if (!products.length) return;
    return logEvent('BEGIN_CHECKOUT', {
      currency: currencyOf(products[0]),
      value: toNumber(totalAmount),
      coupon: voucherCode ?? undefined,
      ...screenPair(after),
      items: await storedItems(products),
    });
  },
  async addShippingInfo(after, _before, ecommerce) {
    const step = checkoutStep(after, ecommerce);
    return logEvent('ADD_SHIPPING_INFO', { ...(await checkoutFields(after, step)), shipping_tier: step.shippingTier });
  },
  async addPaymentInfo(after, _before, ecommerce) {
    const step = checkoutStep(after, ecommerce);
    return logEvent('ADD_PAYMENT_INFO', { ...(await checkoutFields(after, step)), payment_type: step.paymentType ?? null });
  },
  async measuringPurchases(after) {
    const order = completedOrder(after);
    if (!order) return;
    // A gift keeps its price of 0 here, which other events leave out.
    const items = await Promise.all(
      order.items.map(async (line) => ({ ...(await storedItem(line)), price: toNumber(line.price) })),
    );
    return logEvent('PURCHASE', {
      transaction_id: order.number,
      affiliation: null,
      currency: currencyOf(order),
      value: toNumber(order.amount),
      tax: taxOf(order.items),
      shipping: order.shippingAmount,
      coupon: null,
      ...screenPair(after),
      payment_type: objectSelector(order, 'attributes.paymentType') || order.paymentOption?.payment_type || null,
      shipping_type: objectSelector(order, 'attributes.shippingType') || order.cargoCompany || null,
      items: mergeDuplicateItems(items),
    });
  },
} satisfies Events;
