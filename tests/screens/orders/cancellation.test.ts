import type { Page } from '@playwright/test';
import type { Shop } from '@/shop/server';
import { expectHomeTab } from '@/tests/support/accountPages';
import { alerts, button, STORE_ERROR } from '@/tests/support/onScreen';
import { openCard } from '@/tests/support/orderPages';
import { accounts, bodies, expect, followLink, runAction, test } from '@/tests/support/phone';
import { ordersInShop, purchaseScreens } from '@/tests/support/purchase';
import { signIn } from '@/tests/support/signIn';
import { openRoute } from '@/tests/support/storeOf';

const REQUESTS = '/users/orders/bulk_cancellation_requests/';
/** Ayşe's newest order has two lines and can be cancelled; the one before was delivered, and its first line is being returned. */
const CANCELLABLE = { as: accounts.full, route: 'OrderDetail', params: { orderId: 501 } } as const;
const DELIVERED = { ...CANCELLABLE, params: { orderId: 500 } };

const line = (page: Page, index: number) => page.getByRole('group', { name: / \d{6}$/ }).nth(index);
const agreement = (page: Page) => page.getByRole('checkbox', { name: /^İade ve Geri Gönderim/ });
const confirm = (page: Page) => button(page, 'ONAYLA');

const openReasons = async (page: Page, index: number) => {
  await line(page, index).getByRole('checkbox').check();
  await line(page, index).getByRole('button').tap();
};
const choose = async (page: Page, index: number, reason: string) => {
  await openReasons(page, index);
  await button(page.getByRole('dialog'), reason).tap();
  await expect(page.getByRole('dialog')).toHaveCount(0);
};

const confirmImpatiently = async (page: Page, shop: Shop) => {
  const release = shop.hold({ path: REQUESTS });
  await confirm(page).evaluate((element: HTMLElement) => [1, 2, 3].map(() => element.click()));
  await expect(confirm(page)).toBeDisabled();
  release();
};

test('an order just placed is cancelled, once however often Confirm is pressed', async ({ page, shop, launch }) => {
  await launch({ as: accounts.full });
  await runAction(page, 'basket.addToCart', { pk: 6101 }, 1);
  await openRoute(page, 'Checkout', { title: { tr: 'GÜVENLİ SİPARİŞ', en: '' } });
  const { pages, goToOrders } = purchaseScreens(page);
  await pages.chooseAddress();
  await pages.chooseDelivery();
  await pages.payByCard();
  await goToOrders.tap();
  await openCard(page, 0);
  await button(page, 'Siparişimi İptal Et').tap();

  await choose(page, 0, 'Vazgeçtim');
  await expect(confirm(page)).toBeDisabled();
  await agreement(page).check();
  const [placed] = await ordersInShop(page, shop);
  // Loaded again, the order has neither flag.
  shop.respond({ method: 'GET', path: `/users/orders/${placed.id}`, body: { ...placed, is_cancellable: false } });
  await confirmImpatiently(page, shop);

  await expect(alerts(page)).toHaveText(/^İşleminiz başarıyla iletilmiştir/);
  expect(bodies(shop, 'POST', REQUESTS)).toEqual([
    {
      number: placed.number,
      cancel_order_items: [{ order_item: placed.orderitem_set[0].id, reason: 4, cancellation_type: 'cancel', description: '' }],
    },
  ]);
  await button(page, 'ANASAYFAYA DEVAM ET').tap();
  await expectHomeTab(page);
});

test('a delivered order is returned, each line for its own reason', async ({ page, shop, launch }) => {
  await launch(DELIVERED);
  await button(page, 'Siparişimi İade Et').tap();
  await expect(line(page, 0)).toContainText('İptal Talebiniz Alınmıştır');
  await expect(line(page, 0).getByRole('checkbox')).toBeDisabled();

  await openReasons(page, 1);
  const offered = ['', 'Bedeni uymadı', 'Ürünü beğenmedim', 'Görselden farklı', 'Yanlış ürün geldi'];
  await expect(page.getByRole('dialog').getByRole('button')).toHaveText(offered);
  await button(page, 'Kapat').tap();
  await choose(page, 2, 'Görselden farklı');
  await agreement(page).check();
  await confirm(page).tap();
  await expect(page.getByRole('alertdialog', { name: 'Uyarı' })).toBeVisible();
  await page.mouse.click(10, 10);
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
  expect(bodies(shop, 'POST', REQUESTS)).toEqual([]);

  await choose(page, 1, 'Bedeni uymadı');
  await confirmImpatiently(page, shop);
  await expect(page.getByRole('heading', { name: 'İADE ADRESİ' })).toBeVisible();
  expect(bodies(shop, 'POST', REQUESTS)).toMatchObject([
    {
      cancel_order_items: [
        { order_item: 500002, reason: 2, cancellation_type: 'refund' },
        { order_item: 500003, reason: 8, cancellation_type: 'refund' },
      ],
    },
  ]);

  await button(page, 'Geri').tap();
  await button(page, 'Siparişimi İade Et').tap();
  await expect(page.getByText('İptal Talebiniz Alınmıştır')).toHaveCount(3);
  await expect(agreement(page)).not.toBeChecked();
});

test('a refused or cut-off request says so and keeps the choices', async ({ page, shop, launch }) => {
  await launch(CANCELLABLE);
  await button(page, 'Siparişimi İptal Et').tap();
  await choose(page, 1, 'Diğer');
  await agreement(page).check();

  shop.fail({ path: REQUESTS, status: 400, body: { non_field_errors: ['Bu sipariş iptal edilemez.'] } });
  await confirm(page).tap();
  await expect(alerts(page)).toHaveText('Bu sipariş iptal edilemez.');

  const reconnect = shop.fail({ path: REQUESTS, drop: true, times: 99 });
  await confirm(page).tap();
  await expect(alerts(page)).toHaveText(STORE_ERROR);
  reconnect();

  await confirm(page).tap();
  await expect(alerts(page)).toHaveText(/^İşleminiz başarıyla/);
  expect(bodies(shop, 'POST', REQUESTS).at(-1)).toMatchObject({ cancel_order_items: [{ order_item: 501002, reason: 1 }] });
});

test('a request that the shop has taken although its response was lost shows when the form is opened again', async ({
  page,
  shop,
  launch,
}) => {
  await launch(CANCELLABLE);
  await button(page, 'Siparişimi İptal Et').tap();
  await choose(page, 1, 'Diğer');
  await agreement(page).check();
  shop.lose({ path: REQUESTS });
  await confirm(page).tap();
  await expect(alerts(page)).toBeVisible();

  await button(page, 'Geri').tap();
  await button(page, 'Siparişimi İptal Et').tap();
  await expect(line(page, 1)).toContainText('İptal Talebiniz Alınmıştır');
  await expect(line(page, 0).getByRole('checkbox')).toBeEnabled();
});

test('an order and reasons that fail to load leave one message in place of the form', async ({ page, shop, launch }) => {
  await launch(CANCELLABLE);
  await expect(button(page, 'Siparişimi İptal Et')).toBeVisible();
  shop.fail({ path: '/users/orders/', times: 2 });
  await button(page, 'Siparişimi İptal Et').tap();

  await expect(alerts(page)).toHaveText(STORE_ERROR);
  expect(await page.getByRole('status').count()).toBe(0);
  await expect(confirm(page)).toBeHidden();
  await expect(page.getByRole('progressbar')).toHaveCount(0);
});

test('a session that expires in the form leads through the sign-in back to it', async ({ page, shop, launch }) => {
  await launch(CANCELLABLE);
  await button(page, 'Siparişimi İptal Et').tap();
  await choose(page, 1, 'Diğer');
  await agreement(page).check();
  shop.expireSessions();
  await confirm(page).tap();

  await signIn(page);
  await expect(line(page, 1)).toContainText('501002');
  await choose(page, 1, 'Diğer');
  await agreement(page).check();
  await confirm(page).tap();
  await expect(alerts(page)).toHaveText(/^İşleminiz başarıyla iletilmiştir/);

  // The form now lies on the tabs. Opened again for the other piece, it hasn't sent that one.
  await followLink(page, shop, '/users/orders/');
  await openCard(page, 0);
  await button(page, 'Siparişimi İptal Et').tap();
  await expect(confirm(page)).toBeVisible();
  await expect(alerts(page)).toHaveCount(0);

  // The next order's takes its place.
  await followLink(page, shop, '/users/orders/');
  await openCard(page, 1);
  await button(page, 'Siparişimi İade Et').tap();
  await expect(confirm(page)).toBeVisible();
  await expect(alerts(page)).toHaveCount(0);

  // It keeps to its order, whichever was looked at meanwhile.
  await followLink(page, shop, '/users/orders/');
  await openCard(page, 0);
  await expect(button(page, 'Siparişimi İptal Et')).toBeVisible();
  for (const _ of ['detail', 'list']) await button(page, 'Geri').tap();
  await expect(line(page, 1)).toContainText('500002');
});
