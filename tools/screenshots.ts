// Shops a little in the built app and saves the README's pictures: `npm run screenshots`.
import { mkdir } from 'node:fs/promises';
import { chromium, type Page } from '@playwright/test';
import sharp from 'sharp';
import { type Shop, startShop } from '@/shop/server';
import { fillBasket, openBasket } from '@/tests/support/basket';
import { launchOptions, phoneOptions } from '@/tests/support/chromium';
import { watchRequests } from '@/tests/support/idle';
import { button, tile } from '@/tests/support/onScreen';
import { GOODS } from '@/tests/support/shopVisits';

const FOLDER = 'docs/screenshots';
const DRESS = 'Çiçekli V Yaka Elbise';
const FADE_MS = 600;

/** Each picture's name, and the way to it from the one before. */
const PICTURES: Record<string, (page: Page, shop: Shop) => Promise<unknown>> = {
  home: async (page, shop) => {
    await page.goto(`${shop.url}app/`);
    await page.getByRole('tablist').waitFor();
  },
  'product-list': async (page) => {
    await page.getByRole('tab', { name: 'Kategoriler' }).tap();
    await button(page, 'Elbise').tap();
    await button(page, 'Tümünü Gör: Elbise').tap();
  },
  product: (page) => tile(page, DRESS).getByText(DRESS).tap(),
  basket: openBasket,
};

const photograph = async (page: Page, shop: Shop) => {
  const idle = watchRequests(page);
  await page.addInitScript(() => localStorage.setItem('didAppLaunchBefore', 'true'));
  await fillBasket(page, shop, [{ product: GOODS.dress }, { product: GOODS.cushion }]);
  await mkdir(FOLDER, { recursive: true });

  for (const [name, open] of Object.entries(PICTURES)) {
    await open(page, shop);
    await idle();
    await page.waitForTimeout(FADE_MS);
    const file = `${FOLDER}/${name}.webp`;
    const { size } = await sharp(await page.screenshot())
      .webp({ quality: 88 })
      .toFile(file);
    console.log(`${file}: ${Math.round(size / 1024)} KB`);
  }
};

const main = async () => {
  const shop = await startShop();
  const browser = await chromium.launch(launchOptions);
  try {
    await photograph(await browser.newPage({ ...phoneOptions, deviceScaleFactor: 2 }), shop);
  } finally {
    await Promise.all([browser.close(), shop.close()]);
  }
};

void main();
