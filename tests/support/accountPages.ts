import type { Page } from '@playwright/test';
import type { Shop } from '@/shop/server';
import { button } from './onScreen';
import { expect } from './phone';

export const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });
export const radio = (page: Page, name: string) => page.getByRole('radio', { name, exact: true });
export const alerts = (page: Page) => page.getByRole('alert');
export const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });

/** The bodies of the requests that the shop has received at this path. */
export const bodies = (shop: Shop, method: string, path: string) => shop.requests({ method, path }).map(({ body }) => body);

/** Opens the account tab and follows these rows. */
export const openAccountRows = async (page: Page, ...rows: string[]) => {
  await tab(page, 'Profil').tap();
  for (const row of rows) await button(page, row).tap();
};

export const expectHomeTab = (page: Page) => expect(tab(page, 'Anasayfa')).toHaveAttribute('aria-selected', 'true');

export const signOut = async (page: Page) => {
  await openAccountRows(page, 'Çıkış Yap', 'EVET, ÇIKAR');
  await expectHomeTab(page);
};

/** Types an SMS code into the open code window. */
export const typeCode = (page: Page, code: string) => page.getByRole('dialog').getByRole('textbox').fill(code);
