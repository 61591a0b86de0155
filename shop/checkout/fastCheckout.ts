/*
 * Runs the checkout in which a provider takes the payment, without the steps of the checkout page.
 * Starting marks the session's checkout as fast, choosing a provider requires that mark and opens
 * a payment, and the answer sends the buyer to the provider. Placing the order or cancelling
 * removes the mark.
 */
import { addressBook } from '@/shop/addresses/addressBook';
import { basketObstacle, basketOf } from '@/shop/basket/baskets';
import { billOf } from '@/shop/basket/bill';
import type { Context } from '@/shop/http/context';
import { check } from '@/shop/http/errors';
import { zuventaPaymentPath } from '@/shop/outside/zuventaPayment';
import { ZUVENTA_MEMBER } from '@/shop/outside/zuventaSignIn';
import { absolute } from '@/shop/values/address';
import { t } from '@/shop/values/text';
import { buyerOf, checkoutOf } from './checkout';
import { openPayment } from './payments';

const ZUVENTA = { pk: 4, name: 'Zuventa', slug: 'zuventa' };

export const startFastCheckout = ({ run, session }: Context) => {
  // Checked before the mark is set, so a refused start leaves no fast checkout under way.
  check({ non_field_errors: basketObstacle(run, basketOf(run, session)) });
  checkoutOf(session).isFast = true;
  return { checkout_providers: [ZUVENTA] };
};

/** What the shop doesn't know of the buyer, the provider does. */
export const chooseProvider = (context: Context) => {
  const { run, session } = context;
  const isKnown = context.fields('form').integer('checkout_provider') === ZUVENTA.pk;
  check({
    non_field_errors:
      (!checkoutOf(session).isFast && t('Hızlı ödeme başlatılmadı.', 'No fast checkout is under way.')) ||
      (!isKnown && t('Ödeme sağlayıcısı bulunamadı.', 'The payment provider was not found.')) ||
      basketObstacle(run, basketOf(run, session)),
  });
  // The new key replaces the one the checkout held, so a payment opened earlier in this session
  // can no longer be settled.
  const key = openPayment(run, session, {
    userPk: session.userPk,
    email: (buyerOf(context) ?? ZUVENTA_MEMBER).email,
    bill: billOf(run, session),
    address: addressBook(run, session.userPk)[0]?.address ?? ZUVENTA_MEMBER.address,
    carrier: 'ornek-kargo',
    payment: 'checkout_provider',
    instalments: 1,
  });
  return { redirect_url: absolute(zuventaPaymentPath(key)) };
};

export const cancelFastCheckout = ({ session }: Context) => {
  const checkout = checkoutOf(session);
  // Without the condition, a stray cancel would also drop an ordinary card payment that waits for
  // its bank.
  if (checkout.isFast) Object.assign(checkout, { isFast: false, paymentKey: undefined });
  return {};
};
