import type { Page } from '@playwright/test';
import { accounts, expect, shopLink, test } from '@/tests/support/phone';

const arrive = (page: Page, type: 'app-link' | 'app-push', detail: string) =>
  page.evaluate(({ type, detail }) => window.dispatchEvent(new CustomEvent(type, { detail })), { type, detail });

const heading = (page: Page, name: string | RegExp) => page.getByRole('heading', { name }).first();
const BASKET = /^Sepet/;
const DRESS = /V Yaka Elbise/;

for (const { link, as, opens } of [
  { link: '/cicekli-elbise/', opens: DRESS },
  { link: '/yaz/', opens: /Yaz Koleksiyonu/i },
  { link: '/users/orders/', as: accounts.full, opens: 'Siparişlerim' },
  { link: '/users/orders/', opens: 'GİRİŞ YAP' },
]) {
  test(`a start by the link ${link} shows ${opens}`, async ({ page, launch }) => {
    await launch({ link, as });
    await expect(heading(page, opens)).toBeVisible();
  });
}

test('a later link opens over the screen that is open, with the way back to it', async ({ page, shop, launch }) => {
  await launch({ link: '/baskets/basket/' });
  await expect(heading(page, BASKET)).toBeVisible();

  await arrive(page, 'app-link', 'product://cicekli-v-yaka-elbise-cam-yesili');
  await expect(heading(page, DRESS)).toBeVisible();
  expect(shop.requests({ path: '/pretty_urls/' })).toHaveLength(1);

  await page.getByRole('button', { name: 'Geri' }).tap();
  await expect(heading(page, BASKET)).toBeVisible();
});

test('a link that the shop fails to look up leads home, and the next one works', async ({ page, shop, launch }) => {
  await launch({ link: '/baskets/basket/' });
  await expect(heading(page, BASKET)).toBeVisible();

  shop.fail({ path: '/pretty_urls/' });
  await arrive(page, 'app-link', shopLink(shop, '/cicekli-elbise/'));
  await expect(page.getByRole('tab', { name: 'Anasayfa', selected: true })).toBeVisible();

  await arrive(page, 'app-link', shopLink(shop, '/cicekli-elbise/'));
  await expect(heading(page, DRESS)).toBeVisible();
});

test('a push click during the start-up waits for its end; a later one opens at once', async ({ page, shop, launch }) => {
  const release = shop.hold({ path: '/current_user/' });
  const launching = launch({ link: '/' });
  await expect.poll(() => shop.requests({ path: '/current_user/' })).toHaveLength(1);
  await arrive(page, 'app-push', shopLink(shop, '/cicekli-elbise/'));
  release();
  await launching;
  await expect(heading(page, DRESS)).toBeVisible();

  await arrive(page, 'app-push', shopLink(shop, '/baskets/basket/'));
  await expect(heading(page, BASKET)).toBeVisible();
});
