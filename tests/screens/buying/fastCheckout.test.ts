import type { Page } from '@playwright/test';
import type { Json } from '@/framework/core/http/request';
import type { Shop } from '@/shop/server';
import { BASKET_LINK, basketInShop, confirmBasket, fillBasket } from '@/tests/support/basket';
import { checkoutPage } from '@/tests/support/checkoutPage';
import { watchRequests } from '@/tests/support/idle';
import { button, heading, STORE_ERROR } from '@/tests/support/onScreen';
import { accounts, expect, followLink, runAction, test } from '@/tests/support/phone';
import { ordersInShop, purchaseScreens } from '@/tests/support/purchase';
import { GOODS } from '@/tests/support/shopVisits';
import { pressTwice, signIn } from '@/tests/support/signIn';
import { openRoute } from '@/tests/support/storeOf';

const DRESS = '/cicekli-v-yaka-elbise-cam-yesili/';
const DRESS_IN_M = 5173;
const CUSHION = '/cizgili-kirlent/';
const OTHER_CUSHION = '/puantiyeli-kirlent/';
const PROVIDER_STEP = { method: 'POST', path: '/orders/checkout/' };
const CANCEL = { path: '/orders/checkout-provider-cancel/' };
const CLEAR = { method: 'DELETE', path: BASKET_LINK };
const ADD = { method: 'POST', path: BASKET_LINK };

const payButton = (page: Page) => button(page, 'HIZLI ÖDE');
const webView = (page: Page) => page.getByTitle('HIZLI ÖDE');
const providerPage = (page: Page) => webView(page).contentFrame();
const pay = (page: Page) => checkoutPage(providerPage(page)).payAtZuventa();
const paymentPageOpens = (page: Page) => expect(providerPage(page).getByRole('button', { name: 'Öde' })).toBeVisible();

/** The provider's page fails once. */
const loseProviderPage = (page: Page) =>
  page.route(
    '**/__demo/outside/zuventa/**',
    (route) => route.fulfill({ status: 502, contentType: 'text/html', body: 'Bad gateway' }),
    { times: 1 },
  );

/** The shop takes the payment, but its response never arrives. */
const loseResponseToPayment = async (page: Page) => {
  await page.route('**/__demo/outside/zuventa/**', async (route) => {
    await route.fetch({ maxRedirects: 0 });
    await route.abort();
  });
  await pay(page);
  await expect(button(page, 'Tekrar Dene')).toBeVisible();
};

/** The product keys of each order's pieces. */
const orderedPieces = async (page: Page, shop: Shop) =>
  (await ordersInShop(page, shop)).map((order) => order.orderitem_set.map((item: Json) => item.product.pk));

test('the product page buys one piece of the chosen size alone, and a paid order is never cancelled', async ({
  page,
  shop,
  launch,
}) => {
  await fillBasket(page, shop, [{ product: GOODS.tote }]);
  await launch({ link: DRESS, as: accounts.fresh });
  await payButton(page).tap();
  await page.getByRole('dialog').getByRole('radio', { name: 'M', exact: true }).tap();
  await paymentPageOpens(page);
  expect(
    await providerPage(page)
      .locator('html')
      .evaluate(() => localStorage.getItem('isMobileApp')),
  ).toBe('true');
  await pay(page);

  const { pieces, continueShopping } = purchaseScreens(page);
  await expect(pieces).toHaveCount(1);
  await expect(webView(page)).toHaveCount(0);
  await continueShopping.tap();
  await expect(page.getByRole('tablist')).toBeVisible();
  expect(await orderedPieces(page, shop)).toEqual([[DRESS_IN_M]]);
  expect(shop.requests(CANCEL)).toEqual([]);
});

test('however often either button is pressed, one piece is ordered once', async ({ page, shop, launch }) => {
  await launch({ link: CUSHION, as: accounts.fresh });
  await button(page, '+').tap();
  const release = shop.hold(CLEAR);
  await expect(payButton(page)).toBeEnabled();
  await pressTwice(payButton(page));
  await expect(payButton(page)).toBeDisabled();
  await button(page, 'Sepete Ekle').tap();
  release();
  await pay(page);

  await expect(purchaseScreens(page).confirmed).toBeVisible();
  expect(shop.requests(ADD)).toMatchObject([{ body: { quantity: 1 } }]);
  expect(shop.requests(PROVIDER_STEP)).toHaveLength(2);
  expect(await orderedPieces(page, shop)).toHaveLength(1);
});

test('a press that was meant for the button above, as the bar comes under the finger, buys nothing', async ({
  page,
  shop,
  launch,
}) => {
  const release = shop.hold({ path: '/widgets/zuventa-mobile/' });
  await launch({ link: CUSHION, as: accounts.fresh });
  await expect(button(page, 'Sepete Ekle')).toBeEnabled();
  const { x, y } = (await button(page, 'Sepete Ekle').boundingBox()) as { x: number; y: number };
  release();
  await payButton(page).waitFor();
  await page.touchscreen.tap(x + 9, y + 9);
  await expect(payButton(page)).toBeEnabled();
  expect(shop.requests(CLEAR)).toEqual([]);
});

test('a phone that repeats the add by itself after a broken connection still buys one piece', async ({ page, shop, launch }) => {
  await launch({ link: CUSHION, as: accounts.fresh });
  await expect(payButton(page)).toBeEnabled();
  shop.lose(ADD);
  await payButton(page).tap();
  await paymentPageOpens(page);
  expect(shop.requests(ADD)).toHaveLength(2);
  expect(await basketInShop(page, shop)).toMatchObject({ total_quantity: 1 });
});

test('an add that was repeated and can’t be corrected buys nothing, and gives the former basket back', async ({
  page,
  shop,
  launch,
}) => {
  await fillBasket(page, shop, [{ product: GOODS.tote }]);
  await launch({ link: CUSHION });
  await expect(payButton(page)).toBeEnabled();
  shop.lose(ADD);
  shop.fail({ method: 'PUT', path: BASKET_LINK });
  await payButton(page).tap();

  await expect(page.getByRole('status')).toHaveText(STORE_ERROR);
  await expect(webView(page)).toHaveCount(0);
  const { basketitem_set } = await basketInShop(page, shop);
  expect(basketitem_set.map(({ product }: Json) => product.pk)).toEqual([GOODS.tote]);
});

for (const place of ['bar', 'summary sheet']) {
  test(`the ${place} of the basket pays the basket as it is`, async ({ page, shop, launch }) => {
    await fillBasket(page, shop, [{ product: GOODS.cushion, quantity: 2 }]);
    await launch({ link: BASKET_LINK, as: accounts.fresh });
    if (place !== 'bar') await page.getByRole('button', { name: /^Toplam/ }).tap();
    const pressed = place === 'bar' ? payButton(page) : button(page.getByRole('dialog'), 'HIZLI ÖDE');
    await expect(pressed).toBeEnabled();
    await pressTwice(pressed);
    await pay(page);

    await expect(purchaseScreens(page).confirmed).toBeVisible();
    expect(shop.requests(PROVIDER_STEP)).toHaveLength(2);
    expect(await orderedPieces(page, shop)).toEqual([[GOODS.cushion, GOODS.cushion]]);
  });
}

test('leaving before paying cancels once, and no later failure opens that payment page again', async ({ page, shop, launch }) => {
  const idle = watchRequests(page);
  await launch({ link: CUSHION });
  await payButton(page).tap();
  await paymentPageOpens(page);
  await button(page, 'Geri').tap();
  await expect.poll(() => shop.requests(CANCEL)).toHaveLength(1);

  for (const [sent, step] of [CLEAR, ADD, PROVIDER_STEP, PROVIDER_STEP].entries()) {
    await idle();
    shop.clearRequests();
    // Both provider steps have one path: the second can be made to fail only once the first has been served.
    const release = sent === 3 ? shop.hold(step) : void shop.fail(step);
    await payButton(page).tap();
    if (release) {
      await expect.poll(() => shop.requests(step)).toHaveLength(1);
      shop.fail(step);
      release();
    }
    await expect.poll(() => shop.requests().filter(({ status }) => status === 500)).toHaveLength(1);
    if (step === ADD) await page.getByRole('alertdialog').getByRole('button').tap();

    await expect(payButton(page)).toBeEnabled();
    await expect(webView(page)).toHaveCount(0);
    // After the failed add, one more puts the former basket back.
    expect(shop.requests().filter(({ method }) => method !== 'GET')).toHaveLength(sent + (step === ADD ? 2 : 1));
    expect(shop.requests(CANCEL)).toEqual([]);
  }
});

test('a shopper who leaves during the run is shown no payment page', async ({ page, shop, launch }) => {
  await fillBasket(page, shop, [{ product: GOODS.cushion }]);
  await launch({ link: BASKET_LINK });
  const release = shop.hold(PROVIDER_STEP);
  await payButton(page).tap();
  await button(page, 'Kapat').tap();
  await expect(page.getByRole('tablist')).toBeVisible();
  release();

  await expect.poll(() => shop.requests(CANCEL)).toHaveLength(1);
  await expect(webView(page)).toHaveCount(0);
});

test('a product that the shop refuses costs the shopper neither lines nor voucher', async ({ page, shop, launch }) => {
  await fillBasket(page, shop, [{ product: GOODS.tote, quantity: 2, giftNote: 'Sevgiyle' }, { product: GOODS.dress }]);
  await launch({ link: BASKET_LINK });
  await page.getByRole('textbox', { name: 'İndirim Kodu' }).fill('YAZ150');
  await button(page, 'UYGULA').tap();
  await expect.poll(async () => (await basketInShop(page, shop)).voucher_code).toBe('YAZ150');
  const essentials = async () => {
    const { basketitem_set, voucher_code } = await basketInShop(page, shop);
    return [voucher_code, ...basketitem_set.map(({ product, quantity, attributes }: Json) => [product.pk, quantity, attributes])];
  };
  const before = await essentials();

  await followLink(page, shop, CUSHION);
  await expect(button(page, 'Sepete Ekle')).toBeVisible();
  shop.fail({ ...ADD, status: 400, body: { non_field_errors: ['Bu ürün tükendi.'] } });
  await payButton(page).tap();
  await expect(page.getByRole('alertdialog')).toContainText('Bu ürün tükendi.');
  await page.getByRole('alertdialog').getByRole('button').tap();
  await expect(payButton(page)).toBeEnabled();
  expect(await essentials()).toEqual(before);
  await expect(button(page, 'Sepet 3')).toBeVisible();
});

test('a run that fails says so, in the words of the shop if it gave any', async ({ page, shop, launch }) => {
  await launch({ link: CUSHION });
  shop.fail({ ...CLEAR, status: 400, body: { non_field_errors: ['Sepetiniz şu an değiştirilemez.'] } });
  await payButton(page).tap();
  await expect(page.getByRole('status')).toContainText('Sepetiniz şu an değiştirilemez.');
  await expect(payButton(page)).toBeEnabled();
  shop.fail(PROVIDER_STEP);
  await payButton(page).tap();
  await expect(page.getByRole('status')).toContainText(STORE_ERROR);
});

test('while the payment page is on its way, nothing changes the basket that it bills', async ({ page, shop, launch }) => {
  await fillBasket(page, shop, [{ product: GOODS.cushion }]);
  await launch({ link: BASKET_LINK });
  const release = shop.hold(PROVIDER_STEP);
  const code = page.getByRole('textbox', { name: 'İndirim Kodu' });
  await code.fill('HOSGELDIN');
  await payButton(page).tap();
  await expect(button(page, 'Sepeti temizle')).toBeDisabled();
  // As a keyboard could, which the spinner doesn't keep away.
  await button(page, '+').dispatchEvent('click');
  await code.press('Enter');
  release();

  await paymentPageOpens(page);
  expect(shop.requests({ path: '/baskets/' }).filter(({ method }) => method !== 'GET')).toEqual([]);
});

test('a payment whose response was lost is not cancelled, and the shopper is warned not to pay again', async ({
  page,
  shop,
  launch,
}) => {
  await launch({ link: CUSHION, as: accounts.fresh });
  await payButton(page).tap();
  await paymentPageOpens(page);
  await loseResponseToPayment(page);
  await button(page, 'Geri').tap();

  await expect(page.getByRole('alertdialog')).toContainText('Siparişiniz doğrulanamadı.');
  expect(await orderedPieces(page, shop)).toHaveLength(1);
  expect(shop.requests(CANCEL)).toEqual([]);
});

test('a new fast checkout finds the order that neither payment page nor basket has told of', async ({ page, launch }) => {
  await launch({ link: CUSHION, as: accounts.fresh });
  await payButton(page).tap();
  await paymentPageOpens(page);
  await loseResponseToPayment(page);
  await page.route('**/baskets/**', (route) => route.abort());
  await button(page, 'Geri').tap();
  await payButton(page).tap();
  await expect(page.getByRole('status')).toContainText(STORE_ERROR);
  await page.unroute('**/baskets/**');
  await payButton(page).tap();
  await expect(page.getByRole('alertdialog')).toContainText('Siparişiniz doğrulanamadı.');
});

test('a link that covers the payment page cancels it, and the page that it opens has a fast checkout of its own', async ({
  page,
  shop,
  launch,
}) => {
  await launch({ link: CUSHION });
  await payButton(page).tap();
  await paymentPageOpens(page);
  await followLink(page, shop, DRESS);
  await expect.poll(() => shop.requests(CANCEL)).toHaveLength(1);
  await expect(webView(page)).toHaveCount(0);

  await payButton(page).tap();
  await page.getByRole('dialog').getByRole('radio', { name: 'M', exact: true }).tap();
  await paymentPageOpens(page);
  await button(page, 'Geri').tap();
  await expect(heading(page, 'Cicekli V Yaka Elbise Cam Yesili')).toBeVisible();
  await button(page, 'Geri').tap();
  await expect(heading(page, 'Cizgili Kirlent')).toBeVisible();
});

test('a late answer about a covered payment page never cancels the next payment', async ({ page, shop, launch }) => {
  await fillBasket(page, shop, [{ product: GOODS.tote }]);
  await launch({ link: BASKET_LINK });
  await payButton(page).tap();
  await paymentPageOpens(page);
  // Not the shop's `hold`: the browser would keep the next request for the same URL back too.
  let answer = () => {};
  const held = new Promise<void>((resolve) => {
    answer = resolve;
  });
  await page.route('**/baskets/**', (route) => held.then(() => route.continue()), { times: 1 });
  await followLink(page, shop, CUSHION);
  await expect(payButton(page)).toBeEnabled();
  shop.clearRequests();
  const release = shop.hold(PROVIDER_STEP);
  await payButton(page).tap();
  await expect.poll(() => shop.requests(PROVIDER_STEP)).toHaveLength(1);
  answer();
  await expect(webView(page)).toHaveCount(0);
  release();
  await paymentPageOpens(page);
  expect(shop.requests(CANCEL)).toEqual([]);
});

for (const [moment, look] of [
  ['looks at the basket', 1],
  ['gives the former basket back', 2],
] as const) {
  test(`what is added on another page while a fast checkout ${moment} stays`, async ({ page, shop, launch }) => {
    const idle = watchRequests(page);
    await launch({ link: CUSHION });
    await expect(payButton(page)).toBeEnabled();
    await idle();
    let answer = () => {};
    const held = new Promise<void>((resolve) => {
      answer = resolve;
    });
    let looks = 0;
    await page.route('**/baskets/**', async (route) => {
      if (route.request().method() === 'GET' && ++looks === look) await held;
      await route.continue();
    });
    if (look === 2) shop.fail({ ...ADD, status: 400 });
    await payButton(page).tap();
    await expect.poll(() => looks).toBe(look);
    if (look === 2) await page.getByRole('alertdialog').getByRole('button').tap();
    await followLink(page, shop, OTHER_CUSHION);
    await button(page, 'Sepete Ekle').tap();
    await expect(page.getByText('1 Ürün Sepete Eklendi')).toBeVisible();
    answer();
    await idle();
    expect((await basketInShop(page, shop)).basketitem_set).toMatchObject([{ product: { absolute_url: OTHER_CUSHION } }]);
  });
}

test('the basket of a shopper who signs out during a fast checkout is not given to the next one', async ({
  page,
  shop,
  launch,
}) => {
  const idle = watchRequests(page);
  await fillBasket(page, shop, [{ product: GOODS.tote }]);
  await launch({ link: CUSHION, as: accounts.fresh });
  await expect(payButton(page)).toBeEnabled();
  const release = shop.hold(CLEAR);
  await payButton(page).tap();
  await expect.poll(() => shop.requests(CLEAR)).toHaveLength(1);
  await runAction(page, 'auth.logOut');
  release();
  await idle();
  expect((await basketInShop(page, shop)).total_quantity).toBe(0);
});

test('a payment that was left while the shop was out of reach is cancelled once it answers', async ({ page, shop, launch }) => {
  await fillBasket(page, shop, [{ product: GOODS.tote }]);
  await launch({ link: BASKET_LINK });
  await payButton(page).tap();
  await paymentPageOpens(page);
  await page.route('**/baskets/**', (route) => route.abort());
  await followLink(page, shop, CUSHION);
  await payButton(page).tap();
  await expect(page.getByRole('status')).toContainText(STORE_ERROR);
  await page.unroute('**/baskets/**');
  await expect.poll(() => shop.requests(CANCEL)).toHaveLength(1);
});

test('a payment page that was lost and then covered leaves nothing to the next payment', async ({ page, shop, launch }) => {
  await fillBasket(page, shop, [{ product: GOODS.tote }]);
  await launch({ link: BASKET_LINK });
  await loseProviderPage(page);
  await payButton(page).tap();
  await expect(button(page, 'Tekrar Dene')).toBeVisible();
  // Until the basket loads again, the payment that was left can't be cancelled.
  const reconnect = shop.fail({ path: BASKET_LINK, times: 9 });
  await followLink(page, shop, CUSHION);
  await expect(payButton(page)).toBeEnabled();
  await expect.poll(() => shop.requests({ path: BASKET_LINK }).at(-1)?.status).toBe(500);
  reconnect();

  await payButton(page).tap();
  await paymentPageOpens(page);
});

test('an order placed above a covered checkout is confirmed, and nothing warns of it', async ({ page, shop, launch }) => {
  const idle = watchRequests(page);
  const { webView: checkout, confirmed } = purchaseScreens(page);
  await fillBasket(page, shop, [{ product: GOODS.tote }]);
  await launch({ link: BASKET_LINK, as: accounts.fresh });
  await confirmBasket(page);
  await expect(checkout).toBeVisible();
  await followLink(page, shop, CUSHION);
  await payButton(page).tap();
  await pay(page);
  await expect(confirmed).toBeVisible();
  await idle();
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
});

test('a lost order is told of also when two quick steps back have led to a covered checkout', async ({ page, shop, launch }) => {
  await fillBasket(page, shop, [{ product: GOODS.tote }]);
  await launch({ link: BASKET_LINK, as: accounts.fresh });
  await confirmBasket(page);
  await expect(purchaseScreens(page).webView).toBeVisible();
  await followLink(page, shop, CUSHION);
  await payButton(page).tap();
  await paymentPageOpens(page);
  await loseResponseToPayment(page);
  shop.delay({ ms: 1000, path: BASKET_LINK });
  await button(page, 'Geri').tap();
  await button(page, 'Geri').tap();
  await expect(page.getByRole('alertdialog')).toContainText('Siparişiniz doğrulanamadı.');
  await expect(purchaseScreens(page).webView).toBeVisible();
});

test('a member whose session has ended signs in first, and then pays their own basket', async ({ page, shop, launch }) => {
  await fillBasket(page, shop, [{ product: GOODS.cushion }]);
  await launch({ link: BASKET_LINK, as: accounts.fresh });
  await expect(payButton(page)).toBeVisible();
  // A request of the basket's own would find the end of the session first.
  await watchRequests(page)();
  shop.expireSessions();
  await payButton(page).tap();
  await signIn(page, accounts.fresh);
  await expect(page.getByText('Keten Kırlent')).toBeVisible();
  await payButton(page).tap();
  await pay(page);
  await expect(purchaseScreens(page).confirmed).toBeVisible();
  expect(await orderedPieces(page, shop)).toEqual([[GOODS.cushion]]);
});

test('nothing can be bought before the product has loaded, or when it is sold out', async ({ page, shop, launch }) => {
  await fillBasket(page, shop, [{ product: GOODS.tote }]);
  await launch({ link: CUSHION });
  await expect(payButton(page)).toBeEnabled();
  await button(page, 'Geri').tap();

  const url = '/saten-yastik-kilifi/';
  const release = shop.hold({ path: url });
  await openRoute(page, 'ProductDetail', { url, title: 'Saten', safelyTranslation: true });
  await expect(payButton(page)).toBeDisabled();
  release();
  await expect(page.getByText('Stokta yeterli ürün yok.')).toBeVisible();
  await expect(payButton(page)).toBeDisabled();
  expect((await basketInShop(page, shop)).total_quantity).toBe(1);
});

test("a provider's page that says completed is no order, and back from it starts over", async ({ page, shop, launch }) => {
  await launch({ link: CUSHION });
  await payButton(page).tap();
  await paymentPageOpens(page);
  await providerPage(page)
    .locator('html')
    .evaluate(() => location.assign('/zuventa/mobile/login/callback/?step=completed'));
  await expect(providerPage(page).getByText('Uygulamaya dönebilirsiniz.')).toBeVisible();
  await expect
    .poll(() =>
      providerPage(page)
        .locator('html')
        .evaluate(() => document.readyState),
    )
    .toBe('complete');

  await button(page, 'Geri').tap();
  await paymentPageOpens(page);
  expect(shop.requests(CANCEL)).toEqual([]);
  await button(page, 'Geri').tap();
  await expect(payButton(page)).toBeVisible();
});

test('the messaging button keeps clear of the bar, also when a refusal makes that taller', async ({ page, shop, launch }) => {
  await fillBasket(page, shop, [{ product: GOODS.cushion }]);
  await launch({ link: BASKET_LINK });
  const gap = async () => {
    const chat = await page.getByRole('button', { name: /whatsapp/i }).boundingBox();
    const confirm = await button(page, 'SEPETİ ONAYLA').boundingBox();
    return chat && confirm ? confirm.y - chat.y - chat.height : Number.NaN;
  };
  await expect(payButton(page)).toBeVisible();
  expect(await gap()).toBeGreaterThanOrEqual(0);

  const refusal = 'Sepetinizdeki ürünlerden biri artık satışta değil.';
  shop.fail({ ...PROVIDER_STEP, status: 400, body: { non_field_errors: [refusal] } });
  await payButton(page).tap();
  await expect(page.getByRole('alert')).toHaveText(refusal);
  expect(await gap()).toBeGreaterThanOrEqual(0);
});

test("a provider's page that fails warns against paying twice, and opens again while nothing is paid", async ({
  page,
  launch,
}) => {
  await launch({ link: CUSHION, as: accounts.fresh });
  await loseProviderPage(page);
  await payButton(page).tap();
  await button(page, 'Tekrar Dene').tap();
  await paymentPageOpens(page);
});
