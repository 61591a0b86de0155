import type { Page } from '@playwright/test';
import { staticTextMaps } from '@/config/staticTextMaps';
import type { Json } from '@/framework/core/http/request';
import type { Shop } from '@/shop/server';
import { BASKET_LINK, basketInShop, confirmBasket, fillBasket, openBasket } from '@/tests/support/basket';
import { watchRequests } from '@/tests/support/idle';
import { accounts, expect, test as onPhone } from '@/tests/support/phone';
import { ordersInShop, ordersReached, purchaseScreens } from '@/tests/support/purchase';
import { GOODS } from '@/tests/support/shopVisits';
import { continueAsGuest, GUEST, signIn } from '@/tests/support/signIn';
import { storeOf } from '@/tests/support/storeOf';

const { basket, checkout, currency, orders } = staticTextMaps;

const LINES = [{ product: GOODS.dress }, { product: GOODS.cushion, quantity: 3 }];
/** 1199.90 less 20 %, three times 249.90, 50 off from 1000, free delivery. */
const ORDER = { amount: '1659.62', full: '1949.60', pieces: [GOODS.dress, GOODS.cushion, GOODS.cushion, GOODS.cushion] };

const essentials = (placed: Json[]) =>
  placed.map(({ amount, amount_without_discount, orderitem_set }) => ({
    amount,
    full: amount_without_discount,
    pieces: orderitem_set.map(({ product }: Json) => product.pk),
  }));

/** The account has no orders but those of the test. */
const expectOrders = async (page: Page, shop: Shop, expected: object[]) =>
  expect(essentials(await ordersInShop(page, shop))).toEqual(expected);

const orderLoads = (shop: Shop) => shop.requests({ path: '/orders/completed/' }).filter(({ query }) => query === 'format=json');

const piecesInApp = async (page: Page) => (await storeOf(page)).evaluate((store) => store.getState().basket.basket.totalQuantity);

/** Nothing reaches the shop until what this gives back is called. */
const cutConnection = async (page: Page, paths = /\/(orders|baskets|users)\//) => {
  await page.route(paths, (route) => route.abort());
  return () => page.unroute(paths);
};

type Screens = ReturnType<typeof purchaseScreens>;

const test = onPhone.extend<{ language: 'tr' | 'en'; screens: Screens; atBasket: undefined; atPayment: undefined }>({
  language: ['tr', { option: true }],
  screens: ({ page, language }, use) => use(purchaseScreens(page, language)),
  atBasket: async ({ page, shop, launch, language }, use) => {
    await fillBasket(page, shop, LINES);
    await launch({ link: BASKET_LINK, as: accounts.fresh, language });
    await expect(page.getByText('1.659,62 TL')).toBeVisible();
    await use(undefined);
  },
  atPayment: async ({ page, screens, atBasket }, use) => {
    await confirmBasket(page);
    await screens.pages.enterAddress();
    await screens.pages.chooseDelivery();
    await use(atBasket);
  },
});

for (const language of ['tr', 'en'] as const) {
  test.describe(language, () => {
    test.use({ language });

    test('a shopper signs in, pays by card and sees what the shop has taken', async ({ page, shop, launch, screens }) => {
      await fillBasket(page, shop, LINES);
      await launch({ link: BASKET_LINK, language });
      await confirmBasket(page);
      await signIn(page, accounts.fresh);
      await screens.pages.enterAddress();
      await screens.pages.chooseDelivery();
      await screens.pages.payByCard();

      await expect(screens.confirmed).toBeVisible();
      const placed = await ordersInShop(page, shop);
      expect(essentials(placed)).toEqual([ORDER]);
      await expect(page.getByText(`${placed[0].number} ${checkout.SUCCESS_INFO.INFO[language]}`)).toBeVisible();
      const shown = [/^(Sayın|Dear) Mehmet Kaya/, 'Gül Sok. No: 1 Alsancak/Konak, İzmir', '0500 *** ** 33', '-239.98 TL'];
      for (const text of [...shown, checkout.FREE_SHIPPING[language]])
        await expect(page.getByText(text, { exact: true })).toBeVisible();
      await expect(page.getByText(checkout.TOTAL[language], { exact: true }).locator('..').last()).toContainText('1659.62 TL');
      await expect(screens.pieces).toContainText([/: M1199\.90 TL/, '249.90 TL', '249.90 TL', '249.90 TL']);
      await expect(screens.invitation).toBeHidden();

      await screens.goToOrders.tap();
      await expect(page.getByRole('heading', { name: orders.PAGE_TITLE[language] })).toBeVisible();
      await screens.back.tap();
      await screens.continueShopping.tap();
      await expect(page.getByRole('tablist')).toBeVisible();
      await expect(screens.webView).toHaveCount(0);
      expect([orderLoads(shop).length, await piecesInApp(page)]).toEqual([1, 0]);
    });

    test('a guest pays at the door and is invited once', async ({ page, shop, launch, screens }) => {
      await fillBasket(page, shop, LINES);
      await launch({ link: BASKET_LINK, language });
      await confirmBasket(page);
      await continueAsGuest(page);
      await screens.pages.enterAddress();
      await screens.pages.chooseDelivery();
      await screens.pages.payOnDelivery();

      await screens.invitation.getByRole('button', { name: checkout.ANONYMOUS_BUTTON[language] }).tap();
      await expect(screens.confirmed).toBeHidden();
      await page.getByRole('button', { name: /^(Geri|Back|Kapat|Close)$/i }).tap();
      await expect(screens.confirmed).toBeVisible();
      await expect(screens.invitation).toBeHidden();
      await expect(screens.goToOrders).toBeHidden();

      const placed = await ordersReached(page, shop);
      expect(essentials(placed)).toEqual([ORDER]);
      expect(placed[0].user_email).toBe(GUEST.email);

      await page.keyboard.press('Escape');
      await expect(page.getByRole('tablist')).toBeVisible();
      await expect(screens.webView).toHaveCount(0);
    });

    test('a refused card orders nothing, and another one orders once', async ({ page, shop, screens, atPayment: _ }) => {
      await screens.pages.payByCard('refused');
      await expect(screens.pages.alert).toBeVisible();
      await expect(screens.confirmed).toBeHidden();
      await expectOrders(page, shop, []);

      await screens.pages.payByCard();
      await expect(screens.confirmed).toBeVisible();
      await expectOrders(page, shop, [ORDER]);
    });

    test('the bank’s page says "completed", but only its yes completes the order', async ({
      page,
      shop,
      screens,
      atPayment: _,
    }) => {
      await screens.pages.payByCard('bank');
      await screens.pages.declineAtBank();
      await expect(screens.pages.alert).toBeVisible();
      expect(orderLoads(shop)).toEqual([]);
      await expectOrders(page, shop, []);

      await screens.pages.payByCard('bank');
      await screens.pages.confirmAtBank();
      await expect(screens.pieces).toHaveCount(4);
      await expectOrders(page, shop, [ORDER]);
      expect(orderLoads(shop)).toHaveLength(1);
    });

    test('a second purchase takes the place of the first, and never shows its order', async ({
      page,
      shop,
      screens,
      atPayment: _,
    }) => {
      await screens.pages.payByCard();
      await expect(page.getByRole('heading', { name: checkout.SUCCESS_TITLE[language], exact: true })).toBeVisible();
      await openBasket(page, shop);
      await expect(page.getByText(basket.EMPTY_BASKET_TEXT_TITLE[language])).toBeVisible();
      await page.getByRole('button', { name: currency.CLOSE[language] }).tap();
      await expect(screens.pieces).toHaveCount(4);

      await fillBasket(page, shop, [{ product: GOODS.cushion }]);
      await openBasket(page, shop);
      await confirmBasket(page);
      await screens.pages.chooseAddress();
      await screens.pages.chooseDelivery();
      const reconnect = await cutConnection(page, /completed.*format=json/);
      await screens.pages.payByCard();
      await expect(page.getByRole('alert')).toHaveText(checkout.ORDER_NOT_FOUND[language]);
      await expect(screens.pieces).toHaveCount(0);

      await reconnect();
      await screens.tryAgain.tap();
      await expect(screens.pieces).toContainText(['249.90 TL']);
      await expectOrders(page, shop, [{ amount: '299.80', full: '249.90', pieces: [GOODS.cushion] }, ORDER]);
      await screens.back.tap();
      await expect(page.getByRole('tablist')).toBeVisible();
    });

    test.describe('the connection is lost', () => {
      test('before the checkout opens: it opens at the next try', async ({ page, shop, screens, atBasket: _ }) => {
        const reconnect = await cutConnection(page);
        await confirmBasket(page);
        await expect(page.getByRole('alert')).toHaveText(checkout.UNREACHABLE[language]);
        await expect(screens.webView).toHaveCount(0);

        await reconnect();
        await screens.tryAgain.tap();
        await screens.pages.enterAddress();
        await screens.back.tap();
        await expect(page.getByText('1.659,62 TL')).toBeVisible();
        await expectOrders(page, shop, []);
      });

      test('while the payment is on its way: the checkout goes on where it stood', async ({
        page,
        shop,
        screens,
        atPayment: _,
      }) => {
        const reconnect = await cutConnection(page, /\/orders\/checkout\/payment\//);
        await screens.pages.payByCard();
        await expect(page.getByRole('alert')).toHaveText(checkout.INTERRUPTED[language]);

        await reconnect();
        await screens.tryAgain.tap();
        await expect(screens.webView).toBeVisible();
        await expect(page.getByRole('alert')).toHaveText(checkout.INTERRUPTED[language]);
        await expectOrders(page, shop, []);
        await screens.pages.payByCard();
        await expect(screens.confirmed).toBeVisible();
        await expectOrders(page, shop, [ORDER]);
      });

      test('with the answer to the payment: nothing is left to pay twice', async ({ page, shop, screens, atPayment: _ }) => {
        await page.route(/\/orders\/checkout\/payment\//, async (route) => {
          await route.fetch({ maxRedirects: 0 });
          await route.abort();
        });
        await screens.pages.payByCard();
        await expect(page.getByRole('alert')).toHaveText(checkout.INTERRUPTED[language]);

        await screens.tryAgain.tap();
        await expect.poll(() => piecesInApp(page)).toBe(0);
        await expect(page.getByRole('alert')).toHaveText(checkout.INTERRUPTED[language]);
        await expect(screens.webView).toHaveCount(0);
        await screens.goToOrders.tap();
        await expect(page.getByRole('heading', { name: orders.PAGE_TITLE[language] })).toBeVisible();
        await screens.back.tap();
        await expect(page.getByText(basket.EMPTY_BASKET_TEXT_TITLE[language])).toBeVisible();
        await expectOrders(page, shop, [ORDER]);
      });

      test('after the payment: the shopper is warned not to pay again, and the basket empties later', async ({
        page,
        shop,
        screens,
        atPayment: _,
      }) => {
        const reconnect = await cutConnection(page, /format=json|\/(baskets|users)\//);
        await screens.pages.payByCard();
        await expect(page.getByRole('alert')).toHaveText(checkout.ORDER_NOT_FOUND[language]);
        await expect(screens.confirmed).toBeHidden();

        await reconnect();
        await screens.continueShopping.tap();
        await expect(page.getByRole('tablist')).toBeVisible();
        await expect.poll(() => piecesInApp(page)).toBe(0);
        await expectOrders(page, shop, [ORDER]);
      });
    });

    test('a stranger’s page can’t make the app believe in an order', async ({ page, shop, screens, atPayment: _ }) => {
      const invented = `${shop.url}orders/completed/invented/`;
      const stranger = invented.replace('127.0.0.1', 'localhost');
      const messages = [JSON.stringify({ url: invented }), 'done'];
      const body = `<script>for (const text of ${JSON.stringify(messages)}) parent.postMessage(text, '*')</script>`;
      await page.route(stranger, (route) => route.fulfill({ contentType: 'text/html', body }));
      const leadTo = (address: string) =>
        screens.webView.evaluate((frame: HTMLIFrameElement, next) => frame.contentWindow?.location.replace(next), address);

      await expect(screens.webView.contentFrame().getByRole('checkbox')).toBeVisible();
      await page.evaluate(() => addEventListener('message', ({ data }) => Object.assign(window, { lastMessage: data })));
      await leadTo(stranger);
      await page.waitForFunction('window.lastMessage === "done"');
      await expect(screens.webView).toBeVisible();
      expect(orderLoads(shop)).toEqual([]);

      await leadTo(invented);
      await expect(page.getByRole('alert')).toHaveText(checkout.ORDER_NOT_FOUND[language]);
      await expect(screens.confirmed).toBeHidden();
      await expectOrders(page, shop, []);
      expect((await basketInShop(page, shop)).total_quantity).toBe(4);
    });
  });
}

test('the way home is open while the order is still on its way', async ({ page, screens, atPayment: _ }) => {
  const orderData = /completed.*format=json/;
  await page.route(orderData, () => {});
  // The payment page has the same title.
  const isAskedFor = page.waitForRequest(orderData);
  await screens.pages.payByCard();
  await isAskedFor;
  await screens.back.tap();
  await expect(page.getByRole('tablist')).toBeVisible();
});

test('a shopper who leaves while the payment is being made is warned not to pay again', async ({
  page,
  shop,
  screens,
  atPayment: _,
}) => {
  await page.route(/\/orders\/checkout\/payment\//, async (route) => void (await route.fetch({ maxRedirects: 0 })));
  await screens.pages.payByCard();
  await expect.poll(async () => (await basketInShop(page, shop)).total_quantity).toBe(0);
  await screens.back.tap();
  await expect(page.getByRole('alertdialog')).toContainText(checkout.ORDER_NOT_FOUND.tr);
  await expectOrders(page, shop, [ORDER]);
});

test('a member whose session has ended signs in on the way to the checkout', async ({ page, shop, screens, atBasket: _ }) => {
  // A request of the basket's own would find the end of the session first.
  await watchRequests(page)();
  shop.expireSessions();
  await confirmBasket(page);
  await signIn(page, accounts.fresh);
  await screens.pages.enterAddress();
  await screens.back.tap();
  await expect(page.getByText('1.659,62 TL')).toBeVisible();
});

test('nothing is confirmed until the order itself has arrived', async ({ page, screens, atPayment: _ }) => {
  const failures = [{ status: 401 }, { status: 500 }, { body: '<h1>Wi-Fi</h1>' }, { json: {} }, { json: { order: null } }];
  await page.route(/completed.*format=json/, (route) => {
    const failure = failures.shift();
    return failure ? route.fulfill(failure) : route.continue();
  });
  await screens.pages.payByCard();
  for (let left = 4; left >= 0; left--) {
    await expect.poll(() => failures.length).toBe(left);
    await expect(page.getByRole('alert')).toHaveText(checkout.ORDER_NOT_FOUND.tr);
    await expect(screens.confirmed).toBeHidden();
    await screens.tryAgain.tap();
  }
  await expect(screens.confirmed).toBeVisible();
  // Its cookies would go on overwriting the app's.
  await expect(screens.webView).toHaveCount(0);
});

test('a basket that missed the order is emptied on the way home', async ({ page, screens, atPayment: _ }) => {
  const reconnect = await cutConnection(page, /\/baskets\//);
  await screens.pages.payByCard();
  await expect(screens.confirmed).toBeVisible();
  await reconnect();
  await screens.continueShopping.tap();
  await expect.poll(() => piecesInApp(page)).toBe(0);
});

test('a 5xx page in place of the response to a payment warns like a lost one', async ({ page, shop, screens, atPayment: _ }) => {
  shop.fail({ method: 'POST', path: '/orders/checkout/payment/', status: 502, body: '<h1>Bad Gateway</h1>' });
  await screens.pages.payByCard();
  await expect(page.getByRole('alert')).toHaveText(checkout.INTERRUPTED.tr);
});

test('the first page of the checkout loads at its full height, under the spinner', async ({ page, screens, atBasket: _ }) => {
  await page.route(/orders\/checkout/, (route) => (route.request().isNavigationRequest() ? undefined : route.continue()));
  await confirmBasket(page);
  await screens.webView.waitFor({ state: 'attached' });
  await expect(page.getByRole('progressbar')).toBeVisible();
  expect((await screens.webView.boundingBox())?.height).toBeGreaterThan(700);
});
