import { AnalyticsService } from '@/framework/core/analytics/AnalyticsService';
import { Tracking } from '@/framework/core/analytics/tracking';
import type { Json } from '@/framework/core/http/request';
import { bundleUpdates } from '@/framework/core/platform/bundleUpdates';
import { appOnBackground, navigationChange } from '@/framework/core/store/appEvents';
import { actionsOf, dispatch } from '@/framework/core/store/hooks';
import { action } from '@/framework/core/store/types';
import { initThirdParties, pluginRegistry } from '@/plugins';
import { startAdjust } from '@/plugins/adjust/start';
import type { OutsideCall } from '@/plugins/analytics/outsideCalls';
import { facebookSdk } from '@/plugins/facebook/sdk';
import { openApp } from '@/tests/support/app';
import { article } from '@/tests/support/data';
import { argsOf } from '@/tests/support/outsideCalls';

const app = openApp();
const { VoreltFbsdkService, VoreltSentry } = pluginRegistry;

const sent = async (sdk: OutsideCall['sdk'], call: string) => {
  await new Promise(setImmediate);
  return argsOf(globalThis.outsideCalls ?? [], sdk, call);
};

beforeAll(() => initThirdParties());
beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation();
  globalThis.outsideCalls = [];
});
afterEach(() => jest.restoreAllMocks());

test('events of the start-up wait, and go out in their order when the shopper leaves before its end', async () => {
  AnalyticsService.init();
  navigationChange('Initial');
  navigationChange('Redirector');
  expect(await sent('firebase', 'logEvent')).toEqual([]);

  appOnBackground();
  expect((await sent('firebase', 'logEvent')).map(([, params]) => params.screen_name)).toEqual(['Initial', 'Redirector']);
  // Neither of the two has an attribution token.
  expect(await sent('adjust', 'trackEvent')).toEqual([]);
});

test.each([
  ['authorized', '1'],
  ['unavailable', '1'],
  ['denied', '0'],
  ['restricted', '0'],
] as const)('with tracking %s, attribution starts once and may use ad data: %s', async (status, consent) => {
  startAdjust();
  Tracking.invokeCallback(status);
  Tracking.invokeCallback(status);

  expect(await sent('adjust', 'create')).toHaveLength(1);
  expect((await sent('adjust', 'trackThirdPartySharing'))[0]?.[0].granularOptions.slice(1)).toEqual([
    ['google_dma', 'ad_personalization', consent],
    ['google_dma', 'ad_user_data', consent],
  ]);
});

test.each([
  ['an update', async () => 'v9', { dist: 'v9', release: 'com.vorelt.dozovarare@7.7.5+codepush:v9' }],
  ['the shipped bundle', async () => undefined, {}],
  ['an unreadable update', () => Promise.reject(new Error('No data')), {}],
])('crash reports start once for %s', async (_, runningLabel, expected) => {
  jest.spyOn(bundleUpdates, 'runningLabel').mockImplementation(runningLabel);
  VoreltSentry.isInitialized = false;
  await Promise.all([VoreltSentry.init(), VoreltSentry.init()]);

  expect((await sent('sentry', 'init')).map(([{ dist, release }]) => ({ dist, release }))).toEqual([expected]);
});

test('a crash report holds neither the console nor the query of a request, also of those that the native half noted', async () => {
  VoreltSentry.isInitialized = false;
  await VoreltSentry.init();
  const [[{ beforeSend }]] = (await sent('sentry', 'init')) as [[Json]];
  const breadcrumbs = [
    { category: 'console', message: 's3cr3t' },
    { category: 'http', data: { url: 'https://shop.example/login/', 'http.query': 'code=s3cr3t', status_code: 200 } },
    { category: 'xhr', data: { url: 'https://shop.example/login/?code=s3cr3t' } },
    { category: 'touch', message: 'Sepet' },
  ];
  expect(beforeSend({ message: 'Oops', breadcrumbs })).toEqual({
    message: 'Oops',
    breadcrumbs: [
      { category: 'http', data: { url: 'https://shop.example/login/', status_code: 200 } },
      { category: 'xhr', data: { url: 'https://shop.example/login/' } },
      { category: 'touch', message: 'Sepet' },
    ],
  });
});

test.each([
  ['succeeds', false, { accessToken: 't' }, { error: false, isCancelled: false, token: 't' }],
  ['is cancelled', true, null, { error: false, isCancelled: true }],
  ['brings no token', false, null, { error: true, isCancelled: false, errorMessage: expect.any(String) }],
  ['brings an empty token', false, { accessToken: '' }, undefined],
])('a social sign-in that %s', async (_, isCancelled, token, expected) => {
  jest.spyOn(facebookSdk, 'logInWithPermissions').mockResolvedValue({ isCancelled });
  jest.spyOn(facebookSdk, 'getCurrentAccessToken').mockResolvedValue(token);
  expect(await VoreltFbsdkService.facebookLogin()).toEqual(expected);
});

test('two adds at once are each reported once, with their own product and quantity', async () => {
  const { addToCart, fetchBasket } = actionsOf('basket');
  appOnBackground();
  await fetchBasket();
  await Promise.all([addToCart(article('meadow-dress-pine', 'M'), 1), addToCart(article('knit-dress-oat', 'M'), 2)]);

  const skus = app.getState().basket.basket.products?.map(({ sku, quantity }) => [sku, quantity]);
  const adds = (await sent('firebase', 'logEvent')).filter(([name]) => name === 'add_to_cart');
  expect(adds.map(([, params]: Json) => [params.item_id, params.quantity]).sort()).toEqual(skus?.sort());
  expect(adds).toHaveLength(2);
});

test('after a failed first fetch, an add is reported alone and not with all that the basket held', async () => {
  dispatch(action('SHOPPER_CHANGED'));
  app.shop.fail({ path: '/baskets/basket/' });
  await actionsOf('basket').fetchBasket();
  await actionsOf('basket').addToCart(article('meadow-dress-pine', 'S'), 1);

  const added = app.getState().basket.basket.products?.find(({ pk }) => pk === article('meadow-dress-pine', 'S').pk);
  const adds = (await sent('firebase', 'logEvent')).filter(([name]) => name === 'add_to_cart');
  expect(adds).toMatchObject([['add_to_cart', { item_id: added?.sku, quantity: 1 }]]);
});
