import type { Page } from '@playwright/test';
import type { Shop } from '@/shop/server';
import { BASKET_LINK, basketInShop, confirmBasket, fillBasket, type Line, openBasket } from '@/tests/support/basket';
import { alerts, button, STORE_ERROR } from '@/tests/support/onScreen';
import { accounts, test as base, expect, reconnect, runAction } from '@/tests/support/phone';
import { BASKET, GOODS } from '@/tests/support/shopVisits';
import { pressTwice, signIn, signInPage } from '@/tests/support/signIn';
import { storeOf } from '@/tests/support/storeOf';

const CUSHION = 'Keten Kırlent';
const DRESS = 'Keten Kolsuz Midi Elbise';
const EMPTY = 'Alışveriş sepetiniz boş';
const cushion = { product: GOODS.cushion };
const dress = { product: GOODS.dress };

const line = (page: Page, name: string) => page.getByRole('group', { name });
const step = (page: Page, name: string, sign: '+' | '−') => line(page, name).getByRole('button', { name: sign });
const total = (page: Page) => button(page, /^(Toplam|Total) /).first();
const codeField = (page: Page) => page.getByRole('textbox', { name: /İndirim Kodu|Discount Code/ });
const spinner = (page: Page) => page.getByRole('progressbar');
const sent = (shop: Shop, method: string) => shop.requests({ method, path: BASKET });
const cutConnection = (shop: Shop, method?: string) => shop.fail({ method, path: BASKET, drop: true, times: 99 });

const currentPage = async (page: Page) => (await storeOf(page)).evaluate((store) => store.getState().app.currentPage);

const applyCode = async (page: Page, code: string) => {
  await codeField(page).fill(code);
  await button(page, /UYGULA|APPLY/).tap();
};

const test = base.extend<{ open: (lines: Line[], how?: { as?: string; language?: 'tr' | 'en' }) => Promise<void> }>({
  open: ({ page, shop, launch }, use) =>
    use(async (lines, how) => {
      await fillBasket(page, shop, lines);
      await launch({ link: BASKET_LINK, ...how });
      await expect(button(page, /Sepeti temizle|Clear Basket/)).toBeVisible();
      await expect(lines.length > 0 ? total(page) : page.getByText(/sepetiniz boş|Empty Basket/)).toBeVisible();
      await expect(spinner(page)).toBeHidden();
    }),
});

const LANGUAGES = [
  {
    language: 'tr',
    none: '0 Ürün',
    start: 'ALIŞVERİŞE BAŞLA',
    summary: 'Sipariş Özeti',
    rows: /3 Ürün.*Ara Toplam:1\.699,70 TL.*%20.*-239,98 TL.*-50,00 TLToplam İndirim:289,98 TL.*1\.409,72 TL/,
    tooLittle: 'Bu kupon 750,00 TL ve üzeri sepetlerde geçerlidir.',
    unknown: /kod/i,
  },
  {
    language: 'en',
    none: '0 Product',
    start: 'Start Shopping',
    summary: 'Basket Summary',
    rows: /3 Product.*Subtotal1\.699,70 TL.*20%.*-239,98 TL.*-50,00 TLBasket Discount289,98 TL.*1\.409,72 TL/,
    tooLittle: /This coupon is valid for baskets from 750/,
    unknown: /code/i,
  },
] as const;

for (const { language, ...words } of LANGUAGES) {
  test.describe(language, () => {
    test('an empty basket counts 0 and leads back to the home tabs', async ({ page, open }) => {
      await open([], { language });
      await expect(page.getByText(words.none)).toBeVisible();
      await expect(codeField(page)).toBeHidden();

      await button(page, words.start).tap();
      await expect(page.getByRole('tablist')).toBeVisible();
      await expect(page.getByText(words.none)).toHaveCount(0);
    });

    test('the summary tells how the total comes about', async ({ page, shop, open }) => {
      await open([dress, { ...cushion, quantity: 2 }], { language });
      await expect(page.getByRole('group').filter({ hasText: '1.199,90 TL' })).toContainText('927,04 TL');

      await total(page).tap();
      const sheet = page.getByRole('dialog', { name: words.summary });
      await expect(sheet).toContainText(words.rows);
      expect((await basketInShop(page, shop)).total_amount).toBe('1409.72');

      await page.touchscreen.tap(200, 100);
      await expect(sheet).toBeHidden();
    });

    test('a refused coupon says why and stays in the field, until one applies', async ({ page, shop, open }) => {
      await open([cushion], { language });
      await applyCode(page, 'YAZ150');
      await expect(page.getByRole('alert')).toHaveText(words.tooLittle);
      await applyCode(page, 'YOKBOYLE');
      await expect(page.getByRole('alert')).toHaveText(words.unknown);
      await expect(codeField(page)).toHaveValue('YOKBOYLE');
      expect((await basketInShop(page, shop)).voucher_code).toBeNull();

      await applyCode(page, 'hosgeldin');
      await expect(total(page)).toContainText('224,91 TL');
      await expect(page.getByRole('alert')).toBeHidden();
      await expect(codeField(page)).toHaveValue('hosgeldin');
      expect((await basketInShop(page, shop)).voucher_code).toBe('HOSGELDIN');
    });
  });
}

test('an empty code is not sent, a code is sent once, and its removal restores the total', async ({ page, shop, open }) => {
  await open([cushion]);
  await applyCode(page, '');
  await expect(page.getByRole('alert')).toBeVisible();
  await codeField(page).fill('HOSGELDIN');
  await pressTwice(button(page, 'UYGULA'));
  await expect(total(page)).toContainText('224,91 TL');
  expect(sent(shop, 'PATCH')).toHaveLength(1);

  await button(page, 'Kapat').tap();
  await expect(codeField(page)).toHaveCount(0);
  await openBasket(page, shop);
  await expect(codeField(page)).toHaveValue('HOSGELDIN');

  await runAction(page, 'basket.setDiscount', 'HOSGELDIN', 'HOSGELDIN');
  await expect(total(page)).toContainText('249,90 TL');
  await total(page).tap();
  await expect(page.getByRole('dialog')).toContainText('Ara Toplam:249,90 TLToplam İndirim:0,00 TL');
});

test('a basket that could not be loaded is not called empty, and comes with the connection', async ({ page, shop, launch }) => {
  await fillBasket(page, shop, [cushion]);
  const restore = shop.fail({ method: 'GET', path: BASKET, times: 99 });
  await launch();
  shop.clearRequests();
  await openBasket(page, shop);
  await expect.poll(() => sent(shop, 'GET').at(-1)?.status).toBe(500);
  await expect(spinner(page)).toBeHidden();

  await expect(alerts(page)).toHaveText(STORE_ERROR);
  for (const text of ['0 Ürün', EMPTY]) await expect(page.getByText(text)).toBeHidden();
  restore();
  await reconnect(page);
  await expect(page.getByText('1 Ürün')).toBeVisible();
});

test('the quantity goes from 1 to the stock, and the gift note stays', async ({ page, shop, open }) => {
  await open([{ product: GOODS.scarceCushion, giftNote: 'İyi ki doğdun' }]);
  await expect(step(page, CUSHION, '−')).toBeDisabled();

  await pressTwice(button(page, '+'));
  await expect(page.getByText('2 Ürün')).toBeVisible();
  await expect.poll(() => sent(shop, 'PUT').every(({ status }) => status === 200)).toBe(true);
  await step(page, CUSHION, '+').tap();
  await expect(line(page, CUSHION)).toContainText('749,70 TL');
  await expect(step(page, CUSHION, '+')).toBeDisabled();

  await step(page, CUSHION, '−').tap();
  await expect(total(page)).toContainText('499,80 TL');
  expect((await basketInShop(page, shop)).basketitem_set).toMatchObject([
    { quantity: 2, attributes: { gift_note: 'İyi ki doğdun' } },
  ]);
});

test('a change that is refused or never arrives leaves the line as it was', async ({ page, shop, open }) => {
  await open([cushion]);
  shop.fail({ method: 'PUT', path: BASKET, status: 400, body: { non_field_errors: ['Stok yetersiz'] } });
  await step(page, CUSHION, '+').tap();
  await expect(page.getByRole('status')).toHaveText('Stok yetersiz');
  await expect(page.getByRole('alert')).toBeHidden();

  await codeField(page).fill('YAZ');
  cutConnection(shop);
  await step(page, CUSHION, '+').tap();
  await expect(page.getByRole('status')).toHaveText(STORE_ERROR);
  await expect(spinner(page)).toBeHidden();
  await expect(page.getByText('1 Ürün')).toBeVisible();
  await expect(total(page)).toContainText('249,90 TL');
  await expect(codeField(page)).toHaveValue('YAZ');

  await button(page, 'UYGULA').tap();
  await expect(page.getByRole('alert')).toHaveText(STORE_ERROR);
});

test('a guest who confirms before the checkout state has come still gets the guest choice', async ({ page, shop, launch }) => {
  await fillBasket(page, shop, [cushion]);
  const release = shop.hold({ path: '/orders/checkout/' });
  await launch({ link: BASKET_LINK });
  await confirmBasket(page);
  await expect(spinner(page)).toBeVisible();
  release();
  await expect(signInPage(page).asGuest).toBeVisible();
});

test('amounts that the shop leaves out are left out', async ({ page, open }) => {
  await page.route(`**${BASKET}`, async (route) => {
    const json = await (await route.fetch()).json();
    delete json.basket.basketitem_set[0].total_amount;
    json.basket.discounts[0].discount = null;
    await route.fulfill({ json });
  });
  await open([dress]);
  await total(page).tap();
  await expect(page.getByRole('dialog').getByText('Sepette %20 indirim')).toBeVisible();
  await expect(page.getByText(/NaN|null|^\s*TL$/)).toHaveCount(0);
});

test('a line goes only after its question has been confirmed, and only once', async ({ page, shop, open }) => {
  await open([cushion, dress]);
  const trash = line(page, CUSHION).getByRole('button', { name: 'Sil' });
  await trash.tap();
  await button(page, 'VAZGEÇ').tap();
  await expect(page.getByRole('dialog')).toBeHidden();
  expect(sent(shop, 'PUT')).toEqual([]);

  await trash.tap();
  const release = shop.hold({ method: 'PUT', path: BASKET });
  await button(page, 'EVET, ÇIKAR').focus();
  await pressTwice(button(page, 'EVET, ÇIKAR'));
  await page.keyboard.press('Enter');
  release();
  await expect(line(page, CUSHION)).toHaveCount(0);
  await expect(line(page, DRESS)).toBeVisible();
  expect(sent(shop, 'PUT').map(({ body }) => body)).toMatchObject([{ product: GOODS.cushion, quantity: 0 }]);
});

test('an open question does not pass to the next product when its own goes', async ({ page, open }) => {
  await open([cushion, dress]);
  const first = page.getByRole('group').first();
  const product = (await first.getAttribute('aria-label')) === CUSHION ? GOODS.cushion : GOODS.dress;
  await first.getByRole('button', { name: 'Sil' }).tap();
  await expect(page.getByRole('dialog', { name: 'ÜRÜNÜ ÇIKAR' })).toBeVisible();

  await runAction(page, 'basket.setQuantity', product, 0, {});
  await expect(page.getByText('1 Ürün')).toBeVisible();
  await expect(page.getByRole('dialog')).toBeHidden();
});

test('clearing keeps asking until the shop has done it', async ({ page, shop, open }) => {
  await open([cushion, dress]);
  await button(page, 'Sepeti temizle').tap();
  const question = page.getByRole('dialog', { name: 'SEPETİ TEMİZLE' });

  for (const status of [500, 204]) {
    shop.fail({ method: 'DELETE', path: BASKET, status });
    const answered = page.waitForEvent('response', (response) => response.status() === status);
    await button(page, 'EVET, HEPSİNİ SİL').tap();
    await answered;
    expect((await basketInShop(page, shop)).total_quantity).toBe(2);
    await expect(question.getByRole('status')).toHaveText(STORE_ERROR);
  }

  await pressTwice(button(page, 'EVET, HEPSİNİ SİL'));
  await expect(page.getByText(EMPTY)).toBeVisible();
  await expect(question).toBeHidden();
  expect(sent(shop, 'DELETE').map(({ status }) => status)).toEqual([500, 204, 200]);
});

test('the campaign strip follows its dots, and returns to the start when its message goes', async ({ page, open }) => {
  await open([{ ...cushion, quantity: 4 }]);
  await button(page, '3 / 3').tap();
  await expect(page.getByText(/^Kaçırmayın/)).toBeInViewport({ ratio: 1 });

  await step(page, CUSHION, '+').tap();
  await expect(button(page, '1 / 2')).toBeDisabled();
  await expect(page.getByText(/kargo bedava!$/)).toBeInViewport({ ratio: 1 });
});

const GATES = [
  { who: 'a signed-in shopper', as: accounts.fresh, route: 'Checkout' },
  { who: 'a guest', route: 'GuestLogin' },
];

for (const { who, as, route } of GATES) {
  test(`${who} goes on to ${route}`, async ({ page, open }) => {
    await open([cushion], { as });
    await confirmBasket(page);
    await expect.poll(() => currentPage(page)).toBe(route);
  });
}

test('a guest of whom the checkout has said nothing stays, and goes on as soon as it answers', async ({ page, shop, open }) => {
  const reconnect = shop.fail({ path: '/orders/checkout/', times: 99 });
  await open([cushion]);
  await confirmBasket(page);
  await expect(page.getByRole('status')).toHaveText(STORE_ERROR);
  await expect(total(page)).toBeVisible();

  reconnect();
  await confirmBasket(page);
  await expect(signInPage(page).asGuest).toBeVisible();
});

for (const refusal of ["as a guest's", 'with 403']) {
  test(`a line whose change is refused ${refusal} after the session has ended leads through the sign-in back to the basket`, async ({
    page,
    shop,
    open,
  }) => {
    await open([cushion], { as: accounts.fresh });
    // The start and the basket page each load the basket with its hearts. A later response would find the session ended by itself.
    await expect.poll(() => shop.requests({ path: '/wishlists/' }).map(({ status }) => status)).toEqual([200, 200]);
    shop.expireSessions();
    if (refusal === 'with 403') shop.fail({ method: 'PUT', path: '/baskets/', status: 403 });
    await step(page, CUSHION, '+').tap();
    await expect(signInPage(page).email).toBeVisible();
    await expect(page.getByRole('status')).toHaveCount(0);

    await signIn(page, accounts.fresh);
    await step(page, CUSHION, '+').tap();
    await expect(page.getByText('2 Ürün')).toBeVisible();
    await button(page, 'Kapat').tap();
    await expect(page.getByRole('tablist')).toBeVisible();
  });
}

test("a product's name opens its page in the basket's place", async ({ page, open }) => {
  await open([cushion]);
  await pressTwice(page.getByRole('link', { name: CUSHION }));
  await expect.poll(() => currentPage(page)).toBe('ProductDetail');
  await button(page, 'Geri').tap();
  await expect(page.getByRole('tablist')).toBeVisible();
});

test('after signing out the next shopper sees an empty basket', async ({ page, shop, open }) => {
  await open([cushion], { as: accounts.fresh });
  await applyCode(page, 'HOSGELDIN');
  await expect(total(page)).toContainText('224,91 TL');

  await runAction(page, 'auth.logOut');
  await openBasket(page, shop);
  await expect(page.getByText(EMPTY)).toBeVisible();
  await expect(page.getByText('0 Ürün')).toBeVisible();

  await runAction(page, 'basket.addToCart', { pk: GOODS.dress }, 1, {});
  await expect(page.getByRole('group')).toHaveCount(1);
  await expect(codeField(page)).toHaveValue('');
});
