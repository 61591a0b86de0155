/*
 * Makes up a fixed history of past orders for one user and gives each the JSON form that the
 * old-orders addresses answer with. The table is written newest first, dated back from the start
 * of the shop and handed to `OwnedRows` oldest first. A row keeps only article keys, discount and
 * shipping; `oldOrderJson` looks up the articles and works out the amounts whenever an order is
 * asked for.
 */
import { type Kept, OwnedRows } from '@/shop/account/ownedRows';
import { AYSE } from '@/shop/account/users';
import { HOME } from '@/shop/addresses/knownAddresses';
import { placeLine } from '@/shop/addresses/postalAddress';
import { sum } from '@/shop/basket/pricing';
import { shopState } from '@/shop/state';
import { media } from '@/shop/values/address';
import { daysFrom } from '@/shop/values/dates';
import { amount, CURRENCY, lira } from '@/shop/values/money';
import { t } from '@/shop/values/text';
import { CANCELLED, STATUS_LABELS, type Status } from './statuses';

/**
 * `picture` is the number of a file under old/, which makeFiles.ts writes from a list of its own,
 * so the two must keep the same order.
 */
const ARTICLES = {
  shirt: { name: t('Pamuklu Gömlek', 'Cotton Shirt'), sku: 'GM-17-009', picture: 1, price: 200 },
  jumper: { name: t('Yün Kazak', 'Wool Jumper'), sku: 'KZ-17-031', picture: 2, price: 149.9 },
  trousers: { name: t('Kumaş Pantolon', 'Tailored Trousers'), sku: 'PN-16-118', picture: 3, price: 129.9 },
  dress: { name: t('Yazlık Elbise', 'Summer Dress'), sku: 'EL-17-204', picture: 4, price: 179.9 },
  towels: { name: t('Havlu Seti', 'Towel Set'), sku: 'HV-16-052', picture: 5, price: 69.9 },
  cushion: { name: t('Kırlent', 'Cushion'), sku: 'KR-16-077', picture: 6, price: 39.9 },
};

/**
 * Discount and shipping are plain lira like the article prices, and pass through `lira` before
 * anything is added up.
 */
type Row = [status: Status, articles: (keyof typeof ARTICLES)[], discount: number, shipping: number];

/** Newest first. */
const HISTORY: Row[] = [
  [550, ['shirt'], 20, 9.9],
  [550, ['jumper', 'trousers'], 0, 0],
  [550, ['dress', 'towels', 'cushion'], 30, 0],
  [600, ['trousers'], 10, 9.9],
  [550, ['towels'], 5, 9.9],
  [550, ['dress'], 25, 9.9],
  [100, ['cushion', 'towels'], 10, 9.9],
  [550, ['shirt', 'jumper'], 50, 0],
  [550, ['cushion'], 5, 7.9],
  [550, ['dress', 'shirt'], 40, 0],
  [550, ['jumper'], 15, 7.9],
  [550, ['trousers', 'cushion'], 15, 7.9],
];

interface OldOrder {
  userPk: number;
  row: Row;
  /**
   * Each order lies 61 days before the one above it in the table: 2400 days before the start for
   * the first, 2461 for the second.
   */
  createdAt: Date;
}

/** Orders of the shop's former system. */
export const oldOrders = shopState(
  ({ startedAt }) =>
    new OwnedRows<OldOrder>(
      77,
      HISTORY.map((row, index) => ({
        userPk: AYSE.pk,
        row,
        createdAt: daysFrom(startedAt, -2400 - index * 61, '09:15:00'),
      })).reverse(),
    ),
);

export const oldOrderJson = ({ pk, createdAt, row: [status, keys, discount, shipping] }: Kept<OldOrder>) => {
  // The position in this list also numbers the items: order 80 has items 801, 802 and so on, which
  // stay distinct for up to ten articles an order.
  const articles = keys.map((key) => ARTICLES[key]);
  // The discount is off already, but shipping isn't on yet. For the shirt at 200 with 20 off,
  // `amount_without_shipping` is 180, and 9.9 for shipping makes `amount` 189.9.
  const goods = sum(articles.map(({ price }) => lira(price))) - lira(discount);
  return {
    id: pk,
    number: `B-${100146 + pk}`,
    status: STATUS_LABELS[status],
    created_date: createdAt,
    amount: amount(goods + lira(shipping)),
    discount_amount: discount > 0 ? amount(lira(discount)) : null,
    shipping_amount: amount(lira(shipping)),
    amount_without_shipping: amount(goods),
    currency: CURRENCY,
    user_email: AYSE.email,
    shipping_address: `${HOME.line} ${placeLine(HOME)}`,
    tracking_number: status === CANCELLED ? null : String(4410010 + pk),
    oldorderitem_set: articles.map(({ name, sku, picture, price }, index) => ({
      id: pk * 10 + index + 1,
      product: name,
      sku,
      image: media(`old/${picture}.jpg`),
      price: amount(lira(price)),
    })),
  };
};
