import { chosenFilters } from '@/framework/containers/productList/filters';
import { ProductListMappers } from '@/framework/containers/productList/mappers';
import { freshList, listOf } from '@/framework/containers/productList/routeState';
import type { ProductListRoute } from '@/framework/core/navigation/productListRoutes';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { actionsOf, dispatch } from '@/framework/core/store/hooks';
import { action } from '@/framework/core/store/types';
import { openApp } from '@/tests/support/app';

const app = openApp();
const actions = () => actionsOf('productList');
const list = (route: ProductListRoute = 'HomeProductList') => listOf(app.getState().productList, route);
const lastQuery = () => app.shop.requests().at(-1)?.query;
const facet = (key: string) => list().facets.find((one) => one.key === key);
const select = (key: string, value: string) => actions().selectFilter(list().facets, key, value);

/** 47 products, in pages of 20. */
const SUMMER = '/yaz-koleksiyonu/';
const DRESSES = '/kadin/elbise/';
const open = (url: string, screenKey = 'screen') => actions().getInitialProducts({ url }, screenKey);

const slowly = (load: () => Promise<boolean>) => app.holding('/', load);

beforeEach(() => actions().setActiveRoute('HomeProductList'));

describe('starting a list', () => {
  test('asks for page, filters and sorter in this order, those of the address first', async () => {
    const params = {
      url: '/list/?sorter=price&search_text=keten+elbise',
      filters: [{ category_ids: 100 }],
      sorters: [{ sorter: 'newest' }],
    };
    expect(await actions().getInitialProducts(params, 'screen')).toBe(true);

    expect(app.shop.requests()).toMatchObject([
      { path: '/list/', query: 'page=1&search_text=keten%20elbise&category_ids=100&sorter=price' },
    ]);
    expect(app.heard.slice(1)).toEqual([
      'SET_URL',
      'SET_SORTER',
      'SET_PAGINATION',
      'SET_FILTER',
      'FETCH_PRODUCT_LIST_PENDING',
      'FETCH_PRODUCT_LIST_FULFILLED',
    ]);
    expect(list()).toMatchObject({ pending: false, initialSuccess: true, screenKey: 'screen' });
    expect(list().products.length).toBeGreaterThan(0);
    expect(await app.events()).toEqual(['setSorter', 'setFilter', 'productsImpressions']);
  });

  test('brings its category, sort orders and facets, of the categories only the deepest', async () => {
    await open(DRESSES);

    expect(list().category).toEqual({ pk: 112, name: 'Elbise', extraData: {} });
    expect(list().sorts[0]).toEqual({ label: 'Önerilen', value: 'default', isSelected: true, extraData: {} });
    expect(list().facets.map(({ searchKey }) => searchKey)).toEqual(['category_ids', 'renk', 'beden', 'price', 'marka']);
    expect(facet('category_ids')?.choices.map(({ label }) => label)).toEqual(['Midi Elbise', 'Maxi Elbise', 'Keten Elbise']);
    expect(list().facets.filter(({ isVisual }) => isVisual)).toMatchObject([{ name: 'Renk' }]);
    expect(facet('renk')?.choices[0]).toEqual({
      label: expect.any(String),
      value: expect.any(String),
      quantity: expect.any(Number),
      isSelected: false,
      hex: expect.stringMatching(/^#/),
      url: DRESSES,
    });
  });

  test('over the whole catalogue, no field of the products stays empty', async () => {
    await actions().getInitialProducts({}, 'screen');
    while (await actions().getInfiniteProducts());
    const { products, pagination } = list();

    expect(products).toHaveLength(pagination.totalCount ?? 0);
    const rows = products.map((product) => Object.entries({ ...product, ...product.attributes, ...product.offers[0] }));
    const names = (entries: [string, unknown][]) => new Set(entries.map(([name]) => name));
    expect(names(rows.flat().filter(([, value]) => value))).toEqual(names(rows.flat()));
    expect(new Set(products.map(({ inStock }) => inStock))).toEqual(new Set([true, false, null]));
    expect(products.filter(({ isCombine, priceShow }) => isCombine && priceShow)).toHaveLength(3);
    expect(products.map((product) => product.getPrice())).toContain('12.499,90');
  });

  test.each([
    ['an unknown list', { status: 404 }, { apiError: {} }],
    ['a lost connection', { drop: true }, undefined],
  ])('ends as a failure with %s', async (screenKey, failure, error) => {
    app.shop.fail({ path: DRESSES, ...failure });

    expect(await open(DRESSES, screenKey)).toBe(false);
    expect(list()).toMatchObject({ pending: false, initialSuccess: false });
    expect(list().error).toEqual(error);
  });

  test("follows an edition's rules and messages", () => {
    class Edition extends ProductListMappers {
      override readonly $productList = {
        ...ServiceContainer.get('integrationMaps').productList,
        REDUCES: [{ field: 'inStock', command: '@if($stock > 2) true @else false @endif' }],
        ERRORS: [
          { STATUS: 404, DEFAULT_MESSAGE: 'Gone' },
          { STATUS: 400, MESSAGE_SELECTOR: 'data.detail' },
        ],
      };
    }
    const mappers = new Edition();

    expect(mappers.productMapper([{ stock: 2, in_stock: true }])).toMatchObject([{ inStock: false }]);
    expect([404, 400, 500].map((status) => mappers.apiErrorMapper({ status, data: { detail: 'Why' } }))).toEqual([
      { status: 404, message: 'Gone' },
      { status: 400, message: 'Why' },
      {},
    ]);
  });
});

describe('paging', () => {
  test('appends each page once, however often the end is reported, and a refresh starts anew', async () => {
    await open(SUMMER);
    expect(list().landingPage).toEqual({ brand: 'Yaz Koleksiyonu' });
    await Promise.all([actions().getInfiniteProducts(), actions().getInfiniteProducts()]);
    // The list of collections says the same type.
    dispatch(action('SET_PAGINATION', { page: 9 }));
    await actions().getInfiniteProducts();
    await actions().getInfiniteProducts();

    expect(app.shop.requests().map(({ query }) => query)).toEqual(['page=1', 'page=2', 'page=3']);
    expect(new Set(list().products.map(({ pk }) => pk)).size).toBe(47);
    expect(list().pagination).toEqual({ current_page: 1, num_pages: 3, page_size: 20, totalCount: 47 });

    await actions().refreshProduct();
    expect(list().products).toHaveLength(20);
  });

  test('a failed page keeps the list and can be asked for again', async () => {
    await open(SUMMER);
    app.shop.fail({ path: SUMMER });
    await actions().getInfiniteProducts();
    expect(list()).toMatchObject({ initialSuccess: true, infinitePending: false, error: { apiError: {} } });

    await actions().getInfiniteProducts();
    expect(lastQuery()).toBe('page=2');
    expect(list().products).toHaveLength(40);
  });

  test('after a failed sort the pages on show stay, and paging goes on in their order', async () => {
    await open(SUMMER);
    await actions().getInfiniteProducts();
    app.shop.fail({ path: SUMMER });
    await actions().setSorter('-price');
    expect(list().initialSuccess).toBe(true);

    await actions().getInfiniteProducts();
    expect(lastQuery()).toBe('page=3');
    expect(list().products).toHaveLength(47);
  });

  test('a facet without choices, a choice without a value and a null product cost only themselves', async () => {
    const body = {
      products: [null, { pk: 1 }],
      facets: [{ key: 'price', data: { choices: [{ value: null }] } }, { key: 'category_ids' }],
    };
    app.shop.respond({ path: SUMMER, body });
    await open(SUMMER);
    expect(list()).toMatchObject({ products: [{ pk: 1 }], facets: [{ choices: [] }, { choices: [] }] });
  });

  test('depths that come as texts offer the deepest categories too', async () => {
    const choices = ['1', '10', '9'].map((depth) => ({ value: depth, depth }));
    app.shop.respond({ path: SUMMER, body: { facets: [{ key: 'category_ids', data: { choices } }] } });
    await open(SUMMER);
    expect(facet('category_ids')?.choices).toMatchObject([{ value: '10' }]);
  });

  test("a page of the former order isn't appended, and paging goes on", async () => {
    await open(SUMMER);
    const answer = await slowly(actions().getInfiniteProducts);
    await actions().setSorter('-price');
    await answer();
    expect(list().products).toHaveLength(20);

    await actions().getInfiniteProducts();
    expect(lastQuery()).toBe('page=2&sorter=-price');
  });
});

describe('filters', () => {
  test('a choice shows at once, narrows the list from page 1, and a second tap takes it back', async () => {
    await open(SUMMER);
    await actions().getInfiniteProducts();
    const selecting = select('renk', 'mavi');
    expect(facet('renk')?.choices.filter(({ isSelected }) => isSelected)).toMatchObject([{ value: 'mavi' }]);
    await selecting;
    expect([lastQuery(), list().pagination.totalCount]).toEqual(['page=1&renk=mavi', 25]);

    await select('renk', 'mavi');
    expect([lastQuery(), list().pagination.totalCount]).toEqual(['page=1', 47]);
  });

  test('a chosen category is sent once and can be taken back; search text and own category stay', async () => {
    await open('/list/?search_text=elbise&category_ids=112&format=json');
    await select('category_ids', '114');
    await actions().setFilter(list().facets);
    expect(lastQuery()).toBe('page=1&search_text=elbise&category_ids=112&category_ids=114');

    await select('category_ids', '114');
    expect(lastQuery()).toBe('page=1&search_text=elbise&category_ids=112');
  });

  test('a price range selects the bands in it, ends included', async () => {
    await open('/list/?price=1500');
    await actions().selectPriceFilter(list().facets, 'price', [250, 750]);

    expect(lastQuery()).toBe('page=1&price=250&price=500&price=750');
  });

  test('a price range counts as one filter and goes in one load', async () => {
    await open('/list/?price=250&price=500&renk=mavi&price=750');
    expect(chosenFilters(list().currentFilters).map(({ label }) => label)).toEqual(['mavi', '250 – 750']);

    await actions().removeFilter('price', '250');
    expect(lastQuery()).toBe('page=1&renk=mavi');
  });

  test("a link's tracking parameters choose nothing", async () => {
    const advertisement = 'gad_source=1&gad_campaignid=2&gbraid=3&wbraid=4&srsltid=5&gclid=6';
    await open(`/list/?utm_source=mail&renk=mavi&${advertisement}&gclid_x=2`);
    expect(list().currentFilters).toEqual([{ renk: 'mavi' }, { gclid_x: '2' }]);
  });

  test('removing one leaves the others', async () => {
    await open('/list/?renk=mavi&renk=bej&beden=m');
    await actions().removeFilter('renk', 'bej');

    expect(lastQuery()).toBe('page=1&renk=mavi&beden=m');
  });
});

describe('several lists', () => {
  test.each([
    ['was overtaken', () => open(DRESSES), 1],
    ['is no longer active', () => actions().setActiveRoute(undefined), 0],
  ])('a first page that %s raises no impression', async (_, meanwhile, impressions) => {
    const deliver = await slowly(() => open(SUMMER));
    await meanwhile();
    await deliver();

    expect((await app.events()).filter((event) => event === 'productsImpressions')).toHaveLength(impressions);
    expect(list().pending).toBe(false);
  });

  test.each([
    ['answer', DRESSES],
    ['failure', '/no-such-list/'],
  ])("an older %s doesn't overwrite a newer first page", async (_, url) => {
    const answer = await slowly(() => open(url));
    await open(SUMMER);
    const newer = list();
    await answer();

    expect(list()).toEqual(newer);
  });

  test('an answer goes to the list that asked, also when the shopper has moved on', async () => {
    const answer = await slowly(() => open(DRESSES, 'home'));
    actions().setActiveRoute(undefined);
    await open(SUMMER, 'above the tabs');
    await answer();

    expect(list()).toMatchObject({ category: { pk: 112 }, screenKey: 'home' });
    expect(listOf(app.getState().productList)).toMatchObject({ pagination: { totalCount: 47 }, screenKey: 'above the tabs' });
  });

  test('closing a screen empties its own list, for good, and no other', async () => {
    await open(DRESSES, 'home');
    actions().setActiveRoute('CategoryPageProductList');
    const answer = await slowly(() => open(SUMMER, 'category'));
    actions().clearProducts('category');
    await answer();

    expect(list('CategoryPageProductList')).toEqual(freshList);
    expect(list().initialSuccess).toBe(true);
  });

  test('a list that the shopper comes back to keeps its pages and its order when it fails to load again', async () => {
    await open(SUMMER, 'lower');
    await actions().setSorter('price');
    await actions().getInfiniteProducts();
    const shown = list();
    await open(DRESSES, 'upper');

    app.shop.fail({ path: SUMMER });
    expect(await actions().getInitialProducts({ url: SUMMER }, 'lower', shown)).toBe(false);
    expect(list()).toMatchObject({ screenKey: 'lower', initialSuccess: true, pending: false, facets: shown.facets });
    await actions().getInfiniteProducts();
    expect(lastQuery()).toBe('page=3&sorter=price');
    expect(list().products).toHaveLength(47);
  });

  test.each([
    ['has come', true],
    ['is still on its way', false],
  ])("going back while the upper screen's list %s brings the lower one's again", async (_, hasCome) => {
    await open(DRESSES, 'lower');
    const answer = await slowly(() => open(SUMMER, 'upper'));
    if (hasCome) await answer();
    // This tells the lower screen to load when it comes to the front, which is before the upper one closes.
    expect(list().screenKey).not.toBe('lower');
    const again = open(DRESSES, 'lower');
    actions().clearProducts('upper');
    await again;
    await answer();

    expect(list()).toMatchObject({ screenKey: 'lower', url: DRESSES, category: { pk: 112 }, pending: false });
  });
});

test('analytics hears which tile was pressed', async () => {
  await open(DRESSES);
  for (const product of list().products.slice(0, 1)) actionsOf('app').selectItemImpression({ product, index: 0 });

  expect((await app.raised()).at(-1)).toEqual({
    event: 'selectItemImpression',
    data: { product: list().products[0], index: 0 },
  });
});
