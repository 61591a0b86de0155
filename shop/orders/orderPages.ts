/*
 * Builds the HTML pages of a shopper's orders: a list of cards, and the page of one order to which
 * each card links. `page` puts the shop's layout around both, and the details of an order come
 * from the address and basket views.
 */
import { addressView } from '@/shop/addresses/addressView';
import { billView, row } from '@/shop/basket/billView';
import type { Context } from '@/shop/http/context';
import { html } from '@/shop/pages/html';
import { page } from '@/shop/pages/layout';
import { isoDay } from '@/shop/values/dates';
import { money } from '@/shop/values/money';
import { t } from '@/shop/values/text';
import { CARRIERS, numberOf, type Order, PAYMENTS } from './order';
import { STATUS_LABELS } from './statuses';

/**
 * Has no heading or layout, so `orderPage` can set the status above it.
 */
export const orderView = (order: Order) => html`
${row(t('Sipariş numarası', 'Order number'), html`<b>${numberOf(order)}</b>`)}
${row(t('Tarih', 'Date'), isoDay(order.createdAt))}
${row(t('Ödeme', 'Payment'), PAYMENTS[order.payment])}
${row(t('Kargo firması', 'Carrier'), CARRIERS[order.carrier].name)}
${addressView(order.address)}
${billView(order.bill)}`;

export const orderPage = (context: Context, order: Order) =>
  page(context, { title: numberOf(order), body: html`<h1>${STATUS_LABELS[order.status]}</h1>${orderView(order)}` });

/**
 * The link carries the pk, not the number shown. It works without a final slash because the router
 * drops that slash on both sides.
 */
const orderCard = (order: Order) => html`<div class="card">
${row(html`<a href="/users/orders/${order.pk}">${numberOf(order)}</a>`, html`<b>${money(order.bill.payable)}</b>`)}
${row(html`<span class="muted">${isoDay(order.createdAt)}</span>`, STATUS_LABELS[order.status])}
</div>`;

export const ordersPage = (context: Context, orders: Order[]) => {
  const title = t('Siparişlerim', 'My Orders');
  const none = html`<p>${t('Henüz siparişiniz yok.', 'You have no orders yet.')}</p>`;
  return page(context, { title, body: html`<h1>${title}</h1>${orders.length > 0 ? orders.map(orderCard) : none}` });
};
