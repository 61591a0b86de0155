/*
 * Reads barcodes from two starting points, the home page and the search, and checks what is
 * searched for and where back leads. Both go through `scan`, which types a code into the scanner's
 * text box in place of a camera. One test covers a code whose leading zero is dropped, the other a
 * code that must survive as it is.
 */
import type { Page } from '@playwright/test';
import { PRODUCTS } from '@/shop/catalogue/catalogue';
import { listTitle } from '@/tests/support/discovery';
import { button, heading, tile } from '@/tests/support/onScreen';
import { expect, test } from '@/tests/support/phone';

const scan = async (page: Page, code: string) => {
  const lens = page.getByRole('textbox', { name: 'Barkod Okut' });
  await lens.fill(code);
  await lens.press('Enter');
};

test('a barcode read from the home page finds its product, and back leads home', async ({ page, launch }) => {
  const product = PRODUCTS.find(({ barcode }) => barcode.startsWith('0'));
  // Stops with a clear reason if the catalogue no longer has such a product, since the test would
  // otherwise lose its case.
  if (!product) throw new Error('The shop has no barcode that begins with 0');
  await launch();
  await button(page, 'Barkod Okut').tap();
  await expect(heading(page, 'Arama')).toBeVisible();
  await scan(page, product.barcode);

  // One leading zero is left out of the search: a code "0123" would be searched as "123" and still
  // has to find its product.
  await expect(listTitle(page, `Arama: ${product.barcode.slice(1)}`)).toBeVisible();
  await expect(tile(page, product.name.tr)).toBeVisible();
  await button(page, 'Geri').tap();
  await expect(page.getByRole('tab', { name: 'Anasayfa', selected: true })).toBeVisible();

  await page.getByRole('tab', { name: 'Kategoriler' }).tap();
  await expect(button(page, 'Elbise')).toBeVisible();
  // The scanner button belongs to the home tab and the search; the category tab doesn't offer it.
  await expect(button(page, 'Barkod Okut')).toHaveCount(0);
});

test('a code read from the search is searched whole, and back leads to the search', async ({ page, shop, launch }) => {
  await launch();
  await button(page, 'Ürün veya özellik arayın').tap();
  await expect(page.getByRole('searchbox')).toBeFocused();
  await button(page, 'Barkod Okut').tap();
  await expect(heading(page, 'Barkod ile Ürün Ara')).toBeVisible();
  // The space, "&" and "#" have a meaning in an address. Unescaped, the search text would end at
  // the "&" and the shop would receive just "A".
  await scan(page, 'A&B #1');

  await expect(listTitle(page, 'Arama: A&B #1')).toBeVisible();
  // Parsing the query undoes the escaping, so the comparison is with the text that the shop reads.
  const searched = () => shop.requests({ path: '/list/' }).map(({ query }) => new URLSearchParams(query).get('search_text'));
  await expect.poll(searched).toContain('A&B #1');
  await button(page, 'Geri').tap();
  await expect(page.getByRole('searchbox')).toBeVisible();
});
