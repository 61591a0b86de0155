/*
 * Turns a signed-in customer's wish to cancel or return pieces of an order into request records on
 * those pieces. The order is sought among the customer's own, then wishIn checks every entry of
 * the body and pairs its piece with a reason. Records are written in a last loop, after all
 * checks, so a refusal thrown earlier leaves the order as it was.
 */
import type { Context } from '@/shop/http/context';
import { refusal } from '@/shop/http/errors';
import { Fields } from '@/shop/http/fields';
import { reply } from '@/shop/http/reply';
import { t } from '@/shop/values/text';
import { isCancellable, isReturnable, numberOf, type Order, pieceId } from './order';
import { orders } from './orders';
import { REASONS } from './reasons';

export const UNKNOWN_ORDER = t('Sipariş bulunamadı.', 'The order was not found.');
const ALREADY_REQUESTED = t('Bu ürün için zaten bir talep var.', 'There is already a request for this product.');

const KINDS = {
  cancel: { isOpen: isCancellable, closed: t('Bu sipariş iptal edilemez.', 'This order cannot be cancelled.') },
  refund: { isOpen: isReturnable, closed: t('Bu sipariş iade edilemez.', 'This order cannot be returned.') },
};

/**
 * Checks one entry without changing anything. The order of the checks decides which message the
 * customer gets: a missing piece is reported before a wrong reason, and a wrong reason before a
 * closed order.
 */
const wishIn = (order: Order, entry: Fields) => {
  const piece = order.pieces.find((one) => pieceId(order, one) === entry.integer('order_item'));
  const reason = REASONS.find(({ id, kind }) => id === entry.integer('reason') && kind === entry.text('cancellation_type'));
  if (!piece) throw refusal(t('Ürün bu siparişte bulunamadı.', 'The product is not in this order.'));
  if (piece.request) throw refusal(ALREADY_REQUESTED);
  if (!reason) throw refusal(t('Geçerli bir neden seçiniz.', 'Select a valid reason.'));
  // The kind of the reason picks the test, so the same order can be open for a refund and closed
  // for a cancellation.
  if (!KINDS[reason.kind].isOpen(order)) throw refusal(KINDS[reason.kind].closed);
  if (reason.needsDescription && entry.text('description').trim() === '')
    throw refusal(t('Bu neden için bir açıklama yazmalısınız.', 'This reason needs a description.'));
  return { piece, reason };
};

/** All pieces are requested, or none. */
export const requestCancellation = ({ run, signedIn, fields }: Context) => {
  const own = orders(run).of(signedIn());
  const body = fields('json');
  const order = own.find((one) => numberOf(one) === body.text('number'));
  if (!order) throw refusal(UNKNOWN_ORDER);
  const wishes = body.list('cancel_order_items').map((entry) => wishIn(order, new Fields(entry)));
  if (wishes.length === 0) throw refusal(t('En az bir ürün seçiniz.', 'Select at least one product.'));
  // An entry that names a piece twice passes wishIn both times, since no request is written yet.
  // The set compares pieces by identity: two wishes for one piece give size 1, which is less than
  // 2, and are refused.
  if (new Set(wishes.map(({ piece }) => piece)).size < wishes.length) throw refusal(ALREADY_REQUESTED);
  for (const { piece, reason } of wishes) piece.request = { kind: reason.kind, reasonId: reason.id, createdAt: new Date() };
  return reply(201, {});
};
