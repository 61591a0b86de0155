import { expect, type Page } from '@playwright/test';
import { heading } from './onScreen';

/** A list's title, with or without the number of its products behind it. */
export const listTitle = (page: Page, title: string) =>
  page.getByRole('heading', { name: new RegExp(`^${title.replace(/[^\p{L} ]/gu, '.')}( \\(\\d+\\))?$`) });

/** The product page stands, and it is this product's. */
export const expectProductPage = async (page: Page, name: string) => {
  await expect(heading(page, name).first()).toBeVisible();
  await expect(page.getByRole('button', { name: /SEPETE EKLE/i })).toBeVisible();
};
