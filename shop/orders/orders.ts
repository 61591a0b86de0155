/*
 * Keeps the shop's orders, beginning with a made-up history for one user. Each row of the table
 * goes through `pastOrder`, which picks products, prices them with the basket's own `price`,
 * builds the order with `orderRow` and then marks cancelled or returned pieces. All times count
 * back from the start of the shop, so the history is equally fresh after every start.
 */
import { OwnedRows } from '@/shop/account/ownedRows';
import { AYSE } from '@/shop/account/users';
import { HOME, OFFICE } from '@/shop/addresses/knownAddresses';
import { price } from '@/shop/basket/pricing';
import { voucherByCode } from '@/shop/basket/vouchers';
import { PRODUCTS } from '@/shop/catalogue/catalogue';
import { shopState } from '@/shop/state';
import { DAY, MINUTE } from '@/shop/values/dates';
import { type OrderRow, orderRow, type Purchase } from './order';
import type { RequestKind } from './reasons';
import { CANCELLED, DELIVERED, isUndone, RETURNED, type Status } from './statuses';

interface Particulars extends Partial<Pick<Purchase, 'payment' | 'instalments' | 'carrier' | 'address'>> {
  voucher?: string;
  /** What became of the first piece alone. */
  firstPiece?: 'return requested' | 'cancelled';
}

/** Newest first. */
const HISTORY: [status: Status, daysAgo: number, pieces: number, particulars?: Particulars][] = [
  [200, 0, 2],
  [550, 6, 3, { firstPiece: 'return requested', instalments: 3 }],
  [500, 7, 1, { instalments: 3 }],
  [50, 8, 1, { payment: 'funds_transfer' }],
  [450, 9, 6, { instalments: 6, address: OFFICE }],
  [100, 10, 1],
  [540, 11, 2, { payment: 'pay_on_delivery', carrier: 'kent-kurye' }],
  [300, 12, 1],
  [350, 13, 2, { payment: 'checkout_provider' }],
  [400, 14, 3],
  [510, 15, 1, { address: OFFICE }],
  [520, 16, 2],
  [546, 18, 1, { payment: 'pay_on_delivery' }],
  [600, 26, 2],
  [550, 41, 3, { firstPiece: 'cancelled', voucher: 'TESEKKUR50' }],
  [100, 58, 2, { payment: 'funds_transfer' }],
  [600, 77, 1, { instalments: 2 }],
  [100, 103, 3],
  [600, 131, 1, { carrier: 'kent-kurye' }],
  [100, 164, 1],
  [600, 198, 2, { address: OFFICE }],
  [100, 240, 1],
  [100, 285, 2],
  [600, 342, 2, { voucher: 'ILK100' }],
];

const GENERAL_REASONS = { cancel: 1, refund: 2 };

/** Large steps through the catalogue give each order a mix of its own. */
const boughtProducts = (orderIndex: number, count: number) => {
  // Takes only products that can go into a basket online and have a picture to show.
  const buyable = PRODUCTS.filter(
    ({ readyToBasket, storesOnly, pictures }) => readyToBasket && !storesOnly && pictures.length > 0,
  );
  // The remainder keeps the position inside the list: three pieces of the second order start from
  // 153, 364 and 575. If nothing were buyable, the empty arrays would vanish in `flat` and leave
  // no products.
  return Array.from({ length: count }, (_, index) => buyable[(70 + orderIndex * 83 + index * 211) % buyable.length] ?? []).flat();
};

const pastOrder = (startedAt: Date, [status, daysAgo, count, particulars]: (typeof HISTORY)[number], index: number): OrderRow => {
  const { voucher = '', firstPiece, ...choices } = particulars ?? {};
  const lines = boughtProducts(index, count).map((product) => ({ product, quantity: 1 }));
  // The extra minutes, 10 for the first row and 27 for the second, put even an order of zero days
  // ago before the start.
  const createdAt = new Date(startedAt.getTime() - daysAgo * DAY - (10 + index * 17) * MINUTE);
  // `daysAgo` caps the step so that no change lies after the start. A `DELIVERED` order placed six
  // days ago changed three days ago, inside the period of `isReturnable`.
  const changedAt = new Date(createdAt.getTime() + Math.min(daysAgo, status >= DELIVERED ? 3 : 1) * DAY);
  const bill = price(lines, voucherByCode(voucher));
  const usual = { address: HOME, carrier: 'ornek-kargo', payment: 'credit_card', instalments: 1 } as const;
  // `choices` comes after `usual`, so whatever a table row names replaces the default.
  const order = orderRow({ userPk: AYSE.pk, email: AYSE.email, bill, ...usual, ...choices }, status, createdAt);

  const requested = (kind: RequestKind) => ({ kind, reasonId: GENERAL_REASONS[kind], createdAt: changedAt });
  const pieces = order.pieces.map((piece, position) => {
    const fate = position === 0 && firstPiece;
    // A cancelled order marks all its pieces, while the fate 'cancelled' touches the first alone.
    if (status === CANCELLED || fate === 'cancelled') return { ...piece, isCancelled: true, request: requested('cancel') };
    if (status === RETURNED || fate === 'return requested')
      return { ...piece, isCancelled: isUndone(status), request: requested('refund') };
    return piece;
  });
  // `orderRow` set `changedAt` to the day of the order, so the later time has to come after the
  // spread.
  return { ...order, changedAt, pieces };
};

/**
 * The rows are built before they are reversed, so index 0 still means the newest order when
 * products and minutes are worked out.
 */
export const orders = shopState(
  ({ startedAt }) => new OwnedRows<OrderRow>(478, HISTORY.map((row, index) => pastOrder(startedAt, row, index)).reverse()),
);
