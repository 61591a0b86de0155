import { listOf } from '@/framework/containers/productList/routeState';
import { type Json, request } from '@/framework/core/http/request';
import { actionsOf } from '@/framework/core/store/hooks';
import { openApp, until } from '@/tests/support/app';
import { MEHMET } from '@/tests/support/shoppers';

const app = openApp();
const FAVOURITES = '/wishlists/favourite-products/';
const actions = () => actionsOf('productList');
const list = () => listOf(app.getState().productList, 'HomeProductList');
const marks = () => list().products.map(({ favourite }) => favourite);

const product = (index: number) => {
  const found = list().products[index];
  if (!found) throw new Error(`No product at ${index}`);
  return found;
};
const add = (index: number) => actions().addToFavourite(product(index).pk, product(index), { snackbar: { text: 'Added' } });
/** The marks of one product in both lists. */
const heartsAt = (index: number) =>
  (['HomeProductList', undefined] as const).map((key) => listOf(app.getState().productList, key).products[index]?.favourite);
const openSearchResults = () => {
  actions().setActiveRoute(undefined);
  return actions().getInitialProducts({ url: '/yaz-koleksiyonu/' }, 'search results');
};
const favouritePk = (index: number) => (product(index).favourite || { pk: 0 }).pk;

beforeEach(async () => {
  await app.visit(MEHMET);
  actions().setActiveRoute('HomeProductList');
  await actions().getInitialProducts({ url: '/yaz-koleksiyonu/' }, 'screen');
});

test('a heart is set and taken off, and only its own tile changes', async () => {
  const neighbour = product(1);
  const price = product(0).getPrice();
  expect(await add(0)).toBe(true);

  expect(product(0).favourite).toMatchObject({ pk: expect.any(Number), product: { pk: product(0).pk } });
  expect(product(0).getPrice()).toBe(price);
  expect(product(1)).toBe(neighbour);
  expect(app.getState().snackBar.data.text).toBe('Added');
  await until(() => app.getState().favouriteList.count === 1);

  expect(await actions().removeFromFavourite(favouritePk(0), product(0))).toBe(true);
  expect(product(0).favourite).toBe(false);
  await until(() => app.getState().favouriteList.count === 0);
  expect((await app.events()).slice(-3)).toEqual(['addToFav', 'removeFavourite', 'removeFromFavOnPl']);
  expect((await app.raised()).slice(-3).map(({ data }) => data.screenName)).toEqual(Array(3).fill('ProductList'));
});

test('hearts are asked for once; a page that arrived meanwhile is asked for next time', async () => {
  await add(2);
  await until(() => !app.getState().favouriteList.pending);
  await actions().refreshProduct();
  app.shop.clearRequests();
  const answer = await app.holding(FAVOURITES, actions().fetchFavouriteStatus);
  await actions().getInfiniteProducts();
  await answer();
  expect(marks()).toEqual([
    false,
    false,
    expect.objectContaining({ pk: expect.any(Number) }),
    ...Array(17).fill(false),
    ...Array(20),
  ]);

  await actions().fetchFavouriteStatus();
  await actions().fetchFavouriteStatus();
  const askedFor = app.shop.requests({ path: FAVOURITES }).map(({ query }) => new URLSearchParams(query).getAll('product_id'));
  const pks = list().products.map(({ pk }) => String(pk));
  expect(askedFor).toEqual([pks.slice(0, 20), pks.slice(20)]);
});

test('the answer reaches the list that asked, also when another is in front by then', async () => {
  const adding = add(3);
  expect(list().pendingFavouriteStatus).toBe(true);
  actions().setActiveRoute('CategoryPageProductList');
  await adding;

  expect(list().pendingFavouriteStatus).toBe(false);
  expect(product(3).favourite).toBeTruthy();
});

describe('a heart that is out of step', () => {
  const elsewhere = (isLiked: boolean) =>
    isLiked
      ? request({ method: 'POST', url: FAVOURITES, data: { product: product(8).pk } })
      : request({ method: 'DELETE', url: `${FAVOURITES}${favouritePk(8)}/` });

  beforeEach(async () => {
    await openSearchResults();
    await actions().fetchFavouriteStatus();
  });

  test.each([
    ['set', 'on another device', false],
    ['set', 'by a press whose response was lost', true],
    ['taken off', 'on another device', false],
    ['taken off', 'by a press whose response was lost', true],
  ])('because it was %s %s is right in every list after the next press', async (change, _, isLost) => {
    const isLiked = change === 'set';
    if (!isLiked) await add(8);
    await elsewhere(isLiked);
    if (isLost) app.shop.fail({ method: isLiked ? 'POST' : 'DELETE', path: FAVOURITES, drop: true });

    expect(await (isLiked ? add(8) : actions().removeFromFavourite(favouritePk(8), product(8)))).toBe(false);
    expect(heartsAt(8).map(Boolean)).toEqual([isLiked, isLiked]);
    expect(list().pendingFavouriteStatus).toBe(false);
  });

  test('is right in every list once the product page has asked', async () => {
    await elsewhere(true);
    await actionsOf('productDetail').fetchFavouriteStatus(product(8).pk);
    expect(heartsAt(8).map(Boolean)).toEqual([true, true]);
  });
});

test('a response without its list says nothing about the hearts', async () => {
  app.shop.respond({ path: FAVOURITES, body: {} });
  expect(await actions().fetchFavouriteStatus()).toBe(false);
  expect(marks()).toEqual(Array(20).fill(undefined));
});

test('a refused heart says why and asks the shop what is true; a failed removal keeps the heart', async () => {
  await add(4);
  app.shop.fail({ method: 'POST', path: FAVOURITES, status: 400, body: { non_field_errors: 'Olmadı' } });
  expect(await add(5)).toBe(false);
  expect(app.asked().at(-1)).toBe(`GET ${FAVOURITES}?limit=1&product_id=${product(5).pk}&`);
  expect(list()).toMatchObject({ pendingFavouriteStatus: false, favouriteError: { apiError: { nonFieldErrors: 'Olmadı' } } });
  expect(product(5).favourite).toBe(false);

  app.shop.fail({ method: 'DELETE', path: FAVOURITES, status: 404, body: { detail: 'Yok' } });
  expect(await actions().removeFromFavourite(favouritePk(4), product(4))).toBe(false);
  expect(list()).toMatchObject({ pendingFavouriteStatus: false, favouriteError: { apiError: { nonFieldErrors: 'Yok' } } });
  expect(product(4).favourite).toBeTruthy();
});

describe.each([undefined, 'HomeProductList', 'CategoryPageProductList'] as const)('with the list %s active', (activeRoute) => {
  const snackbar = { text: 'Added' };
  // These actions only hand the record on to analytics.
  const shown = (): Json => product(6);
  const adders = {
    tile: () => add(6),
    'product page': () => actionsOf('productDetail').addToFavourite(shown().pk, shown(), { snackbar }),
    basket: () => actionsOf('basket').addToFavourite(shown().pk, shown(), { snackbar }),
  };
  const removers = {
    tile: () => actions().removeFromFavourite(favouritePk(6), shown()),
    'product page': () => actionsOf('productDetail').removeFromFavourite(favouritePk(6), shown()),
    favourites: () => actionsOf('favouriteList').removeFromFavourite(favouritePk(6), shown()),
  };

  test.each([
    ['tile', 'product page'],
    ['product page', 'favourites'],
    ['basket', 'tile'],
  ] as const)('an add by %s and a removal by %s change the heart in every list', async (adder, remover) => {
    await openSearchResults();
    actions().setActiveRoute(activeRoute);

    await adders[adder]();
    const favourite = { pk: expect.any(Number), product: { pk: shown().pk } };
    expect(heartsAt(6)).toMatchObject([favourite, favourite]);
    await removers[remover]();
    expect(heartsAt(6)).toEqual([false, false]);
  });
});

test('signing out takes all hearts off, and a late answer brings none back', async () => {
  await add(7);
  await until(() => !app.getState().favouriteList.pending);
  const answer = await app.holding(FAVOURITES, actions().fetchFavouriteStatus);
  await actionsOf('auth').logOut();
  await answer();

  expect(marks()).toEqual(Array(20).fill(undefined));
  expect(list().pendingFavouriteStatus).toBe(false);
});
