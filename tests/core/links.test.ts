import { urls } from '@/config/integrationMaps/urls';
import { staticTextMaps } from '@/config/staticTextMaps';
import type { Json } from '@/framework/core/http/request';
import { DeepLink } from '@/framework/core/navigation/deepLink';
import { NavigationService, navigationRef } from '@/framework/core/navigation/service';
import { openInAppBrowser } from '@/framework/core/platform/inAppBrowser';
import { incomingLinks } from '@/framework/core/platform/incomingLinks';
import { handleInitialParams, navigationChange } from '@/framework/core/store/appEvents';
import { openCore } from '@/tests/support/core';

jest.mock('@/framework/core/platform/inAppBrowser', () => ({ openInAppBrowser: jest.fn() }));

const SHOP = 'https://shop.example';
const PAGES = [
  { new_path: '/kadin/iç-giyim/', old_path: '/eski/', viewname: 'category-detail' },
  { new_path: '/kadin/', old_path: null, viewname: 'special-page-detail' },
  { new_path: '/elbise-1/', old_path: null, viewname: 'product' },
  { new_path: '/hakkimizda/', old_path: null, viewname: 'flatpage' },
];
const REDIRECTS: Record<string, string> = { '/kisa/': '/pretty_urls/?path=%2Felbise-1%2F', '/kayip/': '/login/' };

/** The core in front of a look-up that knows `PAGES`, and what it then asks of the navigation. */
const open = ({ maps = {}, user = undefined as object | undefined } = {}) => {
  const slices = { auth: { reducer: () => ({ auth: { user } }) } };
  const core = openCore({ maps: { urls: { ...urls, BASE_URL: `${SHOP}/` }, ...maps }, slices });
  core.request.mockImplementation(async ({ url }) => {
    if (url.length > 8000) throw { message: 'too long' };
    const reached = new URL(REDIRECTS[url.split('=')[1] ?? ''] ?? url, SHOP);
    const results = PAGES.filter((page) => Object.values(page).includes(reached.searchParams.get('path') ?? ''));
    return { status: 200, headers: {}, data: results.length ? { results } : {}, url: reached.href };
  });
  const moves: Json[] = [];
  const route = { key: 'home', name: 'Home' };
  jest.spyOn(navigationRef, 'current', 'get').mockReturnValue({ getCurrentRoute: () => route } as Json);
  NavigationService.setIsReady(true);
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  jest.spyOn(navigationRef, 'dispatch').mockImplementation((move: Json) => void moves.push({ type: move.type, ...move.payload }));
  return { ...core, moves, route };
};
afterEach(() => jest.restoreAllMocks());

const list = { name: 'ProductList', key: '/kadin/iç-giyim/', params: { url: '/kadin/iç-giyim/', title: 'Kadin, İç Giyim' } };
const product = { type: 'NAVIGATE', name: 'ProductDetail', key: '/elbise-1/', params: { url: '/elbise-1/', title: 'Elbise 1' } };
const orders = { name: 'Orders', params: { title: staticTextMaps.orders.PAGE_TITLE } };
const webPage = (webViewUrl: string) => ({ name: 'WebViewPages', params: { title: '', webViewUrl } });
const home = { type: 'RESET', routes: [{ name: 'App' }] };

test.each<[string, string, ...object[]]>([
  ['the basket', `${SHOP}/baskets/basket/`, { name: 'Basket', params: { title: staticTextMaps.basket.PAGE_TITLE } }],
  ['a page below the basket', `${SHOP}/baskets/basket/x`, webPage(`${SHOP}/baskets/basket/x`)],
  ["a guest's order", `${SHOP}/account/users/orders/12`, { name: 'SignIn', params: { redirectPage: orders } }],
  ['a collection', `${SHOP}/wishlists/user-collection/abc`, { name: 'CollectionPublic', params: { slug: 'abc' } }],
  ['a product', `${SHOP}/elbise-1/#yorumlar`, product],
  ["a product by the app's scheme", 'dozovarare://elbise-1', product],
  ['a short address', `${SHOP}/kisa`, product],
  ['a category with Turkish letters', 'category://kadin/iç-giyim', list],
  ['the former address of a category', `${SHOP}/eski/`, list],
  ['a badly encoded query', `${SHOP}/kadin/?renk=%zz`, { params: { filters: [{ renk: '%zz' }] } }],
  ['a badly encoded path', `${SHOP}/%E0%A4%A`, webPage(`${SHOP}/%E0%A4%A`)],
  ['a page without a screen', `${SHOP}/hakkimizda/`, webPage(`${SHOP}/hakkimizda/`)],
  ['a page that quotes another address', `${SHOP}/x?next=https://evil.example/`, webPage(`${SHOP}/x?next=https://evil.example/`)],
  ['a page by the other of the two hosts', 'https://www.shop.example/hakkimizda/', webPage(`${SHOP}/hakkimizda/`)],
  ['a plain http page', 'http://shop.example/elbise-1/', webPage(`${SHOP}/elbise-1/`)],
  ['an over-long path', `${SHOP}/${'a'.repeat(20_000)}`, home],
  ['a short address that leads nowhere', `${SHOP}/kayip`, home],
  ['the home page', `${SHOP}/`],
  ['the sign-out', `${SHOP}/users/logout?next=/`],
  ['a foreign page', 'https://evil.example/x'],
  ['a foreign page that quotes the shop', `https://evil.example/x?from=${SHOP}/`],
  ['a host that begins like the shop', `${SHOP}.evil.example/x`],
  ['a user name that reads like the shop', `${SHOP}@evil.example/x`],
  ['another port', `${SHOP}:8443/x`],
  ['a script', 'javascript:alert(1)'],
  ['a bare path', 'hakkimizda'],
  ['the way back from the fast sign-in', 'dozovarare://zuventa/mobile/login/callback/?code=1'],
])('a link to %s', async (_, link, ...expected) => {
  const { moves } = open();
  expect(await DeepLink.handleUrl(link)).toBe(!expected.includes(home));
  expect(moves).toMatchObject(expected);
});

test("a link's query becomes filters in the order of their keys, and the order of the list", async () => {
  const { moves } = open();
  await DeepLink.handleUrl(`${SHOP}/kadin/?sorter=price&color=k%C4%B1z%C4%B1l&&brand=Belisa+Nilo&color=a=b&new`);
  const filters = [{ brand: 'Belisa Nilo' }, { color: 'kızıl' }, { color: 'a=b' }, { new: '' }];
  expect(moves).toMatchObject([
    { params: { filters, sorters: [{ sorter: 'price' }], fromDeeplink: true, safelyTranslation: true } },
  ]);
});

test('a path adds no parameter to the look-up', async () => {
  const { request } = open();
  await DeepLink.handleUrl(`${SHOP}/a&path=/b+c d`);
  expect(request.mock.calls).toEqual([[{ url: '/pretty_urls/?path=/a%26path=/b%2Bc%20d/' }]]);
});

test('the query of the fast sign-in is kept although nothing is asked or opened', async () => {
  const { request, getState } = open();
  await DeepLink.handleUrl(`${urls.ZUVENTA_LOGIN_REDIRECT}?state=s&code=1`);
  const link = { baseUrl: 'dozovarare://', url: 'zuventa/mobile/login/callback/', query: { code: '1', state: 's' } };
  expect(getState().app.deepLinkParams).toEqual(link);
  expect(request).not.toHaveBeenCalled();
});

test('an edition without a fast sign-in ignores no link', async () => {
  const { moves } = open({ maps: { urls: { ...urls, ZUVENTA_LOGIN_REDIRECT: '' } } });
  await DeepLink.handleUrl('product://elbise-1');
  expect(moves).toMatchObject([product]);
});

test('a product takes the place of the product that is open', async () => {
  const { moves } = open();
  navigationChange('ProductDetail');
  await DeepLink.handleUrl('product://elbise-1');
  expect(moves).toMatchObject([{ type: 'REPLACE', name: product.name, params: product.params }]);
});

test('a shopper who is signed in gets their orders, also by the default table', async () => {
  const { moves } = open({ maps: { deepLink: undefined }, user: { pk: 1 } });
  await DeepLink.handleUrl(`${SHOP}/users/orders/`);
  expect(moves).toMatchObject([orders]);
});

test('a link may come as an event that carries it, and an event without one opens nothing', async () => {
  const { moves } = open();
  await DeepLink.handleUrl({});
  await DeepLink.handleUrl({ url: `${SHOP}/elbise-1/` });
  expect(moves).toMatchObject([product]);
});

test('a shop with "www." in its address takes links without it', async () => {
  const { moves } = open({ maps: { urls: { ...urls, BASE_URL: 'https://www.shop.example/' } } });
  await DeepLink.handleUrl(`${SHOP}/hakkimizda/?renk=a/b`);
  expect(moves).toMatchObject([webPage('https://www.shop.example/hakkimizda/?renk=a/b')]);
});

const settle = () => new Promise(setImmediate);

test.each(['link', 'push click'])(
  'a %s waits until the tabs stand, at the first start and after a change of language',
  async (kind) => {
    const { moves, route } = open();
    const hears = jest.spyOn(incomingLinks, 'onLink').mockReturnValue(() => {});
    DeepLink.addListener();
    for (const _start of [1, 2]) {
      route.name = 'Initial';
      if (kind === 'link') hears.mock.lastCall?.[0]('product://elbise-1');
      else DeepLink.publishNotificationOpen({ url: 'product://elbise-1' });
      await settle();
      expect(moves).toEqual([]);

      route.name = 'Home';
      NavigationService.navigationOnReady();
      await settle();
      expect(moves.splice(0)).toMatchObject([product]);
    }
  },
);

test.each([
  ['at once, as by Android for another font size, opens it no second time', 100, [], 1],
  ['later, by another link, opens that and tells the plug-ins', 60_000, [product], 2],
])('an app that a link has opened and that is mounted anew %s', async (_, pause, expected, starts) => {
  const { moves } = open();
  const init = jest.fn();
  DeepLink.subscribe('plugin', { init });
  DeepLink.init();
  jest.spyOn(incomingLinks, 'onLink').mockReturnValue(() => {});
  jest.spyOn(incomingLinks, 'first').mockResolvedValue('product://elbise-1');
  const clock = jest.spyOn(Date, 'now').mockReturnValue(1e12);
  DeepLink.removeListener();
  clock.mockReturnValue(1e12 + pause);
  DeepLink.addListener();
  DeepLink.init();
  await settle();
  expect(moves).toMatchObject(expected);
  expect(init).toHaveBeenCalledTimes(starts);
  DeepLink.remove();
});

test('a link that is being looked up when the app starts over opens afterwards', async () => {
  const { moves, route } = open();
  void DeepLink.handleUrl('product://elbise-1');
  await null;
  route.name = 'Initial';
  await settle();
  expect(moves).toEqual([]);

  route.name = 'Home';
  NavigationService.navigationOnReady();
  await settle();
  expect(moves).toMatchObject([product]);
});

test('a link that fails leaves the shopper where they have gone meanwhile', async () => {
  const { moves, route } = open();
  const opening = DeepLink.handleUrl(`${SHOP}/kayip`);
  await null;
  route.key = 'checkout';
  expect(await opening).toBe(false);
  expect(moves).toEqual([]);
});

test('a link that the shop looks up slowly opens nothing over a later one', async () => {
  const { moves } = open();
  await Promise.all([DeepLink.handleUrl('category://kadin/iç-giyim'), DeepLink.handleUrl(`${SHOP}/baskets/basket/`)]);
  expect(moves).toMatchObject([{ name: 'Basket' }]);
});

test('a push click opens no web page', async () => {
  const { moves } = open();
  await DeepLink.handleUrl(`${SHOP}/hakkimizda/`, true);
  expect(moves).toEqual([]);
});

test('what the edition cuts out of a link reaches the screen beside it', async () => {
  const extractPatterns = [{ pattern: /\/(tr|en)(?=\/)/g, key: 'language', replace: '' }];
  const { moves } = open({ maps: { deepLinkConfig: { extractPatterns } } });
  await DeepLink.handleUrl(`${SHOP}/en/tr/elbise-1/`);
  const extractedUriParts = { extractedParts: { language: ['en', 'tr'] }, newUrl: `${SHOP}/elbise-1/` };
  expect(moves).toMatchObject([{ ...product, params: { extractedUriParts } }]);
});

test('a path that belongs to the browser goes back there, if a browser sent it', async () => {
  const { moves } = open();
  DeepLink.openWithBrowser.push({ pattern: '^elbise', redirect: `${SHOP}/web/` });
  await DeepLink.handleUrl('product://elbise-1');
  handleInitialParams({ browserPackageName: 'org.browser' });
  await DeepLink.handleUrl('product://elbise-1');
  DeepLink.openWithBrowser.pop();

  expect(moves).toMatchObject([product]);
  expect(jest.mocked(openInAppBrowser).mock.calls).toEqual([[`${SHOP}/web/`, 'org.browser']]);
});

test('a plug-in that fails to start holds up no other', () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const init = jest.fn(() => JSON.parse('{'));
  for (const key of ['first', 'second']) DeepLink.subscribe(key, { init });
  DeepLink.init();
  expect(init).toHaveBeenCalledTimes(2);
});
