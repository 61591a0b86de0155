/*
 * Ties the checkout to its addresses, for the web pages and for the app's JSON. What is posted to
 * the bare checkout path is told apart by the page named in the query, while the forms of the web
 * page name their step in the path. The remaining routes bring the buyer back from a bank, cancel
 * a fast checkout and show a completed order.
 */
import type { Context } from '@/shop/http/context';
import { failure, found, Refusal } from '@/shop/http/errors';
import { redirect } from '@/shop/http/reply';
import type { Handler, Routes } from '@/shop/http/router';
import { orderJson } from '@/shop/orders/orderJson';
import { orderByKey } from '@/shop/orders/orderKey';
import { orderView } from '@/shop/orders/orderPages';
import { showRefusal } from '@/shop/pages/forms';
import { html } from '@/shop/pages/html';
import { page } from '@/shop/pages/layout';
import { t } from '@/shop/values/text';
import { acceptGuest, checkoutOf, startOver } from './checkout';
import { checkoutPage, takeStep } from './checkoutPage';
import { cancelFastCheckout, chooseProvider, startFastCheckout } from './fastCheckout';
import { completedPath, paymentByKey, settle } from './payments';

/**
 * Wraps the content in the one shape that all these answers share; the slug is the name in lower
 * case, so IndexPage becomes indexpage.
 */
const openPage = (name: string, content: object, errors = {}) => ({
  context_list: [{ page_name: name, page_slug: name.toLowerCase(), page_context: content }],
  errors,
});

const indexPage = (errors?: object) => openPage('IndexPage', { can_guest_purchase: true }, errors);

/** What is sent to each of the checkout's pages, and which page that opens. */
const PAGES = new Map<string | null, Handler>([
  [
    'IndexPage',
    (context) => {
      // A problem with the e-mail address comes back as data beside the page. A bad phone number
      // or missing consent never gets this far, as acceptGuest refuses those itself.
      const problem = acceptGuest(context, context.fields('form'));
      return indexPage(problem ? { user_email: [problem] } : {});
    },
  ],
  ['CheckoutProviderIndexPage', (context) => openPage('CheckoutProviderSelectionPage', startFastCheckout(context))],
  ['CheckoutProviderSelectionPage', (context) => openPage('CheckoutProviderAddressSelectionPage', chooseProvider(context))],
]);

const returnFromBank = ({ run, session, query }: Context) => {
  const payment = paymentByKey(run, query.get('result') ?? '');
  try {
    // Only the session that opened the payment may settle it here. An unknown key or another
    // session's payment falls through to the checkout page. Loading this address again is harmless
    // to the order, since settle gives back the one already placed.
    if (payment?.session === session) return redirect(completedPath(settle(run, payment)));
  } catch (error) {
    // A refusal is kept for the checkout page to show; any other error is a real failure and goes
    // on up.
    if (!(error instanceof Refusal)) throw error;
    showRefusal(session, error);
  }
  return redirect('/orders/checkout/?platform=app');
};

const completedOrder = (context: Context) => {
  const { run, session } = context;
  const order = found(orderByKey(run, context.param('key')));
  // Guest orders belong to no account, so a guest is matched by the orders placed in this session,
  // and a member by the key of the account.
  const isOwn = session.userPk === null ? checkoutOf(session).placed.includes(order) : session.userPk === order.userPk;
  if (!isOwn) throw failure(404);
  if (context.wantsJson) return { order: orderJson(order) };
  const title = t('Siparişiniz alındı', 'Thank you for your order');
  return page(context, {
    title,
    // The pages of a fast checkout post no messages.
    checkout: order.payment !== 'checkout_provider',
    body: html`<div class="thank-you-page"><h1>${title}</h1>${orderView(order)}
<a class="button hide-on-app" href="/">${t('Alışverişe Devam Et', 'Continue Shopping')}</a></div>`,
  });
};

export const checkoutRoutes: Routes = {
  'GET /orders/checkout/': (context) => {
    // This must run before the page is built, because checkoutPage picks the step to show from the
    // very state that is cleared here.
    if (context.query.get('page') === 'IndexPage') startOver(checkoutOf(context.session));
    return context.wantsJson ? indexPage() : checkoutPage(context);
  },
  'POST /orders/checkout/': (context) => found(PAGES.get(context.query.get('page')))(context),
  'POST /orders/checkout/:step/': takeStep,
  'GET /orders/checkout-provider-cancel/': cancelFastCheckout,
  'GET /orders/payment-return/': returnFromBank,
  'GET /orders/completed/:key/': completedOrder,
  'GET /orders/checkout-provider-completed/:key/': completedOrder,
};
