/*
 * Defines an order, from what the shopper settles to the row that is kept, and answers questions
 * about it. `orderRow` turns a purchase into a row; an `Order` is such a row with its pk. Numbers,
 * piece ids and what may still be done are worked out from pk, status and dates at each call, so a
 * change of status takes effect at once.
 */
import type { Kept } from '@/shop/account/ownedRows';
import type { PostalAddress } from '@/shop/addresses/postalAddress';
import type { Bill } from '@/shop/basket/pricing';
import type { Product } from '@/shop/catalogue/product';
import { DAY, isoDay } from '@/shop/values/dates';
import { t } from '@/shop/values/text';
import type { RequestKind } from './reasons';
import { DELIVERED, isAwaitingDispatch, isUndone, SHIPPED, type Status, UNDELIVERABLE } from './statuses';

export const PAYMENTS = {
  credit_card: t('Kredi Kartı', 'Credit Card'),
  pay_on_delivery: t('Kapıda Ödeme', 'Pay on Delivery'),
  funds_transfer: t('Havale / EFT', 'Bank Transfer'),
  checkout_provider: t('Zuventa'),
};

export const CARRIERS = {
  'ornek-kargo': { name: 'Örnek Kargo', days: [3, 5] },
  'kent-kurye': { name: 'Kent Kurye', days: [1, 2] },
} as const;

export const BANK = 'Örnek Bank';

const RETURN_PERIOD = 14 * DAY;

/** All that a shopper settles before an order is placed. */
export interface Purchase {
  userPk: number | null;
  email: string;
  bill: Bill;
  address: PostalAddress;
  carrier: keyof typeof CARRIERS;
  payment: keyof typeof PAYMENTS;
  instalments: number;
}

export interface Piece {
  product: Product;
  isCancelled: boolean;
  request?: { kind: RequestKind; reasonId: number; createdAt: Date };
}

export interface OrderRow extends Purchase {
  status: Status;
  createdAt: Date;
  /** When it got its status. */
  changedAt: Date;
  billingAddress: PostalAddress;
  pieces: Piece[];
}

export type Order = Kept<OrderRow>;

/**
 * A line with quantity 3 becomes three pieces, so that each can be cancelled or sent back alone.
 * Billing and shipping start as the same address object.
 */
export const orderRow = (purchase: Purchase, status: Status, createdAt: Date): OrderRow => ({
  ...purchase,
  status,
  createdAt,
  changedAt: createdAt,
  billingAddress: purchase.address,
  pieces: purchase.bill.lines.flatMap(({ product, quantity }) =>
    Array.from({ length: quantity }, () => ({ product, isCancelled: false })),
  ),
});

/**
 * Year, month and day in two digits each, then the pk filled up to four: pk 478 ends the number in
 * 0478.
 */
export const numberOf = ({ pk, createdAt }: Order) =>
  isoDay(createdAt).slice(2).replaceAll('-', '') + String(pk).padStart(4, '0');

/**
 * Finds the piece by identity, so it must be the object in `pieces` and not a copy. The second
 * piece of order 480 is 480002.
 */
export const pieceId = ({ pk, pieces }: Order, piece: Piece) => pk * 1000 + pieces.indexOf(piece) + 1;

/**
 * Relies on the numeric order of the statuses: below `SHIPPED` there is no number yet.
 */
export const trackingNumberOf = ({ pk, status }: Order) => (status >= SHIPPED ? String(7350012000 + pk) : null);

export const isCancellable = ({ status }: Order) => isAwaitingDispatch(status) || status === UNDELIVERABLE;

/**
 * The fourteen days run from `changedAt`, when the order became `DELIVERED`, and not from the day
 * it was placed.
 */
export const isReturnable = ({ status, changedAt }: Order) =>
  status === DELIVERED && Date.now() - changedAt.getTime() <= RETURN_PERIOD;

/**
 * `UNDELIVERABLE` itself is outside the range; such an order can be cancelled instead.
 */
export const isOnItsWay = ({ status }: Order) => status >= SHIPPED && status < UNDELIVERABLE;

export const hasUndonePieces = ({ status, pieces }: Order) => isUndone(status) || pieces.some(({ isCancelled }) => isCancelled);

export const instalmentsText = (count: number) =>
  count > 1 ? t(`${count} Taksit`, `${count} Instalments`) : t('Tek Çekim', 'Single Payment');
