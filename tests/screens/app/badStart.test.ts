import type { Page } from '@playwright/test';
import { accounts, expect, followLink, test } from '@/tests/support/phone';

const SHOP_DATA = (url: URL) => !url.pathname.startsWith('/app/');

const tab = (page: Page, name: string) => page.getByRole('tab', { name });
const homeContent = (page: Page) => page.getByRole('button', { name: 'Ev Tekstili' });
const strip = (page: Page) => page.getByText('1.500 TL üzeri kargo bedava');

/** Resolves when the last request of the start has failed. */
const startUnreachable = async (page: Page, launch: () => Promise<void>) => {
  await page.route(SHOP_DATA, (route) => route.abort());
  await launch();
  await page.waitForLoadState('networkidle');
};

test('after an offline start, home fills and the shopper is known when the connection returns', async ({
  page,
  context,
  launch,
}) => {
  await startUnreachable(page, () => launch({ as: accounts.full }));
  await context.setOffline(true);
  await page.unrouteAll();
  await page.getByRole('alertdialog').waitFor();
  await context.setOffline(false);

  await expect(homeContent(page)).toBeVisible();
  await expect(strip(page)).toBeVisible();
  await page.getByRole('button', { name: 'Tekrar Dene' }).tap();
  await tab(page, 'Profil').tap();
  await expect(page.getByRole('heading', { name: 'Hesabım' })).toBeVisible();
});

test('after a start without the shop, home fills by itself once the shop answers', async ({ page, launch }) => {
  await startUnreachable(page, launch);
  await page.unrouteAll();
  await expect(homeContent(page)).toBeVisible({ timeout: 30_000 });
});

test('after a start without the shop, each tab loads when it gets the focus, and a product can be added', async ({
  page,
  shop,
  launch,
}) => {
  await startUnreachable(page, launch);
  await page.unrouteAll();

  await tab(page, 'Kategoriler').tap();
  await expect(page.getByRole('button', { name: 'Kadın', pressed: true })).toBeVisible();
  await tab(page, 'Anasayfa').tap();
  await expect(homeContent(page)).toBeVisible();
  expect(shop.requests({ path: '/current_user/' })).toHaveLength(1);

  await followLink(page, shop, '/cizgili-kirlent/');
  await page.getByRole('button', { name: 'Sepete Ekle' }).tap();
  await expect(page.getByRole('button', { name: 'Sepet 1' })).toBeVisible();
});

for (const path of ['/csrf_token/', '/setlang/', '/widgets/mobile-widgets']) {
  test(`the tabs show within 20 s while ${path} hangs, and its late response fills them`, async ({ page, shop, launch }) => {
    const releases = [shop.hold({ path }), shop.hold({ path })];
    await page.clock.install();
    await launch({ link: '/' });
    await expect.poll(() => shop.requests({ path })).toHaveLength(1);
    await page.clock.fastForward(18_000);
    await expect(tab(page, 'Anasayfa')).toBeVisible();

    for (const release of releases) release();
    await expect(homeContent(page)).toBeVisible();
    await tab(page, 'Kategoriler').tap();
    await expect(page.getByRole('button', { name: 'Kadın', pressed: true })).toBeVisible();
    expect(shop.requests({ path: '/current_user/' })).toHaveLength(1);
  });
}

test('of the links that arrive during the start, the last one opens', async ({ page, shop, launch }) => {
  const release = shop.hold({ path: '/csrf_token/' });
  await launch({ link: '/yaz/' });
  await expect.poll(() => shop.requests({ path: '/csrf_token/' })).toHaveLength(1);
  await followLink(page, shop, '/cicekli-elbise/');
  await followLink(page, shop, '/baskets/basket/');
  release();

  await expect(page.getByRole('heading', { name: /^Sepet/ })).toBeVisible();
  expect(shop.requests({ path: '/pretty_urls/' })).toEqual([]);
});
