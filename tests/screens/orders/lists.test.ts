import { openAccountRows } from '@/tests/support/accountPages';
import { alerts, button, field, radio, STORE_ERROR } from '@/tests/support/onScreen';
import { cards, openCard } from '@/tests/support/orderPages';
import { accounts, expect, reconnect, test } from '@/tests/support/phone';

const order = (id: number, code: string, more = {}) => ({
  id,
  number: `N${id}`,
  status: { value: code, label: `Durum ${code}` },
  amount: '49.9',
  currency: { label: 'TL' },
  ...more,
});

test('a card shows date, pieces and amount; tracking needs both link and number', async ({ page, shop, launch }) => {
  const tracking_url = `${shop.url}__demo/outside/tracking/7350012499/`;
  const orderitem_set = [1, 2, 3, 4, 5].map((id) => ({ id }));
  shop.respond({
    method: 'GET',
    path: '/users/orders/',
    body: {
      results: [
        order(1, '500', {
          created_date: '2024-01-05T12:00:00',
          amount: '1234.5',
          orderitem_set,
          tracking_url,
          tracking_number: '7',
        }),
        order(2, '700', { amount: null, orderitem_set: null, tracking_url }),
      ],
    },
  });
  await launch({ as: accounts.full, route: 'Orders' });

  await expect(cards(page)).toHaveText([/Durum 500.\+305 Ocak 20245 Ürün1234\.50 TLSiparişim Nerede\?/, /^Durum 700. Ürün$/]);
  await button(page, 'Siparişim Nerede?').tap();
  await expect(page.getByRole('heading', { name: 'KARGO TAKİP' })).toBeVisible();
});

test('search and status filter replace each other', async ({ page, shop, launch }) => {
  shop.respond({
    method: 'GET',
    path: '/users/orders/',
    body: { results: [order(12, '546'), order(13, '550'), order(120, '600'), order(14, '700')] },
  });
  await launch({ as: accounts.full, route: 'Orders' });
  await expect(cards(page)).toHaveCount(4);

  await radio(page, 'Teslim Edildi').tap();
  await expect(cards(page)).toHaveText([/550/]);
  await field(page, 'Sipariş No').fill('12');
  await expect(cards(page)).toHaveText([/546/, /600/]);
  await expect(radio(page, 'Teslim Edildi')).toBeChecked();
  await radio(page, 'Devam Eden').tap();
  await expect(cards(page)).toHaveText([/546/]);
  await radio(page, 'Tümü').tap();
  await expect(cards(page)).toHaveCount(4);
  await expect(field(page, 'Sipariş No')).toHaveValue('12');
});

test('the orders start at page 1 again when the shopper comes back from a detail', async ({ page, shop, launch }) => {
  await launch({ as: accounts.full });
  await openAccountRows(page, 'Siparişlerim', 'SİPARİŞLERİ YÜKLE');
  await expect(cards(page)).toHaveCount(20);
  await openCard(page, 15);
  await expect(page.getByText('Teslimat Bilgileri')).toBeVisible();
  await button(page, 'Geri').tap();

  await expect(cards(page)).toHaveCount(10);
  expect(shop.requests({ path: '/users/orders/' }).map(({ query }) => query)).toEqual(['page=1', 'page=2', '', 'page=1']);
});

test('back from an order without a connection the orders are still there, and load again with it', async ({
  page,
  shop,
  launch,
}) => {
  await launch({ as: accounts.full, route: 'Orders' });
  await openCard(page, 0);
  await expect(page.getByText('Teslimat Bilgileri')).toBeVisible();
  const restore = shop.fail({ path: '/users/orders/', drop: true, times: 99 });
  await button(page, 'Geri').tap();
  await expect(page.getByRole('status')).toHaveText(STORE_ERROR);
  await expect(cards(page)).toHaveCount(10);

  restore();
  shop.clearRequests();
  await reconnect(page);
  await expect.poll(() => shop.requests({ path: '/users/orders/' }).map(({ status }) => status)).toEqual([200]);
});

const LISTS = [
  { route: 'Orders', path: '/users/orders/', more: 'SİPARİŞLERİ YÜKLE', empty: 'Sipariş bulunamadı', twoPages: 20 },
  { route: 'OldOrders', path: '/users/old-orders/', more: 'Siparişleri Yükle', empty: 'Sipariş bulunamadı', twoPages: 12 },
  { route: 'Refunds', path: '/users/cancelled-orders/', more: 'Yükle', empty: 'İade bulunamadı', twoPages: 12 },
] as const;

for (const { route, path, more, empty, twoPages } of LISTS) {
  test(`${route}: a failed next page keeps the cards and can be asked for again`, async ({ page, shop, launch }) => {
    await launch({ as: accounts.full, route });
    await expect(cards(page)).toHaveCount(10);
    shop.fail({ path });
    await button(page, more).tap();
    await expect.poll(() => shop.requests({ path })).toHaveLength(2);
    await expect(button(page, more)).toBeVisible();
    await expect(cards(page)).toHaveCount(10);

    await button(page, more).tap();
    await expect(cards(page)).toHaveCount(twoPages);
  });

  test(`${route}: an empty response says that there are none`, async ({ page, launch }) => {
    await launch({ as: accounts.fresh, route });
    await expect(page.getByText(empty)).toBeVisible();
    await expect(alerts(page)).toHaveCount(0);
  });

  test(`${route}: a failed first page doesn't`, async ({ page, shop, launch }) => {
    shop.fail({ path });
    await launch({ as: accounts.full, route });
    await expect(alerts(page)).toHaveText(STORE_ERROR);
    await expect(page.getByText(empty)).toBeHidden();
  });
}
