/*
 * Follows a web checkout from the page on which it ends to the stored order and its analytics.
 * `completedOrderUrl` derives the order's address from that page, `checkoutSuccess` keeps it in
 * the slice and reloads the basket, and `getCheckoutCompleted` then fetches the order. The helpers
 * `pay` and `buy` make real purchases in the test shop and afterwards clear the record of actions
 * and requests, so each test sees its own steps alone. The remaining tests cover failures, a
 * change of shopper and the report of a first purchase.
 */
import { completedOrderUrl } from '@/framework/containers/webCheckout';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { actionsOf } from '@/framework/core/store/hooks';
import { openApp, until } from '@/tests/support/app';
import { article, emptyFields } from '@/tests/support/data';
import { shopClient } from '@/tests/support/shopClient';
import { MEHMET } from '@/tests/support/shoppers';

const app = openApp();

const actions = () => actionsOf('webCheckout');
const slice = () => app.getState().webCheckout;
/**
 * Works only after `checkoutSuccess`, which puts the order's address into the slice.
 */
const fetchOrder = () => actions().getCheckoutCompleted(slice().url ?? '');

/** Pays for a dress by fast checkout, and gives the address at which the web view ends. */
const pay = async () => {
  await actionsOf('basket').addToCart(article('meadow-dress-pine', 'M'), 1, {});
  await actionsOf('checkout').providerIndexPage();
  await actionsOf('checkout').providerSelectionPage({ pk: 4 });
  const { headers } = await shopClient(app.shop.url).page(app.getState().checkout.providers.redirect_url, {});
  await app.forget();
  return new URL(headers.location ?? '', app.shop.url).href;
};
/**
 * `checkoutSuccess` starts the basket reload without handing back a promise, so the end is read
 * from `pending`. Forgetting earlier would let the reload turn up in the test's own record.
 */
const buy = async () => {
  actions().checkoutSuccess(await pay());
  await until(() => !app.getState().basket.pending);
  await app.forget();
};

beforeEach(() => app.visit(MEHMET));

test.each([
  ['SHOP/orders/completed/k1/', '/orders/completed/k1/?format=json'],
  ['SHOP/orders/checkout-provider-completed/k1/', '/orders/checkout-provider-completed/k1/?format=json'],
  ['/orders/completed/k1/?from=bank#top', '/orders/completed/k1/?from=bank&format=json'],
  ['https://bank.example/orders/completed/k1/', undefined],
  ['//bank.example/orders/completed/k1/', undefined],
  ['SHOP@bank.example/orders/completed/k1/', undefined],
  ['SHOP/bank/completed/', undefined],
  ['SHOP/orders/checkout/?next=/orders/completed/k1/', undefined],
  ['SHOP/orders/completed/../../users/logout/', undefined],
  ['about:blank', undefined],
  ['http://', undefined],
])('the page %s has its order at %s', (page, order) => {
  expect(completedOrderUrl(page.replace('SHOP', new URL(app.shop.url).origin))).toBe(order);
});

test('the order of a shop that lies under a path is requested there, without repeating that path', async () => {
  // With a base address ending in `tr/`, an order path that still contained `/tr/` would be
  // requested at `/tr/tr/…`. The property is put back afterwards because the later tests use the
  // same integration maps.
  const urls = jest.replaceProperty(ServiceContainer.get('integrationMaps').urls, 'BASE_URL', `${app.shop.url}tr/`);
  const order = completedOrderUrl(`${app.shop.url}tr/orders/completed/k1/`);
  await actions().getCheckoutCompleted(order ?? '');
  urls.restore();
  expect(app.asked()).toEqual(['GET /tr/orders/completed/k1/?format=json']);
});

test('a bank’s page that says "completed" completes nothing', () => {
  actions().checkoutSuccess('https://bank.example/orders/completed/k1/', true);
  // The second argument says that the checkout is web-hosted, yet the foreign host alone decides:
  // no action is dispatched.
  expect(app.heard).toEqual([]);
});

test('a paid order empties the basket, arrives whole and is told to analytics', async () => {
  actions().checkoutSuccess(await pay());
  expect(slice().completed).toBe(true);
  await until(() => !app.getState().basket.pending);
  expect(app.getState().basket.basket.totalQuantity).toBe(0);

  expect(await fetchOrder()).toBe(true);
  // The basket is asked for once, by `checkoutSuccess`, and the order once, at the address kept in
  // the slice.
  expect(app.asked()).toEqual(['GET /baskets/basket/', `GET ${slice().url}`]);
  expect(await app.events()).toEqual(['basketImpression', 'measuringPurchases', 'measuringFirstPurchase']);
  // `completed` was true after `checkoutSuccess` and goes back to false once the order has been
  // fetched.
  expect(slice()).toMatchObject({ completed: false, sucess: { pending: false } });

  const { order } = slice().sucess.order;
  expect(order).toMatchObject({ userEmail: MEHMET, items: [{ quantity: 1, attributes: { size: { label: 'M' } } }] });
  expect(order).not.toHaveProperty('id');
  // A fast checkout is paid through no bank.
  expect(emptyFields({ ...order, attributes: {} })).toEqual(['itemCount', 'paymentInfo.bankName']);
  expect(order?.attributes).toMatchObject({ shippingAddress: { line: expect.any(String) }, discountItemSet: expect.any(Array) });
});

test('a web-hosted checkout also asks who is signed in now', async () => {
  actions().checkoutSuccess(await pay(), true);
  // The user and the basket are requested side by side and may finish in either order, so both are
  // waited for.
  await until(() => app.heard.includes('FETCH_CURRENT_USER_FULFILLED_FOR_INDEX') && !app.getState().basket.pending);

  expect(slice().completed).toBe(true);
});

test('an order that fails to load is not replaced by the purchase before it', async () => {
  await buy();
  await fetchOrder();
  // The first order is still in the slice when the second purchase begins. The failed fetch must
  // leave an empty order, not the details of the earlier purchase.
  await buy();
  app.shop.fail({ path: '/orders/', status: 503 });

  expect(await fetchOrder()).toBe(false);
  expect(slice()).toMatchObject({ completed: false, sucess: { pending: false, error: { response: { status: 503 } } } });
  expect(slice().sucess.order).toEqual({});
});

test('the order leaves with its shopper, also one still on its way', async () => {
  await buy();
  const deliver = await app.holding('/orders/', fetchOrder);
  // The shopper is cleared while the order is on its way. Its answer arrives afterwards and must
  // not fill the slice again.
  actionsOf('auth').clearAuthState();
  await deliver();

  expect([slice().url, slice().sucess.order]).toEqual([null, {}]);
});

describe('a first purchase', () => {
  // The record is cleared first, so an event from an earlier call can't be taken for a new one.
  const isReported = async () => {
    await app.forget();
    actions().handleFirstPurchase();
    return (await app.events()).includes('firstPurchaseOrdered');
  };
  const fetchOrders = () => actionsOf('orders').fetchOrders('', 1);

  test('is reported, but the second is not, not even while the old list is still held', async () => {
    await buy();
    await fetchOrders();
    expect(await isReported()).toBe(true);

    await buy();
    // The second purchase is made, but the slice still holds the list with a single order.
    // Counting that list would report a first purchase again, so the answer must be no both before
    // and after the new list arrives.
    const deliver = await app.holding('/users/orders/', fetchOrders);
    expect(await isReported()).toBe(false);
    await deliver();
    expect(await isReported()).toBe(false);
  });
});

test('the page’s own steps reach analytics as they are', async () => {
  actions().webCheckoutOpened();
  actions().addShippingInfo({ shipping_tier: 'kargo' });
  actions().addPaymentInfo({ payment_type: 'kart' });

  // The whole list is compared, so a step that raised an additional event or changed its data
  // would fail.
  expect(await app.raised()).toEqual([
    { event: 'checkoutImpression' },
    { event: 'addShippingInfo', data: { shipping_tier: 'kargo' } },
    { event: 'addPaymentInfo', data: { payment_type: 'kart' } },
  ]);
});
