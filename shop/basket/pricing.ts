/*
 * Works out what a list of products costs. price makes its own copy of the lines, and the grant
 * functions and spread push discounts onto those copies. What a line is still worth is its full
 * price less the discounts pushed so far, so the order of the steps changes the result. Delivery
 * comes last, by what remains after them.
 */
import { OFFERS } from '@/shop/catalogue/offers';
import type { Product } from '@/shop/catalogue/product';
import { type Kurus, lira, percentOf } from '@/shop/values/money';
import { type Text, t } from '@/shop/values/text';
import type { Voucher } from './vouchers';

export const DELIVERY = { fee: lira(49.9), freeFrom: lira(1500) };
export const BIG_BASKET = {
  label: t('1.000 TL üzerine 50 TL indirim', '50 TL off from 1,000 TL'),
  from: lira(1000),
  off: lira(50),
};
export const TOWELS_FOR_ONE_FREE = 3;

export interface Discount {
  label: Text;
  amount: Kurus;
}

interface Wanted {
  product: Product;
  quantity: number;
}

interface Priced extends Wanted {
  full: Kurus;
  discounts: Discount[];
}

export const sum = (values: number[]) => values.reduce((total, value) => total + value, 0);

export const sumOf = (discounts: Discount[]) => sum(discounts.map(({ amount }) => amount));

const rest = ({ full, discounts }: Priced) => full - sumOf(discounts);

/**
 * Amounts of zero are not recorded, so an offer without a percentage leaves no empty row on the
 * bill.
 */
const grant = (line: Priced, label: Text, amount: Kurus) => amount > 0 && line.discounts.push({ label, amount });

/**
 * Each percentage is taken from the list price of one piece, so two offers of 10% and 20% take off
 * 30%, not 28%.
 */
const grantPercentages = (line: Priced) => {
  for (const { label, percent = 0 } of line.product.offers)
    grant(line, label, percentOf(line.product.price, percent) * line.quantity);
};

/** The cheapest towels are the free ones. */
const grantFreeTowels = (lines: Priced[]) => {
  const towels = lines.filter(({ product }) => product.offers.includes(OFFERS.towels));
  // Towels count together across products: 7 pieces make 2 free ones.
  let free = Math.floor(sum(towels.map(({ quantity }) => quantity)) / TOWELS_FOR_ONE_FREE);
  // filter has made a new array, so sorting it leaves the order of the bill alone.
  for (const line of towels.sort((one, other) => one.product.price - other.product.price)) {
    const pieces = Math.min(free, line.quantity);
    // The percentages took the same off each piece, so this division gives the reduced price of
    // one.
    grant(line, OFFERS.towels.label, (rest(line) / line.quantity) * pieces);
    free -= pieces;
  }
};

/** Shares a discount of the whole basket among its lines, by their worth and to the last kuruş. */
const spread = (lines: Priced[], label: Text, amount: Kurus) => {
  // The amount must not exceed this worth, or lines would fall below zero.
  let worth = sum(lines.map(rest));
  let left = amount;
  for (const line of lines.filter((one) => rest(one) > 0)) {
    // Dividing what is left by the worth that is left makes the rounded shares add up. For 100
    // kuruş over three equal lines they are 33, 34 and 33.
    const share = Math.round((left * rest(line)) / worth);
    // Has to happen before grant, which lowers rest(line).
    worth -= rest(line);
    left -= share;
    grant(line, label, share);
  }
};

const byLabel = (discounts: Discount[]) =>
  [...new Set(discounts.map(({ label }) => label))].map((label) => ({
    label,
    amount: sumOf(discounts.filter((discount) => discount.label === label)),
  }));

/** Offers of products first, then the basket's own, then the voucher: each goes by what those before have left. */
export const price = <Line extends Wanted>(wanted: Line[], offered?: Voucher) => {
  const lines = wanted.map((line): Line & Priced => ({ ...line, full: line.product.price * line.quantity, discounts: [] }));
  const left = () => sum(lines.map(rest));

  lines.forEach(grantPercentages);
  grantFreeTowels(lines);
  const afterOffers = left();
  if (afterOffers >= BIG_BASKET.from) spread(lines, BIG_BASKET.label, BIG_BASKET.off);

  // The minimum is held against what remains after the earlier discounts: 1280 TL falls to 1230 TL
  // with the big basket's 50 TL off and misses a minimum of 1250 TL. The check for lines matters
  // for a minimum of 0, which an empty basket would meet.
  const voucher = offered && lines.length > 0 && left() >= offered.minimum ? offered : undefined;
  if (voucher)
    spread(lines, voucher.label, 'amount' in voucher.worth ? voucher.worth.amount : percentOf(left(), voucher.worth.percent));

  const total = left();
  const shipping = total >= DELIVERY.freeFrom ? 0 : DELIVERY.fee;
  return {
    lines,
    voucher,
    discounts: byLabel(lines.flatMap((line) => line.discounts)),
    full: sum(lines.map((line) => line.full)),
    afterOffers,
    total,
    shipping,
    payable: total + shipping,
  };
};

export type Bill = ReturnType<typeof price<Wanted>>;
