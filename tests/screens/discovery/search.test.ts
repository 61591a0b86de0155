import type { Page } from '@playwright/test';
import type { Shop } from '@/shop/server';
import { expectProductPage, listTitle } from '@/tests/support/discovery';
import { button, heading, tile } from '@/tests/support/onScreen';
import { expect, test } from '@/tests/support/phone';

const field = (page: Page) => page.getByRole('searchbox');
const openSearch = (page: Page) => button(page, 'Ürün veya özellik arayın').tap();
const searched = (shop: Shop, path = '/autocomplete/') =>
  shop.requests({ path }).map(({ query }) => new URLSearchParams(query).get('search_text'));

/** From here on the app's timers run only as far as the test lets them. */
const stopClock = async (page: Page) => page.clock.pauseAt((await page.evaluate(() => Date.now())) + 5000);

test.beforeEach(async ({ page, launch }) => {
  await page.clock.install();
  await launch();
});

test('the field takes the keyboard, the shop is asked once after a pause, and a card opens its product', async ({
  page,
  shop,
}) => {
  await openSearch(page);
  await expect(field(page)).toBeFocused();
  await stopClock(page);
  for (const text of ['çi', 'çiçek', 'çiçekli v']) {
    await field(page).fill(text);
    await page.clock.runFor(399);
  }
  await page.clock.resume();

  await button(page, 'Çiçekli V Yaka Elbise 899,90 TL').first().tap();
  await expectProductPage(page, 'Çiçekli V Yaka Elbise');
  expect(searched(shop)).toEqual(['çiçekli v']);

  await button(page, 'Geri').tap();
  await expect(field(page)).toHaveValue('çiçekli v');
});

test('a suggested category opens its products', async ({ page, shop }) => {
  await openSearch(page);
  await field(page).fill('elbise');
  await button(page, 'Elbise').tap();

  await expect(tile(page, 'Keten Kolsuz Midi Elbise')).toBeVisible();
  expect(shop.requests({ path: '/list/' }).map(({ query }) => new URLSearchParams(query).get('category_ids'))).toEqual(['112']);
});

for (const [text, title, product] of [
  ['IŞIK', 'IŞIK', /^Işık|ışık/i],
  ['keten kırlent', 'Keten Kırlent', /^Keten Kırlent/],
  ['şal & örtü + %50 #1?', 'Şal & Örtü + %50 #1?', undefined],
] as const) {
  test(`"${text}" reaches the shop as typed, for suggestions and for the list`, async ({ page, shop }) => {
    await openSearch(page);
    await field(page).fill(text);
    await expect.poll(() => searched(shop)).toEqual([text]);
    if (product) await expect(button(page, product).first()).toBeVisible();

    await field(page).press('Enter');
    await expect(listTitle(page, title)).toBeVisible();
    await expect.poll(() => searched(shop, '/list/')).toEqual([text]);
    if (product) await expect(page.getByRole('group', { name: product }).first()).toBeVisible();
  });
}

test('a late answer to an earlier text changes nothing', async ({ page, shop }) => {
  await openSearch(page);
  const release = shop.hold({ path: '/autocomplete/' });
  await field(page).fill('elbise');
  await expect.poll(() => searched(shop)).toEqual(['elbise']);
  await field(page).fill('havlu');
  await expect(button(page, 'Havlu')).toBeVisible();

  const late = page.waitForEvent('requestfinished', (request) => request.url().endsWith('=elbise'));
  release();
  await late;
  await page.evaluate(() => new Promise(requestAnimationFrame));
  await expect(button(page, 'Havlu')).toBeVisible();
  await expect(button(page, 'Elbise')).toHaveCount(0);
});

test('suggestions outlast a cut connection, and go when the field is empty or nothing is found', async ({ page, shop }) => {
  await openSearch(page);
  await field(page).fill('havlu');
  await expect(heading(page, 'Ürünler:')).toBeVisible();

  await page.route('**/autocomplete/**', (route) => route.abort());
  await Promise.all([page.waitForEvent('requestfailed'), field(page).fill('havlu seti')]);
  await expect(button(page, 'Havlu')).toBeVisible();
  await field(page).clear();
  await expect(heading(page, 'Ürünler:')).toHaveCount(0);

  await page.unroute('**/autocomplete/**');
  await field(page).fill('zzzz');
  await expect.poll(() => searched(shop)).toContain('zzzz');
  await expect(heading(page, 'Ürünler:')).toHaveCount(0);
  await expect(button(page, 'Havlu')).toHaveCount(0);
});

test('a search that is left at once asks nothing afterwards', async ({ page, shop }) => {
  await openSearch(page);
  await expect(field(page)).toBeFocused();
  await stopClock(page);
  await field(page).fill('elbise');
  await button(page, 'Geri').tap();
  await page.clock.runFor(300);
  await expect(page.locator('input')).toHaveCount(0);
  await page.clock.resume();

  await openSearch(page);
  await field(page).fill('havlu');
  await expect(button(page, 'Havlu')).toBeVisible();
  expect(searched(shop)).toEqual(['havlu']);
});
