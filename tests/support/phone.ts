import { test as base, expect, type Page } from '@playwright/test';
import type { Json } from '@/framework/core/http/request';
import type { RouteName } from '@/framework/core/navigation/routes';
import { type Shop, startShop } from '@/shop/server';
import { AYSE, MEHMET, PASSWORD } from './shoppers';
import { openRoute, storeOf } from './storeOf';

interface Launch {
  /** The link that opens the app; a path is one of the shop. */
  link?: string;
  /** The route that is opened over the tabs. */
  route?: RouteName;
  params?: object;
  /** The introduction hasn't been seen yet. */
  first?: boolean;
  /** The e-mail address of the account that is signed in already. */
  as?: string;
  /** The language that the shopper has chosen before. */
  language?: 'tr' | 'en';
}

export const accounts = { full: AYSE, fresh: MEHMET, password: PASSWORD };

/** Only https addresses of the shop are links to the app. */
export const shopLink = (shop: Shop, path: string) => new URL(path, shop.url.replace('http:', 'https:')).href;

/** Hands the running app a link to a path of the shop. */
export const followLink = (page: Page, shop: Shop, path: string) =>
  page.evaluate((detail) => dispatchEvent(new CustomEvent('app-link', { detail })), shopLink(shop, path));

/** The bodies of the requests that the shop has received at this path. */
export const bodies = (shop: Shop, method: string, path: string) => shop.requests({ method, path }).map(({ body }) => body);

const signIn = async ({ request }: Page, shop: Shop, username: string) => {
  const { csrf_token } = await (await request.get(`${shop.url}csrf_token/`)).json();
  const data = { username, password: accounts.password };
  await expect(await request.post(`${shop.url}users/login/`, { data, headers: { 'x-csrftoken': csrf_token } })).toBeOK();
};

/** The script runs in every frame, and neither a PDF's nor a blank page has a storage. */
const save = (page: Page, key: string, value: string) =>
  page.addInitScript(({ key, value }) => window === top && location.host && localStorage.setItem(key, value), { key, value });

/** A phone-sized page in front of a shop of its own. No test passes with a fault or an untranslated text on the screen. */
export const test = base.extend<{ shop: Shop; faults: string[]; launch: (how?: Launch) => Promise<void> }>({
  // biome-ignore lint/correctness/noEmptyPattern: the browser driver reads the names from this pattern
  shop: async ({}, use) => {
    const shop = await startShop();
    await use(shop);
    shop.close();
  },
  /** Uncaught errors and reported faults. A test that expects one takes it out: `faults.splice(0)`. */
  faults: async ({ page }, use) => {
    const faults: string[] = [];
    page.on('pageerror', (error) => faults.push(String(error.stack)));
    page.on('console', (line) => line.text().startsWith('Fault:') && faults.push(line.text()));
    await use(faults);
  },
  launch: async ({ page, shop, faults }, use) => {
    await use(async ({ link, route, params, first, as, language } = {}) => {
      if (as) await signIn(page, shop, as);
      if (!first) await save(page, 'didAppLaunchBefore', 'true');
      if (language) await save(page, 'language', JSON.stringify({ key: language }));
      await page.goto(`${shop.url}app/${link ? `#link=${encodeURIComponent(shopLink(shop, link))}` : ''}`);
      if (!first && !link) await expect(page.getByRole('tablist')).toBeVisible();
      if (route) await openRoute(page, route, params);
    });
    expect(faults).toEqual([]);
    await expect(page.getByText(/\{\{ [A-Z_]+ \}\}/)).toHaveCount(0);
  },
});

/** Runs a container's action in the app, for what no screen offers yet: `runAction(page, 'auth.logOut')`. */
export const runAction = async (page: Page, path: string, ...args: unknown[]) =>
  (await storeOf(page)).evaluate(
    (store, { path, args }) =>
      store.dispatch((dispatch: Json, _: Json, actionGetter: Json) => dispatch(actionGetter(path, ...args))),
    { path, args },
  );

/** The connection goes and returns, and the shopper closes the notice about it. */
export const reconnect = async (page: Page) => {
  const tryAgain = page.getByRole('alertdialog').getByRole('button', { name: 'Tekrar Dene' });
  await page.context().setOffline(true);
  await expect(tryAgain).toBeVisible();
  await page.context().setOffline(false);
  await tryAgain.tap();
};

export { expect };
