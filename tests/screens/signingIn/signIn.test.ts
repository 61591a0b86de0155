/*
 * Drives the sign-in page in a browser with Playwright: refused entries, double presses, lost
 * connections, the forgotten password, and the page the shopper ends up on. Tests open the app
 * with `launch`, often through the orders link, which puts the sign-in page in front of a guest.
 * They act by visible role and name, then compare the screen with the shop's request log. Where an
 * answer has to be delayed or broken, `shop.hold` or `shop.fail` must come before the press it is
 * meant for.
 */
import type { Page } from '@playwright/test';
import { BASKET_LINK, fillBasket, openBasket } from '@/tests/support/basket';
import { button, heading, STORE_ERROR } from '@/tests/support/onScreen';
import { accounts, expect, followLink, test } from '@/tests/support/phone';
import { GOODS } from '@/tests/support/shopVisits';
import { confirmBasketAsGuest, pressTwice, signIn, signInPage } from '@/tests/support/signIn';

/**
 * The same method and path pick requests out of the log and also choose which ones are held back
 * or made to fail.
 */
const LOGIN = { method: 'POST', path: '/users/login/' };
const RENEWAL = { method: 'POST', path: '/users/password/reset/' };
const ORDERS_LINK = '/users/orders/';

/**
 * Matches the home tab only while it is selected, so finding it visible means that home is the
 * current page. The profile tab below is matched in either state, because it gets tapped before it
 * is selected.
 */
const homeTab = (page: Page) => page.getByRole('tab', { name: 'Anasayfa', selected: true });
const profileTab = (page: Page) => page.getByRole('tab', { name: 'Profil' });

// The two texts in `own` must stand in the order in which the page shows them: given a list,
// `toHaveText` compares count and order as well as wording.
for (const { language, own, refused } of [
  {
    language: 'tr',
    own: ['Geçerli bir email adresi girmelisiniz', 'En az 4 karakter olmalı'],
    refused: 'E-posta adresi veya şifre hatalı.',
  },
  {
    language: 'en',
    own: ['You must enter a valid email address', 'Must be at least 4 characters'],
    refused: 'The e-mail address or the password is wrong.',
  },
] as const) {
  test(`a slip is named before anything is sent, a wrong password after (${language})`, async ({ page, shop, launch }) => {
    await launch({ link: ORDERS_LINK, language });
    // 'ayse' is no e-mail address and 'abc' is one character short of four, so a single press has
    // to raise both messages.
    await signIn(page, 'ayse', 'abc');
    await expect(page.getByRole('alert')).toHaveText(own);
    expect(shop.requests(LOGIN)).toEqual([]);

    // This pair passes the form's own checks, so the refusal has to come from the shop. The
    // one-entry list below also proves that the two earlier alerts are gone.
    await signIn(page, accounts.full, 'not-hers');
    await expect(page.getByRole('alert')).toHaveText([refused]);
    await expect(signInPage(page).email).toHaveValue(accounts.full);
    await expect(signInPage(page).password).toHaveValue('not-hers');
  });
}

test('signing in by the keyboard alone leads back to where the shopper came from', async ({ page, shop, launch }) => {
  await launch();
  await profileTab(page).tap();
  await signInPage(page).email.focus();
  // Each `\n` is a press of Enter. The first has to move the focus on to the password field, or
  // the password would be typed into the address; the second sends the form.
  await page.keyboard.type(`${accounts.full}\n${accounts.password}\n`);

  await expect(homeTab(page)).toBeVisible();
  expect(shop.requests(LOGIN)).toMatchObject([{ body: { username: accounts.full }, status: 200 }]);
  // As a guest, the same tap led to the sign-in page. Now the tab itself becomes selected.
  await profileTab(page).tap();
  await expect(profileTab(page)).toHaveAttribute('aria-selected', 'true');
});

test('two presses sign in once, and the shopper can leave while the shop takes its time', async ({ page, shop, launch }) => {
  await launch({ link: ORDERS_LINK });
  const { email, password, submit } = signInPage(page);
  await email.fill(accounts.full);
  await password.fill(accounts.password);
  // Keeps the shop's answer back until `release` is called, which leaves time to see the progress
  // bar and to walk away with the sign-in still under way.
  const release = shop.hold(LOGIN);
  await pressTwice(submit);
  await expect(page.getByRole('progressbar')).toBeVisible();
  await expect(submit).toBeHidden();

  await button(page, 'Kapat').tap();
  await followLink(page, shop, BASKET_LINK);
  release();
  // Waiting for two answered requests lets the late sign-in run its course. Checked right after
  // the release, the basket heading would be there even if the sign-in were about to pull the
  // shopper elsewhere.
  await expect.poll(() => shop.requests({ path: '/current_user/' })).toMatchObject([{ status: 200 }, { status: 200 }]);
  await expect(heading(page, /^Sepet/)).toBeVisible();
  expect(shop.requests(LOGIN)).toHaveLength(1);
});

test('a link that needs an account goes on to its page, in place of the sign-in', async ({ page, launch }) => {
  await launch({ link: ORDERS_LINK });
  await signIn(page);
  await expect(heading(page, 'Siparişlerim')).toBeVisible();

  // One step back from the orders reaches home, which shows that the sign-in page was replaced and
  // not left underneath.
  await button(page, 'Geri').tap();
  await expect(homeTab(page)).toBeVisible();
});

test('of two sign-in pages on one stack, each leaves its own place', async ({ page, shop, launch }) => {
  await fillBasket(page, shop, [{ product: GOODS.cushion }]);
  await launch({ link: BASKET_LINK });
  await button(page, 'Kapat').tap();
  await profileTab(page).tap();
  // Now there are two sign-in pages: one from the profile tab, and one above the basket, brought
  // up by confirming as a guest. Signing in on the upper one must clear the lower one too, so the
  // way back is checkout, basket, home.
  await confirmBasketAsGuest(page, () => openBasket(page, shop));
  await signIn(page);
  await expect(heading(page, 'GÜVENLİ SİPARİŞ')).toBeVisible();

  await button(page, 'Geri').tap();
  await expect(heading(page, /^Sepet/)).toBeVisible();
  await button(page, 'Kapat').tap();
  await expect(homeTab(page)).toBeVisible();
});

test('two presses on the cross close the sign-in page and nothing under it', async ({ page, shop, launch }) => {
  await launch({ link: BASKET_LINK });
  await expect(heading(page, /^Sepet/)).toBeVisible();
  await followLink(page, shop, ORDERS_LINK);
  await expect(signInPage(page).submit).toBeVisible();

  // The basket underneath has a 'Kapat' button as well, so a second press that came through late
  // could close it too.
  await pressTwice(button(page, 'Kapat'));
  await expect(heading(page, /^Sepet/)).toBeVisible();
});

test('the password can be looked at, and what was typed outlasts a look at the registration', async ({ page, launch }) => {
  await launch({ link: ORDERS_LINK });
  const { password } = signInPage(page);
  await password.fill('secret');
  await expect(password).toHaveAttribute('type', 'password');
  await button(page, 'Şifreyi göster').tap();
  await expect(password).not.toHaveAttribute('type', 'password');

  await button(page, 'ÜYE OL').tap();
  await expect(heading(page, 'ÜYE OL')).toBeVisible();
  await button(page, 'Kapat').tap();
  await expect(password).toHaveValue('secret');
});

// Each key becomes part of a test title. `times: 99` keeps the connection cut through repeated
// attempts, until `mend` is called.
for (const [trouble, failure] of Object.entries({
  'the connection is cut': { ...LOGIN, drop: true, times: 99 },
  'the shop is broken': { ...LOGIN, status: 500 },
  'the connection is cut before the shop has said who it is': { path: '/current_user/', drop: true, times: 99 },
})) {
  test(`the shopper is told when ${trouble}, and gets in at the next try`, async ({ page, shop, launch }) => {
    await launch({ link: ORDERS_LINK });
    // The failure is set up only once the page is there, so that it strikes what the sign-in sends
    // and not the start of the app.
    await expect(signInPage(page).submit).toBeVisible();
    const mend = shop.fail(failure);
    await signIn(page);
    await expect(page.getByRole('alert')).toHaveText([STORE_ERROR]);

    mend();
    // Nothing is typed again, so this succeeds only if the form kept both entries through the
    // failure.
    await signInPage(page).submit.tap();
    await expect(heading(page, 'Siparişlerim')).toBeVisible();
  });
}

test.describe('a forgotten password', () => {
  // The patterns hold the Turkish and the English wording, so both language runs share these
  // helpers.
  const open = (page: Page) => button(page, /^(Şifremi Unuttum|Forgot Password)$/).tap();
  const field = (page: Page) => page.getByRole('textbox', { name: /^(E-Posta Adresiniz|Your Email Address)$/ });
  const send = (page: Page) => button(page, /^(ŞİFRE YENİLEME LİNKİ GÖNDER|Send Password Refresh Link)$/);

  for (const { language, sent, back } of [
    { language: 'tr', sent: 'Şifre yenileme e-postanız gönderildi', back: 'Geri' },
    { language: 'en', sent: 'Your Password Refresh Link Sended', back: 'BACK' },
  ] as const) {
    test(`is asked for once, and the next visit starts anew (${language})`, async ({ page, shop, launch }) => {
      await launch({ link: ORDERS_LINK, language });
      await open(page);
      await field(page).fill(accounts.full);
      await pressTwice(send(page));
      await expect(page.getByRole('alert')).toContainText(sent);
      // The list has to match in length too, so the second press must not have sent another
      // request.
      expect(shop.requests(RENEWAL)).toMatchObject([{ body: { email: accounts.full } }]);

      await button(page, back).tap();
      await open(page);
      await expect(field(page)).toHaveValue('');
      await expect(page.getByRole('alert')).toHaveCount(0);
    });
  }

  test('keeps the address through every kind of failure, and ends on the home page', async ({ page, shop, launch }) => {
    await launch({ link: ORDERS_LINK });
    await open(page);
    await field(page).fill('ayse');
    await send(page).tap();
    await expect(page.getByRole('alert')).toHaveText(['Geçerli bir email adresi girmelisiniz']);
    expect(shop.requests(RENEWAL)).toEqual([]);

    await field(page).fill(accounts.full);
    // One message belongs to the field and one to the whole form; each has to show as its own
    // alert, in this order.
    shop.fail({ ...RENEWAL, status: 400, body: { email: ['Bilinmiyor'], non_field_errors: ['Kapalı'] } });
    await send(page).tap();
    await expect(page.getByRole('alert')).toHaveText(['Bilinmiyor', 'Kapalı']);

    const mend = shop.fail({ ...RENEWAL, drop: true, times: 99 });
    await send(page).tap();
    await expect(page.getByRole('alert')).toHaveText([STORE_ERROR]);

    mend();
    // The address was last filled in before the two failures. Enter sends whatever the field still
    // holds, and the body checked at the end shows that it was kept.
    await field(page).press('Enter');
    await button(page, 'ANASAYFAYA DÖN').tap();
    await expect(homeTab(page)).toBeVisible();
    expect(shop.requests(RENEWAL).at(-1)).toMatchObject({ body: { email: accounts.full }, status: 200 });
  });
});
