import type { Page } from '@playwright/test';
import type { Json } from '@/framework/core/http/request';
import type { Shop } from '@/shop/server';
import { expect, followLink } from './phone';

/** The link that opens the app on its basket: `launch({ link: BASKET_LINK })`. */
export const BASKET_LINK = '/baskets/basket/';

export interface Line {
  /** The product's key; `GOODS` has handy ones. */
  product: number;
  quantity?: number;
  giftNote?: string;
}

const address = (shop: Shop) => new URL(BASKET_LINK, shop.url).href;

/** Fills this browser's basket behind the app's back. Signing in afterwards takes the lines along. */
export const fillBasket = async ({ request }: Page, shop: Shop, lines: Line[]) => {
  const { csrf_token } = await (await request.get(`${shop.url}csrf_token/`)).json();
  const headers = { 'x-csrftoken': csrf_token };
  for (const { product, quantity = 1, giftNote } of lines) {
    await expect(await request.post(address(shop), { headers, data: { product, quantity } })).toBeOK();
    if (!giftNote) continue;
    const data = { product, quantity, attributes: { gift_note: giftNote } };
    await expect(await request.put(address(shop), { headers, data })).toBeOK();
  }
  shop.clearRequests();
};

/** This browser's basket as the shop holds it. */
export const basketInShop = async ({ request }: Page, shop: Shop): Promise<Json> =>
  (await (await request.get(address(shop), { params: { format: 'json' } })).json()).basket;

/** Opens the basket of the running app, from whichever screen. The app hears links only a moment after its start. */
export const openBasket = (page: Page, shop: Shop) =>
  expect(async () => {
    await followLink(page, shop, BASKET_LINK);
    await expect(page.getByRole('button', { name: /^(Sepeti temizle|Clear Basket)$/ })).toBeVisible({ timeout: 1000 });
  }).toPass();

/** Presses the button that leads from the basket to sign-in or checkout. */
export const confirmBasket = (page: Page) => page.getByRole('button', { name: /^(SEPETİ ONAYLA|Confirm Basket)$/ }).tap();
