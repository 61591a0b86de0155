/*
 * Opens the rows of the menu tab and its sub-menus and checks that each reaches its page and leads
 * back. The table pairs a row with the path its page requests and a landmark found on that page,
 * and one test is generated per sub-menu. In that test a row is visited three times: with the
 * answer held back, with the server failing, and normally. Separate tests cover the rows that
 * select a tab or depend on the sign-in, and the language switch.
 */
import type { Page } from '@playwright/test';
import { goBack, webView } from '@/tests/support/content';
import { button } from '@/tests/support/onScreen';
import { accounts, expect, test } from '@/tests/support/phone';

const openMenu = (page: Page) => page.getByRole('tab', { name: 'Menü' }).tap();
const webPage = (title: string) => (page: Page) => webView(page).getByRole('heading', { name: title, exact: true });
/**
 * Several buttons can share a name, and a visibility check fails on more than one match, so the
 * first one stands for them.
 */
const shows = (name: string | RegExp) => (page: Page) => button(page, name).first();

/** The sub-menu that holds a row, the row, the path that its page requests, and what only that page shows. */
const ROWS = [
  ['', 'KAMPANYALAR', '/widgets/mobile-campaigns-page', shows('Devamını Oku')],
  ['', 'ÖZEL SAYFALAR', '/widgets/mobile-special-pages', shows('Kışa Hazırlık')],
  ['', 'BELISA NILO CARVELLE', '/widgets/qel-loyalty-content', shows('BELISA NILO CARVELLE ÜYESİ OL')],
  ['', 'BLOG', '/qel-blog', webPage('Blog')],
  ['BELISA NILO', 'Hakkımızda', '/hakkimizda', webPage('Hakkımızda')],
  ['BELISA NILO', 'Vizyon & Misyon', '/hakkimizda', webPage('Misyon ve Vizyon')],
  ['BELISA NILO', 'İcra Kurulumuz', '/hakkimizda', webPage('İcra Kurulu')],
  ['BELISA NILO', 'Ödüllerimiz', '/hakkimizda', webPage('Ödüllerimiz')],
  ['BELISA NILO', 'İnsan Kaynakları', '/insan-kaynaklari', webPage('İnsan Kaynakları')],
  ['BELISA NILO', 'Bilgi Toplumu Hizmetleri', '/bilgi-toplumu-hizmetleri', webPage('Bilgi Toplumu Hizmetleri')],
  ['BELISA NILO', 'Kurumsal Satış', '/kurumsal-satis', webPage('Kurumsal Satış')],
  ['MAĞAZALARIMIZ', 'Mağazalarımız', '/address/', (page: Page) => page.getByRole('heading', { name: 'Mağazalar', exact: true })],
  ['MAĞAZALARIMIZ', 'Franchise', '/franchising', webPage('Franchising')],
  ['DESTEK', 'Sıkça Sorulan Sorular', '/widgets/faq', shows('Teslimat')],
  ['DESTEK', 'Sözleşmeler', '/widgets/kvkk-pdf', shows('Üyelik Sözleşmesi')],
  ['DESTEK', 'İletişim', '/iletisim', webPage('İletişim')],
] as const;

// The set drops repeated holders, so the sixteen rows give four tests, and rows of one sub-menu
// share a launch.
for (const subMenu of new Set(ROWS.map(([holder]) => holder))) {
  test(`every row of ${subMenu || 'the menu tab'} opens its page and leads back, also when slow or failing`, async ({
    page,
    shop,
    launch,
  }) => {
    // Triples the time limit, since a row is visited three times: the seven rows of the largest
    // sub-menu make 21 visits in one test.
    test.slow();
    await launch();
    await openMenu(page);
    if (subMenu) await button(page, subMenu).tap();

    for (const [, row, path, landmark] of ROWS.filter(([holder]) => holder === subMenu)) {
      // Requests are cleared before the tap because four rows share the path `/hakkimizda`.
      // Without this, a request from an earlier visit would satisfy the check of a later one.
      const visit = async (until: () => Promise<unknown>) => {
        shop.clearRequests();
        await button(page, row).tap();
        await until();
        await goBack(page);
      };
      // A status of null stands for a request that has arrived but is still held. The row is
      // passed as the message, so a failure inside the loop names it.
      const answered = (status: number | null) => () =>
        expect.poll(() => shop.requests({ path }).map((request) => request.status), row).toContain(status);

      // The hold must be set before the tap. The visit goes back while the answer is still
      // pending, and the release afterwards lets it arrive when its page has been left.
      const release = shop.hold({ path });
      await visit(answered(null));
      release();

      // Nine failures leave room for repeated requests within one visit. Calling `mend` ends
      // whatever is left of them, so that the last visit gets a real answer.
      const mend = shop.fail({ path, status: 500, times: 9 });
      await visit(async () => {
        await answered(500)();
        // A failed page must stop waiting, so the spinner has to go before the visit leads back.
        await expect(page.getByRole('progressbar')).toHaveCount(0);
      });
      mend();

      // The same row is opened again after the slow and the failed visit, which shows that neither
      // left a lasting mark on it.
      await visit(() => expect(landmark(page), row).toBeVisible());
    }
  });
}

test('the categories row selects its tab, and the membership row asks a guest to sign in', async ({ page, launch }) => {
  await launch();
  await openMenu(page);
  await button(page, 'KATEGORİLER').tap();
  await expect(page.getByRole('tab', { name: 'Kategoriler', selected: true })).toBeVisible();

  await openMenu(page);
  await button(page, 'ÜYELİK VE SİPARİŞ').tap();
  await expect(button(page, 'GİRİŞ YAP')).toBeVisible();
});

test('the membership row opens the account above the tabs', async ({ page, launch }) => {
  await launch({ as: accounts.full });
  await openMenu(page);
  await button(page, 'ÜYELİK VE SİPARİŞ').tap();
  await expect(button(page, 'Siparişlerim')).toBeVisible();
  // The account page covers the tab bar, unlike the categories row, which stays within the tabs.
  await expect(page.getByRole('tablist')).toBeHidden();
});

test('the language changes from the menu and stays after a reload', async ({ page, launch }) => {
  await launch();
  await openMenu(page);
  await expect(page.getByRole('radio', { name: 'TR' })).toBeChecked();
  await page.getByRole('radio', { name: 'EN' }).tap();
  await expect(page.getByRole('tab', { name: 'Favorites' })).toBeVisible();

  // The reload discards what the page holds in memory, so English labels afterwards mean that the
  // choice was stored. The tab is now looked up by its English name.
  await page.reload();
  await page.getByRole('tab', { name: 'Menu' }).tap();
  await expect(page.getByRole('radio', { name: 'EN' })).toBeChecked();
  await button(page, 'SUPPORT').tap();
  await expect(button(page, 'Agreements')).toBeVisible();
});
