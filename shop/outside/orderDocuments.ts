/*
 * Serves two read-only pages about an order as outside companies would show them. Tracking finds
 * the order by its tracking number, the invoice by the order's key, and both hand their rows to
 * outsidePage for the common frame. Neither route changes the order, so what they show follows its
 * present state.
 */
import { addressView } from '@/shop/addresses/addressView';
import { billView, row } from '@/shop/basket/billView';
import { found } from '@/shop/http/errors';
import type { Routes } from '@/shop/http/router';
import { CARRIERS, numberOf, trackingNumberOf } from '@/shop/orders/order';
import { orderByKey } from '@/shop/orders/orderKey';
import { orders } from '@/shop/orders/orders';
import { STATUS_LABELS } from '@/shop/orders/statuses';
import { html } from '@/shop/pages/html';
import { SHOP_NAME } from '@/shop/pages/layout';
import { isoDay } from '@/shop/values/dates';
import { t } from '@/shop/values/text';
import { outsidePage } from './outsidePage';

/** The carrier's page about a parcel, and the invoice of an order. */
export const orderDocumentRoutes: Routes = {
  'GET /__demo/outside/tracking/:number/': (context) => {
    const number = context.param('number');
    // The number is derived from each order by trackingNumberOf and compared as text, so the
    // search goes through all orders of the run instead of using an index.
    const order = found(orders(context.run).all.find((one) => trackingNumberOf(one) === number));
    // The order's carrier decides whose name heads the page. The day shown beside the status is
    // that of the last change, whereas the invoice carries the day on which the order was created.
    return outsidePage(context, CARRIERS[order.carrier].name, t('Gönderi takibi', 'Parcel tracking'), [
      row(t('Takip numarası', 'Tracking number'), number),
      row(t('Gönderen', 'Sender'), SHOP_NAME),
      html`<div class="summary">${row(html`<b>${STATUS_LABELS[order.status]}</b>`, isoDay(order.changedAt))}</div>`,
    ]);
  },

  'GET /__demo/outside/invoices/:key/': (context) => {
    const order = found(orderByKey(context.run, context.param('key')));
    return outsidePage(context, 'Örnek Fatura', t('e-Arşiv Fatura', 'Invoice'), [
      row(t('Satıcı', 'Seller'), SHOP_NAME),
      row(t('Fatura numarası', 'Invoice number'), `EAR${numberOf(order)}`),
      row(t('Tarih', 'Date'), isoDay(order.createdAt)),
      addressView(order.billingAddress),
      billView(order.bill),
    ]);
  },
};
