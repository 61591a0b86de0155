import type { Page } from '@playwright/test';
import type { Shop } from '@/shop/server';
import { expectHomeTab, openAccountRows, typeCode } from '@/tests/support/accountPages';
import { alerts, button, field, radio, STORE_ERROR, tab } from '@/tests/support/onScreen';
import { accounts, bodies, expect, test } from '@/tests/support/phone';
import { pressTwice } from '@/tests/support/signIn';

import { openRoute } from '@/tests/support/storeOf';

const PROFILE = '/users/profile/';
const SAVED = 'Değişiklikler Kaydedildi';

const saves = (shop: Shop) => bodies(shop, 'PATCH', PROFILE);
const openProfile = (page: Page) => openAccountRows(page, 'Kullanıcı Bilgilerim', 'Bilgilerim');
const update = (page: Page) => button(page, 'GÜNCELLE');
const club = (page: Page) => page.getByRole('checkbox', { name: /Üyesi Ol$/ });
const agreement = (page: Page) => page.getByRole('checkbox', { name: /okudum ve kabul ediyorum/ });

const chooseBirthDate = async (page: Page, day: string) => {
  await button(page, /^Doğum Tarihiniz/).tap();
  await page.locator('input[type=date]').fill(day);
  await page.getByRole('dialog').getByRole('button').last().tap();
};

test('a change is saved once, with the unchanged number as old_phone', async ({ page, shop, launch }) => {
  await launch({ as: accounts.full });
  await openProfile(page);
  await expect(field(page, 'Cep Telefonu')).toHaveValue('0 (532) 123 45 67');
  await field(page, 'Ad').fill('Ayşe 2Gül!');
  await chooseBirthDate(page, '1991-12-24');
  await radio(page, 'Belirtmek İstemiyorum').first().tap();
  await radio(page, 'Evli').tap();
  await pressTwice(update(page));

  await expect(page.getByText(SAVED)).toBeVisible();
  expect(saves(shop)).toEqual([
    {
      first_name: 'Ayşe Gül',
      last_name: 'Demir',
      old_phone: '05321234567',
      email: accounts.full,
      gender: null,
      date_of_birth: '1991-12-24',
      attributes: { club: true, marital_status: 'married' },
    },
  ]);
  await button(page, 'ANASAYFAYA DEVAM ET').tap();
  await expectHomeTab(page);
  await openProfile(page);
  await expect(field(page, 'Ad')).toHaveValue('Ayşe Gül');
  await expect(page.getByText(SAVED)).toBeHidden();
});

test('refused by the app, by the shop or cut off, the form says why and keeps its values', async ({ page, shop, launch }) => {
  await launch({ as: accounts.full, route: 'Profile' });
  await field(page, 'Soyad').fill('');
  await field(page, 'Cep Telefonu').fill('0533');
  await update(page).tap();
  await expect(alerts(page)).toHaveText(['Soyadınız en az 2 karakter olmalı', 'Bu alan zorunludur', '11 karakter olmalı']);
  expect(saves(shop)).toEqual([]);

  await field(page, 'Soyad').fill('Yılmaz');
  await field(page, 'Cep Telefonu').fill('05339876543');
  await update(page).tap();
  await expect(alerts(page)).toHaveText(['Bu telefon numarası kullanılıyor.']);

  // Nothing near the gender has a place for messages.
  shop.fail({ method: 'PATCH', path: PROFILE, status: 400, body: { gender: ['Geçersiz'], first_name: ['Kısa'] } });
  await update(page).tap();
  await expect(alerts(page)).toHaveText(['Kısa', 'Geçersiz']);

  shop.fail({ method: 'PATCH', path: PROFILE, drop: true, times: 9 });
  await update(page).tap();
  await expect(alerts(page)).toHaveText([STORE_ERROR]);
  await expect(field(page, 'Soyad')).toHaveValue('Yılmaz');
});

test('a new number needs its SMS code, and a new code can be asked for after 120 seconds', async ({ page, shop, launch }) => {
  await page.clock.install();
  await launch({ as: accounts.full, route: 'Profile' });
  const window = page.getByRole('dialog');
  await field(page, 'Cep Telefonu').fill('05550001122');
  await update(page).tap();
  await expect(window).toContainText('1122');
  await button(window, 'Geri').tap();
  await expect(window).toBeHidden();
  await expect(alerts(page)).toHaveCount(0);

  await update(page).tap();
  await expect(window.getByRole('timer')).toBeVisible();
  await page.clock.fastForward(120_000);
  await window.getByRole('button', { name: /tekrar/i }).tap();
  await expect(window.getByRole('timer')).toHaveText(/^1[12]\d sn\.$/);
  await expect.poll(() => saves(shop)[2]).toMatchObject({ resend: 'true', phone: '05550001122' });

  const send = button(window, 'DOĞRULA');
  await typeCode(page, '000000');
  await send.tap();
  await expect(window.getByRole('alert')).toHaveText('Doğrulama kodu hatalı veya süresi dolmuş.');
  shop.fail({ method: 'PATCH', path: PROFILE, status: 429, body: { detail: 'Çok sık denediniz.' } });
  await send.tap();
  await expect(window.getByRole('alert')).toHaveText(['Çok sık denediniz.']);
  await typeCode(page, '123456');
  await send.tap();
  await expect(page.getByText(SAVED)).toBeVisible();
  expect(saves(shop).at(-1)).toMatchObject({ phone: '05550001122', code: '***' });
});

test('opened before its record has come, the form fills itself; without one it saves nothing', async ({ page, shop, launch }) => {
  shop.fail({ path: PROFILE });
  await launch({ as: accounts.full, route: 'Profile' });
  await expect(alerts(page)).toHaveText([STORE_ERROR]);
  await expect(update(page)).toBeHidden();

  await button(page, 'Geri').tap();
  await openRoute(page, 'Profile');
  await expect(radio(page, 'Kadın')).toBeChecked();
  await expect(agreement(page)).toBeChecked();
  await update(page).tap();
  await expect(page.getByText(SAVED)).toBeVisible();
  expect(saves(shop)).toMatchObject([{ gender: 'female', attributes: { marital_status: 'single', club: true } }]);
});

test('joining the club needs the agreement, whose tick outlives a refusal', async ({ page, shop, launch }) => {
  await launch({ as: accounts.fresh, route: 'Profile' });
  await club(page).tap();
  await update(page).tap();
  await expect(alerts(page)).toHaveText(['Bu alan zorunludur']);
  expect(saves(shop)).toEqual([]);

  await page.getByRole('link', { name: /Üyelik Sözleşmesini/ }).tap();
  await button(page.getByRole('dialog', { name: 'Belisa Nilo Carvelle Üyelik Sözleşmesi' }), 'Kapat').tap();
  await agreement(page).tap();
  await update(page).tap();
  // The shop wants a member's date of birth.
  await expect(alerts(page)).toHaveText(['Bu alan zorunludur.']);
  await expect(agreement(page)).toBeChecked();
  expect(saves(shop)[0]).not.toHaveProperty('date_of_birth');

  await chooseBirthDate(page, '1985-01-31');
  await update(page).tap();
  await button(page.getByRole('dialog', { name: 'Başarılı!' }), 'Kapat').tap();
  await expectHomeTab(page);
  await openRoute(page, 'Profile');
  await expect(field(page, 'Ad')).toHaveValue('Mehmet');
  await expect(button(page, /31\/01\/1985/)).toBeVisible();
  await expect(club(page)).toBeChecked();
});

test('leaving the club is sent only after its question', async ({ page, shop, launch }) => {
  await launch({ as: accounts.full, route: 'Profile' });
  await club(page).tap();
  await update(page).tap();
  await button(page, 'HAYIR').tap();
  await expect(club(page)).not.toBeChecked();
  expect(saves(shop)).toEqual([]);

  await update(page).tap();
  await pressTwice(button(page, 'EVET, SİL'));
  await expect(page.getByText(SAVED)).toBeVisible();
  expect(saves(shop)).toMatchObject([{ attributes: { club: false } }]);
});

test('in English the number is eleven plain digits', async ({ page, launch }) => {
  await launch({ as: accounts.full, language: 'en', route: 'Profile' });
  await field(page, 'Mobile Phone').fill('0555 000 11 2233');
  await expect(field(page, 'Mobile Phone')).toHaveValue('05550001122');
});

for (const [route, signOutFails] of [
  ['Profile', true],
  ['AccountSettings', false],
] as const) {
  test(`the membership ends from ${route}${signOutFails ? ', although the sign-out fails' : ''}`, async ({
    page,
    shop,
    launch,
  }) => {
    const writes = () => shop.requests({ path: '/users/' }).filter(({ method }) => method !== 'GET');
    const question = page.getByRole('alertdialog', { name: 'Üyelik İptali' });
    await launch({ as: accounts.full, route });
    shop.clearRequests();
    if (signOutFails) shop.fail({ path: '/users/logout/' });
    await button(page, 'Üyeliği İptal Et').tap();
    await button(question, 'Hayır').tap();
    await button(page, 'Üyeliği İptal Et').tap();
    await button(question, 'Evet').tap();

    await expect(question).toContainText('Üyeliğiniz iptal edildi.');
    await button(question, 'Tamam').tap();
    await expectHomeTab(page);
    await expect.poll(() => writes().map(({ path, status }) => status && path)).toEqual(['/users/anonymize/', '/users/logout/']);
    await tab(page, 'Profil').tap();
    await expect(button(page, 'GİRİŞ YAP')).toBeVisible();
  });
}
