import type { Locator, Page } from '@playwright/test';

type Name = string | RegExp;

export const button = (within: Page | Locator, name: Name) => within.getByRole('button', { name, exact: true });
export const heading = (within: Page | Locator, name: Name) => within.getByRole('heading', { name, exact: true });
export const tile = (page: Page, product: string) => page.getByRole('group', { name: product, exact: true }).first();
