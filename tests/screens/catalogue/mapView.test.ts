import type { Page } from '@playwright/test';
import type { Shop } from '@/shop/server';
import { button, heading } from '@/tests/support/onScreen';
import { expect, test } from '@/tests/support/phone';

const KADIKOY = { latitude: 40.9876, longitude: 29.0288 };
const AT_SEA = { latitude: 36, longitude: 30 };

const at = (initialLatLong: object, more?: object) =>
  ({ route: 'MapView', params: { title: 'Kadıköy', safelyTranslation: true, initialLatLong, zoom: 15, ...more } }) as const;
const callout = (page: Page) => page.getByRole('link', { name: /Yol Tarifi Al/ });
/** The requests for stores as "latitude" or "latitude nearest". */
const requested = (shop: Shop) =>
  shop.requests({ path: '/stores/' }).map(({ query }) => {
    const params = new URLSearchParams(query);
    return `${params.get('latitude')}${params.has('nearest') ? ' nearest' : ''}`;
  });

test('with the location refused, a notice takes the place of the map', async ({ page, launch }) => {
  await launch(at(KADIKOY));
  await expect(page.getByRole('alert')).toHaveText('Konum servisine izin vermeniz gerekmektedir.');
  await expect(button(page, 'Kadıköy')).toHaveCount(0);
  await button(page, 'Geri').tap();
  await expect(page.getByRole('tablist')).toBeVisible();
});

test.describe('with the location allowed', () => {
  test.use({ permissions: ['geolocation'], geolocation: KADIKOY });

  test("a product's store shows on the map with its stock and leads to directions", async ({ page, shop, launch }) => {
    const origins = new Set<string>();
    page.on('request', (request) => origins.add(new URL(request.url()).origin));
    await launch({ link: '/cicekli-v-yaka-elbise-cam-yesili/' });
    await page.getByRole('radio', { name: 'M', exact: true }).tap();
    await expect(page.getByRole('radio', { name: 'M', exact: true, checked: true })).toBeVisible();
    await button(page, 'Hangi Mağazada Var?').tap();
    const store = page.getByRole('group', { name: 'Kadıköy' });
    const stock = await store.getByText(/^Stokta \d+/).innerText();
    await store.getByRole('link', { name: 'Haritada Görmek için Tıklayın' }).tap();

    await expect(heading(page, 'Kadıköy')).toBeVisible();
    await button(page, 'Kadıköy').tap();
    await expect(callout(page)).toContainText(/BELISA NILO Kadıköy.*Bahariye Cad. No: 12.*02161234567/);
    await expect(callout(page).getByText(stock)).toBeInViewport({ ratio: 1 });
    expect(requested(shop)).toEqual(['40.9876']);
    expect([...origins]).toEqual([new URL(shop.url).origin]);

    await page.evaluate(() => Object.assign(window, { open: (url: string) => Object.assign(window, { opened: url }) }));
    await callout(page).tap();
    expect(await page.evaluate('opened')).toMatch(/query=40\.9876,29\.0288$/);
  });

  for (const [stock, colour] of [
    [3, 'rgb(44, 163, 0)'],
    [2, 'rgb(142, 80, 43)'],
  ] as const) {
    test(`only the opened store shows its ${stock} pieces`, async ({ page, launch }) => {
      // No store lies within a kilometre of this position, so the name decides among the nearest.
      await launch(at({ latitude: 40.99, longitude: 29.05 }, { zoom: 12, stock }));
      await button(page, 'Suadiye').press('Enter');
      await expect(callout(page)).toContainText('Suadiye');
      await expect(callout(page)).not.toContainText('Stokta');
      await button(page, 'Kadıköy').press('Enter');
      await expect(callout(page).getByText(`Stokta ${stock} adet mevcut.`)).toHaveCSS('color', colour);
    });
  }

  test('the nearest stores are requested once, and only after an empty response', async ({ page, shop, launch }) => {
    await page.route('**/stores/?*', async (route) => route.fulfill({ response: await route.fetch(), json: { results: [] } }));
    await launch(at(AT_SEA));
    await expect.poll(() => requested(shop)).toEqual(['36', '36 nearest']);
    await button(page, 'Konumum').tap();
    await button(page, 'Geri').tap();
    await expect(page.getByRole('tablist')).toBeVisible();
    expect(requested(shop)).toEqual(['36', '36 nearest']);
  });

  test('a map that follows the shopper loads the stores of each position', async ({ page, context, launch }) => {
    await launch(at(AT_SEA, { watchPosition: true }));
    await expect(button(page, 'Kadıköy')).toBeInViewport();
    await context.setGeolocation({ latitude: 39.9208, longitude: 32.8541 });
    await expect(button(page, 'Kızılay')).toBeInViewport();
    await expect(button(page, 'Kadıköy')).toHaveCount(0);
  });
});
