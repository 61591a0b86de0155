import type { Locator, Page } from '@playwright/test';
import { staticTextMaps } from '@/config/staticTextMaps';

/** What a screen says when a request has failed and the shop hasn't said why. */
export const STORE_ERROR = staticTextMaps.product.STORE_ERROR.tr;

type Name = string | RegExp;

export const button = (within: Page | Locator, name: Name) => within.getByRole('button', { name, exact: true });
export const heading = (within: Page | Locator, name: Name) => within.getByRole('heading', { name, exact: true });
export const tile = (page: Page, product: string) => page.getByRole('group', { name: product, exact: true }).first();
export const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });
export const radio = (page: Page, name: string) => page.getByRole('radio', { name, exact: true });
export const alerts = (page: Page) => page.getByRole('alert');
export const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
