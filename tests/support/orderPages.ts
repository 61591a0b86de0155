import type { Page } from '@playwright/test';
import { staticTextMaps } from '@/config/staticTextMaps';
import type { Json } from '@/framework/core/http/request';
import type { Shop } from '@/shop/server';
import { button } from './onScreen';

export const STORE_ERROR = staticTextMaps.product.STORE_ERROR.tr;

export const cards = (page: Page) => page.getByRole('group', { name: /^Sipariş No / });

/** Opens the detail of the order on this card of the list. */
export const openCard = (page: Page, index: number) => button(cards(page).nth(index), /Sipariş No/).tap();

/** The next request at this path gets this body. */
export const respondWith = (shop: Shop, path: string, body: Json) => shop.fail({ method: 'GET', path, status: 200, body });
