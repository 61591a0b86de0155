import { createHash } from 'node:crypto';
import { freshList } from '@/framework/containers/productList/routeState';
import { AnalyticsService } from '@/framework/core/analytics/AnalyticsService';
import type { Json } from '@/framework/core/http/request';
import { plainStorage } from '@/framework/core/platform/storage';
import { appOnBackground } from '@/framework/core/store/appEvents';
import type { ActionType } from '@/framework/core/store/types';
import { initThirdParties } from '@/plugins';
import { adjustSdk } from '@/plugins/adjust/sdk';
import { configOf } from '@/plugins/configOf';
import { facebookSdk } from '@/plugins/facebook/sdk';
import { firebaseSdk } from '@/plugins/firebase/sdk';
import { webinstatsSdk } from '@/plugins/webinstats/sdk';
import { dataContainers } from '@/src/containers';
import { openApp } from '@/tests/support/app';
import { takeFaults } from '@/tests/support/faults';
import { argsOf } from '@/tests/support/outsideCalls';

const app = openApp();
const positions = new Map<string, string>();

beforeAll(() => {
  jest.spyOn(console, 'log').mockImplementation();
  Object.assign(plainStorage, {
    getItem: async (key: string) => positions.get(key),
    setItem: async (key: string, value: string) => positions.set(key, value),
  });
  // Every attribution event gets its key as token, so that those without one in this edition can be seen too.
  configOf('vorelt-adjust-service').analytics.events = new Proxy({}, { get: (_, key) => key });
  initThirdParties();
  // This ends the start-up, during which events wait.
  appOnBackground();
});

const offers = [{ label: 'Sepette %20' }];
const priced = { currency: 'try', price: '80.00', retailPrice: '100.00' };
const dress = {
  ...priced,
  pk: 12,
  sku: 'D-M',
  baseCode: 'D',
  name: 'Elbise',
  url: '/elbise/',
  images: [{ image: 'a' }, { image: 'b' }],
  brand: offers,
  offers,
};
const tile = {
  ...priced,
  pk: 12,
  sku: 'D-S',
  baseCode: 'D',
  name: 'Elbise',
  url: '/elbise/',
  image: [{ image: 'a' }],
  brand: offers,
};
const unpriced = { pk: 13, sku: 'U', baseCode: 'U' };
const line = (pk: number, quantity: number) => ({ ...priced, pk, sku: `L${pk}`, name: `Line ${pk}`, image: 'c', quantity });
const basket = (...products: Json[]) => ({
  products,
  totalQuantity: products.reduce((sum, { quantity }) => sum + quantity, 0),
  amounts: { totalAmount: '160.00' },
  voucherCode: 'YAZ',
});
const piece = (id: number, productId: number, price: string) => ({
  id,
  productId,
  price,
  sku: `P${productId}`,
  name: 'Piece',
  taxRate: '10',
  quantity: 1,
});
const order = {
  number: '5001',
  amount: '210.00',
  shippingAmount: '10.00',
  currency: { value: 'try' },
  cargoCompany: 'hizli',
  paymentOption: { payment_type: 'credit_card' },
  items: [piece(1, 11, '100.00'), piece(2, 11, '100.00'), piece(3, 14, '0.00')],
};
const user = { pk: 7, email: 'a@example.com', hashedEmail: 'h', gender: 'female', dateJoined: '2020' };
const dresses = { url: '/kadin/elbise/', category: { pk: 5, name: 'Elbise' }, products: [unpriced, tile] };
const results = { currentFilters: [{ search_text: 'keten elbise' }], pagination: { totalCount: 2 }, products: [tile] };

type Store = Partial<Record<'page' | 'user' | 'product' | 'list' | 'basket' | 'order' | 'profile', Json>>;

const stateOf = (store: Store): Json => {
  const { page = 'Home', user = false, product = {}, list, basket = {}, order, profile = {} } = structuredClone(store);
  return {
    app: { currentPage: page },
    auth: { auth: { user } },
    currency: { currency: { code: 'try' } },
    productDetail: { product },
    productList: list ? { KeylessProductList: { ...freshList, ...list } } : {},
    basket: { basket },
    webCheckout: { sucess: { order: { order } } },
    profile: { profile },
  };
};

interface Case {
  after?: Store;
  /** The same as `after` unless given. */
  before?: Store;
  data?: Json;
}

/** What each service receives for one action, as [name, parameters]; the shop's address is written "/". */
const send = async (type: ActionType, { after = {}, before = after, data }: Case) => {
  globalThis.outsideCalls = [];
  const bindings = Object.values(dataContainers).flatMap(({ eventBinders }) => eventBinders.defaultBinders);
  await AnalyticsService.publish(type, stateOf(after), stateOf(before), structuredClone(data), bindings);
  await new Promise(setImmediate);
  const json = JSON.stringify(globalThis.outsideCalls, (key, value) => (key && value === undefined ? '(missing)' : value));
  const calls = JSON.parse(json.replaceAll(app.shop.url, '/'));
  return {
    calls,
    wis: argsOf(calls, 'webinstats', 'execute').flat(),
    firebase: argsOf(calls, 'firebase', 'logEvent'),
    facebook: [...argsOf(calls, 'facebook', 'logEvent'), ...argsOf(calls, 'facebook', 'logPurchase')],
    adjust: argsOf(calls, 'adjust', 'trackEvent').map(([{ token, partner }]) => [token, partner]),
  };
};

const onList = { page: 'ProductList', list: dresses };
const onProduct = { page: 'ProductDetail', list: dresses, product: dress };
const inBasket = { page: 'Basket', product: dress, basket: basket(line(1, 2)) };
const sorts = [{ value: 'price', label: 'Artan fiyat' }];
const element = (widget_id: number) => ({ value: { widget_id, widget_slug: 'slug', widgetData: { data: { name: 'Yaz' } } } });

// A service that a row doesn't name must receive nothing.
// biome-ignore format: a table
const cases: [string, ActionType, Case, Partial<Record<'wis' | 'firebase' | 'facebook' | 'adjust', Json[]>>][] = [
  ['a new screen', 'NAVIGATION_CHANGE', { after: { page: 'Basket', user }, before: {}, data: { currentPage: 'Basket' } }, {
    wis: [{ _cburl: '//demo.stats.example/', s: '1000', _enable_push: '1', p: 'Basket', ur: '/baskets/basket', cuid: '7', usrnl: '1' }],
    firebase: [['screen_view', { screen_name: 'Basket', screen_type: 'Basket', page_type: 'Basket' }]],
    adjust: [['navigationChange', { page: 'Basket', url: '/baskets/basket', userId: '7' }]],
  }],
  ['a list screen', 'NAVIGATION_CHANGE', { after: onList, before: {}, data: { currentPage: 'ProductList' } }, { firebase: [['screen_view', {}]] }],
  ['the scanner', 'NAVIGATION_CHANGE', { after: { page: 'BarcodeScanner' }, before: {}, data: {} }, {
    wis: [{ p: 'BarcodeScanner', ur: '', cuid: '', usrnl: '0' }], adjust: [['barcodeSearched', {}]],
  }],
  ['a sign-in', 'FETCH_CURRENT_USER_FULFILLED_FOR_LOGIN', { after: { user } }, {
    wis: [{ p: 'LoginSuccess' }],
    firebase: [['login', { user_id: 7, hashed_email: 'h', signup_date: '2020' }]],
    adjust: [['userLogin', { page: 'LoginSuccess', userId: '7' }]],
  }],
  ['a registration', 'REGISTER_COMPLETED', {}, {
    wis: [{ p: 'RegisterSuccess' }],
    firebase: [['sign_up', {}]],
    facebook: [['CompletedRegistration', { RegistrationMethod: 'email', Currency: 'TRY' }]],
    adjust: [['userRegister', { page: 'RegisterSuccess', userId: '' }]],
  }],
  ['a sign-out', 'CLEAR_AUTH_STATE', { before: { user } }, { firebase: [['logout', { user_id: 7, email: 'h' }]], adjust: [['logout', {}]] }],
  ['a deleted account', 'ANONYMIZE_USER_FULFILLED', { before: { user } }, {
    firebase: [['delete_account', { user_id: 7, gender: 'female' }]], adjust: [['deleteAccount', {}]],
  }],
  ['saved permissions', 'COMMINUCATION_CHOICES', { after: { profile: { smsAllowed: false, emailAllowed: true } }, data: { sms_allowed: true, email_allowed: true } }, {
    firebase: [['comminucation_choices', { communication_type: 'sms' }]], adjust: [['comminucationChoices', {}]],
  }],

  ['a typed search, raised twice', 'FETCH_SEARCH_FULFILLED', { data: { searchText: 'k', groups: [{ suggestion_type: 'Product' }] } }, {
    firebase: Array(2).fill(['search', { search_term: 'k', search_type: 'Yazılı', user_status: 'Guest' }]),
    facebook: Array(2).fill(['Searched', { ContentType: '["Product"]', SearchString: 'k', Success: '1' }]),
    adjust: Array(2).fill(['search', { search_term: 'k', search_type: 'Yazılı' }]),
  }],
  ['an empty search', 'FETCH_SEARCH_FULFILLED', { data: { searchText: '' } }, {}],
  ['a scan', 'BARCODE_SEARCHED', { data: { searchText: '869' } }, {
    firebase: Array(2).fill(['search', { search_type: 'Barkod' }]), adjust: Array(2).fill(['search', { search_type: 'Barkod' }]),
  }],
  ['a category list', 'FETCH_PRODUCT_LIST_FULFILLED', { after: onList }, {
    wis: [{ p: 'Products', pcatc: 'kadinelbise', ur: '/kadin' }],
    firebase: [['view_item_list', { item_list_id: 5, item_list_name: 'Elbise', items: [{ item_id: 'D-S', index: 2, item_brand: '' }] }]],
    adjust: [['productsImpressions', { page: 'Products', categoryId: '5', productCategory: 'Elbise', url: '/kadin' }]],
  }],
  ['search results', 'FETCH_PRODUCT_LIST_FULFILLED', { after: { list: { ...results, category: dresses.category } } }, {
    wis: [{ p: 'Search', skw: 'keten elbise', sresn: '2', pcatc: 'Elbise', ur: '/list/?search_text=keten elbise' }],
    firebase: [['view_item_list', {}]],
    adjust: [['productsImpressions', { page: 'Search', searchKey: 'keten elbise', findedCount: '2', productCategory: 'Elbise' }]],
  }],
  ['a pressed tile', 'SELECT_ITEM_IMPRESSION', { after: onList, data: { product: tile, index: 9 } }, {
    firebase: [['select_item', { currency: 'TRY', items: [{ index: 2 }], child_sku: 'D-S' }]], adjust: [['selectItem', { index: '9' }]],
  }],
  ['a pressed search result', 'SELECT_ITEM_IMPRESSION', { after: { list: results }, data: { product: tile } }, {
    firebase: [['select_searched', {}]], adjust: [['selectSearched', { index: '0' }]],
  }],
  ['visible search results', 'VIEWED_PRODUCTS_ON_PL', { after: { list: results }, data: { visibleItems: [{ item: tile }], route: { params: { filters: results.currentFilters } } } }, {
    firebase: [['view_search_results', { search_term: 'keten elbise', child_sku: '' }]], adjust: [['viewSearchResults', { search_type: 'Yazılı' }]],
  }],
  ['a sort order', 'SET_SORTER', { after: { list: { sorts, currentSorters: [{ sorter: 'price' }] } }, data: [{ sorter: 'price' }] }, {
    firebase: [['sorting', { order_name: 'Artan fiyat' }]], adjust: [['setSorter', { sorting_type: 'Artan fiyat' }]],
  }],
  ['no sort order', 'SET_SORTER', { after: { list: { sorts } }, data: [] }, {}],
  ['filters', 'SET_FILTER', { after: { list: { currentFilters: [{ color: 'x' }, { color: 'y' }, { size: 'M' }] } }, before: {} }, {
    firebase: [['item_list_filter', { filter_type: 'size', filter_type_attribution: 'M' }]],
    adjust: [['productListFilter', { filter_type: 'color,size', filter_type_attribution: 'x,y,M' }]],
  }],
  ["a link's e-mail address among the filters", 'SET_FILTER', { after: { list: { currentFilters: [{ color: 'x' }, { mail: 'a@b.c' }] } }, before: {} }, {
    firebase: [['item_list_filter', { filter_type_attribution: 'x' }]], adjust: [['productListFilter', { filter_type: 'color', filter_type_attribution: 'x' }]],
  }],
  ['the last filter removed', 'SET_FILTER', { after: onList, before: { list: results } }, {
    firebase: [['item_list_filter', {}]], adjust: [['productListFilter', { filter_type: '' }]],
  }],
  ['no filter before or after', 'SET_FILTER', { after: onList }, {}],
  ['a main category', 'CATEGORY_IMPRESSION', { data: { type: 'mainCategory', id: 1, label: 'Kadın' } }, {
    firebase: [['select_main_category', { category_name: 'Kadın', category_id: 1 }]], adjust: [['selectMainCategory', { category_id: '1' }]],
  }],
  ['a sub-category', 'CATEGORY_IMPRESSION', { data: { type: 'subCategory', id: 5, label: 'Elbise', categoryLabel: 'Kadın' } }, {
    firebase: [['select_sub_category', { sub_category_name: 'Elbise', category_name: 'Kadın' }]], adjust: [['selectSubCategory', { category_name: 'Elbise' }]],
  }],
  ['promotions, each once', 'PROMOTION_VIEW', { data: { attributes: { element: [{ value: {} }, { ...element(1), isLogged: true }, element(2)] } } }, {
    firebase: [['view_promotion', { promotion_id: '2', promotion_name: 'Yaz', position: 1, location_id: '' }]],
  }],

  ['a product page before any list', 'FETCH_PRODUCT_DETAIL_FULFILLED', { after: { product: dress } }, {
    wis: [{ p: 'ProductDetail', pid: 'D-M', pttl: 'Elbise', pimg: 'a', pprc: '80.00', pmprc: '100.00', pcatc: '', pbrn: '', ur: '/elbise' }],
    firebase: [['view_item', { value: 80, currency: 'TRY', item_id: 'D-M', price: 80, items: [{ index: 1, discount: 20, quantity: 1 }] }]],
    facebook: [['ViewedContent', 80, { Description: 'Elbise', ContentType: 'product', Content: '[{"id":"12","quantity":1}]', ContentID: 12, Currency: 'TRY' }]],
    adjust: [
      ['previewProductPage', { productname: 'Elbise' }],
      ['productImpression', { productId: 'D', item_id: 'D-M', productCategory: '', productBrand: '', coupon: 'Sepette %20', number_of_photos: '2', items_discount_rate: '20' }],
    ],
  }],
  ['a favourite on the product page', 'PD_ADD_TO_FAVOURITE_FULFILLED', { after: onProduct, data: { product: 12, currentProduct: dress } }, {
    wis: [{ p: 'AddFavorite' }],
    firebase: [['add_to_wishlist', { child_sku: 'D-M' }]],
    facebook: [['AddedToWishlist', 80, { Content: '[{"id":"12"}]' }]],
    adjust: [['addToFavOnPd', { page: 'AddFavorite' }], ['addToFavourite', { page: 'ProductDetail', page_type: 'ProductDetail' }]],
  }],
  ['a favourite on a list', 'PL_ADD_TO_FAVOURITE_FULFILLED', { after: onList, data: { product: 12, currentProduct: tile, screenName: 'ProductList' } }, {
    wis: [{ p: 'AddFavorite', pimg: 'a' }],
    firebase: [['add_to_wishlist', { item_id: 'D-S', price: 80 }]],
    facebook: [['AddedToWishlist', 80, {}]],
    adjust: [['addToFavOnPl', {}], ['addToFavourite', {}]],
  }],
  ['a favourite in the basket', 'BASKET_ADD_TO_FAVOURITE_FULFILLED', { after: inBasket, data: { currentProduct: line(1, 2) } }, {
    wis: [{ p: 'AddFavorite', pid: 'L1', pimg: 'c' }],
    firebase: [['add_to_wishlist', { item_id: 'L1' }]],
    adjust: [['addToFavOnBasket', { number_of_photos: '1' }], ['addToFavourite', { item_id: 'L1' }]],
  }],
  ['a removal on the favourite list', 'FL_REMOVE_FROM_FAVOURITE_FULFILLED', { after: { page: 'Favourite', product: dress }, data: { product: { pk: 3, name: 'Vazo' } } }, {
    wis: [{ p: 'RemoveFavorite', pttl: 'Vazo', pid: '' }],
    firebase: [['remove_from_wishlist', { items: [{ item_name: 'Vazo' }] }]],
    adjust: [['removeFromFavOnFl', { page: 'RemoveFavorite', item_id: '' }], ['removeFromFavourite', {}]],
  }],
  ['a removal on the product page', 'PD_REMOVE_FROM_FAVOURITE_FULFILLED', { after: onProduct, data: { product: dress } }, {
    wis: [{ p: 'RemoveFavorite' }], firebase: [['remove_from_wishlist', { value: 80 }]], adjust: [['removeFromFavOnPd', {}]],
  }],
  ['its repetition for the list', 'PL_REMOVE_FROM_FAVOURITE_FULFILLED', { after: onProduct, data: { screenName: '' } }, {}],

  ['an add that knows only the key', 'ADDED_TO_CART_FULFILLED', { data: { product: { pk: 12 }, quantity: 2 } }, {
    wis: [{ p: 'AddCart', pmprc: '' }],
    facebook: [['AddedToCart', { Description: '', Content: '[{"id":"12","quantity":2}]' }]],
    adjust: [['addToCart', { quantity: '2', item_id: '' }], ['cartChanges', { page: 'AddCart' }]],
  }],
  ['the first line of an emptied basket', 'FETCH_BASKET_FULFILLED_TO_UPDATE', { after: inBasket, before: {} }, {
    firebase: [['add_to_cart', { item_id: 'L1', quantity: 2, value: 160, currency: 'TRY' }]],
  }],
  ['a lower quantity', 'FETCH_BASKET_FULFILLED_TO_UPDATE', { after: inBasket, before: { basket: basket(line(1, 3)) } }, {
    firebase: [['remove_from_cart', { quantity: 1, items: [{ quantity: 1 }] }]],
  }],
  ['two lines gone at once', 'FETCH_BASKET_FULFILLED_TO_UPDATE', { after: inBasket, before: { basket: basket(line(1, 2), line(2, 1), line(3, 2)) } }, {
    wis: [{ p: 'RemoveCart', pid: 'L2' }],
    firebase: [['remove_from_cart', { item_id: 'L2', quantity: 3 }]],
    adjust: [['removeFromCart', { productname: 'Line 2' }], ['cartChanges', { page: 'RemoveCart' }]],
  }],
  ['an unchanged basket', 'FETCH_BASKET_FULFILLED_TO_UPDATE', { after: inBasket }, {}],
  ['the basket screen', 'FETCH_BASKET_FULFILLED', { after: inBasket }, {
    firebase: [['view_cart', { value: 160, currency: 'TRY', items: [{ item_id: 'L1' }] }]], adjust: [['basketImpression', { value: '160.00' }]],
  }],
  ['a basket fetched elsewhere', 'FETCH_BASKET_FULFILLED', { after: { ...inBasket, page: 'Home' } }, {}],
  ['the checkout', 'WEB_CHECKOUT_OPENED', { after: inBasket }, {
    firebase: [['begin_checkout', { value: 160, coupon: 'YAZ' }]],
    facebook: [['InitiatedCheckout', 160, { Content: '[{"id":1,"quantity":2}]', ContentID: '[1]', NumItems: '2', Currency: 'TRY' }]],
    adjust: [['checkoutImpression', { value: '160', currency: 'TRY' }]],
  }],
  ['a delivery after an earlier order', 'ADD_SHIPPING_INFO', { after: { ...inBasket, order }, data: { value: 170, shipping_tier: 'yavas' } }, {
    firebase: [['add_shipping_info', { value: 170, currency: 'TRY', shipping_tier: 'yavas', items: [{ item_id: 'L1', quantity: 2 }] }]],
    adjust: [['addShippingInfo', { shipping_tier: 'yavas', currency: 'TRY' }]],
  }],
  ['a payment without a record', 'ADD_PAYMENT_INFO', { after: inBasket, data: null }, {
    firebase: [['add_payment_info', { value: 160, payment_type: null }]],
    facebook: [['AddedPaymentInfo', { PaymentInfoAvailable: 1 }]],
    adjust: [['addPaymentInfo', { currency: 'try' }]],
  }],
  ['a purchase', 'FETCH_CHECKOUT_COMPLETED_SUCCESS', { after: { order, user } }, {
    wis: [{ p: 'CheckoutSuccess', trid: '5001', am: '210.00' }],
    firebase: [['purchase', {
      transaction_id: '5001', value: 210, tax: '20.00', shipping: '10.00', coupon: null, payment_type: 'credit_card', shipping_type: 'hizli',
      items: [{ item_id: 'P11', quantity: 2, price: 100 }, { item_id: 'P14', price: 0 }],
    }]],
    facebook: [[210, 'TRY', { OrderId: '5001', NumItems: '3', ContentID: '[11,11,14]' }]],
    adjust: [
      ['measuringPurchases', { productId: String.raw`[\"11\",\"11\",\"14\"]`, category: '[]', currencyUnit: 'try' }],
      ['measuringFirstPurchase', { userId: '7' }],
    ],
  }],
];

test.each(cases)('%s', async (_, type, event, expected) => {
  const { calls: _calls, ...received } = await send(type, event);
  expect(received).toMatchObject({ wis: [], firebase: [], facebook: [], adjust: [], ...expected });
  expect(JSON.stringify(received)).not.toMatch(/\(missing\)|undefined|NaN|\[object|"null"/);
});

test('a purchase carries its revenue once, its parameters twice, and each piece to web analytics', async () => {
  const { calls } = await send('FETCH_CHECKOUT_COMPLETED_SUCCESS', { after: { order } });
  const [purchase, firstPurchase] = argsOf(calls, 'adjust', 'trackEvent').flat();

  expect(purchase).toMatchObject({ revenue: 210, currency: 'try', transactionId: '5001', callback: purchase.partner });
  expect(firstPurchase).not.toHaveProperty('revenue');
  expect(argsOf(calls, 'webinstats', 'addItem').map((args) => args.slice(2, 5).join())).toEqual([
    '1,1,100.00',
    '2,1,100.00',
    '3,1,0.00',
  ]);
});

test("a product's position in its list outlasts the list", async () => {
  const indexIn = async (type: ActionType, after: Store) => (await send(type, { after })).firebase[0]?.[1].items[0].index;

  expect(await indexIn('FETCH_PRODUCT_DETAIL_FULFILLED', onProduct)).toBe(2);
  expect(await indexIn('WEB_CHECKOUT_OPENED', { basket: basket({ ...line(1, 1), sku: 'D-M' }) })).toBe(2);
  expect(await indexIn('FETCH_PRODUCT_DETAIL_FULFILLED', { product: dress, list: { products: [unpriced] } })).toBe(1);
  expect(positions.get('D-M')).toBe('0');
});

test('app analytics learns a signed-in shopper only by id and hashes, and a guest not at all', async () => {
  const md5 = (text: string) => createHash('md5').update(text).digest('hex');
  expect((await send('FETCH_CURRENT_USER_FULFILLED_FOR_INDEX', { after: { user } })).calls).toMatchObject([
    { call: 'setUserId', args: ['7'] },
    { args: [{ user_id: md5('7'), user_email: md5(user.email), hashed_user_email: 'h', user_phone: md5('') }] },
  ]);
  expect((await send('FETCH_CURRENT_USER_FULFILLED_FOR_INDEX', {})).calls).toEqual([]);
});

test('a voucher or gender that the shop gives as null is left out', async () => {
  const basketWithout = { ...basket(line(1, 2)), voucherCode: null };
  const { firebase: checkout } = await send('WEB_CHECKOUT_OPENED', { after: { basket: basketWithout } });
  const { firebase: deletion } = await send('ANONYMIZE_USER_FULFILLED', { before: { user: { ...user, gender: null } } });
  expect([checkout, deletion].map(([event]) => event?.[0])).toEqual(['begin_checkout', 'delete_account']);
  expect(JSON.stringify([checkout, deletion])).not.toContain('null');
});

test('without a trigger length, every typed search is sent', async () => {
  const { search } = configOf('vorelt-firebase-analytics-service').analytics.integrationMaps;
  const length = jest.replaceProperty(search as Json, 'searchTextTriggerLength', undefined);
  const { firebase } = await send('FETCH_SEARCH_FULFILLED', { data: { searchText: 'k' } });
  length.restore();
  expect(firebase).toHaveLength(2);
});

test('the parameter filter takes keys from the top level only', async () => {
  const filter = jest.replaceProperty(configOf('vorelt-firebase-analytics-service').analytics, 'eventParamsFilter', {
    add_to_cart: ['price'],
  });
  const { firebase } = await send('FETCH_BASKET_FULFILLED_TO_UPDATE', { after: inBasket, before: {} });
  filter.restore();

  expect(firebase[0]?.[1]).not.toHaveProperty('price');
  expect(firebase[0]?.[1].items).toMatchObject([{ price: 80 }]);
});

test.each([
  ['wis', webinstatsSdk, 'execute', []],
  ['firebase', firebaseSdk, 'logEvent', ['No SDK']],
  ['facebook', facebookSdk, 'logPurchase', ['No SDK']],
  ['adjust', adjustSdk, 'trackEvent', ['No SDK', 'No SDK']],
] as const)('a port that throws (%s) costs the other services nothing', async (broken, port, operation, faults) => {
  const spy = jest.spyOn(port as Json, operation).mockImplementation(() => {
    throw new Error('No SDK');
  });
  const { calls, ...received } = await send('FETCH_CHECKOUT_COMPLETED_SUCCESS', { after: { order } });
  spy.mockRestore();

  expect(Object.entries(received).flatMap(([service, events]) => (events.length ? [] : service))).toEqual([broken]);
  expect(takeFaults()).toEqual(faults);
  expect(argsOf(calls, 'sentry', 'captureException')).toHaveLength(faults.length);
});
