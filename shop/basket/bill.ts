/*
 * Decides whether a shopper may use a voucher and prices the session's basket with it. billOf asks
 * voucherObstacle anew on each call, passes the voucher to price only if nothing is in the way,
 * and stores the outcome in the basket. Asking for a bill can therefore change the basket.
 */
import { orders } from '@/shop/orders/orders';
import type { Session } from '@/shop/session/sessions';
import type { Run } from '@/shop/state';
import { t } from '@/shop/values/text';
import { basketOf } from './baskets';
import { price } from './pricing';
import { periodOf, type Voucher } from './vouchers';

export const UNKNOWN_VOUCHER = t('Girdiğiniz kupon kodu geçerli değil.', 'The coupon code you entered is not valid.');

/**
 * Compares objects, not codes, so an order's bill has to hold the very voucher object that is
 * asked about.
 */
export const hasUsed = (run: Run, userPk: number | null, voucher: Voucher) =>
  orders(run)
    .of(userPk)
    .some(({ bill }) => bill.voucher === voucher);

/** Why this shopper can't use the voucher, whatever the basket holds. */
export const voucherObstacle = (run: Run, userPk: number | null, voucher: Voucher) => {
  if (voucher.isPersonal && voucher.holderPk !== userPk) return UNKNOWN_VOUCHER;
  const { isToCome, isOver } = periodOf(run, voucher);
  if (isOver) return t('Bu kuponun süresi dolmuş.', 'This coupon has expired.');
  if (isToCome) return t('Bu kupon henüz geçerli değil.', 'This coupon is not valid yet.');
  return hasUsed(run, userPk, voucher) && t('Bu kupon daha önce kullanılmış.', 'This coupon has already been used.');
};

/** What the session's basket costs now. A voucher that no longer applies leaves the basket. */
export const billOf = (run: Run, session: Session) => {
  const basket = basketOf(run, session);
  const { lines, voucher } = basket;
  const bill = price(lines, voucher && !voucherObstacle(run, session.userPk, voucher) ? voucher : undefined);
  // price also drops a voucher whose minimum is not reached. Once dropped it is gone from the
  // basket, and adding products again does not bring it back.
  basket.voucher = bill.voucher;
  return bill;
};
