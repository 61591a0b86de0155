/*
 * Answers four account routes about coupons. Three of them share unusedCoupons and differ in the
 * part of the validity period they ask for; the fourth reads the discounts in the bills of the
 * shopper's orders. Entries carry their amounts as strings, ready for the client, so the totals
 * have to turn them back into numbers.
 */
import type { Context } from '@/shop/http/context';
import { onePage } from '@/shop/http/paging';
import type { Routes } from '@/shop/http/router';
import { numberOf } from '@/shop/orders/order';
import { orders } from '@/shop/orders/orders';
import { amount, CURRENCY, lira } from '@/shop/values/money';
import { t } from '@/shop/values/text';
import { hasUsed } from './bill';
import { sum } from './pricing';
import { periodOf, VOUCHERS } from './vouchers';

const totalOf = (coupons: { amount: string }[]) => amount(sum(coupons.map((coupon) => lira(Number(coupon.amount)))));

/**
 * The total is taken from the whole list, not from the page that is shown.
 */
const onOnePage = (coupons: { amount: string }[]) => ({ ...onePage(coupons), total_discount: totalOf(coupons) });

const unusedCoupons = ({ run, signedIn }: Context, isWanted: (period: ReturnType<typeof periodOf>) => boolean) => {
  const userPk = signedIn();
  return VOUCHERS.flatMap((voucher) => {
    const { label, code, worth, minimum, holderPk } = voucher;
    const period = periodOf(run, voucher);
    // An empty array makes flatMap leave the voucher out. Vouchers worth a percentage are not
    // listed, since the entry below needs a fixed amount.
    if (holderPk !== userPk || !('amount' in worth) || !isWanted(period) || hasUsed(run, userPk, voucher)) return [];
    return {
      label,
      start_datetime: period.start,
      end_datetime: period.end,
      amount: amount(worth.amount),
      currency: CURRENCY,
      offer_type: { label: t('Tutar indirimi', 'Amount off'), value: 'amount' },
      condition: { type: 'min_amount', value: amount(minimum) },
      total_discount: amount(worth.amount),
      voucher_code: code,
    };
  });
};

/**
 * The voucher's share is found by its label, which price has already merged into one discount per
 * bill. An order without a voucher has no label to match and adds nothing.
 */
const usedCoupons = ({ run, signedIn }: Context) =>
  orders(run)
    .of(signedIn())
    .flatMap((order) =>
      order.bill.discounts
        .filter(({ label }) => label === order.bill.voucher?.label)
        .map((discount) => ({
          name: discount.label,
          order_number: numberOf(order),
          created_date: order.createdAt,
          amount: amount(discount.amount),
          currency: CURRENCY,
        })),
    );

export const couponRoutes: Routes = {
  'GET /account/basket-offers/': (context) => {
    // Neither to come nor over means that the coupon can be used today.
    const discounts = unusedCoupons(context, ({ isToCome, isOver }) => !isToCome && !isOver);
    return { total_discount: totalOf(discounts), discounts };
  },
  'GET /account/future-basket-offers/': (context) => onOnePage(unusedCoupons(context, ({ isToCome }) => isToCome)),
  'GET /account/expired-basket-offers/': (context) => onOnePage(unusedCoupons(context, ({ isOver }) => isOver)),
  'GET /account/discount-items/': (context) => onOnePage(usedCoupons(context)),
};
