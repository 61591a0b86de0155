import type { Page } from '@playwright/test';
import type { Json } from '@/framework/core/http/request';
import { button } from '@/tests/support/onScreen';
import { expect, test } from '@/tests/support/phone';

const CUSHION = '/keten-kirlent-kiremit/';

const badge = (page: Page) => button(page, 'Artırılmış gerçeklikte gör');
const arFrame = (page: Page) => page.getByRole('dialog').frameLocator('iframe').locator('iframe');
const changeProduct = (page: Page, change: (product: Json) => void) =>
  page.route(`**${CUSHION}?format=json`, async (route) => {
    const json = await (await route.fetch()).json();
    change(json.product);
    await route.fulfill({ json });
  });

for (const [place, link] of [
  ['product page', CUSHION],
  ['tile', '/ev-tekstili/kirlent/'],
]) {
  test(`the badge on a ${place} opens the product's AR page, which closes by button and by back`, async ({
    page,
    shop,
    launch,
  }) => {
    await launch({ link });
    await badge(page).tap();
    await expect(arFrame(page)).toHaveAttribute('src', `${shop.url}__demo/outside/ar/KI-2440-TERRACOTTA.html`);
    await expect(arFrame(page).contentFrame().getByRole('heading', { name: 'Keten Kırlent' })).toBeVisible();
    await button(page, 'Kapat').tap();
    await expect(page.getByRole('dialog')).toHaveCount(0);

    await badge(page).tap();
    await expect(async () => {
      await page.keyboard.press('Escape');
      await expect(page.getByRole('dialog')).toHaveCount(0, { timeout: 500 });
    }).toPass();
    await expect(badge(page)).toBeVisible();
  });
}

test("a sku can't change the frame's HTML or leave the AR host's folder", async ({ page, shop, launch }) => {
  await changeProduct(page, (product) => Object.assign(product, { sku: '../"><b>' }));
  await launch({ link: CUSHION });
  await badge(page).tap();

  await expect(arFrame(page)).toHaveAttribute('src', `${shop.url}__demo/outside/ar/..%2F%22%3E%3Cb%3E.html`);
});

test('only the text "True" shows the badge', async ({ page, launch }) => {
  await changeProduct(page, ({ attributes }) => Object.assign(attributes, { ar_available: 'true' }));
  await launch({ link: CUSHION });

  await expect(button(page, 'Sepete Ekle')).toBeVisible();
  await expect(badge(page)).toHaveCount(0);
});
