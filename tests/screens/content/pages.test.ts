/*
 * Opens the content pages directly by route and checks what they show, how they fold and where
 * their buttons lead. Most of the data comes from the shop as it stands; `serveWidget` replaces it
 * before the launch where a test needs special content. Links are told apart by destination:
 * `watchOutside` records addresses that leave the app, `webView` finds pages embedded in it, and
 * other links lead to the app's own screens. The recorder is started before the launch wherever it
 * is used.
 */
import { goBack, serveWidget, watchOutside, webView } from '@/tests/support/content';
import { button } from '@/tests/support/onScreen';
import { accounts, expect, test } from '@/tests/support/phone';

/**
 * The unknown key stands first, so the page has to get past an entry it can't show before it
 * reaches the campaigns.
 */
const CAMPAIGNS = { route: 'CustomPage', params: { customPageParams: [{ key: 'unknown' }, { key: 'campaigns' }] } } as const;

test('campaigns: the running ones show by group, with details and three kinds of link', async ({ page, shop, launch }) => {
  const outside = await watchOutside(page);
  await launch(CAMPAIGNS);
  const card = (name: string) => page.getByRole('group', { name });
  // Given a list, the check compares number and order as well as text, so a missing, extra or
  // misplaced group fails it.
  await expect(page.getByRole('heading', { name: /^(Giyim|Ev|Aksesuar|Çocuk)$/ })).toHaveText([
    'Giyim',
    'Ev',
    'Aksesuar',
    'Çocuk',
  ]);
  await expect(button(page, 'Devamını Oku')).toHaveCount(6);

  await button(card('Çantada Yeni Sezon'), 'İNCELE').tap();
  // The first kind of link leaves the app. The second opens in the embedded web view, and the
  // third goes from a dialog to a product list.
  await expect.poll(outside).toEqual([`${shop.url}magazines/`]);

  await button(card('Nevresimde İndirim'), 'İNCELE').tap();
  await expect(webView(page).getByRole('heading', { name: 'Keten Bakım Rehberi' })).toBeVisible();
  await goBack(page);

  await button(card('Elbisede %20'), 'Devamını Oku').tap();
  await button(page.getByRole('dialog'), 'ALIŞVERİŞE BAŞLA').tap();
  await expect(page.getByText('Çiçekli V Yaka Elbise').first()).toBeVisible();
  await goBack(page);
  await expect(card('Elbisede %20')).toBeVisible();
  // The dialog was open when its button was tapped, so it has to be closed on the return and not
  // lie over the campaigns again.
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('special pages: a second group first closes the open one; a sub-category brings its banner', async ({ page, launch }) => {
  await launch({ route: 'SpecialPages' });
  await button(page, 'Hediye').tap();
  await expect(button(page, 'Battaniye')).toBeVisible();

  const holiday = button(page, 'Tatil').first();
  // This tap only closes the open group: the sub-categories of both groups are absent afterwards.
  // It takes the second tap to open the holiday group.
  await holiday.tap();
  await expect(button(page, /^(Battaniye|Plaj)$/)).toHaveCount(0);
  await holiday.tap();
  await button(page, 'Plaj').tap();
  await expect(page.getByText('Deniz için her şey')).toBeVisible();

  await goBack(page);
  // Going back doesn't restore the group that was open when the sub-category was chosen.
  await expect(holiday).toHaveAttribute('aria-expanded', 'false');
});

test('a landing page folds a long description to three lines until the shopper asks for more', async ({ page, launch }) => {
  await launch({ route: 'LandingPageDetail', params: { widgetSlug: 'landing-atolye' } });
  // `boundingBox` gives null while the text isn't visible. The optional access turns that into
  // undefined, so the poll goes on instead of throwing.
  const height = async () => (await page.getByText(/^Her parça elde işlenir/).boundingBox())?.height;
  // Three lines at 20 pixels each make 60. Unfolded, the text has to exceed 100, which is more
  // than five such lines.
  await expect.poll(height).toBe(60);
  await button(page, 'DEVAMINI GÖR').tap();
  await expect.poll(height).toBeGreaterThan(100);
  await expect(button(page, 'DEVAMINI GÖR')).toHaveCount(0);
});

test('a content link names the landing page by `url`; a short description isn’t folded', async ({ page, launch }) => {
  // The slug comes in as `url` here, where the test before this one passes it as `widgetSlug`. The
  // page must accept either name.
  await launch({ route: 'LandingPageDetail', params: { url: 'landing-keten' } });
  await expect(page.getByText(/^Az suyla yetişir/)).toBeVisible();
  await expect(button(page, 'DEVAMINI GÖR')).toHaveCount(0);
  await button(page, 'Kumaş Bakımı').tap();
  await expect(webView(page).getByRole('heading', { name: 'Keten Bakım Rehberi' })).toBeVisible();
});

test('a landing page without a slug requests nothing and leads back', async ({ page, shop, launch }) => {
  await launch({ route: 'LandingPageDetail' });
  await expect(button(page, 'Geri')).toBeVisible();
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  await goBack(page);
  // A missing slug that is put into a path turns into the word "undefined", so that is the request
  // to look for. It is read after the way back, when the page has had its chance to ask.
  expect(shop.requests({ path: '/widgets/undefined' })).toEqual([]);
});

// A guest causes no profile request and is led to the registration, while a member causes exactly
// one and is led to the account details.
for (const [as, landmark, profileRequests] of [
  [undefined, 'ÜYE OL', 0],
  [accounts.full, 'Bilgilerim', 1],
] as const) {
  test(`the loyalty page’s button leads to "${landmark}"`, async ({ page, shop, launch }) => {
    await launch({ as, route: 'Loyalty' });
    await expect(page.getByText('Gold', { exact: true })).toHaveCSS('color', 'rgb(162, 132, 75)');
    await expect.poll(() => shop.requests({ path: '/users/profile/' })).toHaveLength(profileRequests);
    await button(page, 'BELISA NILO CARVELLE ÜYESİ OL').tap();
    // The landmark is a button for the guest and a heading for the member, so the role depends on
    // the account.
    await expect(page.getByRole(as ? 'heading' : 'button', { name: landmark, exact: true }).first()).toBeVisible();
  });
}

for (const route of ['Faq', 'Help'] as const) {
  test(`${route}: one section and one question are open at a time`, async ({ page, launch }) => {
    await launch({ route });
    await button(page, 'Teslimat').tap();
    await button(page, 'Siparişim ne zaman gelir?').tap();
    await expect(page.getByText('1 - 3 iş gününde.')).toBeVisible();
    await button(page, 'Kargo ücreti ne kadar?').tap();
    // The list holds exactly two entries, the section and its second question, so opening that
    // question has closed the first.
    await expect(page.getByRole('button', { expanded: true })).toHaveText([/Teslimat/, /Kargo ücreti/]);

    await button(page, 'Ödeme').tap();
    await button(page, 'Teslimat').tap();
    // Going to another section and back leaves the section alone expanded: the question that was
    // open in it is not remembered.
    await expect(page.getByRole('button', { expanded: true })).toHaveText([/Teslimat/]);
  });
}

test('the FAQ searches its questions and reaches customer service', async ({ page, launch }) => {
  const outside = await watchOutside(page);
  await launch({ route: 'Faq' });
  const search = page.getByRole('textbox', { name: 'Sıkça sorulan Sorularda Ara' });
  await search.fill('IŞIK');
  await expect(page.getByRole('button', { expanded: false })).toHaveText([/İade ve Değişim/]);
  // Plain Latin letters don't stand in for the Turkish ones: "isik" finds nothing, where "IŞIK"
  // found a section.
  await search.fill('isik');
  await expect(page.getByRole('alert')).toHaveText('Aramanıza uygun sonuç bulunamamıştır.');

  for (const name of ['Telefonla ara', 'Mesaj gönder', 'E-posta gönder']) await button(page, name).tap();
  // The addresses come in the order of the taps, so the comparison also ties each button to its
  // own address.
  expect(await outside()).toEqual(['tel:908500000000', 'whatsapp://send?phone=908500000000', 'mailto:musteri@example.com']);
});

test('HTML from the shop is rendered and runs nothing; the figures stay without numbers', async ({ page, shop, launch }) => {
  const outside = await watchOutside(page);
  // Three ways to run code from markup: a script element, an error handler and a `javascript:`
  // link. Each would set `hacked` on the topmost window, where one check finds it even if the
  // markup sat in a frame.
  const text = `<p>Hikâyemiz</p><script>top.hacked = 1</script><img src="/media/gone.png" onerror="top.hacked = 2">
    <a href="javascript:top.hacked = 3">Bağlantı</a>`;
  await serveWidget(page, 'mobile-corporate', { text: { value: text }, image_title: { value: 'Resimsiz' } });
  await launch({ route: 'Corporate' });
  await expect(page.getByText('Hikâyemiz')).toBeVisible();
  // The missing picture must have been requested and refused first. Before that its error handler
  // would have had no cause to run, and the check below would prove nothing.
  await expect.poll(() => shop.requests({ path: '/media/gone.png' })[0]?.status).toBe(404);
  await page.getByText('Bağlantı').tap();

  expect(await page.evaluate(() => 'hacked' in window)).toBe(false);
  expect(await outside()).toEqual([]);
  // The labels of the three figures stay although the served widget carries no numbers for them.
  await expect(page.getByText(/^(Mağaza|Ülke|Ödül)$/)).toHaveCount(3);
  await expect(page.getByText(/hacked|Resimsiz/)).toHaveCount(0);
});

test('agreements: one row for each title, and only the close button closes the viewer', async ({ page, shop, launch }) => {
  const file = (name: string) => ({ kwargs: { url: `${shop.url}media/documents/${name}.pdf` } });
  // The middle entry has no file address, and its row is expected to be disabled. The two entries
  // around it have different files, so the address in the viewer tells which one was used.
  await serveWidget(page, 'kvkk-pdf', { kvkk_mobile_contact: file('iletisim'), kvkk_iade: {}, kvkk_mobile_gdpr: file('gdpr') });
  await launch({ route: 'Agreements' });
  await expect(button(page, 'Teslimat Koşulları')).toBeDisabled();
  // A tap needs a single match, so a second row with this title would make it fail.
  await button(page, /^Kişisel Verilerin/).tap();

  const viewer = page.getByRole('dialog');
  await expect(viewer.locator('iframe')).toHaveAttribute('src', /iletisim\.pdf$/);
  // Escape must leave the viewer open. The tap on the next line proves it, since it needs the
  // button to be still there.
  await button(viewer, 'Kapat').press('Escape');
  await button(viewer, 'Kapat').tap();
  await expect(viewer).toHaveCount(0);
});
