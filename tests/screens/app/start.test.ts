import { accounts, expect, test } from '@/tests/support/phone';

test('the very first start shows two steps of introduction, later ones go straight to the tabs', async ({ page, launch }) => {
  await launch({ first: true });
  for (const title of ['Önemli Bildirimlerden Haberdar Olun!', 'Konumunuzu Tanımlayarak Bilgi Alın!']) {
    await expect(page.getByRole('heading', { name: title })).toBeVisible();
    await page.getByRole('button', { name: 'DEVAM ET' }).tap();
  }
  await expect(page.getByRole('tablist').getByRole('tab')).toHaveText([/Anasayfa/, /Kategoriler/, /Favoriler/, /Menü/, /Profil/]);

  await page.reload();
  await expect(page.getByRole('tab', { name: 'Anasayfa', selected: true })).toBeVisible();
});

test("the introduction's button is in reach on the shortest phones", async ({ page, launch }) => {
  await page.setViewportSize({ width: 320, height: 430 });
  await launch({ first: true, language: 'en' });
  for (const title of [/^Be Informed/, /^Get Information/]) {
    await expect(page.getByRole('heading', { name: title })).toBeInViewport({ ratio: 1 });
    const goOn = page.getByRole('button', { name: 'Continue' });
    await expect(goOn).toBeInViewport({ ratio: 1 });
    await goOn.tap();
  }
});

test('token and language come first, and nothing is requested twice', async ({ page, shop, launch }) => {
  await launch({ first: true });
  await expect(page.getByRole('button', { name: 'DEVAM ET' })).toBeVisible();

  const asked = shop.requests().flatMap(({ path }) => (path === '/' || path.startsWith('/media/') ? [] : path));
  expect(asked.slice(0, 2)).toEqual(['/csrf_token/', '/setlang/']);
  expect(asked).toEqual([...new Set(asked)]);
  expect(asked).toEqual(
    expect.arrayContaining(['/baskets/basket/', '/current_user/', '/menus/generate/', '/widgets/mobile-widgets-0/']),
  );
});

test("a shopper's own choice of language holds against their country, and the shop is told", async ({ page, shop, launch }) => {
  await page.addInitScript(() => localStorage.setItem('language', '{"key":"en"}'));
  await launch();
  await expect(page.getByRole('tab', { name: 'CategoriesTab' })).toBeVisible();
  expect(shop.requests({ path: '/setlang/' })).toMatchObject([{ body: { language: 'en-us', next: '/' }, status: 302 }]);
});

test('the tabs are reached with every request failing', async ({ shop, launch }) => {
  shop.fail({ times: 1000, status: 503, body: 'Bakımdayız' });
  await launch();
});

test('the tabs are reached with every font missing', async ({ page, launch }) => {
  await page.route('**/*.ttf', (route) => route.abort());
  await launch();
});

for (const rubbish of ['{', 'null', '{"key":"xx"}', '[1]']) {
  test(`the tabs are reached, in Turkish, with ${rubbish} in the device store`, async ({ page, launch }) => {
    await page.addInitScript((value) => {
      for (const key of ['language', 'currency', 'cookie', 'initiaTabName', 'ignoreFailedUpdates'])
        localStorage.setItem(key, value);
    }, rubbish);
    await launch();
    await expect(page.getByRole('tab', { name: 'Anasayfa' })).toBeVisible();
  });
}

test('the introduction is reached with a device store that refuses everything', async ({ page, launch }) => {
  await page.addInitScript(() => {
    Storage.prototype.getItem = Storage.prototype.setItem = () => {
      throw new Error('locked');
    };
  });
  await launch({ first: true });
  await expect(page.getByRole('button', { name: 'DEVAM ET' })).toBeVisible();
});

test('a guest who presses a personal tab is asked to sign in, and stays on their tab', async ({ page, launch }) => {
  await launch();
  await page.getByRole('tab', { name: 'Favoriler' }).tap();
  await expect(page.getByRole('tab', { name: 'Anasayfa' })).toBeHidden();

  await page.getByRole('button', { name: /Geri|Kapat/ }).tap();
  await expect(page.getByRole('tab', { name: 'Anasayfa', selected: true })).toBeVisible();
});

test('a shopper who is still signed in gets their personal tabs', async ({ page, launch }) => {
  await launch({ as: accounts.full });
  await page.getByRole('tab', { name: 'Profil' }).tap();
  await expect(page.getByRole('heading', { name: 'Hesabım' })).toBeVisible();
});
