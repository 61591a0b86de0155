/*
 * Asks the shop for lists, product pages, suggestions and the menu, and compares the answers with
 * fixed numbers from the catalogue. `data` keeps the body of an answer, and `pluck` and `choices`
 * cut out the part a test compares. The last group loads the pages of PAGES once and counts how
 * many show each special case, so a product added or altered in the catalogue can change expected
 * numbers in several tests at once.
 */
import { PAGES, PRODUCTS, productByPk } from '@/shop/catalogue/catalogue';
import { openShop, type ShopResponse } from '@/tests/support/shopClient';

type Json = ShopResponse['body'];

const opened = openShop();
const data = async (path: string) => (await opened.client.get(path)).body;
const pluck = (records: Json[], field: string) => records.map((record) => record[field]);
/**
 * Throws when the list has no facet with this key, so it cannot be used on an empty list.
 */
const choices = async (path: string, key: string): Promise<Json[]> =>
  (await data(path)).facets.find((facet: Json) => facet.key === key).data.choices;

describe('lists', () => {
  // The total counts the whole list, not the page: page 3 still reports 47. Values of one key
  // widen the choice and different keys narrow it: bej or siyah finds 3, and adding marka=derin
  // leaves 2. A category in the query must agree with the one in the path. A barcode matches in
  // full, with or without its leading 0, while the start of an article number is enough. A percent
  // sign is no wildcard.
  test.each([
    ['/list/', 153],
    ['/kadin', 78],
    ['/list/?category_ids=100', 78],
    ['/list/?category_ids=113&category_ids=115&category_ids=115', 13],
    ['/kadin/elbise/?category_ids=200', 0],
    ['/kadin/kaban/?category_ids=170', 5],
    ['/yeni-urunler/', 20],
    ['/yaz-koleksiyonu/?page=3&&unknown=1&', 47],
    ['/yaz-koleksiyonu/?renk=mavi', 25],
    ['/canta/?renk=bej&renk=siyah', 3],
    ['/canta/?renk=bej&renk=siyah&marka=derin', 2],
    ['/canta/?renk=pembe', 0],
    ['/canta/?price=250', 4],
    ['/canta/?in_stock=true', 7],
    ['/kadin/elbise/keten-elbise/?beden=xl', 6],
    ['/list/?search_text=keten+elbise', 7],
    ['/list/?search_text=zzz', 0],
    ['/list/?search_text=%25', 0],
    [`/list/?search_text=${encodeURIComponent('IŞIK')}`, 1],
    [`/list/?search_text=${encodeURIComponent('ısı')}`, 1],
    ['/list/?search_text=0124210061108', 1],
    ['/list/?search_text=124210061108', 1],
    ['/list/?search_text=12421006', 0],
    ['/list/?search_text=EL-2403-PINE-M', 1],
    ['/list/?search_text=EL-2403', 3],
  ])('%s finds %i', async (path, total) => expect((await data(path)).pagination.total_count).toBe(total));

  // The 47 products fill three pages, so page 4 is refused like page 0, not answered with an empty
  // list.
  test.each([
    '/yaz-koleksiyonu/?page=4',
    '/list/?page=0',
    '/list/?page=x',
    '/payments/cards/product/1',
    '/retail_store_stock/x/',
  ])('%s is not found', async (path) => expect((await opened.client.get(path)).status).toBe(404));

  test('pages hold every product once, in the order of the sorter', async () => {
    const pages = await Promise.all([1, 2, 3].map((page) => data(`/yaz-koleksiyonu/?sorter=-price&page=${page}`)));
    const products = pages.flatMap((page) => page.products);
    const prices = pluck(products, 'price').map(Number);
    // 47 different keys show that no product is repeated or dropped where one page ends and the
    // next begins.
    expect(new Set(pluck(products, 'pk')).size).toBe(47);
    // toSorted works on a copy. Sorting in place would compare the array with itself and could not
    // fail.
    expect(prices).toEqual(prices.toSorted((a, b) => b - a));
    expect(pluck(pages[0].sorters, 'is_selected')).toEqual([false, false, true, false, false]);
  });

  test('an empty list has one page and no facets', async () =>
    expect(await data('/canta/?renk=pembe')).toMatchObject({ pagination: { num_pages: 1 }, facets: [], products: [] }));

  // A category comes after those above it and before those directly below it. Banyo Havlusu ends
  // its branch, so it is listed beside its neighbour Mutfak Havlusu instead.
  test.each([
    ['/kadin/elbise/', ['Kadın', 'Elbise', 'Midi Elbise', 'Maxi Elbise', 'Keten Elbise']],
    ['/ev-tekstili/havlu/banyo-havlusu/', ['Ev Tekstili', 'Havlu', 'Banyo Havlusu', 'Mutfak Havlusu']],
    ['/list/?category_ids=300', ['Çocuk', 'Çocuk Elbise', 'Üst Giyim', 'Pantolon']],
  ])('%s offers the categories %j', async (path, labels) =>
    expect(pluck(await choices(path, 'category_ids'), 'label')).toEqual(labels),
  );

  test('a chosen colour leaves the other colours on offer', async () => {
    // The facet is counted as if no colour were chosen: 2 for bej and 1 for siyah, the 3 that the
    // list gives for both. The slice is needed because toMatchObject wants arrays of equal length.
    const colours = await choices('/canta/?renk=bej', 'renk');
    expect(colours.slice(0, 2)).toMatchObject([
      { value: 'bej', quantity: 2, is_selected: true, hex: '#d2be9e' },
      { value: 'siyah', quantity: 1, is_selected: false },
    ]);
  });

  // Expects '0', '250' and so on up to '2250', the lower ends of ten bands.
  test('price bands have no gaps', async () =>
    expect(pluck(await choices('/canta/', 'price'), 'value')).toEqual(Array.from({ length: 10 }, (_, band) => `${band * 250}`)));

  test('one address is page and data', async () => {
    expect((await opened.client.page('/plaj/')).text).toContain('<h1>Plaj (13)</h1>');
    // The second question mark is read like an ampersand, so both the colour and the format count.
    expect((await opened.client.page('/plaj/?renk=mavi?format=json')).body.pagination.total_count).toBe(5);
  });
});

describe('product pages', () => {
  const DRESS = '/ince-orgu-triko-elbise-yulaf/';

  // Without a size, or with unknown values, the dress stays the product of its address and
  // selected_variant is null. A size leads to the variant's own key and stock, and another colour
  // can change the price too, here to 1349.90. The cushion is selected by its colour alone.
  test.each([
    [DRESS, 5230, '1249.90', null],
    [`${DRESS}?renk=x&beden=x`, 5230, '1249.90', null],
    [`${DRESS}?beden=m`, 5233, '1249.90', { pk: 5233, stock: 4 }],
    [`${DRESS}?renk=nar&beden=l`, 5244, '1349.90', { pk: 5244, stock: 1 }],
    ['/keten-kirlent-kiremit/?renk=bal', 6140, '249.90', { pk: 6140, stock: 1 }],
    ['/bahar-cicekli-nevresim-takimi/?boyut=200x220', 6332, '1499.90', { pk: 6332, stock: expect.any(Number) }],
    ['/salon-tekstil-seti/', 7003, '249.90', null],
  ])('%s leads to %i', async (path, pk, price, selected_variant) =>
    expect(await data(path)).toMatchObject({ product: { pk, price }, selected_variant }),
  );

  test('a size that is sold out in a colour can be reached from neither side', async () => {
    // Gives the values of one group that cannot be picked under the query. Group 0 holds the
    // colours, group 1 the sizes.
    const gone = async (query: string, group: number) => {
      const { variants } = await data(`/keten-kolsuz-midi-elbise-kil-pembesi/?${query}`);
      return variants[group].options.flatMap(({ value, is_selectable }: Json) => (is_selectable ? [] : [value]));
    };
    expect(await gone('renk=adacayi', 1)).toEqual(['xs', 'xl']);
    expect(await gone('beden=xl', 0)).toEqual(['adacayi']);
  });

  test.each([
    [5170, 15],
    [6110, 15],
    [5140, 1],
    [5150, 0],
  ])('%i lies in %i stores', async (pk, count) => expect(await data(`/retail_store_stock/${pk}/`)).toHaveLength(count));

  test('instalments add up, and not every card offers every number', async () => {
    const { results } = await data('/payments/cards/product/5170');
    expect(results.map(({ installments }: Json) => installments.length)).toEqual([4, 3, 5, 5, 8]);
    expect(results[4].card_type.name).toBe('Bonus');
    // 925.10 / 3 is 308.366…, rounded to 308.37. The total stays at 925.10, although three times
    // the rounded amount is 925.11.
    expect(results[4].installments[2]).toEqual({
      installment_count: 3,
      single_installment_amount: '308.37',
      total_amount: '925.10',
    });
  });
});

// A type without a match is left out, not sent as an empty group.
test.each([
  ['elbise', ['Category', 'Product']],
  ['puantiyeli', ['Product']],
  ['zzz', []],
  ['', []],
])('typing "%s" suggests %j', async (text, types) =>
  expect(pluck((await data(`/autocomplete/?search_text=${text}`)).groups, 'suggestion_type')).toEqual(types),
);

test('the menu has parents before children, down to the level asked for', async () => {
  const { menu } = await data('/menus/generate/?depth_height=2');
  expect(new Set(pluck(menu, 'level'))).toEqual(new Set([0, 1]));
  expect(pluck(menu, 'parent_pk').filter((pk) => pk === null)).toHaveLength(6);
  // Looks for the parent among the entries before this one, so a reader can build the tree in one
  // pass.
  for (const [index, { parent_pk }] of menu.entries()) expect([null, ...pluck(menu.slice(0, index), 'pk')]).toContain(parent_pk);
});

describe('the catalogue has a product for every case', () => {
  let pages: Json[] = [];
  beforeEach(async () => {
    // The pages are loaded once and shared by the later tests, which must not change them. If a
    // request fails, pages stays empty and the next test tries again.
    if (pages.length === 0) pages = await Promise.all(PAGES.map(({ url }) => data(url)));
  }, 60_000);
  // The order of the keys counts, and a page without groups joins to ''. Sets are left out because
  // they have a case of their own.
  const groups = (keys: string) => (page: Json) => !page.group_products && pluck(page.variants, 'attribute_key').join() === keys;
  const has = (name: string) => (page: Json) => name in page.product.attributes;
  const pictures = (count: number) => (page: Json) => !page.group_products && page.product.productimage_set.length === count;
  const pieces = (count: number) => (page: Json) => page.selected_variant?.stock === count;
  // An offer with a discounted total becomes + and one without becomes -, so a product with '++'
  // does not count under '+'.
  const offers = (totals: string) => (page: Json) =>
    page.product.basket_offers.map((offer: Json) => (offer.listing_kwargs.discounted_total_price ? '+' : '-')).join('') ===
    totals;

  // A product may count in several cases, but the six cases of choice groups exclude each other:
  // 100 + 20 + 9 + 1 + 10 + 10 is 150, and the 3 sets make it 153, the total of /list/. in_stock
  // has three states, and null is not the same as false.
  test.each<[string, number, (page: Json) => unknown]>([
    ['colour and size', 100, groups('renk,beden')],
    ['colour only', 20, groups('renk')],
    ['size only', 9, groups('beden')],
    ['size and an unknown group', 1, groups('beden,kalip')],
    ['dimension only', 10, groups('boyut')],
    ['no choice', 10, groups('')],
    ['twelve colours', 12, ({ variants }) => variants[0]?.options.length === 12],
    ['1 piece', 3, pieces(1)],
    ['2 pieces', 3, pieces(2)],
    ['3 pieces', 3, pieces(3)],
    ['25 pieces', 3, pieces(25)],
    ['sold out', 6, ({ product }) => product.in_stock === false],
    ['stores only', 3, ({ product }) => product.in_stock === null],
    ['reduced', 46, ({ product }) => product.price !== product.retail_price],
    ['an offer with a total', 20, offers('+')],
    ['an offer without', 5, offers('-')],
    ['two offers', 5, offers('++')],
    ['free delivery', 10, has('kargo_bedava_badge')],
    ['augmented reality', 3, has('ar_available')],
    ['a discount text', 10, has('integration_ProductAtt15Desc')],
    ['no picture', 2, pictures(0)],
    ['one picture, or one that is lost', 3, pictures(1)],
    ['six pictures', 2, pictures(6)],
    ['no care text', 5, (page) => has('aciklama')(page) && !has('bakim_talimati')(page)],
    ['no text', 2, (page) => !page.group_products && !has('aciklama')(page)],
    ['a link into a list', 3, ({ product }) => product.attributes.teknik_ozellik?.includes('/list/?search_text=keten+elbise')],
    ['a name of 90 letters', 1, ({ product }) => product.name.length === 90],
    ['a price of five digits', 1, ({ product }) => product.price === '12499.90'],
    ['a set', 3, ({ product, group_products }) => product.product_type === '3' && group_products.length >= 2],
    ['a barcode with a leading 0', 3, ({ product }) => productByPk(product.pk)?.barcode.startsWith('0')],
  ])('%s: %i', (_name, count, isCase) => expect(pages.filter(isCase)).toHaveLength(count));

  test('each has an address, a key, a number and a barcode of its own', () => {
    // Promise.all keeps the order of PAGES, so this shows that each address leads to its own
    // product.
    expect(pages.map(({ product }) => product.pk)).toEqual(pluck(PAGES, 'pk'));
    for (const field of ['pk', 'sku', 'barcode']) expect(new Set(pluck(PRODUCTS, field)).size).toBe(PRODUCTS.length);
    expect(PRODUCTS.filter(({ barcode }) => !/^\d{13}$/.test(barcode))).toEqual([]);
  });
});
