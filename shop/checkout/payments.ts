/*
 * Places orders and keeps the payments that wait for a bank or provider. An immediate purchase
 * goes straight to placeOrder; a waiting one is stored by openPayment under a random key, which
 * the session's checkout also holds, and reaches placeOrder through settle. That key ties the two
 * together: once the checkout holds another or none, the payment is void.
 */
import { basketObstacle, basketOf, emptyBasket } from '@/shop/basket/baskets';
import { billOf } from '@/shop/basket/bill';
import type { Bill } from '@/shop/basket/pricing';
import { takeStock } from '@/shop/catalogue/stock';
import { check } from '@/shop/http/errors';
import { type Order, orderRow, type Purchase } from '@/shop/orders/order';
import { keyOf } from '@/shop/orders/orderKey';
import { orders } from '@/shop/orders/orders';
import { APPROVED, PAID } from '@/shop/orders/statuses';
import { randomKey, type Session, sessions } from '@/shop/session/sessions';
import { type Run, shopState } from '@/shop/state';
import { t } from '@/shop/values/text';
import { checkoutOf, startOver } from './checkout';

/** A purchase that waits for the word of a bank or a provider. */
export interface Payment {
  key: string;
  session: Session;
  /**
   * Fixed when the payment is opened; its bill is what the basket is compared with later.
   */
  purchase: Purchase;
  /** Given once. */
  verdict?: 'approved' | 'declined';
  order?: Order;
}

export const BASKET_CHANGED = t(
  'Sepetiniz değişti. Lütfen siparişinizi kontrol edip tekrar deneyin.',
  'Your basket has changed. Please check your order and try again.',
);

/**
 * Settled payments stay in the map, so a buyer who returns twice still finds the order.
 */
const payments = shopState(() => new Map<string, Payment>());

/** Equal for bills of the same goods at the same price. */
export const fingerprintOf = ({ lines, payable }: Bill) =>
  [payable, ...lines.map(({ product, quantity }) => `${product.pk}x${quantity}`)].join('-');

export const completedPath = (order: Order) =>
  `/orders/${order.payment === 'checkout_provider' ? 'checkout-provider-completed' : 'completed'}/${keyOf(order)}/`;

export const placeOrder = (run: Run, session: Session, purchase: Purchase) => {
  const basket = basketOf(run, session);
  // The basket may have changed while a bank was asked. Nothing has been altered yet at this
  // point, so a refusal leaves order list, stock and basket as they were.
  check({
    non_field_errors:
      basketObstacle(run, basket) || (fingerprintOf(billOf(run, session)) !== fingerprintOf(purchase.bill) && BASKET_CHANGED),
  });
  const order = orders(run).add(orderRow(purchase, purchase.payment === 'pay_on_delivery' ? APPROVED : PAID, new Date()));
  // The stock must be taken before the basket is emptied, as the loop reads the basket's lines.
  for (const { product, quantity } of basket.lines) takeStock(run, product, quantity);
  emptyBasket(basket);

  const checkout = checkoutOf(session);
  checkout.placed.push(order);
  checkout.isFast = false;
  startOver(checkout);
  return order;
};

export const openPayment = (run: Run, session: Session, purchase: Purchase) => {
  const key = randomKey();
  payments(run).set(key, { key, session, purchase });
  checkoutOf(session).paymentKey = key;
  return key;
};

export const paymentByKey = (run: Run, key: string) => payments(run).get(key);

/** However often it is asked, an approved payment gives one order; one that was given up gives none. */
export const settle = (run: Run, payment: Payment) => {
  // Has to come first: placing the order clears the checkout's payment key, so a second call would
  // otherwise be refused as cancelled.
  if (payment.order) return payment.order;
  const { key, session, purchase, verdict } = payment;
  // The session must still be the one registered under its id, and this payment the latest it
  // opened. Opening a second payment thus gives up the first.
  const isAwaited = sessions(run).get(session.id) === session && checkoutOf(session).paymentKey === key;
  check({
    non_field_errors:
      (!isAwaited &&
        t('Bu ödeme iptal edilmiş. Tahsilat yapılmadı.', 'This payment was cancelled. You have not been charged.')) ||
      (verdict !== 'approved' &&
        t(
          'Bankanız ödemeyi onaylamadı. Tahsilat yapılmadı.',
          'Your bank did not confirm the payment. You have not been charged.',
        )),
  });
  // If placeOrder refuses, no order is recorded and the payment's key stays in the checkout, so
  // settling can be tried again.
  payment.order = placeOrder(run, session, purchase);
  return payment.order;
};
