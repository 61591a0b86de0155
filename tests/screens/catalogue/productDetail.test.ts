import type { Locator, Page } from '@playwright/test';
import type { Shop } from '@/shop/server';
import { button, STORE_ERROR } from '@/tests/support/onScreen';
import { accounts, expect, followLink, test } from '@/tests/support/phone';

const DRESS = '/cicekli-v-yaka-elbise-cam-yesili/';
const KNIT_DRESS = '/ince-orgu-triko-elbise-yulaf/';
const CUSHION = '/cizgili-kirlent/';
const BASKET = { method: 'POST', path: '/baskets/basket/' };
const FAVOURITES = '/wishlists/favourite-products/';

const option = (within: Page | Locator, name: string) => within.getByRole('radio', { name, exact: true });
const addButton = (page: Page) => button(page, 'Sepete Ekle');
const heart = (page: Page) => button(page, 'FAVORİLER');
const sheet = (page: Page) => page.getByRole('dialog').filter({ has: page.getByRole('radiogroup') });
const notice = (page: Page) => page.getByRole('dialog', { name: 'Sepete Eklendi' });
const firstPicture = (page: Page, product: string) => page.getByRole('button', { name: `${product} 1/` });
const listTitle = (page: Page) => page.getByRole('heading', { name: /Plaj/i }).first();
const added = (shop: Shop) => shop.requests(BASKET).map(({ body }) => body);

const choose = async (page: Page, name: string) => {
  await option(page, name).tap();
  await expect(option(page, name)).toBeChecked();
};

const addBySheet = async (page: Page, size: string) => {
  await addButton(page).tap();
  await option(sheet(page), size).tap();
  await expect(notice(page)).toBeVisible();
  await expect(notice(page)).toBeHidden();
};

/** A link takes the place of the product page in front; with a list between them, both pages stay. */
const layOver = async (page: Page, shop: Shop, path: string) => {
  await followLink(page, shop, '/plaj/');
  await expect(listTitle(page)).toBeVisible();
  await followLink(page, shop, path);
};

const backToLowerPage = async (page: Page) => {
  await button(page, 'Geri').tap();
  await expect(listTitle(page)).toBeVisible();
  await button(page, 'Geri').tap();
};

/** Faster than the screen can render. */
const hammer = (target: Locator) =>
  target.evaluate((element: HTMLElement) => {
    for (let press = 0; press < 3; press++) element.click();
  });

test('colour, size and quantity decide what goes into the basket', async ({ page, shop, launch }) => {
  await launch({ link: KNIT_DRESS });
  await expect(page.getByText('Sepette %20 indirim')).toBeVisible();
  await expect(page.getByText('999,92 TL')).toHaveCount(2);

  await choose(page, 'Nar');
  await choose(page, 'S');
  await expect(page.getByRole('radiogroup', { name: 'Renk' })).toContainText('Seçilen Renk: Nar');
  await expect(page.getByRole('radiogroup', { name: 'Beden' })).toContainText('Seçilen Beden: S');
  await expect(page.getByText('1.349,90 TL')).toHaveCount(2);

  await button(page, '+').tap();
  await addButton(page).tap();
  await expect(notice(page)).toContainText('2 Ürün Sepete Eklendi');
  await expect(notice(page)).toBeHidden();
  await expect(button(page, 'Sepet 2')).toBeVisible();
  expect(added(shop)).toEqual([{ product: 5242, quantity: 2 }]);
});

test('the quantity stays between one and the stock, and begins anew with each choice', async ({ page, launch }) => {
  await launch({ link: KNIT_DRESS });
  await choose(page, 'M');
  await expect(button(page, '−')).toBeDisabled();
  for (let press = 0; press < 3; press++) await button(page, '+').tap();
  await expect(page.getByText('Adet (4)')).toBeVisible();
  await expect(button(page, '+')).toBeDisabled();

  await choose(page, 'L');
  await expect(button(page, '+')).toBeHidden();
  await choose(page, 'M');
  await expect(page.getByText('Adet (1)')).toBeVisible();
});

test('a link that is opened again loads its product anew', async ({ page, shop, launch }) => {
  await launch({ link: DRESS });
  await choose(page, 'M');
  await button(page, 'Geri').tap();
  await expect(page.getByRole('tablist')).toBeVisible();

  await followLink(page, shop, DRESS);
  await expect(option(page, 'M')).not.toBeChecked();
});

test('however often the button is pressed, the product is added once', async ({ page, shop, launch }) => {
  await launch({ link: CUSHION });
  await expect(addButton(page)).toBeEnabled();
  const release = shop.hold(BASKET);
  await hammer(addButton(page));
  await expect(addButton(page)).toBeDisabled();
  await hammer(addButton(page));
  release();

  await expect(notice(page)).toBeVisible();
  await expect(notice(page)).toBeHidden();
  expect(added(shop)).toEqual([{ product: 6250, quantity: 1 }]);
});

test.describe('the quick sheet', () => {
  test('asks for the missing size, and the last of two quick choices is added', async ({ page, shop, launch }) => {
    await launch({ link: DRESS });
    await addButton(page).tap();
    await expect(sheet(page)).toContainText('1.299,90 TL899,90 TL');
    await expect(sheet(page).getByRole('alert')).toHaveText('Bu alan zorunlu');

    const release = shop.hold({ path: DRESS });
    await option(sheet(page), 'S').tap();
    await expect.poll(() => shop.requests({ path: DRESS })).toHaveLength(2);
    await option(sheet(page), 'M').tap();
    await expect(notice(page)).toContainText('1 Ürün Sepete Eklendi');
    release();

    await expect(notice(page)).toBeHidden();
    await expect(option(page, 'M')).toBeChecked();
    expect(added(shop)).toEqual([{ product: 5173, quantity: 1 }]);
  });

  test('adds nothing once it is closed, even with a choice on its way', async ({ page, shop, launch }) => {
    await launch({ link: DRESS });
    await addButton(page).tap();
    await expect(sheet(page)).toBeVisible();
    await page.keyboard.press('Escape');
    await expect(sheet(page)).toBeHidden();
    await expect(page.getByRole('radiogroup', { name: 'Beden' })).toContainText('Bu alan zorunlu');

    await addButton(page).tap();
    const release = shop.hold({ path: DRESS });
    await option(sheet(page), 'M').tap();
    await button(sheet(page), 'Kapat').tap();
    release();

    await expect(option(page, 'M')).toBeChecked();
    await choose(page, 'L');
    expect(added(shop)).toEqual([]);
  });

  test('stays when the connection is cut, and goes on when it is back', async ({ page, shop, launch }) => {
    await launch({ link: DRESS });
    await addButton(page).tap();
    await page.route(`**${DRESS}*`, (request) => request.abort(), { times: 1 });
    await option(sheet(page), 'M').tap();
    await expect(sheet(page).getByRole('status')).toHaveText(STORE_ERROR);

    await option(sheet(page), 'L').tap();
    await expect(notice(page)).toBeVisible();
    await expect(page.getByText('Sepette %20 indirim')).toBeVisible();
    expect(added(shop)).toEqual([{ product: 5174, quantity: 1 }]);
  });
});

test('what is sold out has no button, what only stores sell has one that says so', async ({ page, shop, launch }) => {
  await launch({ link: '/saten-yastik-kilifi/' });
  await expect(page.getByText('Stokta yeterli ürün yok.')).toBeVisible();
  await expect(addButton(page)).toBeHidden();

  await followLink(page, shop, '/ekose-battaniye/');
  await expect(button(page, 'SADECE MAĞAZALARDA')).toBeDisabled();
});

for (const { cause, failure, told } of [
  { cause: 'a refusal', failure: { status: 400, body: { non_field_errors: ['Stok yok'] } }, told: 'Stok yok' },
  { cause: 'a cut connection', failure: { drop: true, times: 99 }, told: 'Uyarı' },
]) {
  test(`${cause} is told once, and the button can be pressed again`, async ({ page, shop, launch }) => {
    await launch({ link: DRESS });
    await expect(addButton(page)).toBeVisible();
    await layOver(page, shop, CUSHION);
    await expect(firstPicture(page, 'Çizgili Kırlent')).toBeVisible();
    shop.fail({ ...BASKET, ...failure });
    await addButton(page).tap();

    const alert = page.getByRole('alertdialog');
    await expect(alert).toContainText(told);
    await followLink(page, shop, KNIT_DRESS);
    await expect(page.getByText('İnce Örgü Triko Elbise').last()).toBeVisible();
    await button(alert, 'Kapat').tap();
    await expect(alert).toHaveCount(0);
    await expect(addButton(page)).toBeEnabled();
  });
}

test.describe('pages on top of each other', () => {
  test('each shows and sells its own product', async ({ page, shop, launch }) => {
    await launch({ link: DRESS });
    await expect(firstPicture(page, 'Çiçekli V Yaka Elbise')).toBeVisible();
    await layOver(page, shop, KNIT_DRESS);
    await expect(firstPicture(page, 'İnce Örgü Triko Elbise')).toBeVisible();
    await addBySheet(page, 'M');

    await backToLowerPage(page);
    await expect(firstPicture(page, 'Çiçekli V Yaka Elbise')).toBeVisible();
    await addBySheet(page, 'S');
    expect(added(shop)).toEqual([
      { product: 5233, quantity: 1 },
      { product: 5172, quantity: 1 },
    ]);
  });

  test('one that fails to load has neither the product nor the heart of the one before', async ({ page, shop, launch }) => {
    await launch({ link: DRESS, as: accounts.fresh });
    await heart(page).tap();
    await expect(heart(page)).toHaveAttribute('aria-pressed', 'true');

    shop.fail({ path: CUSHION });
    await layOver(page, shop, CUSHION);
    await expect.poll(() => shop.requests({ path: CUSHION })[0]?.status).toBe(500);
    await expect(page.getByRole('progressbar')).toHaveCount(0);
    await expect(heart(page)).toBeDisabled();
    await expect(heart(page)).toHaveAttribute('aria-pressed', 'false');
    await expect(addButton(page)).toBeHidden();

    await backToLowerPage(page);
    await expect(heart(page)).toHaveAttribute('aria-pressed', 'true');
    await expect(addButton(page)).toBeEnabled();
  });

  test('the lower one stays and sells when it fails to load again, which it repeats with the connection', async ({
    page,
    context,
    shop,
    launch,
  }) => {
    await launch({ link: DRESS });
    await expect(addButton(page)).toBeVisible();
    await layOver(page, shop, KNIT_DRESS);
    await expect(firstPicture(page, 'İnce Örgü Triko Elbise')).toBeVisible();

    shop.fail({ path: DRESS });
    await backToLowerPage(page);
    await expect(page.getByText(STORE_ERROR)).toBeVisible();
    await expect(firstPicture(page, 'Çiçekli V Yaka Elbise')).toBeVisible();
    await addBySheet(page, 'S');
    expect(added(shop)).toEqual([{ product: 5172, quantity: 1 }]);

    const loads = shop.requests({ path: DRESS }).length;
    await context.setOffline(true);
    await context.setOffline(false);
    await expect.poll(() => shop.requests({ path: DRESS }).length).toBeGreaterThan(loads);
  });

  test('the lower one is its own again when the upper is left before it has loaded', async ({ page, shop, launch }) => {
    await launch({ link: DRESS });
    await expect(addButton(page)).toBeVisible();
    const release = shop.hold({ path: KNIT_DRESS });
    await layOver(page, shop, KNIT_DRESS);
    await expect.poll(() => shop.requests({ path: KNIT_DRESS })).toHaveLength(1);
    await backToLowerPage(page);
    release();

    await addBySheet(page, 'M');
    expect(added(shop)).toEqual([{ product: 5173, quantity: 1 }]);
  });

  test('an add that is answered after its page was left shows no notice on the next', async ({ page, shop, launch }) => {
    await launch({ link: CUSHION });
    const release = shop.hold(BASKET);
    await addButton(page).tap();
    await followLink(page, shop, DRESS);
    await expect(firstPicture(page, 'Çiçekli V Yaka Elbise')).toBeVisible();
    release();

    await expect(button(page, 'Sepet 1')).toBeVisible();
    expect(await notice(page).count()).toBe(0);
  });
});

test.describe('the heart', () => {
  test('sends a guest to sign in, and nothing to the shop', async ({ page, shop, launch }) => {
    await launch({ link: DRESS });
    await heart(page).tap();
    await expect(page.getByRole('heading', { name: 'GİRİŞ YAP' }).first()).toBeVisible();
    expect(shop.requests({ path: FAVOURITES })).toEqual([]);
  });

  test('adds, holds for every size, tells a refusal and removes', async ({ page, shop, launch }) => {
    await launch({ link: DRESS, as: accounts.fresh });
    await heart(page).tap();
    await expect(page.getByRole('status').filter({ hasText: 'Ürün Favorilere Eklendi' })).toBeVisible();
    await choose(page, 'M');
    await expect(heart(page)).toHaveAttribute('aria-pressed', 'true');
    expect(shop.requests({ method: 'POST', path: FAVOURITES }).map(({ body }) => body)).toEqual([{ product: 5170 }]);

    shop.fail({ method: 'DELETE', path: FAVOURITES, status: 400, body: { detail: 'Şimdi olmaz' } });
    await heart(page).tap();
    const warning = page.getByRole('dialog', { name: 'Uyarı' });
    await expect(warning).toContainText('Şimdi olmaz');
    await button(warning, 'Kapat').tap();
    await expect(heart(page)).toHaveAttribute('aria-pressed', 'true');

    await heart(page).tap();
    await expect.poll(() => shop.requests({ method: 'DELETE', path: FAVOURITES }).at(-1)?.status).toBe(204);
    await expect(heart(page)).toHaveAttribute('aria-pressed', 'false');
  });

  test('its snack bar, pressed after the page was left, opens the favourites over the tabs', async ({ page, launch }) => {
    await launch({ link: DRESS, as: accounts.fresh });
    await heart(page).tap();
    const toFavourites = page.getByRole('status').getByRole('button', { name: 'Favorilerim' });
    await expect(toFavourites).toBeVisible();
    await button(page, 'Geri').tap();
    await toFavourites.tap();

    await expect(page.getByRole('heading', { name: 'Favorilerim' })).toBeVisible();
    await button(page, 'Geri').tap();
    await expect(page.getByRole('tab', { name: 'Anasayfa', selected: true })).toBeVisible();
  });
});

test('sharing hands over the product’s address on the shop', async ({ page, shop, launch }) => {
  await page.addInitScript(() => {
    navigator.share = async (content) => localStorage.setItem('shared', content?.text ?? '');
  });
  await launch({ link: CUSHION });
  await button(page, 'Paylaş').tap();

  const lines = (await page.evaluate(() => localStorage.getItem('shared')))?.split('\n');
  expect(lines).toEqual([
    'Belisa Nilo uygulamasında senin için bir şey buldum!',
    '',
    expect.stringMatching(/K.rlent/),
    `${shop.url}cizgili-kirlent/`,
  ]);
});

test('a size that fails to load leaves the page as it was, and is forgotten', async ({ page, shop, launch }) => {
  await launch({ link: KNIT_DRESS });
  await choose(page, 'M');
  shop.fail({ path: KNIT_DRESS });
  await option(page, 'L').tap();
  await expect(page.getByRole('status').filter({ hasText: STORE_ERROR })).toBeVisible();
  await expect(option(page, 'M')).toBeChecked();

  await choose(page, 'Nar');
  expect(shop.requests({ path: KNIT_DRESS }).at(-1)?.query).toMatch(/beden=m&/i);
});
