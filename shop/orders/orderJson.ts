/*
 * Turns an order into the JSON that the order addresses answer with. `orderJson` fills in the
 * fields of the whole order and has `pieceJson` do the same for each piece, down to its product.
 * Status, tracking and requests come from helpers that both levels share, so the two have the same
 * form. Nothing is changed on the way, but the fields about refunds depend on the present time, so
 * the same order can read differently later.
 */
import { addressJson } from '@/shop/addresses/postalAddress';
import { sumOf } from '@/shop/basket/pricing';
import type { Product } from '@/shop/catalogue/product';
import { absolute } from '@/shop/values/address';
import { daysFrom, isoDay } from '@/shop/values/dates';
import { amount, CURRENCY } from '@/shop/values/money';
import {
  BANK,
  CARRIERS,
  instalmentsText,
  isCancellable,
  isOnItsWay,
  isReturnable,
  numberOf,
  type Order,
  PAYMENTS,
  type Piece,
  pieceId,
  trackingNumberOf,
} from './order';
import { keyOf } from './orderKey';
import { CANCELLED, isUndone, SHIPPED, STATUS_LABELS, type Status } from './statuses';

const statusJson = (status: Status) => ({ value: String(status), label: STATUS_LABELS[status] });

const trackingJson = (order: Order, isSent = true) => {
  // `isSent` is false for a cancelled piece, which must show no tracking number even when the rest
  // of the order was shipped. Without a number the address is null too.
  const number = isSent ? trackingNumberOf(order) : null;
  return { tracking_number: number, tracking_url: number && absolute(`/__demo/outside/tracking/${number}/`) };
};

const requestsJson = (order: Order, piece: Piece) => {
  // An empty list lets `flatMap` in `orderJson` pass over pieces without a request.
  if (!piece.request) return [];
  const { kind, reasonId, createdAt } = piece.request;
  // A piece holds at most one request, so the request can borrow the piece's id.
  return [{ id: pieceId(order, piece), cancellation_type: kind, reason: reasonId, created_date: createdAt }];
};

/** The list of orders and the order just placed name the same choices differently; both are served. */
const productJson = ({ pk, sku, name, url, pictures, brand, categoryId, colour, size }: Product) => ({
  pk,
  sku,
  name,
  image: pictures[0] ?? null,
  absolute_url: url,
  brand: brand.label,
  attributes: {
    renk: colour?.label ?? null,
    boyut: size?.label ?? null,
    color: colour?.label ?? null,
    size: size?.label ?? null,
    erp_KategoriKodu: String(categoryId),
  },
  attributes_kwargs: { integration_brand: brand, renk: colour, boyut: size },
});

const pieceJson = (order: Order, piece: Piece) => {
  // A single cancelled piece shows `CANCELLED` while the rest of the order goes on. Once the whole
  // order is undone, its own status wins, whatever the piece says.
  const status = piece.isCancelled && !isUndone(order.status) ? CANCELLED : order.status;
  return {
    id: pieceId(order, piece),
    price: amount(piece.product.price),
    retail_price: amount(piece.product.retailPrice),
    price_currency: CURRENCY,
    tax_rate: '10.00',
    quantity: 1,
    status: statusJson(status),
    is_cancelled: piece.isCancelled,
    cancellationrequest_set: requestsJson(order, piece),
    ...trackingJson(order, status !== CANCELLED),
    product: productJson(piece.product),
  };
};

/**
 * `is_refundable` is true for an order on its way or one that can be returned now;
 * `is_refundable_active` only for the latter. The pieces must be passed on as they are, since
 * `pieceId` looks for the very object.
 */
export const orderJson = (order: Order) => {
  const { bill, status, payment, instalments, pieces } = order;
  // Counted from the day of the order, not of dispatch: with 'ornek-kargo' the range runs from
  // three to five days after `createdAt`. The order of `days` decides which is lower.
  const [lower, upper] = CARRIERS[order.carrier].days.map((days) => isoDay(daysFrom(order.createdAt, days)));
  return {
    id: order.pk,
    number: numberOf(order),
    status: statusJson(status),
    created_date: order.createdAt,
    modified_date: order.changedAt,
    amount: amount(bill.payable),
    amount_without_discount: amount(bill.full),
    discount_amount: bill.discounts.length > 0 ? amount(sumOf(bill.discounts)) : null,
    shipping_amount: amount(bill.shipping),
    currency: CURRENCY,
    user_email: order.email,
    is_cancelled: status === CANCELLED,
    is_cancellable: isCancellable(order),
    is_refundable: isOnItsWay(order) || isReturnable(order),
    is_refundable_active: isReturnable(order),
    cancellationrequest_set: pieces.flatMap((piece) => requestsJson(order, piece)),
    ...trackingJson(order),
    e_archive_url: status >= SHIPPED ? absolute(`/__demo/outside/invoices/${keyOf(order)}/`) : null,
    shipping_option_slug: order.carrier,
    payment_option: { name: PAYMENTS[payment], payment_type: payment },
    bank: payment === 'credit_card' || payment === 'funds_transfer' ? { name: BANK } : null,
    installment: instalmentsText(instalments),
    installment_count: instalments,
    installment_interest_amount: '0.00',
    discountitem_set: bill.discounts.map((discount) => ({ name: discount.label, amount: amount(discount.amount) })),
    delivery_range: { lower, upper },
    shipping_address: addressJson(order.address),
    billing_address: addressJson(order.billingAddress),
    orderitem_set: pieces.map((piece) => pieceJson(order, piece)),
  };
};
