/*
 * Answers the addresses where a signed-in shopper lists, opens and changes orders, present and
 * former. The handlers here look rows up under the pk that `signedIn` gives, then pass them to the
 * JSON or page builders. Lists go through `paged`, and a request that can't be met ends in a
 * thrown refusal.
 */
import { NOT_A_CHOICE } from '@/shop/account/rules';
import { addresses } from '@/shop/addresses/addressBook';
import type { Context } from '@/shop/http/context';
import { found, refusal } from '@/shop/http/errors';
import { onePage, paged } from '@/shop/http/paging';
import type { Routes } from '@/shop/http/router';
import { t } from '@/shop/values/text';
import { oldOrderJson, oldOrders } from './oldOrders';
import { hasUndonePieces, numberOf } from './order';
import { orderJson } from './orderJson';
import { orderPage, ordersPage } from './orderPages';
import { orders } from './orders';
import { REASONS } from './reasons';
import { requestCancellation, UNKNOWN_ORDER } from './requestCancellation';
import { isAwaitingDispatch } from './statuses';

/**
 * Matches any part of the order number, so "0478" finds order 478. Without a search the text is
 * empty, which every number includes, and all the shopper's orders stay.
 */
const searchedOrders = ({ run, signedIn, query }: Context) =>
  orders(run)
    .of(signedIn())
    .filter((order) => numberOf(order).includes(query.get('search')?.trim() ?? ''));

const changeAddress = ({ run, signedIn, fields }: Context) => {
  const userPk = signedIn();
  const body = fields('json');
  const order = orders(run).find(userPk, body.integer('order'));
  const entry = addresses(run).find(userPk, body.integer('adress'));
  const named = body.list('order_adress_types');
  // Naming no kind means both addresses.
  const kinds = named.length > 0 ? named : ['shipping', 'billing'];
  // All checks come before the first assignment, so a refused request never leaves one address
  // changed and the other not.
  if (!order) throw refusal(UNKNOWN_ORDER);
  if (!entry) throw refusal(t('Adres bulunamadı.', 'The address was not found.'));
  if (kinds.some((kind) => kind !== 'shipping' && kind !== 'billing')) throw refusal(NOT_A_CHOICE);
  if (!isAwaitingDispatch(order.status))
    throw refusal(t('Bu siparişin adresi artık değiştirilemez.', 'The address of this order can no longer be changed.'));
  // Puts another object in place instead of editing fields: shipping and billing may be one shared
  // object, and an edit would change both.
  if (kinds.includes('shipping')) order.address = entry.address;
  if (kinds.includes('billing')) order.billingAddress = entry.address;
  return {};
};

/**
 * The address of the cancellation reasons also fits `:pk`, but the router tries paths that are
 * spelt out first, so the order of the entries doesn't matter.
 */
export const orderRoutes: Routes = {
  'GET /users/orders/': (context) =>
    context.wantsJson ? paged(context, searchedOrders(context).map(orderJson)) : ordersPage(context, searchedOrders(context)),

  'GET /users/orders/:pk/': (context) => {
    // Looked up by shopper and pk together, so somebody else's order counts as not found.
    const order = found(orders(context.run).find(context.signedIn(), context.param('pk')));
    return context.wantsJson ? orderJson(order) : orderPage(context, order);
  },

  'GET /users/cancelled-orders/': (context) => paged(context, searchedOrders(context).filter(hasUndonePieces).map(orderJson)),

  'GET /users/orders/cancellation_reasons/': ({ signedIn }) => {
    // The pk isn't needed here; the call is made only to demand a signed-in shopper.
    signedIn();
    return onePage(
      REASONS.map(({ id, kind, subject, needsDescription = false }) => ({
        id,
        cancellation_type: kind,
        subject,
        extra_information_needed: needsDescription,
      })),
    );
  },

  'POST /users/orders/bulk_cancellation_requests/': requestCancellation,
  'POST /orders/address_change/': changeAddress,

  'GET /users/old-orders/': (context) => paged(context, oldOrders(context.run).of(context.signedIn()).map(oldOrderJson)),
  'GET /users/old-orders/:pk/': ({ run, signedIn, param }) => oldOrderJson(found(oldOrders(run).find(signedIn(), param('pk')))),
};
