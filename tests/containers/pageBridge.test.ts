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
