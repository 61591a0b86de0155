import type { Page } from '@playwright/test';
import { button, heading, STORE_ERROR, tile } from '@/tests/support/onScreen';
import { expect, test } from '@/tests/support/phone';
import { openRoute } from '@/tests/support/storeOf';

const OUTFIT = { url: '/keten-yaz-kombini/', title: 'Keten Yaz Kombini', safelyTranslation: true };
const LIVING_ROOM = { url: '/salon-tekstil-seti/', title: 'Salon Tekstil Seti', safelyTranslation: true };
const SHIRT = 'Rahat Kesim Keten Gömlek';

const members = (page: Page) => page.getByRole('group').filter({ has: button(page, 'Sepete Ekle') });

test("a set lists its members, whose button opens the member's page and adds nothing", async ({ page, shop, launch }) => {
  await launch({ route: 'ProductList', params: { url: '/list/?search_text=keten yaz kombini' } });
  await tile(page, OUTFIT.title).getByText(OUTFIT.title).tap();

  await expect(heading(page, 'STİLİ TAMAMLA')).toBeVisible();
  await expect(members(page)).toHaveText([/Keten Gömlek799\.90 TL/, /Pantolon/, /Çanta/]);
  await button(tile(page, SHIRT), 'Sepete Ekle').tap();
  await expect(heading(page, SHIRT).first()).toBeVisible();

  await button(page, 'Geri').tap();
  await expect(members(page)).toHaveCount(3);
  expect(shop.requests({ path: OUTFIT.url })).toHaveLength(1);
  expect(shop.requests({ method: 'POST', path: '/baskets/' })).toEqual([]);
});

test('a member with basket offers has no brand line, and a reduced one its old price', async ({ page, shop, launch }) => {
  const member = { pk: 1, name: 'Şal', price: '80.00', retail_price: '1100.50', currency_type: 'try' };
  const group_products = [{ ...member, basket_offers: [{ pk: 2, label: 'Sepette %20' }] }];
  shop.respond({ path: OUTFIT.url, body: { product: { pk: 3, name: 'Set' }, group_products } });
  await launch({ route: 'CombineDetail', params: OUTFIT });

  await expect(members(page)).toHaveText(['Şal80.00 TL1.100,50 TLSepete Ekle']);
});

test('the set before shows neither while the next one loads nor after it has failed', async ({ page, shop, launch }) => {
  await launch({ route: 'CombineDetail', params: OUTFIT });
  await expect(members(page)).toHaveCount(3);
  await button(page, 'Geri').tap();

  const release = shop.hold({ path: LIVING_ROOM.url });
  shop.fail({ path: LIVING_ROOM.url });
  await openRoute(page, 'CombineDetail', LIVING_ROOM);
  await expect(heading(page, LIVING_ROOM.title)).toBeVisible();
  await expect(page.getByRole('progressbar')).toBeVisible();
  await expect(members(page)).toHaveCount(0);

  release();
  await expect(page.getByText(STORE_ERROR)).toBeVisible();
  await expect(members(page)).toHaveCount(0);
});
