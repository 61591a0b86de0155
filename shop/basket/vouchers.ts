/*
 * Defines the shop's vouchers and turns their day numbers into dates. The entries of VOUCHERS are
 * shared objects that hasUsed compares by identity, so a basket should carry the entry found by
 * voucherByCode and not a copy. Days count from the start of the run, which gives each run coupons
 * that are valid, to come and over.
 */
import { AYSE } from '@/shop/account/users';
import type { Run } from '@/shop/state';
import { daysFrom } from '@/shop/values/dates';
import { type Kurus, lira } from '@/shop/values/money';
import { type Text, t } from '@/shop/values/text';

export interface Voucher {
  code: string;
  label: Text;
  /**
   * Told apart by the presence of amount, so a voucher must have one of the two and not both.
   */
  worth: { amount: Kurus } | { percent: number };
  minimum: Kurus;
  /** Its first and last day, counted from the shop's start. */
  days: [first: number, last: number];
  /** Among whose coupons it is listed. */
  holderPk?: number;
  /** Nobody but its holder can use it. */
  isPersonal?: true;
}

/**
 * Takes amount and minimum in lira and stores them in kuruş. The holder only decides who sees it
 * listed; without isPersonal others can use the code as well.
 */
const coupon = (code: string, label: Text, amount: number, minimum: number, days: Voucher['days']): Voucher => ({
  code,
  label,
  worth: { amount: lira(amount) },
  minimum: lira(minimum),
  days,
  holderPk: AYSE.pk,
});

const personal = (...details: Parameters<typeof coupon>): Voucher => ({ ...coupon(...details), isPersonal: true });

export const VOUCHERS: Voucher[] = [
  coupon('YAZ150', t('Yaza özel 150 TL', '150 TL for the summer'), 150, 750, [-9, 51]),
  {
    code: 'HOSGELDIN',
    label: t('Hoş geldin indirimi %10', '10% welcome discount'),
    worth: { percent: 10 },
    minimum: 0,
    days: [-365, 365],
  },
  coupon('BAHAR', t('Bahar kuponu', 'Spring coupon'), 100, 600, [-90, -30]),
  coupon('KIS', t('Kışa hazırlık 200 TL', '200 TL for the winter'), 200, 1250, [30, 90]),
  personal('CARVELLE100', t('Carvelle üyelerine 100 TL', '100 TL for Carvelle members'), 100, 500, [-20, 40]),
  personal('DOGUMGUNU75', t('Doğum günü hediyesi', 'Birthday gift'), 75, 300, [-3, 11]),
  personal('YILBASI', t('Yılbaşı kuponu', 'New Year coupon'), 125, 800, [-200, -170]),
  personal('ILK100', t('Hoş geldin kuponu', 'Welcome coupon'), 100, 200, [-400, 30]),
  personal('TESEKKUR50', t('Teşekkür kuponu', 'Thank-you coupon'), 50, 200, [-60, 30]),
];

/**
 * Codes in the list must be in capitals and without outer spaces, as the input is brought to that
 * form: " yaz150 " finds YAZ150.
 */
export const voucherByCode = (code: string) => VOUCHERS.find((voucher) => voucher.code === code.trim().toUpperCase());

export const periodOf = ({ startedAt }: Run, { days: [first, last] }: Voucher) => {
  const start = daysFrom(startedAt, first);
  // The last day counts in full, up to its final second.
  const end = daysFrom(startedAt, last, '23:59:59');
  return { start, end, isToCome: Date.now() < start.getTime(), isOver: Date.now() > end.getTime() };
};
