import { staticTextMaps } from '@/config/staticTextMaps';
import { shopUrl } from '@/framework/core/http/shopUrl';
import { getEventAction } from '@/framework/screens/content/webViewPages/bridge';
import { openApp } from '@/tests/support/app';

const app = openApp();

const actionFor = (data: string, url = shopUrl('blog/')) => getEventAction({ nativeEvent: { data, url } });
const add = (payload: string) => `{"type":"addToBasket","payload":${payload}}`;

test.each([
  ['{"pk":6101,"quantity":2}', { product: 6101, quantity: 2 }],
  ['[6101,2,"more"]', { product: 6101, quantity: 2 }],
  ['{"quantity":2,"pk":6101}', { product: 2, quantity: 6101 }],
  ['{"1":2,"0":6101}', { product: 6101, quantity: 2 }],
  ['{"pk":"6101"}', { product: '6101' }],
])('the payload %s counts by position', async (payload, body) => {
  await actionFor(add(payload))?.();
  expect(app.shop.requests({ method: 'POST', path: '/baskets/' }).at(-1)?.body).toEqual(body);
});

test.each([
  [{ status: 400, body: { non_field_errors: ['Bu ürün tükendi.'] } }, 'Bu ürün tükendi.'],
  [{ drop: true }, staticTextMaps.product.STORE_ERROR],
])('a product that fails with %j is told of at once, and on no other screen later', async (failure, text) => {
  app.shop.fail({ method: 'POST', path: '/baskets/', ...failure });
  await actionFor(add('[6101,1]'))?.();
  expect(app.getState().snackBar).toMatchObject({ open: true, data: { type: 'failure', text } });
  expect(app.getState().basket.error).toEqual({});
  expect(app.heard).not.toContain('ADD_TO_CART_REJECTED');
});

test.each([
  'undefined',
  'null',
  '{"type":"addToBasket"}',
  '{"type":"constructor","payload":[1]}',
  '{"type":["addToBasket"],"payload":[1]}',
  ...['{}', '[null,1]', '"42"'].map(add),
])('the message %s is ignored', (data) => {
  expect(actionFor(data)).toBeUndefined();
});

test.each(['https://other.example/', 'null', ''])('a page of the origin "%s" isn’t heard', (sender) => {
  expect(actionFor(add('[6101,1]'), sender)).toBeUndefined();
});
