/*
 * Takes the registration form and its SMS step through a browser, up to the page a new member
 * lands on. `fillForm` leaves one thing open: club membership is on from the start and asks for a
 * date of birth, so a test goes on with `chooseBirthDate` or `leaveClub`. An accepted form brings
 * up the SMS dialog, and `sendCode` then sends the registration again with the code. What was sent
 * is read back from the shop's log, oldest first.
 */
import type { Page } from '@playwright/test';
import type { Shop } from '@/shop/server';
import { fillBasket, openBasket } from '@/tests/support/basket';
import { button, field, STORE_ERROR } from '@/tests/support/onScreen';
import { accounts, expect, test } from '@/tests/support/phone';
import { purchaseScreens } from '@/tests/support/purchase';
import { GOODS } from '@/tests/support/shopVisits';
import { confirmBasketAsGuest, pressTwice, signIn } from '@/tests/support/signIn';

const REGISTER = { method: 'POST', path: '/users/register/' };
/**
 * The code that completes a registration here; tests that want a refusal pass another one to
 * `sendCode`.
 */
const CODE = '12345678';
const REQUIRED = 'Bu alan zorunludur.';

const consent = (page: Page, name: RegExp) => page.getByRole('checkbox', { name });
const submit = (page: Page) => button(page, 'ÜYE OL');
const smsStep = (page: Page) => page.getByRole('dialog', { name: 'Doğrulama' });
const sent = (shop: Shop) => shop.requests(REGISTER).map(({ body }) => body);

const fillForm = async (page: Page, { name = 'Deniz Aksoy', email = 'deniz@example.com' } = {}) => {
  await field(page, 'Adınız - Soyadınız').fill(name);
  await field(page, 'E-Posta Adresiniz').fill(email);
  // The tap puts the beginning of a mobile number into the empty field. Waiting for it keeps that
  // change from landing on top of the full number.
  await field(page, 'GSM No').tap();
  await expect(field(page, 'GSM No')).toHaveValue('0 (5');
  await field(page, 'GSM No').fill('05550001122');
  await field(page, 'Şifreniz').fill('New.Secret1');
  // With every text field filled in, the button stays disabled until the membership agreement is
  // ticked, which is why that tap comes last.
  await expect(submit(page)).toBeDisabled();
  await consent(page, /^Üyelik Sözleşmesi/).tap();
};

const chooseBirthDate = async (page: Page, date: string) => {
  await page.getByRole('button', { name: /^Doğum Tarihiniz/ }).tap();
  // The picker takes the date as year-month-day, and its last button is the one that confirms.
  await page.getByRole('dialog').locator('input').fill(date);
  await page.getByRole('dialog').getByRole('button').last().tap();
};

const leaveClub = (page: Page) => page.getByRole('switch').uncheck();

const sendCode = async (page: Page, code = CODE) => {
  await field(page, 'SMS Kodu').fill(code);
  // Pressed twice on purpose: one code must still give one request, which the exact status list in
  // the club test relies on.
  await pressTwice(button(page, 'DOĞRULA'));
};

test('a club member signs up with the date of birth and the right SMS code', async ({ page, shop, launch }) => {
  await launch({ route: 'SignUp' });
  // The stray digit and the spaces at the end must not reach the shop. 'Deniz2 Su Aksoy ' is sent
  // as 'Deniz Su Aksoy' and split before the last word, into 'Deniz Su' and 'Aksoy'.
  await fillForm(page, { name: 'Deniz2 Su Aksoy ', email: 'deniz@example.com ' });
  await chooseBirthDate(page, '1990-03-05');
  await consent(page, /SMS/).tap();
  await consent(page, /^Kişisel/).tap();
  await pressTwice(submit(page));
  // The dialog names the end of the number 05550001122.
  await expect(smsStep(page)).toContainText('1122');

  await sendCode(page, '87654321');
  await expect(page.getByRole('alert')).toHaveText('Doğrulama kodu hatalı veya süresi dolmuş.');
  // The body is HTML where JSON is expected, so the app has no message to take from it and shows
  // its general one. The failure is spent on one request, and the same code gets through on the
  // next.
  shop.fail({ ...REGISTER, status: 502, body: '<html>' });
  await sendCode(page);
  await expect(page.getByRole('alert')).toHaveText(STORE_ERROR);
  await sendCode(page);

  await expect(page.getByRole('tablist')).toBeVisible();
  // In order: the form, the wrong code, the broken answer, the right code. The double presses add
  // no entries.
  expect(shop.requests(REGISTER).map(({ status }) => status)).toEqual([202, 400, 502, 201]);
  // The log holds `***` for the password, so this comparison can't tell which password was sent.
  expect(sent(shop)[0]).toEqual({
    full_name: 'Deniz Su Aksoy',
    first_name: 'Deniz Su',
    last_name: 'Aksoy',
    email: 'deniz@example.com',
    password: '***',
    phone: '05550001122',
    confirm: true,
    sms_allowed: true,
    email_allowed: false,
    attributes: { club: true, kvkk_confirm: true },
    date_of_birth: '1990-03-05',
  });
});

test('a new code is offered after two minutes, and without the club no date of birth is sent', async ({ page, shop, launch }) => {
  // The clock has to be in place before the app starts, so that its countdown runs on the clock
  // that is moved forward below.
  await page.clock.install();
  await launch({ route: 'SignUp' });
  await fillForm(page);
  // A child's date of birth, which would be refused in the club. Leaving the club has to drop both
  // the age check and the date itself.
  await chooseBirthDate(page, '2020-03-05');
  await leaveClub(page);
  await submit(page).tap();
  // Half a code is left in the field, to show further down that asking for a new one doesn't send
  // it along.
  await field(page, 'SMS Kodu').fill('123');

  const resend = button(page, 'Onay Kodunu Tekrar Gönder');
  await expect(resend).toBeHidden();
  // 121 seconds, one more than the two minutes.
  await page.clock.fastForward(121_000);
  await resend.tap();
  // Accepts 110 to 129 seconds: the countdown has begun again near 120 and may have ticked a
  // little.
  await expect(page.getByRole('timer')).toHaveText(/^1[12]\d sn\.$/);
  await expect.poll(() => sent(shop)).toHaveLength(2);

  // Back on the form, nothing is left of the wrong code.
  await sendCode(page, '87654321');
  await expect(page.getByRole('alert')).toBeVisible();
  await smsStep(page).getByRole('button', { name: 'Geri' }).tap();
  await expect(submit(page)).toBeVisible();
  await expect(page.getByRole('alert')).toHaveCount(0);
  await submit(page).tap();
  await expect(smsStep(page)).toBeVisible();

  // The gap skips the third request, the one with the wrong code. The fourth must equal the first,
  // so neither `code` nor `resend` may linger in the form.
  const [first, resent, , again] = sent(shop);
  expect(first).not.toHaveProperty('date_of_birth');
  expect(resent).toEqual({ ...(first as object), resend: true });
  expect(again).toEqual(first);
});

test("the form's own checks send nothing", async ({ page, shop, launch }) => {
  await launch({ route: 'SignUp' });
  await fillForm(page, { name: 'Deniz' });
  await field(page, 'Şifreniz').fill('weakweak');
  // Run in 2030 this gives 2013-01-01, an age of 17 on whatever day the test runs.
  await chooseBirthDate(page, `${new Date().getFullYear() - 17}-01-01`);
  // Registration passes with this box untouched; the first tap brings the refusal and the second
  // puts the box back. Until then the required field is the only alert, although name, password
  // and age are wrong too.
  await consent(page, /Carvelle/).tap();
  await submit(page).tap();
  await expect(page.getByRole('alert')).toHaveText([REQUIRED]);

  await consent(page, /Carvelle/).tap();
  await submit(page).tap();
  await expect(page.getByRole('alert').last()).toHaveText('En az 18 yaşında olmalısınız');
  await expect(field(page, 'Adınız - Soyadınız')).toHaveAttribute('aria-invalid', 'true');
  await expect(field(page, 'Şifreniz')).toHaveAttribute('aria-invalid', 'true');
  expect(sent(shop)).toEqual([]);
});

test('on a small phone each refused press shows the first field that is at fault', async ({ page, launch }) => {
  await page.setViewportSize({ width: 375, height: 667 });
  await launch({ route: 'SignUp' });
  await fillForm(page, { name: 'Deniz' });
  await leaveClub(page);
  // The wheel scrolls whatever lies under the pointer, so the pointer must be over the form first.
  await page.mouse.move(180, 300);
  // The second round matters because the errors are already on show by then, and the press still
  // has to scroll up to them.
  for (const _press of [1, 2]) {
    // The form may still be moving by itself.
    await expect(async () => {
      await page.mouse.wheel(0, 2000);
      await expect(field(page, 'Adınız - Soyadınız')).not.toBeInViewport({ timeout: 300 });
    }).toPass();
    await submit(page).tap();
    await expect(field(page, 'Adınız - Soyadınız')).toBeInViewport({ ratio: 1 });
    await expect(page.getByRole('alert').first()).toBeInViewport({ ratio: 1 });
  }
});

test('a refusal shows with the values kept, and the next visit opens without it', async ({ page, shop, launch }) => {
  await launch({ route: 'SignIn' });
  await button(page, 'ÜYE OL').tap();
  // This address already has an account, so the form's own checks pass and the e-mail field is
  // marked after the shop's refusal.
  await fillForm(page, { email: accounts.full });
  await leaveClub(page);
  await submit(page).tap();
  await expect(field(page, 'E-Posta Adresiniz')).toHaveAttribute('aria-invalid', 'true');
  await expect(field(page, 'Adınız - Soyadınız')).toHaveValue('Deniz Aksoy');

  // On a screen this small the alert may lie out of view, so the page has to bring it into sight.
  await page.setViewportSize({ width: 320, height: 568 });
  shop.fail({ ...REGISTER, status: 400, body: { non_field_errors: ['Üyelikler kapalı.'] } });
  await submit(page).tap();
  await expect(page.getByRole('alert')).toHaveText('Üyelikler kapalı.');
  await expect(page.getByRole('alert')).toBeInViewport();

  await button(page, 'Giriş Yapın').tap();
  await button(page, 'ÜYE OL').tap();
  await expect(field(page, 'Adınız - Soyadınız')).toHaveValue('');
  await expect(page.getByRole('alert')).toHaveCount(0);
});

test('a guest who signs up from the basket lands in the checkout, with only the basket behind it', async ({
  page,
  shop,
  launch,
}) => {
  await fillBasket(page, shop, [{ product: GOODS.cushion }]);
  await launch();
  await confirmBasketAsGuest(page, () => openBasket(page, shop));
  await button(page, 'ÜYE OL').tap();
  await fillForm(page);
  await leaveClub(page);
  await submit(page).tap();
  await sendCode(page);

  const { webView, back } = purchaseScreens(page);
  // The checkout is a web page inside a frame, so its fields have to be looked up through that
  // frame.
  await expect(webView.contentFrame().getByLabel('Adres başlığı')).toBeVisible();
  // One step back must reach the basket, with no sign-in or registration page in between.
  await back.tap();
  await expect(button(page, 'SEPETİ ONAYLA')).toBeVisible();
});

test('the way over the sign-up and back to the sign-in tab still leads to the page that was asked for', async ({
  page,
  launch,
}) => {
  await launch({ route: 'SignIn', params: { redirectPage: { name: 'Basket' } } });
  await button(page, 'ÜYE OL').tap();
  // This field belongs to the registration alone, so its coming and going tells which of the two
  // forms is up.
  await expect(field(page, 'GSM No')).toBeVisible();
  await button(page, 'GİRİŞ YAP').tap();
  await expect(field(page, 'GSM No')).toBeHidden();
  await signIn(page, accounts.fresh);
  await expect(button(page, 'ALIŞVERİŞE BAŞLA')).toBeVisible();
});
