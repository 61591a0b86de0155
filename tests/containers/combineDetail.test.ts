import { actionsOf } from '@/framework/core/store/hooks';
import { PAGES } from '@/shop/catalogue/catalogue';
import { openApp } from '@/tests/support/app';

const app = openApp();
const slice = () => app.getState().combineDetail;
const [first = '', second = ''] = PAGES.filter(({ isSet }) => isSet).map(({ url }) => url);
const text = expect.stringMatching(/\S/);

test('a set comes with its pictures and members, also from an address with a query', async () => {
  await actionsOf('combineDetail').getInitialProduct(`${first}?utm_source=mail`, 'screen');

  expect(app.shop.requests()).toMatchObject([{ path: first, query: 'utm_source=mail&format=json' }]);
  expect(app.heard).toEqual(['FETCH_COMBINE_DETAIL_PENDING', 'FETCH_COMBINE_DETAIL_FULFILLED']);
  const { product, group_products, ...rest } = slice();
  const shared = { pk: expect.any(Number), baseCode: text, sku: text, name: text, price: text, currency: 'try', extraData: {} };
  expect(rest).toEqual({ pending: false, error: [], screenKey: 'screen' });
  expect(product).toEqual({ ...shared, url: first, images: expect.arrayContaining([{ image: text }]) });
  expect(group_products[0]).toMatchObject({
    ...shared,
    url: text,
    retailPrice: text,
    image: expect.arrayContaining([{ image: text }]),
  });
  expect(group_products.map((member) => member.getPrice())).toContain(product.getPrice?.());

  expect(await app.raised()).toMatchObject([{ event: 'combineImpression', data: { product: { absolute_url: first } } }]);
});

test.each([
  [404, { detail: 'Bulunamadı.' }],
  [200, { group_products: [] }],
])("after a %s without a set the held one isn't passed off as the new screen's", async (status, body) => {
  await actionsOf('combineDetail').getInitialProduct(first, 'lower');
  app.shop.fail({ path: second, status, body });
  await actionsOf('combineDetail').getInitialProduct(second, 'upper');

  expect(slice()).toMatchObject({ pending: false, screenKey: 'lower', error: { response: { status } } });
});

test('of two sets the one asked for last is held', async () => {
  const release = app.shop.hold({ path: first });
  const slow = actionsOf('combineDetail').getInitialProduct(first, 'lower');
  await actionsOf('combineDetail').getInitialProduct(second, 'upper');
  release();
  await slow;

  expect(slice()).toMatchObject({ screenKey: 'upper', product: { url: second } });
});
