import type { Page } from '@playwright/test';
import { button } from './onScreen';

export const cards = (page: Page) => page.getByRole('group', { name: /^Sipariş No / });

/** Opens the detail of the order on this card of the list. */
export const openCard = (page: Page, index: number) => button(cards(page).nth(index), /Sipariş No/).tap();
