import type { Page } from '@playwright/test';
import { openAccountRows } from '@/tests/support/accountPages';
import { alerts, button, STORE_ERROR } from '@/tests/support/onScreen';
import { accounts, expect, test } from '@/tests/support/phone';

const NO_COUPONS = 'Aktif kuponunuz bulunmamaktadır.';
const groups = (page: Page) => page.getByRole('heading', { name: /KUPONLAR/ });

const expectDetail = async (page: Page, coupon: RegExp, text: RegExp) => {
  await button(page, coupon).tap();
  await expect(page.getByRole('dialog')).toHaveText(text);
  await button(page, 'Kapat').tap();
  await expect(page.getByRole('dialog')).toHaveCount(0);
};

test('coupons stand in four groups; one that can be used tells its code, a used one its order', async ({ page, launch }) => {
  await launch({ as: accounts.full });
  await openAccountRows(page, 'İndirim Kuponlarım');

  await expect(groups(page)).toHaveText([
    'AKTİF KUPONLARIM',
    'AKTİF OLACAK KUPONLARIM',
    'KULLANILAN KUPONLAR',
    'SÜRESİ GEÇEN KUPONLAR',
  ]);
  await expectDetail(page, /^100\.00 TL Carvelle/, /\d\d-\d\d-\d{4} tarihine kadar geçerlidir.*sepette.*CARVELLE100/);
  await expectDetail(page, /Hoş geldin kuponu/, /Kullanım ŞartlarıSipariş No \d{10}$/);
});

test('a coupon without an end has no line about its validity', async ({ page, shop, launch }) => {
  shop.respond({
    method: 'GET',
    path: '/account/basket-offers/',
    body: { discounts: [{ label: 'Süresiz', voucher_code: 'HEP', end_datetime: null }] },
  });
  await launch({ as: accounts.fresh, route: 'Coupons' });
  await expectDetail(page, /^Süresiz/, /Kullanım Şartları.Kuponunuzu sepette kullanabilirsinizHEP/);
});

test('only an empty response says that there are no coupons', async ({ page, shop, launch }) => {
  shop.fail({ path: '/account/basket-offers/' });
  await launch({ as: accounts.fresh, route: 'Coupons' });
  await expect(alerts(page)).toHaveText(STORE_ERROR);
  await expect(page.getByText(NO_COUPONS)).toBeHidden();

  await button(page, 'Geri').tap();
  await openAccountRows(page, 'İndirim Kuponlarım');
  await expect(page.getByText(NO_COUPONS)).toBeVisible();
  await expect(groups(page)).toHaveCount(1);
  await expect(alerts(page)).toHaveCount(0);
});
