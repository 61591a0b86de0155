import type { Page } from '@playwright/test';
import type { OutsideCall } from '@/plugins/analytics/outsideCalls';
import { BASKET_LINK, confirmBasket } from '@/tests/support/basket';
import { argsOf } from '@/tests/support/outsideCalls';
import { accounts, expect, followLink, runAction, test } from '@/tests/support/phone';
import { ordersInShop, purchaseScreens } from '@/tests/support/purchase';
import { signIn } from '@/tests/support/signIn';
import { openRoute } from '@/tests/support/storeOf';

const CALLBACK = 'dozovarare://zuventa/mobile/login/callback/';

const recorded = (page: Page) => page.evaluate(() => globalThis.outsideCalls ?? []);
const sent = async (page: Page, sdk: OutsideCall['sdk'], call: string) => argsOf(await recorded(page), sdk, call);
const appEvents = async (page: Page) =>
  (await sent(page, 'firebase', 'logEvent')).map(([name]) => name).filter((name) => name !== 'screen_view');

test('from the start to an order and a sign-out, each service starts once and hears of the purchase once', async ({
  page,
  shop,
  launch,
}) => {
  const screens = purchaseScreens(page);
  await launch({ link: '/kadin/elbise/' });
  await page.getByText('Çiçekli V Yaka Elbise').first().tap();
  await page.getByRole('radio', { name: 'M', exact: true }).tap();
  await expect(page.getByRole('radio', { name: 'M', exact: true })).toBeChecked();
  await page.getByRole('button', { name: 'Sepete Ekle' }).last().tap();
  await expect.poll(() => appEvents(page)).toContain('add_to_cart');

  await page.evaluate((detail) => dispatchEvent(new CustomEvent('app-link', { detail })), `${CALLBACK}?code=s3cr3t&state=s3cr3t`);
  await followLink(page, shop, BASKET_LINK);
  await confirmBasket(page);
  await signIn(page, accounts.fresh);
  await screens.pages.enterAddress();
  await screens.pages.chooseDelivery();
  await screens.pages.payByCard();
  await expect(screens.confirmed).toBeVisible();
  const [{ number, amount }] = await ordersInShop(page, shop);

  await screens.continueShopping.tap();
  await runAction(page, 'auth.logOut');
  await expect.poll(() => appEvents(page)).toContain('logout');
  await openRoute(page, 'Languages');
  await page.getByRole('radio', { name: 'EN' }).tap();
  await expect(page.getByRole('tab', { name: 'Favorites' })).toBeVisible();
  // The start-up ends half a second after the tabs show.
  await page.waitForTimeout(1000);

  const calls = await recorded(page);
  for (const [sdk, start] of [
    ['adjust', 'create'],
    ['facebook', 'initializeSDK'],
    ['sentry', 'init'],
  ] as const) {
    expect(argsOf(calls, sdk, start), sdk).toHaveLength(1);
  }
  expect(argsOf(calls, 'adjust', 'appWillOpenUrl').flat()).toEqual([
    expect.stringContaining('/kadin/elbise/'),
    CALLBACK,
    expect.stringContaining(BASKET_LINK),
  ]);

  const value = Number(amount);
  expect(argsOf(calls, 'webinstats', 'execute').filter(([map]) => map.trid)).toMatchObject([[{ trid: number, am: amount }]]);
  expect(argsOf(calls, 'firebase', 'logEvent').filter(([name]) => name === 'purchase')).toMatchObject([
    ['purchase', { transaction_id: number, value }],
  ]);
  expect(argsOf(calls, 'facebook', 'logPurchase')).toMatchObject([[value, 'TRY', { OrderId: number }]]);
  expect(argsOf(calls, 'adjust', 'trackEvent').filter(([event]) => event.revenue)).toMatchObject([
    [{ token: 'order1', transactionId: number, revenue: value }],
  ]);

  const FUNNEL = [
    'view_item_list',
    'select_item',
    'view_item',
    'add_to_cart',
    'view_cart',
    'login',
    'begin_checkout',
    'add_shipping_info',
    'add_payment_info',
    'purchase',
    'logout',
  ];
  expect([...new Set(await appEvents(page))]).toEqual(FUNNEL);

  const everything = JSON.stringify(calls, (_, value) => (Number.isNaN(value) ? 'NaN' : value));
  for (const forbidden of ['undefined', 'NaN', '[object', accounts.password, 's3cr3t'])
    expect(everything).not.toContain(forbidden);
});

test('no secret of a link reaches an outside service, the log or a crash report', async ({ page, shop, launch }) => {
  const breadcrumbs: object[] = [];
  page.on('console', (line) => breadcrumbs.push({ category: 'console', message: line.text() }));
  page.on('request', (request) => {
    if (request.resourceType() === 'xhr') breadcrumbs.push({ category: 'xhr', data: { url: request.url() } });
  });
  await launch({ link: '/users/password/reset/confirm/1/s3cr3t/?utm_source=mail' });
  await expect.poll(() => sent(page, 'webinstats', 'saveTestParameters')).toHaveLength(1);

  await page.evaluate((detail) => dispatchEvent(new CustomEvent('app-link', { detail })), `${CALLBACK}?code=s3cr3t&state=s3cr3t`);
  await openRoute(page, 'SignIn');
  await followLink(page, shop, '/kadin/elbise/?search_text=s3cr3t%40example.com');
  await expect.poll(() => appEvents(page)).toContain('view_item_list');

  const reported = await page.evaluate((crumbs) => {
    const start = globalThis.outsideCalls?.find(({ sdk, call }) => sdk === 'sentry' && call === 'init');
    const [options] = (start?.args ?? []) as { beforeBreadcrumb: (crumb: object) => object | null }[];
    return options ? crumbs.map(options.beforeBreadcrumb) : [];
  }, breadcrumbs);
  const log = breadcrumbs.filter((crumb) => 'message' in crumb);
  expect(log).not.toEqual([]);
  expect(reported.filter(Boolean)).not.toEqual([]);
  expect(JSON.stringify([await recorded(page), log, reported])).not.toContain('s3cr3t');
});

test("the home page shows the service's banner, and a press on it opens its link", async ({ page, launch }) => {
  await launch();
  const banner = page.getByTitle('Belisa Nilo').contentFrame().getByRole('button');
  await expect(async () => {
    await page.mouse.move(195, 400);
    await page.mouse.wheel(0, 1500);
    await expect(banner).toBeVisible({ timeout: 500 });
  }).toPass();
  await banner.click();

  await expect.poll(() => appEvents(page)).toContain('view_item_list');
});

for (const script of ['jquery.js', 'shop.js']) {
  test(`the banner's page throws nothing when the connection is cut before its ${script}`, async ({ page, faults, launch }) => {
    await page.route(`**/static/${script}`, (route) => route.abort());
    await launch();
    const bannerPage = page.getByTitle('Belisa Nilo').contentFrame().locator('html');
    // The app sets `map` and calls `init()` in one script.
    await expect.poll(() => bannerPage.evaluate(() => 'map' in window)).toBe(true);
    expect(faults).toEqual([]);
  });
}
