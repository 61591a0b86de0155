/*
 * Walks through the store finder: country, city and township are picked in turn, rows of stores
 * appear, and a map centres on the current one. The helpers tell the page's buttons apart by name:
 * fields by their prompt, rows by a house number and markers by the bare store name. Later tests
 * control the network, holding an answer back or failing a list, to check that the three dependent
 * lists don't mix and that they recover.
 */
import type { Page } from '@playwright/test';
import { button } from '@/tests/support/onScreen';
import { expect, reconnect, test } from '@/tests/support/phone';

const STORES = { route: 'Stores', params: { title: 'Mağazalar', safelyTranslation: true } } as const;

/**
 * The start is anchored and the end is open, so other text may follow the prompt. "İl Seçiniz"
 * doesn't match the township field, whose name goes on with "çe" after "İl".
 */
const field = (page: Page, name: 'Ülke' | 'İl' | 'İlçe') => button(page, new RegExp(`^${name} Seçiniz`));
const rows = (page: Page) => button(page, /No: \d+/);
const pick = async (page: Page, name: 'Ülke' | 'İl' | 'İlçe', place: string) => {
  await field(page, name).tap();
  await page.getByRole('radio', { name: place, exact: true }).tap();
  // Waits until the options are gone, so that the next pick can't tap into a list that is still
  // closing.
  await expect(page.getByRole('radio')).toHaveCount(0);
};
/**
 * The order is fixed: a field stays disabled until the one before it has a value and its list has
 * loaded.
 */
const pickPlace = async (page: Page, city: string, township: string) => {
  await pick(page, 'Ülke', 'Türkiye');
  await pick(page, 'İl', city);
  await pick(page, 'İlçe', township);
};
/** The marker's tip stands in the middle of the square map under the header. */
const expectCentred = (page: Page, store: string) =>
  expect
    .poll(async () => {
      // Without a marker the values fall back to zero. The distance is then about 313, the
      // hypotenuse of 195 and 245, so the poll goes on until the marker appears.
      const { x = 0, y = 0, width = 0, height = 0 } = (await button(page, store).boundingBox()) ?? {};
      // Measures from the middle of the marker's lower edge to the point (195, 245). A marker 40
      // wide and 50 high at x 175, y 195 gives 0.
      return Math.hypot(x + width / 2 - 195, y + height - 245);
    })
    .toBeLessThan(3);

test('country, city and township lead to a store, and the map follows', async ({ page, shop, launch }) => {
  await launch(STORES);
  await expect(button(page, 'Berlin Mitte')).toBeInViewport();
  await expect(field(page, 'İl')).toBeDisabled();
  await expect(rows(page)).toHaveCount(0);
  // One request without a place in its query fetches the stores, so the map has markers before a
  // country is picked.
  expect(shop.requests({ path: '/stores/' })).toMatchObject([{ query: 'format=json' }]);

  await pickPlace(page, 'İstanbul', 'Kadıköy');
  await expect(rows(page)).toHaveText([/Kadıköy.*Bahariye.*02161234567/, /Caddebostan/, /Suadiye/, /Göztepe/]);
  await expectCentred(page, 'Kadıköy');
  await rows(page).last().tap();
  // Positions are measured in the viewport, and tapping the last row may have scrolled the page
  // down. The map has to be back in its place before the distance means anything.
  await button(page, 'Geri').scrollIntoViewIfNeeded();
  await expectCentred(page, 'Göztepe');
  await expect(button(page, 'Caddebostan')).not.toBeInViewport();

  await pick(page, 'İlçe', 'Şişli');
  await expect(rows(page)).toHaveCount(2);
  await expectCentred(page, 'Nişantaşı');

  await pick(page, 'Ülke', 'Almanya');
  await expect(rows(page)).toHaveCount(0);
  await expect(field(page, 'İlçe')).toBeDisabled();
  // A new country empties the rows and resets the township, but the map stays where it was until a
  // place gives it a new target.
  await expect(button(page, 'Nişantaşı')).toBeInViewport();
});

test('a store without a position has a row and no marker', async ({ page, launch }) => {
  await launch(STORES);
  await pickPlace(page, 'Ankara', 'Etimesgut');
  await rows(page).tap();
  // The row survives its own tap although there is no place on the map to move to.
  await expect(rows(page)).toHaveText([/Eryaman/]);
  await expect(button(page, 'Eryaman')).toHaveCount(0);
});

test("the response to an earlier pick doesn't fill the list of a later one", async ({ page, launch }) => {
  // The empty function satisfies the compiler until the promise's executor, which runs at once,
  // puts the real one in its place.
  let release = () => {};
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  await page.route('**/address/city/?*country=1', (route) => released.then(() => route.continue()));
  await launch(STORES);
  await pick(page, 'Ülke', 'Almanya');
  await expect(field(page, 'İl')).toBeEnabled();
  // This request is held, so the city field stays disabled. The next pick overtakes it, and its
  // answer arrives last, when it no longer belongs to the chosen country.
  await pick(page, 'Ülke', 'Türkiye');
  await expect(field(page, 'İl')).toBeDisabled();
  await pick(page, 'Ülke', 'Almanya');
  await expect(field(page, 'İl')).toBeEnabled();

  // Resolving the promise only queues the continuation of the route. The wait on the next line is
  // therefore registered before the response can arrive, and it can't be missed.
  release();
  await (await page.waitForResponse(/country=1$/)).finished();
  await field(page, 'İl').tap();
  await expect(page.getByRole('radio')).toHaveText(['Berlin']);
  await button(page, 'Kapat').tap();
  await expect(page.getByRole('radio')).toHaveCount(0);
});

test('a list that failed is told, and loads when the connection returns', async ({ page, shop, launch }) => {
  shop.fail({ path: '/stores/' });
  await launch(STORES);
  await expect(page.getByText('Bir hata oluştu')).toBeVisible();
  // A failed request must not look like an empty result, so the "no store found" text has to stay
  // away.
  await expect(page.getByText('Mağaza Bulunamadı')).toBeHidden();
  await reconnect(page);
  await expect(button(page, 'Berlin Mitte')).toBeVisible();

  shop.fail({ path: '/address/city/' });
  await pick(page, 'Ülke', 'Türkiye');
  await expect(page.getByText('Bir hata oluştu')).toBeVisible();
  await expect(field(page, 'İl')).toBeDisabled();
  await reconnect(page);
  // The city can be picked without choosing the country again, so the reconnection reloads the
  // list for the country already picked.
  await pick(page, 'İl', 'Ankara');
});
