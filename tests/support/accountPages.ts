import type { Page } from '@playwright/test';
import { button, tab } from './onScreen';
import { expect } from './phone';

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
