import type { Page } from '@playwright/test';
import { expect, followLink, runAction, test } from '@/tests/support/phone';

const setOnline = async (page: Page, isOnline: boolean) => {
  await page.context().setOffline(!isOnline);
  await page.waitForFunction((wanted) => navigator.onLine === wanted, isOnline);
};

const setVisibility = (page: Page, state: DocumentVisibilityState) =>
  page.evaluate((value) => {
    Object.defineProperty(document, 'visibilityState', { value, configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
  }, state);

test('the offline notice comes back until there is a connection, and only its button closes it', async ({ page, launch }) => {
  await launch();
  await setOnline(page, false);
  const notice = page.getByRole('alertdialog', { name: 'İnternet Bağlantısı' });
  const tryAgain = notice.getByRole('button', { name: 'Tekrar Dene' });
  await expect(notice).toContainText('İnternet bağlantısı yok');

  await tryAgain.tap();
  await expect(notice).toBeVisible();
  for (const key of ['Escape', 'Escape', 'Enter']) await page.keyboard.press(key);
  await page.touchscreen.tap(10, 10);

  await setOnline(page, true);
  await tryAgain.tap();
  await expect(notice).toHaveCount(0);
  await page.getByRole('tab', { name: 'Kategoriler' }).tap();
});

test('a connection that is gone for a moment says nothing, and one that stays away leaves one notice', async ({
  page,
  launch,
}) => {
  await launch();
  for (const isOnline of [false, true, false]) await setOnline(page, isOnline);
  // The phone sleeps, and has its connection back just after it wakes.
  await setVisibility(page, 'hidden');
  await page.waitForTimeout(2000);
  await setVisibility(page, 'visible');
  await setOnline(page, true);
  await page.waitForTimeout(1500);
  await expect(page.locator('dialog')).toHaveCount(0);

  await setOnline(page, false);
  await expect(page.locator('dialog')).toHaveCount(1);
  for (const isOnline of [true, false, true]) await setOnline(page, isOnline);
  await expect(page.locator('dialog')).toHaveCount(1);

  await page.getByRole('button', { name: 'Tekrar Dene' }).tap();
  await expect(page.locator('dialog')).toHaveCount(0);
  await setOnline(page, false);
  await expect(page.locator('dialog')).toHaveCount(1);
});

test('a start without a connection says so, in the language of the app', async ({ page, launch }) => {
  await page.addInitScript(() => Object.defineProperty(navigator, 'onLine', { value: false }));
  await launch({ first: true });
  await expect(page.getByRole('alertdialog')).toContainText('İnternet bağlantısı yok');
});

test('the last snack bar wins, pushes the tabs up and leaves by itself', async ({ page, launch }) => {
  await launch();
  for (const text of ['Birinci', 'İkinci', 'Üçüncü']) {
    await runAction(page, 'basket.addToCart', { pk: 6110 }, 1, { snackbar: { text, type: 'success', safelyTranslation: true } });
  }
  const bar = page.getByRole('status').filter({ hasText: /Birinci|İkinci|Üçüncü/ });
  const footOfTabs = () => page.getByRole('tablist').evaluate((tabs) => tabs.getBoundingClientRect().bottom);
  await expect(bar).toHaveText('Üçüncü');
  await expect.poll(footOfTabs).toBeLessThan(800);

  await expect(bar).toHaveCount(0);
  expect(await footOfTabs()).toBeGreaterThan(830);
});

test('a link opens its screen in front of an open filter panel, which is there again on the way back', async ({
  page,
  shop,
  launch,
}) => {
  await launch({ link: '/kadin/elbise/' });
  await page.getByRole('button', { name: /^Filtrele/ }).tap();
  await expect(page.getByRole('dialog')).toBeVisible();

  await followLink(page, shop, '/cicekli-v-yaka-elbise-cam-yesili/');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await page.getByRole('button', { name: 'Geri' }).last().tap();
  await expect(page.getByRole('dialog')).toBeVisible();
});
