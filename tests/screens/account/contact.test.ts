import type { Page } from '@playwright/test';
import { expectHomeTab } from '@/tests/support/accountPages';
import { alerts, button, field, radio, STORE_ERROR } from '@/tests/support/onScreen';
import { accounts, bodies, expect, reconnect, test } from '@/tests/support/phone';
import { openRoute } from '@/tests/support/storeOf';

const FORM = '/contact_us_form/';
const PHONE = 'Telefon 05** XXX XXXX';
const TYPED = {
  Ad: 'Deniz',
  Soyad: 'Yılmaz',
  'Email Adresiniz': 'deniz@example.com',
  [PHONE]: '0 (532) 123 45 67',
  Mesaj: 'Merhaba',
};

const pick = async (page: Page, picker: string, choice: string | RegExp) => {
  await button(page, new RegExp(`^${picker}(,|$)`)).tap();
  await (typeof choice === 'string' ? radio(page, choice) : page.getByRole('radio', { name: choice }).first()).tap();
  await expect(page.getByRole('dialog')).toHaveCount(0);
};
const fillIn = async (page: Page) => {
  for (const [name, text] of Object.entries(TYPED)) await field(page, name).fill(text);
  await pick(page, 'İlgili Birim', 'Sipariş');
};
const send = (page: Page) => button(page, 'GÖNDER').tap();

test('a message about an order names it; the picker always offers the newest orders', async ({ page, shop, launch }) => {
  await launch({ as: accounts.full, route: 'Contact' });
  await fillIn(page);
  await pick(page, 'Konu', 'Fatura talebi');
  await pick(page, 'Konu', 'Siparişim gelmedi');
  await pick(page, 'Detay', 'Kargo gecikti');
  await page.getByRole('link', { name: 'Aydınlatma Metnini' }).tap();
  await button(page, 'Onaylıyorum').tap();
  await send(page);
  await expect(button(page, 'Sipariş Seçiniz')).toHaveAttribute('aria-invalid', 'true');

  await pick(page, 'Sipariş Seçiniz', /^\d\d\.\d\d\.\d{4} - Sipariş No: \d{10} - Tutar: \d+\.\d\d TL$/);
  await send(page);
  await button(page, 'ANASAYFAYA DEVAM ET').tap();
  await expectHomeTab(page);
  expect(shop.requests({ path: '/users/orders/' }).map(({ query }) => query)).toEqual(['page=1', 'page=1']);
  expect(Object.entries(bodies(shop, 'POST', FORM).at(-1) ?? {})).toEqual([
    ['email', 'deniz@example.com'],
    ['first_name', 'Deniz'],
    ['last_name', 'Yılmaz'],
    ['message', 'Merhaba'],
    ['main_category_id', '1'],
    ['topic_id', '11'],
    ['order', '501'],
    ['subtopic_id', '111'],
    ['subject', '11'],
    ['phone', '05321234567'],
    ['confirm', 'true'],
  ]);
});

test("a guest's message survives a refusal and a cut connection; another topic drops the sub-topic", async ({
  page,
  shop,
  launch,
}) => {
  await launch({ route: 'Contact' });
  await fillIn(page);
  await pick(page, 'Konu', 'Siparişim gelmedi');
  await pick(page, 'Detay', 'Kargo gecikti');
  await expect(button(page, 'GÖNDER')).toBeDisabled();
  await pick(page, 'Konu', 'Genel soru');
  await send(page);
  await expect(alerts(page)).toHaveText(['Bu alan zorunludur']);
  await page.getByRole('checkbox').check();

  shop.fail({ method: 'POST', path: FORM, status: 400, body: { topic_id: ['Konu kapalı'], non_field_errors: ['Olmadı'] } });
  await send(page);
  await expect(alerts(page)).toHaveText(['Konu kapalı', 'Olmadı']);
  const reconnect = shop.fail({ method: 'POST', path: FORM, drop: true, times: 99 });
  await send(page);
  await expect(alerts(page)).toHaveText([STORE_ERROR]);
  reconnect();
  for (const [name, text] of Object.entries(TYPED)) await expect(field(page, name)).toHaveValue(text);

  await send(page);
  await expect(alerts(page)).toHaveText(/^Müşteri Hizmetleri Temsilcimiz/);
  const sent = bodies(shop, 'POST', FORM).at(-1);
  expect(sent).toMatchObject({ topic_id: '12', subtopic_id: '' });
  expect(sent).not.toHaveProperty('order');
});

test('departments that fail to load say so, and come with the connection; what was typed stays', async ({
  page,
  shop,
  launch,
}) => {
  const restore = shop.fail({ path: FORM, drop: true, times: 99 });
  await launch({ route: 'Contact' });
  await expect(alerts(page)).toHaveText(STORE_ERROR);
  await field(page, 'Mesaj').fill('Merhaba');

  restore();
  await reconnect(page);
  await pick(page, 'İlgili Birim', 'Sipariş');
  await expect(alerts(page)).toHaveCount(0);
  await expect(field(page, 'Mesaj')).toHaveValue('Merhaba');
});

test('an empty form is not sent, and the next visit opens without its messages', async ({ page, shop, launch }) => {
  await launch({ route: 'Contact' });
  await send(page);
  await expect(alerts(page).filter({ hasText: 'Bu alan zorunludur' })).toHaveCount(7);
  expect(bodies(shop, 'POST', FORM)).toEqual([]);

  await button(page, 'Geri').tap();
  await expect(field(page, 'Ad')).toHaveCount(0);
  await openRoute(page, 'Contact');
  await expect(field(page, 'Ad')).toBeVisible();
  await expect(alerts(page)).toHaveCount(0);
});

test('in English the sign-in notice and the consent are English, and the phone has plain digits', async ({ page, launch }) => {
  await launch({ route: 'Contact', language: 'en' });
  await field(page, PHONE).fill('0532123456789');
  await pick(page, 'Main Category', 'Orders');
  await pick(page, 'Topic', 'Invoice request');

  await expect(alerts(page)).toHaveText('In order to perform this action, you must log in as a member.');
  await expect(page.getByRole('link', { name: 'Information Text' })).toBeVisible();
  await expect(field(page, PHONE)).toHaveValue('05321234567');
});
