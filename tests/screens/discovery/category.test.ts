/*
 * Walks the category tree from a main category over its rows to product lists, and checks what the
 * tree remembers when the shopper returns. The helpers read its state from accessibility
 * attributes: a pressed button is the chosen main category, an expanded one the open row. Their
 * name checks accept a single match, so they also prove that no second one is pressed or open. The
 * last tests delay, repeat or fail the menu request that the tree is built from.
 */
import type { Page } from '@playwright/test';
import { expectProductPage, listTitle } from '@/tests/support/discovery';
import { button, heading, tile } from '@/tests/support/onScreen';
import { expect, runAction, test } from '@/tests/support/phone';

const tab = (page: Page) => page.getByRole('tab', { name: 'Kategoriler' });
const expanded = (page: Page) => page.getByRole('button', { expanded: true });
const selected = (page: Page) => page.getByRole('button', { pressed: true });

test('three levels lead to a product, and the tree waits as it was', async ({ page, shop, launch }) => {
  await launch();
  await tab(page).tap();
  await button(page, 'Elbise').tap();
  await button(page, 'Keten Elbise').tap();
  await expect(listTitle(page, 'Keten Elbise')).toBeVisible();
  // The list opens inside the category tab, which stays selected, so back can return to the tree.
  await expect(tab(page)).toHaveAttribute('aria-selected', 'true');

  await tile(page, 'Keten Kolsuz Midi Elbise').tap();
  await expectProductPage(page, 'Keten Kolsuz Midi Elbise');
  // Opening the list and a product from it has asked for the list once.
  expect(shop.requests({ path: '/kadin/elbise/' })).toHaveLength(1);

  await button(page, 'Geri').tap();
  await expect(listTitle(page, 'Keten Elbise')).toBeVisible();
  await button(page, 'Geri').tap();
  // Two steps back, from product to list and from list to tree, find the row still open.
  await expect(expanded(page)).toHaveAccessibleName('Elbise');
});

test('one row is open at a time, and stays so while another main category is looked at', async ({ page, launch }) => {
  await launch();
  await tab(page).tap();
  await expect(selected(page)).toHaveAccessibleName('Kadın');
  await button(page, 'Elbise').tap();
  await button(page, 'Triko').tap();
  await expect(expanded(page)).toHaveAccessibleName('Triko');
  // Opening the second row has closed the first, so the entries under it are gone from the page.
  await expect(button(page, 'Midi Elbise')).toHaveCount(0);

  await button(page, 'Ev Tekstili').tap();
  await expect(button(page, 'Kırlent')).toBeVisible();
  await button(page, 'Kadın').tap();
  // The open row is still there after a look at another main category: choosing that one didn't
  // reset it.
  await expect(expanded(page)).toHaveAccessibleName('Triko');
  // A tap on the open row closes it, which is the one way here to have none open.
  await button(page, 'Triko').tap();
  await expect(expanded(page)).toHaveCount(0);
});

// The last column counts the rows open after the way back. Gömlek leaves 0: it leads straight to a
// list, yet the tap closes Elbise. The other three leave Elbise open.
for (const [press, title, path, stillOpen] of [
  ['Çanta', 'Çanta', '/canta/', 1],
  ['Gömlek', 'Gömlek', '/kadin/gomlek/', 0],
  ['Tümünü Gör: Elbise', 'Elbise', '/kadin/elbise/', 1],
  ['Tümünü Gör: Kadın', 'Kadın', '/kadin/', 1],
] as const) {
  test(`"${press}" opens the list ${path} and selects nothing else`, async ({ page, shop, launch }) => {
    await launch();
    await tab(page).tap();
    await button(page, 'Elbise').tap();
    await button(page, press).tap();
    await expect(listTitle(page, title)).toBeVisible();
    // Filtering by path also lets longer paths through, so "/kadin/" would accept
    // "/kadin/elbise/". Comparing the paths themselves rules that out and shows that one request
    // was made.
    await expect.poll(() => shop.requests({ path }).map((request) => request.path)).toEqual([path]);

    await button(page, 'Geri').tap();
    await expect(selected(page)).toHaveAccessibleName('Kadın');
    await expect(expanded(page)).toHaveCount(stillOpen);
  });
}

test('a refresh of the menu hides the tree and brings it back with the same choice', async ({ page, shop, launch }) => {
  await launch();
  await tab(page).tap();
  await button(page, 'Erkek').tap();

  const release = shop.hold({ path: '/menus/' });
  // Not awaited yet, since the action can't finish while its request is held. Awaiting it here
  // would keep `release` from being reached.
  const refreshed = runAction(page, 'menu.fetchMenu');
  await expect(button(page, 'Erkek')).toHaveCount(0);
  release();
  await refreshed;
  await expect(selected(page)).toHaveAccessibleName('Erkek');
});

test('a tab that is opened while the menu is on its way waits for it', async ({ page, shop, launch }) => {
  const release = shop.hold({ path: '/menus/' });
  await launch();
  await tab(page).tap();
  await expect(tab(page)).toHaveAttribute('aria-selected', 'true');
  release();
  await expect(selected(page)).toBeVisible();
  // Opening the tab joins the request that the launch has made and doesn't start a second one.
  expect(shop.requests({ path: '/menus/' })).toHaveLength(1);
});

test('without a menu there is no see-all row, and the search still opens', async ({ page, shop, launch }) => {
  // The connection is dropped up to 99 times, so that repeated attempts by the app don't get a
  // menu after all.
  shop.fail({ path: '/menus/', drop: true, times: 99 });
  await launch();
  await tab(page).tap();
  await expect(tab(page)).toHaveAttribute('aria-selected', 'true');
  await expect(button(page, /^Tümünü Gör/)).toHaveCount(0);

  await button(page, 'Ürün veya özellik arayın').tap();
  await expect(heading(page, 'Arama')).toBeVisible();
});
