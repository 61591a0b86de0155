import type { Page } from '@playwright/test';
import type { Shop } from '@/shop/server';
import { expectHomeTab } from '@/tests/support/accountPages';
import { drag } from '@/tests/support/finger';
import { alerts, button, heading, STORE_ERROR, tile } from '@/tests/support/onScreen';
import { accounts, test as base, bodies, expect, followLink, runAction } from '@/tests/support/phone';
import { offsetOf, scrollBy, scrollUntil, shownProducts } from '@/tests/support/productList';
import { GOODS } from '@/tests/support/shopVisits';
import { pressTwice, signIn, signInPage } from '@/tests/support/signIn';

const FAVOURITES = '/wishlists/favourite-products/';
const DRESS = 'Çiçekli V Yaka Elbise';
const DRESS_PAGE = '/cicekli-v-yaka-elbise-ekru/';
const THROW = 'Örgü Koltuk Şalı';
const BOLSTER = 'Uzun Kareli Kırlent';
const EMPTY = 'Favorilerinizi Bulun';

const openTab = (page: Page, name = 'Favoriler') => page.getByRole('tab', { name }).tap();
const spinner = (page: Page) => page.getByRole('progressbar');
const dialog = (page: Page) => page.getByRole('dialog');
const option = (page: Page, name: string) => dialog(page).getByRole('radio', { name, exact: true });
const heart = (page: Page, product: string) => button(tile(page, product), 'FAVORİLER');
const openChooser = (page: Page, product: string) => button(tile(page, product), 'Sepete Ekle').tap();
const productRequests = (shop: Shop) => shop.requests({ path: '/cicekli' }).map(({ path, query }) => `${path}?${query}`);

const test = base.extend<{ openFavourites: (as?: string) => Promise<void> }>({
  openFavourites: ({ page, launch }, use) =>
    use(async (as = accounts.full) => {
      await launch({ as });
      await openTab(page);
      await expect(tile(page, DRESS).or(page.getByText(EMPTY)).or(alerts(page))).toBeVisible();
      await expect(spinner(page)).toBeHidden();
    }),
});

test('what is liked on a tile, a product page and in the basket shows in the tab', async ({ page, shop, openFavourites }) => {
  await openFavourites(accounts.fresh);
  await expect(async () => {
    await followLink(page, shop, '/ev-tekstili/kirlent/');
    await expect(heart(page, 'Keten Kırlent')).toHaveAttribute('aria-busy', 'false', { timeout: 2000 });
  }).toPass();
  await expect.poll(() => shop.requests({ path: FAVOURITES }).at(-1)).toMatchObject({ query: /product_id/, status: 200 });
  await heart(page, 'Keten Kırlent').tap();
  await expect(heart(page, 'Keten Kırlent')).toHaveAttribute('aria-pressed', 'true');

  await followLink(page, shop, DRESS_PAGE);
  await page.getByTestId('favouriteButton').tap();
  await expect(page.getByTestId('favouriteButton')).toHaveAttribute('aria-pressed', 'true');
  // This edition's basket lines offer no way to the favourites.
  await runAction(page, 'basket.addToFavourite', 6270, {}, { snackbar: { text: 'Taşındı' } });

  await button(page, 'Geri').tap();
  await button(page, 'Geri').tap();
  await openTab(page);
  await expect.poll(() => shownProducts(page)).toEqual([BOLSTER, DRESS, 'Keten Kırlent']);
  expect(bodies(shop, 'POST', FAVOURITES)).toEqual([{ product: expect.any(Number) }, { product: 5180 }, { product: 6270 }]);
});

test('a tile opens its product, a swatch its colour, and the link can be shared', async ({ page, shop, openFavourites }) => {
  await page.addInitScript(() => {
    navigator.share = async (content) => localStorage.setItem('shared', content?.text ?? '');
  });
  await openFavourites();
  await button(tile(page, DRESS), 'Paylaş').tap();
  expect(await page.evaluate(() => localStorage.getItem('shared'))).toContain(`${DRESS}\n${shop.url}${DRESS_PAGE.slice(1)}`);

  await tile(page, DRESS).getByText(DRESS).tap();
  await button(page, 'Geri').tap();
  await button(tile(page, DRESS), 'Çam Yeşili').tap();
  await expect
    .poll(() => productRequests(shop))
    .toEqual([`${DRESS_PAGE}?format=json`, '/cicekli-v-yaka-elbise-cam-yesili/?format=json']);
});

test('a set shows its members, opened from its tile or by a link', async ({ page, shop, openFavourites }) => {
  await openFavourites();
  await tile(page, 'Salon Tekstil Seti').getByText('Salon Tekstil Seti').tap();
  await expect(heading(page, 'STİLİ TAMAMLA')).toBeVisible();
  await button(page, 'Geri').tap();

  await followLink(page, shop, '/keten-yaz-kombini/');
  await expect(tile(page, 'Rahat Kesim Keten Gömlek')).toBeVisible();
  await expect(heading(page, 'STİLİ TAMAMLA')).toBeVisible();
  await button(page, 'Geri').tap();
  await expect(tile(page, DRESS)).toBeVisible();
});

test('the next page is loaded once; a reused tile removes its own favourite, once', async ({ page, shop, openFavourites }) => {
  await openFavourites();
  await scrollUntil(page, async () => (await shownProducts(page)).includes(BOLSTER));
  expect(shop.requests({ path: FAVOURITES }).map(({ query }) => query)).toEqual(['', 'page=2']);

  await pressTwice(heart(page, BOLSTER));
  await expect.poll(() => offsetOf(page)).toBe(0);
  await expect(spinner(page)).toBeHidden();
  expect(shop.requests({ method: 'DELETE' }).map(({ path }) => path)).toEqual([`${FAVOURITES}801/`]);
  await expect(tile(page, BOLSTER)).toBeHidden();
});

test('a next page that failed is asked for again by scrolling on', async ({ page, shop, openFavourites }) => {
  await openFavourites();
  shop.fail({ path: FAVOURITES });
  await scrollUntil(page, () => shop.requests({ path: FAVOURITES }).length > 1);
  await expect(page.getByRole('status')).toHaveText(STORE_ERROR);
  await scrollUntil(page, async () => (await shownProducts(page)).includes(BOLSTER));
});

test('a next page that keeps failing is asked for by scrolling only', async ({ page, shop, openFavourites }) => {
  await openFavourites();
  shop.fail({ path: FAVOURITES, times: Number.POSITIVE_INFINITY });
  await page.mouse.move(195, 500);
  for (let turns = 0; turns < 12; turns++) {
    await page.mouse.wheel(0, 400);
    await page.waitForTimeout(100);
  }
  expect(shop.requests({ path: FAVOURITES }).length).toBeGreaterThan(1);
  await page.waitForTimeout(1000);
  shop.clearRequests();
  await page.waitForTimeout(1000);
  expect(shop.requests({ path: FAVOURITES })).toHaveLength(0);
});

/** The same account on another device. */
const likeElsewhere = async (page: Page, shop: Shop, product: number) => {
  const { csrf_token } = await (await page.request.get(`${shop.url}csrf_token/`)).json();
  const headers = { 'x-csrftoken': csrf_token };
  await expect(await page.request.post(`${shop.url}${FAVOURITES.slice(1)}`, { data: { product }, headers })).toBeOK();
};

test('a return shows what was liked on another device, unless further pages are held', async ({ page, shop, openFavourites }) => {
  await openFavourites();
  const comeBack = async () => {
    await openTab(page, 'Anasayfa');
    await openTab(page);
    await expect(spinner(page)).toBeHidden();
  };
  await scrollBy(page, 300);
  await likeElsewhere(page, shop, GOODS.cushion);
  const [offset, shown] = [await offsetOf(page), await shownProducts(page)];
  await comeBack();
  await expect.poll(() => shownProducts(page)).not.toEqual(shown);
  expect(await offsetOf(page)).toBe(offset);
  await scrollBy(page, -offset);
  await expect.poll(() => shownProducts(page)).toContain('Keten Kırlent');

  shop.fail({ path: FAVOURITES });
  await comeBack();
  await expect(page.getByRole('status')).toHaveText(STORE_ERROR);
  await scrollUntil(page, async () => (await shownProducts(page)).includes(BOLSTER));
  shop.clearRequests();
  await comeBack();
  expect(await shownProducts(page)).toContain(BOLSTER);
  expect(shop.requests({ path: FAVOURITES })).toHaveLength(0);

  // What was liked in this app mustn't stay missing.
  shop.fail({ method: 'GET', path: FAVOURITES });
  await runAction(page, 'basket.addToFavourite', GOODS.tote, {}, { snackbar: { text: 'Eklendi' } });
  shop.clearRequests();
  await comeBack();
  expect(shop.requests({ path: FAVOURITES })[0]).toMatchObject({ query: '' });
});

test('what was liked in this app comes at a later return, although two reloads have failed and further pages came', async ({
  page,
  shop,
  openFavourites,
}) => {
  await openFavourites();
  await openTab(page, 'Anasayfa');
  shop.fail({ method: 'GET', path: FAVOURITES, times: 2 });
  await runAction(page, 'basket.addToFavourite', GOODS.tote, {}, { snackbar: { text: 'Eklendi' } });
  await openTab(page);
  await scrollUntil(page, async () => (await shownProducts(page)).includes(BOLSTER));
  shop.clearRequests();
  await openTab(page, 'Anasayfa');
  await openTab(page);
  await expect.poll(() => shop.requests({ path: FAVOURITES })[0]?.query).toBe('');
});

test.describe('the chooser', () => {
  test('requests the product on show with all choices, and adds the chosen size', async ({ page, shop, openFavourites }) => {
    await openFavourites();
    await openChooser(page, DRESS);
    await option(page, 'Çam Yeşili').tap();
    await expect(option(page, 'Çam Yeşili')).toBeChecked();
    await option(page, 'M').tap();
    await expect(option(page, 'M')).toBeChecked();
    await pressTwice(button(dialog(page), 'Sepete Ekle'));

    await expect(page.getByText('Ürün Sepete Eklendi')).toBeVisible();
    expect(productRequests(shop)).toEqual([
      `${DRESS_PAGE}?format=json`,
      `${DRESS_PAGE}?format=json&renk=cam-yesili`,
      '/cicekli-v-yaka-elbise-cam-yesili/?format=json&renk=cam-yesili&beden=m',
    ]);
    expect(bodies(shop, 'POST', '/baskets/')).toEqual([{ product: 5173, quantity: 1 }]);
  });

  test('remembers choices for their own product only', async ({ page, shop, openFavourites }) => {
    await openFavourites();
    const chooseAndClose = async (product: string, name: string) => {
      await openChooser(page, product);
      await option(page, name).tap();
      await expect(option(page, name)).toBeChecked();
      await button(dialog(page), 'Kapat').tap();
      return shop.requests({ method: 'GET' }).findLast(({ query }) => query.includes('format=json&'))?.query;
    };
    await chooseAndClose(DRESS, 'M');
    expect(await chooseAndClose(THROW, 'Ekru')).toBe('format=json&renk=ekru');
    expect(await chooseAndClose(DRESS, 'Çam Yeşili')).toBe('format=json&beden=m&renk=cam-yesili');
  });

  test('tells of a favourite that has no page', async ({ page, shop, openFavourites }) => {
    shop.respond({ path: FAVOURITES, body: { results: [{ pk: 1, product: { pk: 2, name: DRESS } }] } });
    await openFavourites();
    await openChooser(page, DRESS);
    await expect(page.getByRole('status')).toHaveText(STORE_ERROR);
    await expect(spinner(page)).toBeHidden();
  });

  test('opens nothing without a connection, and tells once of a refused add', async ({ page, shop, openFavourites }) => {
    await openFavourites();
    const reconnect = shop.fail({ path: DRESS_PAGE, drop: true, times: 99 });
    await openChooser(page, DRESS);
    await expect.poll(() => productRequests(shop)).not.toEqual([]);
    await expect(spinner(page)).toBeHidden();
    await expect(dialog(page)).toBeHidden();

    reconnect();
    shop.fail({ method: 'POST', path: '/baskets/', status: 400, body: { non_field_errors: ['Beden seçin'] } });
    await openChooser(page, DRESS);
    await button(dialog(page), 'Sepete Ekle').tap();
    await expect(page.getByText('Beden seçin')).toHaveCount(1);
    await button(page, 'Kapat').tap();
    await expect(page.getByText('Beden seçin')).toBeHidden();
  });
});

test('a failed first load says so, and a return to the tab or a pull loads again', async ({ page, shop, openFavourites }) => {
  shop.fail({ path: FAVOURITES, times: 2 });
  await openFavourites();
  await expect(alerts(page)).toHaveText(STORE_ERROR);
  await expect(page.getByText(EMPTY)).toBeHidden();
  await openTab(page, 'Anasayfa');
  await openTab(page);
  await expect.poll(() => shop.requests({ path: FAVOURITES }).map(({ status }) => status)).toEqual([500, 500]);
  await expect(spinner(page)).toBeHidden();

  await drag(page, [200, 200], [200, 500]);
  await expect(tile(page, DRESS)).toBeVisible();
});

for (const [place, link] of [
  ['a tile', '/ev-tekstili/kirlent/'],
  ['a product page', DRESS_PAGE],
  ['the tab', undefined],
]) {
  test(`the heart on ${place} asks for a sign-in once the session has ended`, async ({ page, shop, launch }) => {
    await launch({ as: accounts.full, link });
    if (!link) await openTab(page);
    const heart = button(page, 'FAVORİLER').first();
    await expect(heart).toBeEnabled();
    await expect.poll(() => shop.requests({ path: FAVOURITES }).at(-1)?.status).toBe(200);
    shop.expireSessions();
    await heart.tap();

    await expect(signInPage(page).email).toBeVisible();
    await expect(page.getByRole('status')).toHaveCount(0);
    await expect(dialog(page)).toHaveCount(0);
    await signIn(page);
    await expect(heart).toBeVisible();
  });
}

test('the mounted tab follows a change of shopper', async ({ page, openFavourites }) => {
  await openFavourites(accounts.fresh);
  await openTab(page, 'Anasayfa');
  await runAction(page, 'auth.logOut');
  await openTab(page, 'Profil');
  await signIn(page, accounts.full);
  await openTab(page);
  await expect(heading(page, 'Favorilerim')).toBeVisible();
  await expect(tile(page, DRESS)).toBeVisible();

  await openChooser(page, DRESS);
  await expect(option(page, 'M')).toBeVisible();
  await runAction(page, 'auth.logOut');
  await expectHomeTab(page);
  await expect(page.getByText(DRESS).filter({ visible: true })).toHaveCount(0);
  await expect(spinner(page)).toHaveCount(0);
});
