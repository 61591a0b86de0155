import { actionsOf } from '@/framework/core/store/hooks';
import { openApp } from '@/tests/support/app';
import { emptyFields } from '@/tests/support/data';
import { AYSE } from '@/tests/support/shoppers';

const app = openApp();
const FAVOURITES = '/wishlists/favourite-products/';

const actions = () => actionsOf('favouriteList');
const slice = () => app.getState().favouriteList;
const first = () => {
  const [favourite] = slice().favourites;
  if (!favourite) throw new Error('There is no favourite');
  return favourite;
};

beforeEach(async () => {
  await app.visit(AYSE);
  await actions().getInitialFavourites();
  await app.forget();
});

test('favourites arrive with all that the shop says about them, sets as such', () => {
  const products = slice().favourites.map(({ product }) => product);
  const coloured = products.find(({ variants, offers }) => variants?.length && offers?.length);

  expect(slice()).toMatchObject({ pending: false, initialSuccess: true, count: 23 });
  expect(emptyFields({ ...coloured, attributes: {} })).toEqual(['brand']);
  expect(coloured?.getPrice()).toMatch(/\d,\d\d$/);
  expect(products.filter(({ isCombine }) => isCombine).map(({ name }) => name)).toEqual([
    'Salon Tekstil Seti',
    'Erkek Hafta Sonu Kombini',
  ]);
});

test('each amount of a favourite is read from its own field', async () => {
  const basket_offers = [{ listing_kwargs: { discounted_total_price: '799.10' } }];
  const results = [{ pk: 1, product: { pk: 2, price: '899.20', retail_price: '1299.30', basket_offers } }];
  app.shop.respond({ path: FAVOURITES, body: { results } });
  await actions().refreshFavorites();

  const { product } = first();
  expect([product.getPrice(), product.getRetailPrice(), product.hasDiscountOnPrice]).toEqual(['899,20', '1.299,30', true]);
  expect(product.offers).toEqual(basket_offers);
});

test('the next page is appended, and after the last nothing is asked', async () => {
  await actions().getInfiniteFavourites();
  await actions().getInfiniteFavourites();

  expect(app.asked()).toEqual([`GET ${FAVOURITES}?page=2`]);
  expect(app.heard).toEqual(['FETCH_FAVOURITE_PENDING_AS_INFINITE', 'FETCH_FAVOURITE_FULFILLED_AS_INFINITE']);
  expect(new Set(slice().favourites.map(({ pk }) => pk)).size).toBe(23);
});

test('the next page is asked at the shop, whatever host it names', async () => {
  app.shop.respond({ path: FAVOURITES, body: { results: [], next: `http://127.0.0.1:9${FAVOURITES}?page=2` } });
  await actions().refreshFavorites();

  expect(await actions().getInfiniteFavourites()).toBe(true);
  expect(slice().favourites).toHaveLength(3);
});

test('after a failed refresh the list stays, and its next page can be loaded', async () => {
  app.shop.fail({ path: FAVOURITES });
  expect(await actions().refreshFavorites()).toBe(false);
  expect(slice()).toMatchObject({ pending: false, initialSuccess: false, heldList: 'favourites', favourites: { length: 20 } });

  await actions().getInfiniteFavourites();
  expect(slice().favourites).toHaveLength(23);
});

test('a failed page keeps the list and can be asked again', async () => {
  app.shop.fail({ path: FAVOURITES, body: { detail: 'Olmadı' } });
  await actions().getInfiniteFavourites();
  expect(slice()).toMatchObject({ infinitePending: false, infiniteFetchError: true, error: { apiError: { detail: 'Olmadı' } } });

  actionsOf('basket').clearError();
  expect(slice().infiniteFetchError).toBe(false);
  await actions().getInfiniteFavourites();
  expect(slice().favourites).toHaveLength(23);
});

test('a response without its list leaves the favourites as they were', async () => {
  app.shop.respond({ path: FAVOURITES, body: {} });

  expect(await actions().refreshFavorites()).toBe(false);
  expect(slice()).toMatchObject({ count: 23, infiniteFetchError: true });
});

test('a page that a refresh has overtaken is not appended, and paging goes on', async () => {
  const deliver = await app.holding(FAVOURITES, actions().getInfiniteFavourites);
  await actions().refreshFavorites();
  await deliver();
  expect([slice().favourites.length, slice().infinitePending]).toEqual([20, false]);

  await actions().getInfiniteFavourites();
  expect(slice().favourites).toHaveLength(23);
});

test('a removal is told to analytics and to the product list, and the list is loaded again', async () => {
  const { pk, product } = first();
  actionsOf('productList').setActiveRoute('ProductList');
  await actions().removeFromFavourite(pk, product);

  expect(app.asked()).toEqual([`DELETE ${FAVOURITES}${pk}/`, `GET ${FAVOURITES}`]);
  expect((await app.raised())[0]).toEqual({ event: 'removeFromFavOnFl', data: { favouritePk: pk, product } });
  expect(app.heard).toContain('PL_REMOVE_FROM_FAVOURITE_FULFILLED');
  expect(slice()).toMatchObject({ pending: false, count: 22 });
});

test('a removal that is tried again after a lost response is told of like any other', async () => {
  const { pk, product } = first();
  actionsOf('productList').setActiveRoute('ProductList');
  app.shop.lose({ method: 'DELETE' });
  expect(await actions().removeFromFavourite(pk, product)).toBe(false);

  expect(await actions().removeFromFavourite(pk, product)).toBe(true);
  expect(await app.events()).toContain('removeFromFavOnFl');
  expect(app.heard).toContain('PL_REMOVE_FROM_FAVOURITE_FULFILLED');
  expect(slice()).toMatchObject({ pending: false, count: 22 });
});

test('a list that is renewed stays in use, and a removal meanwhile is not overtaken', async () => {
  const { pk, product } = first();
  const deliver = await app.holding(FAVOURITES, actions().renewFavourites);
  expect(slice().pending).toBe(false);

  const confirm = await app.holding(`${FAVOURITES}${pk}/`, () => actions().removeFromFavourite(pk, product));
  await deliver();
  expect(slice().pending).toBe(true);
  await confirm();
  expect(slice()).toMatchObject({ pending: false, count: 22 });
});

test('after a failed removal the list shows what the shop holds', async () => {
  app.shop.fail({ method: 'DELETE', drop: true });

  expect(await actions().removeFromFavourite(first().pk, first().product)).toBe(false);
  expect(app.asked()).toEqual([expect.stringContaining('DELETE'), `GET ${FAVOURITES}`]);
  expect(slice()).toMatchObject({ pending: false, errorModal: true, count: 23 });
});

test('the favourites leave with their shopper, also those still on their way', async () => {
  const deliver = await app.holding(FAVOURITES, actions().refreshFavorites);
  actionsOf('auth').clearAuthState();
  await deliver();

  expect(slice()).toMatchObject({ favourites: [], count: 0, initialSuccess: false });
});
