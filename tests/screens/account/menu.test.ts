import { expectHomeTab, openAccountRows } from '@/tests/support/accountPages';
import { button, heading, radio, tab } from '@/tests/support/onScreen';
import { accounts, expect, test } from '@/tests/support/phone';
import { pressTwice } from '@/tests/support/signIn';
import { openRoute } from '@/tests/support/storeOf';

test('every row opens its page over the tabs, also a second time', async ({ page, launch }) => {
  await launch({ as: accounts.full });
  await openAccountRows(page);
  await expect(page.getByText('Merhaba Ayşe!')).toBeVisible();

  const visitTwice = async (row: string, title = row) => {
    for (const _visit of [1, 2]) {
      await button(page, row).tap();
      await expect(heading(page, title)).toBeVisible();
      await expect(page.getByRole('tablist')).toBeHidden();
      await button(page, 'Geri').tap();
    }
  };
  await visitTwice('Siparişlerim');
  await visitTwice('Adres Bilgilerim', 'Adreslerim');
  await visitTwice('İndirim Kuponlarım', 'Kuponlarım');
  await visitTwice('Kullanıcı Bilgilerim');
  await button(page, 'Kullanıcı Bilgilerim').tap();
  for (const row of ['Bilgilerim', 'Şifre Güncelleme', 'İletişim İzinlerim']) await visitTwice(row);
});

test('the sign-out asks first, keeps the shopper when it fails, and ends on the home tab', async ({ page, shop, launch }) => {
  const signOuts = () => shop.requests({ path: '/users/logout/' });
  await launch({ as: accounts.full });
  await openAccountRows(page, 'Çıkış Yap', 'VAZGEÇ');
  await expect(page.getByRole('dialog')).toBeHidden();
  expect(signOuts()).toEqual([]);

  const restore = shop.fail({ path: '/users/logout/', status: 503, times: 9 });
  await button(page, 'Çıkış Yap').tap();
  await pressTwice(button(page, 'EVET, ÇIKAR'));
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(page.getByText('Merhaba Ayşe!')).toBeVisible();
  expect(signOuts()).toHaveLength(1);

  restore();
  await button(page, 'Çıkış Yap').tap();
  await button(page, 'EVET, ÇIKAR').tap();
  await expectHomeTab(page);
  await tab(page, 'Profil').tap();
  await expect(button(page, 'GİRİŞ YAP')).toBeVisible();
});

test('without a profile the menu shows without its greeting', async ({ page, shop, launch }) => {
  shop.fail({ path: '/users/profile/' });
  await launch({ as: accounts.full });
  await openAccountRows(page);
  await expect(button(page, 'Çıkış Yap')).toBeVisible();
  await expect(page.getByText(/Merhaba/)).toHaveCount(0);
});

test('the language changes, and stays after a reload', async ({ page, launch }) => {
  await launch({ route: 'Languages', params: { language: { label: 'TR' } } });
  await expect(radio(page, 'TR')).toBeChecked();
  await expect(radio(page, 'TR')).toBeDisabled();
  await radio(page, 'EN').tap();
  await expect(tab(page, 'Favorites')).toBeVisible();

  await page.reload();
  await expect(tab(page, 'Favorites')).toBeVisible();
  await openRoute(page, 'Languages');
  await expect(heading(page, 'SELECT LANGUAGE')).toBeVisible();
  await expect(page.getByRole('radio', { checked: true })).toHaveCount(0);
});
