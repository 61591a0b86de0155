/*
 * Runs the search containers against the test shop and checks the slice, the actions that were
 * heard and the analytics events. A search asks `/autocomplete/`, maps the answer into
 * `results.groups` and raises `searched`. Tests that need a special answer, a failure or a delay
 * arrange it on `app.shop` before starting the search that is to meet it. The last group puts two
 * sample containers through the same steps and compares them with the framework's own slice.
 */
import { actionsOf } from '@/framework/core/store/hooks';
import { openApp } from '@/tests/support/app';

const app = openApp();
const slice = () => app.getState().search;
/**
 * Matches a string with at least one character that isn't blank, so a field must be filled without
 * tying the test to the catalogue's texts.
 */
const text = expect.stringMatching(/\S/);

test('a word brings categories and products', async () => {
  await actionsOf('search').search('elbise');

  expect(app.heard).toEqual(['FETCH_SEARCH_PENDING', 'FETCH_SEARCH_FULFILLED']);
  const [categories, products] = slice().results.groups ?? [];
  expect([categories?.type, products?.type]).toEqual(['Category', 'Product']);
  expect(categories?.entries).toContainEqual({ id: 112, label: 'Elbise', parentCategories: ['Kadın'], extraData: {} });
  expect(products?.entries[0]).toEqual({
    type: '0',
    url: text,
    label: text,
    image: text,
    price: text,
    retailPrice: text,
    isCombine: false,
    hasDiscountOnPrice: expect.any(Boolean),
    extraData: {},
  });
  expect((await app.raised())[0]).toMatchObject({ event: 'searched', data: { searchText: 'elbise', groups: expect.any(Array) } });
});

test('the text reaches the shop whole', async () => {
  await actionsOf('search').search('şal & #1+');
  // The query is parsed back instead of compared as text. Without escaping, `&` would end the
  // parameter, `#` would cut the address off and `+` would be read as a blank.
  expect([...new URLSearchParams(app.shop.requests()[0]?.query)]).toEqual([['search_text', 'şal & #1+']]);
});

test('sets and reductions are told apart, groups keep their own entries, other kinds are left out', async () => {
  // The product type '3' as text marks a set, the number 3 does not. A price of 90 against a
  // retail price of 100 is a reduction; with no retail price there is none. The 'Brand' group
  // disappears, and null entries become an empty list.
  const groups = [
    { suggestion_type: 'Product', entries: [{ extra: { product_type: '3', price: '90', retail_price: '100' } }] },
    { suggestion_type: 'Brand' },
    { suggestion_type: 'Category', entries: null },
    { suggestion_type: 'Product', entries: [{ extra: { product_type: 3, price: '90' } }] },
  ];
  app.shop.respond({ path: '/autocomplete/', body: { groups } });
  await actionsOf('search').search('x');

  expect(slice().results.groups).toMatchObject([
    { entries: [{ isCombine: true, hasDiscountOnPrice: true }] },
    { type: 'Category', entries: [] },
    { entries: [{ isCombine: false, hasDiscountOnPrice: false }] },
  ]);
});

test("the answer to an earlier text doesn't replace the suggestions for the present one", async () => {
  // `holding` starts the search and gives back a function that lets its answer through. The search
  // for 'zzz' finishes in between with no groups, so the late 'elbise' groups would be visible if
  // they were accepted.
  const answer = await app.holding('/autocomplete/', () => actionsOf('search').search('elbise'));
  await actionsOf('search').search('zzz');
  await answer();

  expect(slice()).toMatchObject({ pending: false, results: { groups: [] } });
});

test('a failure keeps the last suggestions', async () => {
  await actionsOf('search').search('elbise');
  const { results } = slice();
  app.shop.fail({ path: '/autocomplete/' });
  await actionsOf('search').search('elbisel');

  expect(slice()).toMatchObject({ pending: false, error: { response: { status: 500 } } });
  // The same object is expected, so a failure must not even rebuild the results.
  expect(slice().results).toBe(results);
});

describe("the edition's sample containers", () => {
  test('the one built on `search` maps for both slices and raises its events once more', async () => {
    await actionsOf('customFrameworkSearch').search('elbise');
    actionsOf('search').barcodeSearched({ searchText: '869' });

    expect(slice().results).toMatchObject({ customField: [] });
    // The extending container keeps a slice of its own that differs from the framework's by
    // `newConstant` alone.
    expect(app.getState().customFrameworkSearch).toEqual({ ...slice(), newConstant: true });
    // Two actions give four events, as each is raised by the framework's container and again by
    // the one built on it.
    expect(await app.events()).toEqual(['searched', 'searched', 'barcodeSearched', 'barcodeSearched']);
  });

  test('the one on its own suggests products alone and says nothing of a failure', async () => {
    await actionsOf('customSearch').search('elbise');
    app.shop.fail({ path: '/autocomplete/' });
    await actionsOf('customSearch').search('elbise');

    // Two searches leave one action: neither the start of a search nor the failed second one is
    // heard, and the products of the first stay.
    expect(app.heard).toEqual(['FETCH_SEARCH_FULFILLED_CUSTOM']);
    expect(app.getState().customSearch.results.groups?.map(({ type }) => type)).toEqual(['Product']);
  });
});
