import type { Page } from '@playwright/test';
import { watchRequests } from '@/tests/support/idle';
import { alerts, button, field, radio, STORE_ERROR, tile } from '@/tests/support/onScreen';
import { accounts, bodies, expect, reconnect, test } from '@/tests/support/phone';
import { pressTwice } from '@/tests/support/signIn';

const BOOK = '/address/detailed/';
const SAVED = 'Adresiniz başarıyla güncellenmiştir';
const REQUIRED = 'Bu alan zorunludur';
const NONE = 'Henüz kayıtlı adresiniz yok.';

const cards = (page: Page) => page.getByRole('group').filter({ has: button(page, 'Sil') });
const picker = (page: Page, name: string) => button(page, new RegExp(`^${name}\\*`));
const save = (page: Page) => button(page, 'EKLE');

const choose = async (page: Page, name: string, place: string) => {
  await picker(page, name).tap();
  await radio(page, place).tap();
  await expect(picker(page, name)).toContainText(place);
};

test('the book comes page by page, and a failed page keeps the cards', async ({ page, shop, launch }) => {
  const idle = watchRequests(page);
  await launch({ as: accounts.full, route: 'Address' });
  await expect(tile(page, 'Ev')).toContainText('Ayşe DemirModa Cad. No: 5 D: 3 Kadıköy/İstanbul0532 *** ** 67');
  const more = button(page, 'ADRESLERİ YÜKLE');
  shop.fail({ path: BOOK });
  await more.tap();
  await expect.poll(() => shop.requests({ path: BOOK }).at(-1)?.status).toBe(500);
  await expect(cards(page)).toHaveCount(10);

  await idle();
  await more.tap();
  await expect(cards(page)).toHaveCount(12);
  await expect(more).toBeHidden();
});

test('a failed load is not taken for an empty book', async ({ page, shop, launch }) => {
  shop.fail({ path: BOOK });
  await launch({ as: accounts.full, route: 'Address' });
  await expect(alerts(page)).toHaveText([STORE_ERROR]);
  await expect(button(page, 'YENİ ADRES EKLE')).toBeVisible();
  await expect(page.getByText(NONE)).toBeHidden();
});

test('an address is removed once, after its question', async ({ page, shop, launch }) => {
  await launch({ as: accounts.full, route: 'Address' });
  await button(tile(page, 'Depo'), 'Sil').tap();
  await button(page, 'VAZGEÇ').tap();
  await expect(page.getByRole('dialog')).toBeHidden();
  await button(tile(page, 'Ev'), 'Sil').tap();
  await pressTwice(button(page, 'EVET, ÇIKAR'));

  await expect(tile(page, 'Ev')).toBeHidden();
  await expect(tile(page, 'Depo')).toBeVisible();
  await expect(page.getByRole('dialog')).toBeHidden();
  expect(shop.requests({ method: 'DELETE' })).toHaveLength(1);
});

test('a first address: refused by the app, by the shop, cut off, and saved without company fields', async ({
  page,
  shop,
  launch,
}) => {
  await launch({ as: accounts.fresh, route: 'Address' });
  await expect(page.getByText(NONE)).toBeVisible();
  await button(page, 'YENİ ADRES EKLE').tap();
  await radio(page, 'Kurumsal').tap();
  await field(page, 'Vergi Numarası').fill('12a3456789');
  await save(page).tap();
  await expect(alerts(page).filter({ hasText: /10.*11/ })).toHaveCount(1);
  await radio(page, 'Bireysel').tap();

  const typed = {
    'Adres Başlığı*': 'Evim',
    'Adınız*': 'Mehmet',
    'Soyadınız*': 'Kaya',
    'GSM No*': '0533',
    'Posta Kodu': '34x710',
  };
  for (const [name, text] of Object.entries(typed)) await field(page, name).fill(text);
  await field(page, 'Adres*').fill('Moda Cad. No: 9 D: 1');
  await expect(picker(page, 'İlçe')).toBeHidden();
  await choose(page, 'İl', 'İstanbul');
  await expect(alerts(page)).toHaveCount(0);
  await expect(picker(page, 'Mahalle')).toBeHidden();
  await choose(page, 'İlçe', 'Kadıköy');
  await choose(page, 'Mahalle', 'Caferağa');
  expect(bodies(shop, 'POST', '/address/')).toEqual([]);

  await save(page).tap();
  await expect(alerts(page)).toHaveText([/11 haneli/]);
  await field(page, 'GSM No*').fill('05339876543');
  const reconnect = shop.fail({ method: 'POST', path: '/address/', drop: true, times: 9 });
  await save(page).tap();
  await expect(alerts(page)).toHaveText([STORE_ERROR]);

  reconnect();
  shop.clearRequests();
  await pressTwice(save(page));
  await expect(page.getByText(SAVED)).toBeVisible();
  expect(bodies(shop, 'POST', '/address/').map((body) => Object.entries(body as object))).toEqual([
    Object.entries({
      type: 'individual',
      title: 'Evim',
      first_name: 'Mehmet',
      last_name: 'Kaya',
      phone_number: '05339876543',
      city: '34',
      township: '3402',
      district: '340201',
      postcode: '34710',
      line: 'Moda Cad. No: 9 D: 1',
      user: '1002',
      country: '1',
    }),
  ]);
  await button(page, 'Devam Et').tap();
  await button(tile(page, 'Evim'), 'Düzenle').tap();
  await expect(picker(page, 'Mahalle')).toContainText('Caferağa');
});

test('only a township that has no districts needs none; one whose list is missing says so', async ({ page, shop, launch }) => {
  await launch({ as: accounts.full, route: 'Address' });
  await button(tile(page, 'Ev'), 'Düzenle').tap();
  await expect(picker(page, 'Mahalle')).toBeVisible();
  shop.fail({ path: '/address/district/' });
  await choose(page, 'İlçe', 'Adalar');
  await save(page).tap();
  await expect(alerts(page)).toHaveText([REQUIRED, STORE_ERROR]);
  await expect(picker(page, 'Mahalle')).toBeDisabled();
  expect(shop.requests({ method: 'PUT' })).toEqual([]);

  await choose(page, 'İlçe', 'Adalar');
  await expect(picker(page, 'Mahalle')).toBeHidden();
  await save(page).tap();
  await expect(page.getByText(SAVED)).toBeVisible();
  expect(bodies(shop, 'PUT', '/address/')).toMatchObject([{ township: '3407', district: '' }]);

  await button(page, 'Devam Et').tap();
  const release = shop.hold({ path: '/address/district/' });
  await button(tile(page, 'Ev'), 'Düzenle').tap();
  await expect(picker(page, 'İlçe')).toContainText('Adalar');
  await save(page).tap();
  await expect(alerts(page)).toHaveText([REQUIRED]);
  release();
  await expect(picker(page, 'Mahalle')).toBeHidden();
  await save(page).tap();
  await expect(page.getByText(SAVED)).toBeVisible();
});

test('a company address without the e-invoice flag can be saved', async ({ page, shop, launch }) => {
  await page.route(`**${BOOK}*`, async (route) => {
    const json = await (await route.fetch()).json();
    for (const address of json.results) address.e_bill_taxpayer = undefined;
    await route.fulfill({ json });
  });
  await launch({ as: accounts.full, route: 'Address' });
  await button(tile(page, 'Atölye'), 'Düzenle').tap();
  await expect(page.getByRole('checkbox', { name: 'E-Fatura Mükellefiyim' })).not.toBeChecked();
  await save(page).tap();

  await expect(page.getByText(SAVED)).toBeVisible();
  expect(bodies(shop, 'PUT', '/address/')).toMatchObject([
    { type: 'company', district: '340202', tax_no: '9876543210', e_bill_taxpayer: 'false' },
  ]);
});

test('cities that fail to load say so, and come with the connection; what was typed stays', async ({ page, shop, launch }) => {
  const restore = shop.fail({ path: '/address/city/', drop: true, times: 99 });
  await launch({ as: accounts.full, route: 'SaveAddress' });
  await expect(alerts(page)).toHaveText([STORE_ERROR]);
  await field(page, 'Adres Başlığı*').fill('Evim');

  restore();
  await reconnect(page);
  await choose(page, 'İl', 'İstanbul');
  await expect(alerts(page)).toHaveCount(0);
  await expect(field(page, 'Adres Başlığı*')).toHaveValue('Evim');
});

test('another city empties township and district, and says so when its list fails', async ({ page, shop, launch }) => {
  await launch({ as: accounts.full, route: 'Address' });
  await button(tile(page, 'Ev'), 'Düzenle').tap();
  await expect(picker(page, 'Mahalle')).toContainText('Caferağa');
  shop.fail({ path: '/address/township/' });
  await choose(page, 'İl', 'Ankara');
  await expect(alerts(page)).toHaveText([STORE_ERROR]);

  await choose(page, 'İl', 'Ankara');
  await expect(button(page, 'İlçe*')).toBeVisible();
  await expect(picker(page, 'Mahalle')).toBeHidden();
  await save(page).tap();
  await expect(alerts(page)).toHaveText([REQUIRED]);
  expect(shop.requests({ method: 'PUT' })).toEqual([]);
});
