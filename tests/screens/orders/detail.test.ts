import type { Page } from '@playwright/test';
import { button } from '@/tests/support/onScreen';
import { openCard } from '@/tests/support/orderPages';
import { accounts, expect, test } from '@/tests/support/phone';

const TL = { label: 'TL', value: 'try' };
const ORDER = {
  id: 7,
  number: '2401050007',
  status: { value: '400', label: 'İşleme girdi' },
  created_date: '2024-01-05T12:00:00',
  modified_date: '2024-01-08T12:00:00',
  amount: '1419.72',
  amount_without_discount: '1549.80',
  shipping_amount: '49.90',
  currency: TL,
  discountitem_set: [{ name: 'Sepette indirim', amount: '179.98' }],
  bank: { name: 'Örnek Bank' },
  installment_count: 3,
  shipping_address: {
    title: 'Ev',
    first_name: 'Ayşe',
    last_name: 'Demir',
    phone_number: '05321234567',
    line: 'Moda Cad. No: 5',
    township: { name: 'Kadıköy' },
    city: { name: 'İstanbul' },
  },
  orderitem_set: [
    {
      id: 1,
      price: '1199.90',
      retail_price: '1500.00',
      price_currency: TL,
      product: { name: 'Elbise', absolute_url: '/cicekli-v-yaka-elbise-cam-yesili/', attributes: { renk: 'Yeşil', boyut: 'M' } },
    },
    { id: 2, price: '349.90', price_currency: TL, product: { name: 'Şal', attributes: { renk: 'Bal', boyut: null } } },
  ],
};
const DETAIL = { as: accounts.full, route: 'OrderDetail', params: { orderId: '7' } } as const;

const row = (page: Page, label: string) => page.getByText(label, { exact: true }).locator('..');

test('an order shows each amount in its row, and its lines lead to their products', async ({ page, shop, launch }) => {
  shop.respond({ method: 'GET', path: '/users/orders/7', body: ORDER });
  await launch(DETAIL);

  const rows = {
    'Sipariş Tarihi:': '05 Ocak 2024',
    'Toplam Tutar:': '1419.72 TL',
    'Ürünlerin Toplamı:': '1549.80 TL',
    'Sepette indirim': '-179.98 TL',
    'Kargo Fiyatı': '49.90 TL',
    'GENEL TOPLAM:': '1419.72 TL',
    'Teslimat Bilgileri': 'Ev - Ayşe DemirModa Cad. No: 5 Kadıköy/İstanbul0532 *** ** 67',
    'Ödeme Bilgileri': 'Ayşe DemirÖrnek Bank3 Taksit',
  };
  for (const [label, value] of Object.entries(rows)) await expect(row(page, label)).toHaveText(label + value);
  await expect(page.getByText('İŞLEME GİRDİ', { exact: true })).toBeVisible();
  await expect(button(page, 'Şal Renk: Bal 349,90 TL')).toBeDisabled();
  await button(page, 'Elbise Renk: Yeşil Ölçü: M 1.199,90 TL').tap();
  await expect(button(page, 'Sepete Ekle')).toBeVisible();
});

const TRACKS = [
  { code: '450', datedStep: 1, offersReturn: true },
  { code: '540', datedStep: 2, offersReturn: false },
  { code: '546', datedStep: 0, offersReturn: true },
  { code: '550', datedStep: 3, offersReturn: true },
];

for (const { code, datedStep, offersReturn } of TRACKS) {
  test(`status ${code} stands at step ${datedStep}`, async ({ page, shop, launch }) => {
    shop.respond({ method: 'GET', path: '/users/orders/7', body: { ...ORDER, status: { value: code }, is_refundable: true } });
    await launch(DETAIL);

    const steps = ['Onaylandı05.01.2024', 'Hazılanıyor', 'Kargoda', 'Teslim Edildi'];
    if (datedStep) steps[datedStep] += '08.01.2024';
    await expect(page.getByRole('listitem')).toHaveText(steps);
    await expect(button(page, 'Siparişimi İade Et')).toHaveCount(offersReturn ? 1 : 0);
  });
}

test('a cancelled order says so, and a missing date costs only its text', async ({ page, shop, launch }) => {
  shop.respond({
    method: 'GET',
    path: '/users/orders/7',
    body: { ...ORDER, is_cancelled: true, created_date: null, installment_count: 1 },
  });
  await launch(DETAIL);

  await expect(page.getByText('Siparişiniz isteğiniz üzerine iptal edilmiştir.')).toBeVisible();
  await expect(page.getByText('Tek Çekim')).toBeVisible();
  await expect(row(page, 'Sipariş Tarihi:')).toHaveText('Sipariş Tarihi:');
  await expect(page.getByRole('listitem').first()).toHaveText('Onaylandı');
});

test('an old order shows its lines and its amounts as money', async ({ page, launch }) => {
  await launch({ as: accounts.full, route: 'OldOrders' });
  await openCard(page, 0);

  await expect(page.getByText(/^Sipariş Tarihi: \d\d-\d\d-\d{4}\/\d\d:\d\d$/)).toBeVisible();
  const rows = { 'Pamuklu Gömlek': '200 TL', 'GENEL TOPLAM:': '180 TL', 'Kargo Fiyatı': '9,90 TL', 'Toplam Tutar:': '189,90 TL' };
  for (const [label, value] of Object.entries(rows)) await expect(row(page, label)).toHaveText(label + value);
  await expect(page.getByText('20 TL', { exact: true })).toBeVisible();
});

for (const [route, path] of [
  ['Orders', '/users/orders/'],
  ['OldOrders', '/users/old-orders/'],
] as const) {
  test(`${route}: a detail that fails doesn't show the order opened before`, async ({ page, shop, launch }) => {
    await launch({ as: accounts.full, route });
    await openCard(page, 0);
    await expect(page.getByText('Toplam Tutar:')).toBeVisible();
    await button(page, 'Geri').tap();
    await expect(page.getByRole('progressbar')).toHaveCount(0);

    shop.clearRequests();
    shop.fail({ path });
    await openCard(page, 1);
    await expect.poll(() => shop.requests({ path })).toHaveLength(1);
    await expect(page.getByRole('progressbar')).toHaveCount(0);
    await expect(page.getByRole('heading', { name: 'Sipariş Detayı' })).toBeVisible();
    await expect(page.getByText('Toplam Tutar:')).toBeHidden();
  });
}

test('an English status gets English capitals', async ({ page, launch }) => {
  await launch({ as: accounts.full, language: 'en', route: 'OrderDetail', params: { orderId: 500 } });
  await expect(page.getByText('DELIVERED', { exact: true })).toBeVisible();
});
