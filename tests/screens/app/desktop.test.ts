import type { Page } from '@playwright/test';
import { button, tile } from '@/tests/support/onScreen';
import { expect, test } from '@/tests/support/phone';

test.use({ hasTouch: false });

const DRESS = 'Çiçekli V Yaka Elbise';
const DRESS_PAGE = '/cicekli-v-yaka-elbise-cam-yesili/';

const dragMouse = async ({ mouse }: Page, from: [number, number], to: [number, number]) => {
  await mouse.move(...from);
  await mouse.down();
  await mouse.move(...to, { steps: 8 });
  await mouse.up();
};

test('a mouse drag scrolls a list and opens nothing; a click still opens', async ({ page, launch }) => {
  await launch({ link: '/kadin/elbise/' });
  await expect(tile(page, DRESS)).toBeVisible();
  await dragMouse(page, [100, 380], [100, 220]);
  await expect.poll(() => page.getByTestId('productGrid').evaluate(({ scrollTop }) => scrollTop)).toBeGreaterThanOrEqual(160);
  await expect(button(page, 'Filtrele')).toBeVisible();

  await tile(page, DRESS).getByText(DRESS).click();
  await expect(page.getByRole('radio', { name: 'M', exact: true })).toBeAttached();
});

test('a mouse drag turns the gallery by one picture, without zooming', async ({ page, launch }) => {
  await launch({ link: DRESS_PAGE });
  const second = page.getByRole('button', { name: new RegExp(`^${DRESS} 2/`) });
  await expect(second).toBeAttached();
  await dragMouse(page, [300, 300], [200, 300]);
  await expect.poll(async () => (await second.boundingBox())?.x).toBe(0);
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

for (const [name, goBack] of Object.entries({
  'the back button': (page: Page) => page.evaluate(() => history.back()),
  Escape: (page: Page) => page.keyboard.press('Escape'),
})) {
  test(`${name} closes a panel first, and then the screen`, async ({ page, launch }) => {
    await launch({ link: '/kadin/elbise/' });
    await button(page, 'Filtrele').click();
    await expect(page.getByRole('dialog')).toBeVisible();

    await goBack(page);
    await expect(page.locator('[aria-modal]')).toHaveCount(0);
    await expect(button(page, 'Filtrele')).toBeVisible();
    await goBack(page);
    await expect(button(page, 'Filtrele')).toHaveCount(0);
    await expect(page.getByRole('tab', { name: 'Anasayfa' })).toBeVisible();
  });
}

test('on the home page the back button leaves the app', async ({ page, launch }) => {
  await launch();
  await page.getByRole('tab', { name: 'Anasayfa' }).click();
  await page.evaluate(() => history.back());
  await expect(page).toHaveURL('about:blank');
});

test("the keyboard's focus goes along to a new screen, and comes back to the button that opened it", async ({ page, launch }) => {
  await launch();
  await expect(page.locator('html')).toHaveAttribute('lang', 'tr');
  const opener = button(page, 'Sepet');
  await opener.press('Enter');
  await expect(page.locator(':focus')).toContainText('ALIŞVERİŞE BAŞLA');
  await page.keyboard.press('Escape');
  await expect(opener).toBeFocused();
});

test.describe('on a low laptop screen, in an English browser', () => {
  test.use({ viewport: { width: 1200, height: 650 }, locale: 'en-GB' });

  test('the phone keeps its proportions and speaks English', async ({ page, shop }) => {
    await page.goto(`${shop.url}phone`);
    await expect(page.frameLocator('iframe').locator('html')).toHaveAttribute('lang', 'en');
    for (const _step of [1, 2]) await page.frameLocator('iframe').getByRole('button', { name: 'CONTINUE' }).click();
    await expect(page.frameLocator('iframe').getByRole('tablist')).toBeVisible();
    expect(await page.frames()[1]?.evaluate(() => [innerWidth, innerHeight])).toEqual([390, 844]);
    await expect(page.locator('iframe')).toBeInViewport({ ratio: 0.99 });
  });
});
