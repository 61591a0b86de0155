/*
 * Checks the product list screens: filters, order, paging, the basket chooser of a tile,
 * favourites and the way back through several screens. The tests act on the page as a user would
 * and compare the outcome with two sources, the requests the shop has recorded and the product
 * names it returns for the same address. Recorded queries also prove what must not happen, such as
 * loading a page twice or sending a choice that was dropped. Held answers and failures are set up
 * before the step that sends the request, and released when the test needs the late answer to
 * arrive.
 */
import type { Page } from '@playwright/test';
import type { Json } from '@/framework/core/http/request';
import type { Shop } from '@/shop/server';
import { drag } from '@/tests/support/finger';
import { button, heading, STORE_ERROR, tile } from '@/tests/support/onScreen';
import { accounts, expect, followLink, test } from '@/tests/support/phone';
import { offsetOf, productGrid, scrollBy, scrollUntil, shownProducts } from '@/tests/support/productList';

const DRESSES = '/kadin/elbise/';
const WOMEN = '/kadin/';
const LINEN_DRESS = 'Keten Kolsuz Midi Elbise';
const FLOWER_DRESS = 'Çiçekli V Yaka Elbise';
const FAVOURITES = '/wishlists/favourite-products/';

const dialog = (page: Page) => page.getByRole('dialog');
/**
 * Names have to match exactly, because as part of a name "S" would also find "XS".
 */
const inDialog = (page: Page, role: 'button' | 'checkbox' | 'radio', name: string) =>
  dialog(page).getByRole(role, { name, exact: true });
/**
 * The hearts share one name, so the product is told by the tile around the button.
 */
const heart = (page: Page, product: string) => tile(page, product).getByRole('button', { name: 'FAVORİLER' });
const openChooser = (page: Page, product: string) => tile(page, product).getByRole('button', { name: 'Sepete Ekle' }).tap();

/** The queries with which a list was asked for. */
const asked = (shop: Shop, list: string) =>
  shop
    .requests({ path: list })
    .filter(({ path }) => path === list)
    .map(({ query }) => query.replace(/^\?/, ''));
/**
 * Compares the latest query alone and polls, so earlier requests do not matter and one not yet
 * sent is waited for.
 */
const expectAsked = (shop: Shop, list: string, query: string) => expect.poll(() => asked(shop, list).at(-1)).toBe(query);
const added = (shop: Shop) => shop.requests({ method: 'POST', path: '/baskets/basket/' }).map(({ body }) => body);

/** The names of a list's products as the shop has them. */
const namesAt = async (page: Page, shop: Shop, address: string): Promise<string[]> => {
  // The address must already have a query, since "&format=json" is simply appended, as in
  // "/canta/?page=1&format=json". Its first slash is cut off before it is joined to the shop's
  // address.
  const answer = await page.request.get(`${shop.url}${address.slice(1)}&format=json`, { headers: { 'accept-language': 'tr' } });
  return (await answer.json()).products.map(({ name }: Json) => name);
};
/**
 * Compares the first two names, which make up one row of two columns. Finding them also shows that
 * the list stands at its top.
 */
const expectFirstProducts = async (page: Page, shop: Shop, address: string) => {
  const names = (await namesAt(page, shop, address)).slice(0, 2);
  await expect.poll(async () => (await shownProducts(page)).slice(0, 2)).toEqual(names);
};

test.describe('filters', () => {
  test('a colour applies at once, is counted and can be cleared together with the order', async ({ page, shop, launch }) => {
    await launch({ link: '/yaz-koleksiyonu/' });
    await button(page, 'Sırala').tap();
    await inDialog(page, 'radio', 'En düşük fiyat').tap();
    // Unlike a colour, the order needs this button to take effect, so it is applied before the
    // filters are opened.
    await inDialog(page, 'button', 'FİLTRELERİ UYGULA').tap();
    await button(page, 'Filtrele').tap();
    await inDialog(page, 'checkbox', 'Mavi').tap();

    await expect(dialog(page).getByText('25 Sonuç')).toBeVisible();
    await expect(inDialog(page, 'checkbox', 'Mavi')).toBeChecked();
    // Comes before the panel's button is pressed, which proves that the tap on the colour sent the
    // request and that the order was kept.
    await expectAsked(shop, '/yaz-koleksiyonu/', 'page=1&renk=mavi&sorter=price');
    await inDialog(page, 'button', 'FİLTRELERİ UYGULA').tap();
    await expect(heading(page, /\(25\)$/)).toBeVisible();

    // The order is set as well, yet the button counts one filter: an order is not counted.
    await button(page, '1 Filtre Seçildi').tap();
    await inDialog(page, 'button', 'Filtreleri Temizle').tap();
    await expect(heading(page, /\(47\)$/)).toBeVisible();
    // Neither the colour nor the order is left in the query, so clearing takes back both.
    await expectAsked(shop, '/yaz-koleksiyonu/', 'page=1');
    await expect(button(page, 'Filtrele')).toBeVisible();
  });

  test('a choice that fails is taken back, the list stays, and the panel says so', async ({ page, shop, launch }) => {
    await launch({ link: '/yaz-koleksiyonu/' });
    await button(page, 'Filtrele').tap();
    // Set after launch, so the first page loads normally and the failure meets the request for the
    // colour.
    shop.fail({ path: '/yaz-koleksiyonu/' });
    await inDialog(page, 'checkbox', 'Mavi').tap();
    await expect(dialog(page).getByText(STORE_ERROR)).toBeInViewport({ ratio: 1 });
    await expect(inDialog(page, 'checkbox', 'Mavi')).not.toBeChecked();

    await inDialog(page, 'button', 'Kapat').tap();
    await expect(button(page, 'Filtrele')).toBeVisible();
    // The unfiltered products are still there, so the failed choice has not emptied or replaced
    // the list.
    await expectFirstProducts(page, shop, '/yaz-koleksiyonu/?page=1');
  });

  test('a chosen category with children can be cleared', async ({ page, shop, launch }) => {
    await launch({ link: WOMEN });
    await button(page, 'Filtrele').tap();
    await inDialog(page, 'button', 'Kategori').tap();
    // With nothing chosen yet there is nothing to clear, so the button must not show.
    await expect(inDialog(page, 'button', 'Filtreleri Temizle')).toBeHidden();
    await inDialog(page, 'checkbox', 'Elbise').tap();
    await expect(dialog(page).getByText('17 Sonuç')).toBeVisible();

    await inDialog(page, 'button', 'Filtreleri Temizle').tap();
    await expect(heading(page, /\(78\)$/)).toBeVisible();
    await expectAsked(shop, WOMEN, 'page=1');
  });

  test('letting go of a price thumb asks for the bands between the two', async ({ page, shop, launch }) => {
    await launch({ link: DRESSES });
    await button(page, 'Filtrele').tap();
    await inDialog(page, 'button', 'Fiyat').tap();
    await expect(dialog(page).getByText('1500+ TL')).toBeVisible();

    const upper = dialog(page).getByRole('slider').last();
    // The drag uses raw coordinates and does not wait for anything, so the thumb has to have
    // reached its resting place first.
    await expect.poll(async () => (await upper.boundingBox())?.x).toBe(350);
    const y = ((await upper.boundingBox())?.y ?? 0) + 10;
    // Takes hold 10 pixels inside the thumb's left and upper edges and moves 105 pixels to the
    // left. That is two bands down, from the open end "1500+" to 1250.
    await drag(page, [360, y], [255, y]);

    // A band is named by its lower end and price is repeated for each. An upper limit of 1250
    // leaves the bands from 750 and 1000, as the one from 1250 begins where the range ends.
    await expectAsked(shop, DRESSES, 'page=1&price=750&price=1000');
    await expect(dialog(page).getByText('1250 TL')).toBeVisible();
  });

  test('the arrow keys move a price thumb band by band', async ({ page, shop, launch }) => {
    await launch({ link: DRESSES });
    await button(page, 'Filtrele').tap();
    await inDialog(page, 'button', 'Fiyat').tap();
    await dialog(page).getByRole('slider').last().press('ArrowLeft');
    // One step down from the open end gives an upper limit of 1500, which still includes the band
    // from 1250.
    await expectAsked(shop, DRESSES, 'page=1&price=750&price=1000&price=1250');
  });

  test('a category can be chosen and taken back', async ({ page, shop, launch }) => {
    await launch({ link: DRESSES });
    await button(page, 'Filtrele').tap();
    await inDialog(page, 'button', 'Kategori').tap();
    await inDialog(page, 'checkbox', 'Maxi Elbise').tap();
    await expect(dialog(page).getByText('4 Sonuç')).toBeVisible();

    // A second tap on the same box takes the choice back, so the results go from 4 to 17 again and
    // the query loses its filter.
    await inDialog(page, 'checkbox', 'Maxi Elbise').tap();
    await expect(dialog(page).getByText('17 Sonuç')).toBeVisible();
    await expectAsked(shop, DRESSES, 'page=1');
  });

  test('where nothing is found, the filter can be removed', async ({ page, shop, launch }) => {
    await launch({ link: '/canta/?renk=pembe' });
    await expect(page.getByText('Aradığınız Ürün Bulunamadı')).toBeVisible();
    await expect(button(page, 'Sırala')).toBeHidden();

    // Where the list is empty, the filter itself is offered as a button, and pressing it asks for
    // the list without it.
    await button(page, 'pembe').tap();
    await expectFirstProducts(page, shop, '/canta/?page=1');
  });
});

test('an order applies only with its button, and the list starts at its top', async ({ page, shop, launch }) => {
  await launch({ link: WOMEN });
  // Scrolls away from the top first, otherwise the check that the new order starts there would
  // prove nothing.
  await scrollBy(page, 900);
  await button(page, 'Sırala').tap();
  await inDialog(page, 'radio', 'En yeniler').tap();
  // Closes the dialog without applying, so "En yeniler" has to be forgotten. The next opening
  // shows "Önerilen" checked again.
  await inDialog(page, 'button', 'Kapat').tap();

  await button(page, 'Önerilen').tap();
  await expect(inDialog(page, 'radio', 'Önerilen')).toBeChecked();
  await inDialog(page, 'radio', 'En yüksek fiyat').tap();
  await inDialog(page, 'button', 'FİLTRELERİ UYGULA').tap();

  await expect(button(page, 'En yüksek fiyat')).toBeVisible();
  // Two requests in all, so the dropped choice sent none. This is read before expectFirstProducts,
  // which asks the shop under the same path.
  expect(asked(shop, WOMEN)).toEqual(['page=1', 'page=1&sorter=-price']);
  await expectFirstProducts(page, shop, `${WOMEN}?sorter=-price`);
});

test('a chip opens its category in the same screen', async ({ page, shop, launch }) => {
  await launch({ link: DRESSES });
  await button(page, 'Maxi Elbise (4)').tap();

  await expect(heading(page, 'Maxi Elbise (4)')).toBeVisible();
  await expect(button(page, 'Maxi Elbise (4)')).toHaveAttribute('aria-pressed', 'true');
  // One step back leaves the list altogether, which shows that the chip changed the screen and did
  // not put a new one on top.
  await button(page, 'Geri').tap();
  await expect(productGrid(page)).toBeHidden();
  expect(asked(shop, DRESSES)).toHaveLength(1);
});

test('one column shows the same products wider, without asking again', async ({ page, shop, launch }) => {
  await launch({ link: DRESSES });
  // With margins of 20 and a gap of 15, the second column starts at 20 + 167.5 + 15 = 202.5. In
  // one column a tile takes the full 2 x 167.5 + 15 = 350.
  await expect.poll(() => tile(page, FLOWER_DRESS).boundingBox()).toMatchObject({ x: 202.5, width: 167.5 });
  // The basket price is the sale price less 20 percent: 899.90 x 0.8 = 719.92.
  await expect(tile(page, FLOWER_DRESS)).toContainText(/1\.299,90 TL899,90 TL.*Sepette %20 indirim719\.92 TL/);

  await button(page, 'Görünüm').tap();
  await expect.poll(() => tile(page, FLOWER_DRESS).boundingBox()).toMatchObject({ x: 20, width: 350 });
  await expect(tile(page, FLOWER_DRESS).locator('img').first()).toHaveAttribute('src', /_size500x750_cropTop/);
  expect(asked(shop, DRESSES)).toHaveLength(1);
});

test.describe('paging', () => {
  test('scrolling loads each page once, and a button leads back to the top', async ({ page, shop, launch }) => {
    await launch({ link: WOMEN });
    await scrollUntil(page, () => asked(shop, WOMEN).length === 4);
    // The exact list shows that no page was asked for twice and that they came in order.
    expect(asked(shop, WOMEN)).toEqual(['page=1', 'page=2', 'page=3', 'page=4']);
    const last = (await namesAt(page, shop, `${WOMEN}?page=4`)).at(-1);
    // The last product of page 4 has to end the grid, so the page was not merely asked for but
    // also shown.
    await scrollUntil(page, async () => (await shownProducts(page)).at(-1) === last);

    await button(page, 'Başa dön').tap();
    await expect.poll(() => offsetOf(page)).toBe(0);
    await expect(button(page, 'Başa dön')).toBeHidden();
  });

  test('when the connection is cut the list stays, and goes on once it is back', async ({ page, shop, launch }) => {
    await launch({ link: WOMEN });
    await expect(tile(page, LINEN_DRESS)).toBeVisible();
    // Read before the connection is cut, as it names the product at which the first page ends.
    const last = (await namesAt(page, shop, `${WOMEN}?page=1`)).at(-1);
    await page.route('**/kadin/?*', (route) => route.abort());
    // Listens before the scroll that causes the failure, so the event cannot be missed.
    const failed = page.waitForEvent('requestfailed', (request) => request.url().endsWith('page=2'));
    await scrollUntil(page, async () => (await shownProducts(page)).at(-1) === last);
    await failed;
    await expect(productGrid(page).getByRole('progressbar')).toBeHidden();
    await expect(heading(page, /\(78\)$/)).toBeVisible();

    await page.unrouteAll();
    // Starts the record afresh, so that the next check sees just what is asked for after the
    // connection is back.
    shop.clearRequests();
    // A small movement upwards is enough to ask for the failed page again, and the list goes on
    // with page 2 without skipping it.
    await scrollBy(page, -20);
    await expect.poll(() => asked(shop, WOMEN)).toEqual(['page=2']);
    await scrollUntil(page, () => asked(shop, WOMEN).includes('page=3'));
  });

  test('a pull asks for the first page again, with its filters', async ({ page, shop, launch }) => {
    await launch({ link: `${WOMEN}?renk=mavi` });
    // Waits for the list with its filter before pulling, so that the pull comes after the first
    // request and not in its place.
    await expect(button(page, '1 Filtre Seçildi')).toBeVisible();
    await drag(page, [100, 200], [100, 400]);

    await expect.poll(() => asked(shop, WOMEN)).toEqual(['page=1&renk=mavi', 'page=1&renk=mavi']);
  });

  test('a failed first page leaves the header with its way back', async ({ page, shop, launch }) => {
    // Set before launch, and for so many times that repeated attempts fail too.
    shop.fail({ path: WOMEN, drop: true, times: 99 });
    await launch({ link: WOMEN });
    await expect(button(page, 'Görünüm')).toBeVisible();
    await expect(page.getByRole('progressbar')).toBeHidden();
    await expect(page.getByText(STORE_ERROR)).toHaveCount(1);

    await button(page, 'Geri').tap();
    await expect(button(page, 'Görünüm')).toBeHidden();
  });

  test('a swiped picture opens nothing, and its cell shows the next product from its first', async ({ page, launch }) => {
    await launch({ link: WOMEN });
    // Counts the elements in the grid that are scrolled sideways, that is, the tiles not showing
    // their first picture.
    const swiped = () =>
      productGrid(page).evaluate((list) => [...list.querySelectorAll('div')].filter((one) => one.scrollLeft).length);
    await tile(page, LINEN_DRESS).locator('img').first().waitFor();
    // Both ends lie inside the first tile, which reaches from 20 to 187.5, so the finger moves its
    // pictures.
    await drag(page, [175, 300], [25, 300]);
    await expect(tile(page, LINEN_DRESS).locator('img').nth(1)).toBeInViewport({ ratio: 0.95 });
    expect(await swiped()).toBe(1);

    // Holds on to the element itself. A locator would look for the product by name again and could
    // not show that the same cell has been given to another product.
    const cell = await tile(page, LINEN_DRESS).elementHandle();
    await scrollUntil(page, async () => (await cell?.getAttribute('aria-label')) !== LINEN_DRESS);
    // The cell now belongs to another product, so the sideways position left by the swipe must be
    // gone.
    await expect.poll(swiped).toBe(0);
  });
});

test.describe('the chooser of a tile', () => {
  test('adds the variant of the last choice, once', async ({ page, shop, launch }) => {
    await launch({ link: DRESSES });
    await openChooser(page, LINEN_DRESS);
    const sage = '/keten-kolsuz-midi-elbise-adacayi/';
    await inDialog(page, 'radio', 'Adaçayı').tap();
    await expect(inDialog(page, 'radio', 'XS')).toBeDisabled();

    // Holds the answer for size S, so that M can be chosen and answered first.
    const releaseSmall = shop.hold({ path: sage });
    await inDialog(page, 'radio', 'S').tap();
    await expectAsked(shop, sage, 'format=json&renk=adacayi&beden=s');
    // While the variant is not known yet, adding is blocked, or the one before could go into the
    // basket.
    await expect(inDialog(page, 'button', 'Sepete Ekle')).toBeDisabled();
    await inDialog(page, 'radio', 'M').tap();
    await expect(inDialog(page, 'radio', 'M')).toBeChecked();
    // Waits from before the release until the answer for S has fully arrived. The number 5143 at
    // the end shows that it did not replace the choice of M.
    const lateAnswer = page.waitForEvent('requestfinished', (request) => request.url().endsWith('beden=s'));
    releaseSmall();
    await lateAnswer;

    const releaseBasket = shop.hold({ method: 'POST', path: '/baskets/basket/' });
    // The basket request is held, so the second click falls while the first is still unanswered
    // and must not add the product again.
    await inDialog(page, 'button', 'Sepete Ekle').dblclick();
    releaseBasket();
    await expect(page.getByText('Ürün Sepete Eklendi')).toBeVisible();
    await expect(button(page, 'Sepet 1')).toBeVisible();
    expect(added(shop)).toEqual([{ product: 5143, quantity: 1 }]);
  });

  test('without a size the shop refuses, and one dialog says so', async ({ page, launch }) => {
    await launch({ link: DRESSES });
    await openChooser(page, LINEN_DRESS);
    await inDialog(page, 'button', 'Sepete Ekle').tap();

    // The count also rules out a second dialog with the same warning.
    await expect(page.getByText('Uyarı')).toHaveCount(1);
    await button(page, 'Kapat').tap();
    await expect(page.getByText('Uyarı')).toBeHidden();
  });

  test('a sold-out product is not sent', async ({ page, shop, launch }) => {
    await launch({ link: `${WOMEN}?search_text=pötikareli mini` });
    await openChooser(page, 'Pötikareli Mini Etek');
    await inDialog(page, 'button', 'Sepete Ekle').tap();

    await expect(page.getByText('Stokta yeterli ürün yok.')).toBeVisible();
    // Read after the message has appeared, when a request would already have been sent.
    expect(added(shop)).toEqual([]);
  });

  test('without a connection it says so, adds nothing, and loads at the next press', async ({ page, shop, launch }) => {
    await launch({ link: DRESSES });
    // The start of the path is enough to match the product, and the function returned ends the
    // failure.
    const restore = shop.fail({ path: '/keten-kolsuz', drop: true, times: 99 });
    await openChooser(page, LINEN_DRESS);
    await expect(dialog(page).getByText(STORE_ERROR)).toBeVisible();
    restore();
    // As nothing was loaded, this press fetches the choices and does not add anything. The empty
    // record at the end confirms it.
    await inDialog(page, 'button', 'Sepete Ekle').tap();
    await expect(inDialog(page, 'radio', 'Adaçayı')).toBeVisible();
    await inDialog(page, 'button', 'Kapat').tap();

    await expect(dialog(page)).toBeHidden();
    expect(added(shop)).toEqual([]);
  });
});

test.describe('hearts', () => {
  test('a guest is sent to sign in', async ({ page, shop, launch }) => {
    await launch({ link: DRESSES });
    await heart(page, LINEN_DRESS).tap();

    await expect(page.getByRole('textbox').first()).toBeVisible();
    // The guest is turned away before anything is asked of or sent to the favourites.
    expect(shop.requests({ path: FAVOURITES })).toEqual([]);
  });

  test('a favourite is added once however often it is pressed, is found again, and can be removed', async ({
    page,
    shop,
    launch,
  }) => {
    await launch({ link: DRESSES, as: accounts.fresh });
    // A request has a status once it is answered, so this waits for the stored favourites and not
    // merely for the question.
    const answered = () => shop.requests({ method: 'GET', path: FAVOURITES }).some(({ status }) => status);
    const linen = heart(page, LINEN_DRESS);
    await expect.poll(answered).toBe(true);
    await expect(linen).toHaveAttribute('aria-busy', 'false');
    // Keeps the first tap unanswered while the second one comes, so that a repeated request would
    // show up in the record.
    const release = shop.hold({ method: 'POST', path: FAVOURITES });
    await linen.tap();
    await linen.tap();
    release();
    await expect(page.getByText('Ürün Favorilere Eklendi')).toBeVisible();
    expect(shop.requests({ method: 'POST', path: FAVOURITES }).map(({ body }) => body)).toEqual([{ product: 5130 }]);

    await button(page, 'Geri').tap();
    await followLink(page, shop, WOMEN);
    await expect(heading(page, /\(78\)$/)).toBeVisible();
    // The locator is evaluated anew, so it now finds the same product's heart in the women's list,
    // which has to know of the favourite added elsewhere.
    await expect(linen).toHaveAttribute('aria-pressed', 'true');

    // Fails a single removal: the heart must stay pressed after the error, and the next tap then
    // succeeds.
    shop.fail({ method: 'DELETE', path: FAVOURITES });
    await linen.tap();
    await expect(page.getByText('Bir hata oluştu.')).toBeVisible();
    await expect(linen).toHaveAttribute('aria-pressed', 'true');
    await linen.tap();
    await expect(linen).toHaveAttribute('aria-pressed', 'false');
  });
});

test.describe('several screens', () => {
  test('going back from a product finds the list where it was', async ({ page, shop, launch }) => {
    await launch({ link: WOMEN });
    await scrollUntil(page, async () => (await offsetOf(page)) > 4000);
    // Taken before the product is opened, as the position and the visible names both have to be
    // the same on return.
    const before = { offset: await offsetOf(page), products: await shownProducts(page) };

    // Taps a fixed point, whichever product lies there. Tapping a tile by name might scroll the
    // grid and spoil the position just noted.
    await page.touchscreen.tap(60, 400);
    await expect(productGrid(page)).toBeHidden();
    await button(page, 'Geri').tap();

    await expect.poll(async () => ({ offset: await offsetOf(page), products: await shownProducts(page) })).toEqual(before);
    // Page 1 was asked for once, so the list was kept and not loaded anew on return.
    expect(asked(shop, WOMEN).filter((query) => query === 'page=1')).toHaveLength(1);
  });

  test('the lists of two tabs keep their own products, also when an answer comes late', async ({ page, shop, launch }) => {
    const release = shop.hold({ path: DRESSES });
    await launch({ link: DRESSES });
    // The request has to be on its way before the tab is changed, otherwise there would be no late
    // answer to test.
    await expectAsked(shop, DRESSES, 'page=1');
    await page.getByRole('tab', { name: 'Kategoriler' }).tap();
    // Screens in the background are inert but still in the document, so their texts with the same
    // name are left out.
    await page.getByText('Çanta', { exact: true }).and(page.locator(':not([inert] *)')).first().tap();
    await expectFirstProducts(page, shop, '/canta/?page=1');
    // The dresses now arrive while the other tab is in front, and must end up in their own list.
    release();

    await page.getByRole('tab', { name: 'Anasayfa' }).tap();
    await expect(heading(page, /\(17\)$/)).toBeVisible();
    await expectFirstProducts(page, shop, `${DRESSES}?page=1`);
    await page.getByRole('tab', { name: 'Kategoriler' }).tap();
    await expect(heading(page, /^Çanta/)).toBeVisible();
    await expectFirstProducts(page, shop, '/canta/?page=1');
    // Matches the exact query, so the requests made by namesAt, which end in "format=json", are
    // not counted.
    expect(asked(shop, '/canta/').filter((query) => query === 'page=1')).toHaveLength(1);
  });

  test('two lists above the tabs each show their own products', async ({ page, shop, launch }) => {
    await launch({ link: '/baskets/basket/' });
    await expect(heading(page, /^Sepet/).first()).toBeVisible();
    await followLink(page, shop, DRESSES);
    await tile(page, LINEN_DRESS).tap();
    await expect(productGrid(page)).toBeHidden();
    // Opens the second list on top of the product, which itself lies on the first list. Going back
    // therefore meets the product first and the dresses after it.
    await followLink(page, shop, '/canta/');
    await expectFirstProducts(page, shop, '/canta/?page=1');

    await button(page, 'Geri').tap();
    await expect(productGrid(page)).toBeHidden();
    await button(page, 'Geri').tap();
    await expect(heading(page, /\(17\)$/)).toBeVisible();
    // The lower list must still react to a chip after the upper one has been closed.
    await button(page, 'Maxi Elbise (4)').tap();
    await expect(heading(page, 'Maxi Elbise (4)')).toBeVisible();
  });
});
