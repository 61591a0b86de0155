import type { CompletedOrder as Order } from '@/framework/containers/checkout/records';
import { _getProductData, CompletedOrder, joinValues, mappedProduct, Product } from '@/plugins/adjust/payloads';
import { _trackEvent, adjustConfig, adjustMaps } from '@/plugins/adjust/trackEvent';
import { _getUserInfo, _getUserProperties } from '@/plugins/adjust/user';
import { basketOf, checkoutStep, removedLine } from '@/plugins/analytics/basket';
import type { Events } from '@/plugins/analytics/events';
import { currencyOf } from '@/plugins/analytics/product';
import { completedOrder, pageOf } from '@/plugins/analytics/state';
import { toNumber } from '@/plugins/analytics/values';

const revenueOf = ({ amount, number, currency }: Order) => ({ amount, transactionId: number, currency: currency?.value });

/** The basket, the checkout and the purchase. */
export const basketEvents = {
  addedToCart(after, _before, { product, quantity }) {
    const added = { ...mappedProduct(product), quantity };
    _trackEvent('addToCart', { ...added, page_type: pageOf(after), ..._getUserProperties(after) });
    _trackEvent('cartChanges', { ...added, page: 'AddCart', ..._getUserInfo(after) });
  },
  cartChanges(after, before) {
    const line = removedLine(after, before);
    if (!line) return;
    _trackEvent('removeFromCart', { productname: line.name, ...Product(line), ..._getUserInfo(after) });
    _trackEvent('cartChanges', { ...mappedProduct(line), page: 'RemoveCart', ..._getUserInfo(after) });
  },
  basketImpression(after) {
    const { products, totalAmount } = basketOf(after);
    for (const line of products) _getProductData(line);
    if (products.length && pageOf(after) === 'Basket') _trackEvent('basketImpression', { value: totalAmount });
  },
  checkoutImpression(after) {
    const { products, totalAmount, voucherCode } = basketOf(after);
    if (!products.length) return;
    _trackEvent('checkoutImpression', {
      currency: currencyOf(products[0]),
      value: toNumber(totalAmount),
      coupon: voucherCode,
      screen_type: pageOf(after),
      page_type: pageOf(after),
      items: products.map(mappedProduct),
    });
  },
  addShippingInfo(after, _before, ecommerce) {
    const step = checkoutStep(after, ecommerce);
    _trackEvent('addShippingInfo', {
      user_id: _getUserProperties(after).user_id,
      currency: currencyOf(step),
      shipping_tier: step.shippingTier,
      screen_type: pageOf(after),
      items: step.lines.map(mappedProduct),
    });
  },
  addPaymentInfo(after, _before, ecommerce) {
    const { currency, lines } = checkoutStep(after, ecommerce);
    _trackEvent('addPaymentInfo', {
      user_id: _getUserProperties(after).user_id,
      currency,
      screen_type: pageOf(after),
      items: lines.map(mappedProduct),
    });
  },
  measuringPurchases(after) {
    const order = completedOrder(after);
    if (!order) return;
    const productId = joinValues(order.items, adjustMaps().product.checkoutId ?? 'productId');
    const itemId = adjustConfig().sendItemIdInPurchase && { item_id: productId };
    _trackEvent(
      'measuringPurchases',
      { ..._getUserInfo(after), ...CompletedOrder(order), productId, ...itemId },
      revenueOf(order),
    );
  },
  /** Sent for every order, not only the shopper's first. */
  measuringFirstPurchase(after) {
    const order = adjustConfig().analytics.setRevenueFirstPurchase ? completedOrder(after) : undefined;
    _trackEvent(
      'measuringFirstPurchase',
      { ..._getUserInfo(after), ...(order && CompletedOrder(order)) },
      order && revenueOf(order),
    );
  },
} satisfies Events;
