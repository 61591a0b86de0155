import type { Page } from '@playwright/test';
import { BASKET_LINK, basketInShop, confirmBasket, fillBasket } from '@/tests/support/basket';
import { STORE_ERROR } from '@/tests/support/onScreen';
import { test as base, expect } from '@/tests/support/phone';
import { GOODS } from '@/tests/support/shopVisits';
import {
  confirmBasketAsGuest,
  continueAsGuest,
  fillGuestForm,
  GUEST,
  guestForm,
  pressTwice,
  signIn,
  signInPage,
} from '@/tests/support/signIn';

const GUEST_STEP = { method: 'POST', path: '/orders/checkout/' };

const checkout = (page: Page) => page.getByRole('heading', { name: /^(GÜVENLİ SİPARİŞ|Secure Order)$/ });
const basket = (page: Page) => page.getByRole('heading', { name: /^Sepet/ });

/** A guest with two cushions has confirmed the basket. */
const test = base.extend<{ arrive: (language?: 'tr' | 'en') => Promise<void> }>({
  arrive: ({ page, shop, launch }, use) =>
    use(async (language) => {
      await fillBasket(page, shop, [{ product: GOODS.cushion, quantity: 2 }]);
      await confirmBasketAsGuest(page, () => launch({ link: BASKET_LINK, language }));
    }),
});

test('whoever signs in on the way to the checkout takes the basket along', async ({ page, shop, arrive }) => {
  await arrive();
  await signIn(page);
  await expect(checkout(page)).toBeVisible();

  await page.getByRole('button', { name: 'Geri' }).tap();
  await expect(page.getByText('Keten Kırlent')).toBeVisible();
  expect(await basketInShop(page, shop)).toMatchObject({ total_quantity: 2 });
  await confirmBasket(page);
  await expect(checkout(page)).toBeVisible();
});

test('an accepted guest is sent once, and is asked again the next time', async ({ page, shop, arrive }) => {
  await arrive();
  await fillGuestForm(page);
  await pressTwice(guestForm(page).submit);
  await expect(checkout(page)).toBeVisible();
  expect(shop.requests(GUEST_STEP).map(({ body }) => Object.entries(body ?? {}))).toEqual([
    Object.entries({ user_email: GUEST.email, confirm: 'true', phone: GUEST.phone }),
  ]);

  await page.getByRole('button', { name: 'Geri' }).tap();
  await confirmBasket(page);
  await signInPage(page).asGuest.tap();
  await expect(guestForm(page).email).toHaveValue('');
  await page.getByRole('button', { name: 'Kapat' }).tap();
  await expect(basket(page)).toBeVisible();
});

test('a mobile number begins with 05 by itself and ends after eleven digits', async ({ page, arrive }) => {
  await arrive();
  await signInPage(page).asGuest.tap();
  const { phone, email } = guestForm(page);
  await phone.tap();
  await phone.press('Backspace');
  await expect(phone).toHaveValue('0 (5');
  await email.tap();
  await expect(phone).toHaveValue('');

  await phone.tap();
  await page.keyboard.type('32x123456789\n');
  await expect(phone).toHaveValue('0 (532) 123 45 67');
  await expect(email).toBeFocused();

  // Many type or paste the whole number all the same.
  for (const enter of ['type', 'insertText'] as const) {
    await phone.fill('05');
    await page.keyboard[enter]('0533 987 65 43');
    await expect(phone).toHaveValue('0 (533) 987 65 43');
  }
});

test('neither button nor Enter goes on without both consents', async ({ page, shop, arrive }) => {
  await arrive();
  await fillGuestForm(page);
  const { membership, personalData, email, submit } = guestForm(page);
  for (const consent of [membership, personalData]) {
    await consent.tap();
    await expect(submit).toBeDisabled();
    await email.press('Enter');
    await consent.tap();
    await expect(submit).toBeEnabled();
  }

  await email.press('Enter');
  await expect(checkout(page)).toBeVisible();
  expect(shop.requests(GUEST_STEP)).toHaveLength(1);
});

for (const { language, own, refused } of [
  {
    language: 'tr',
    own: ['11 karakter olmalı', 'Geçerli bir email adresi girmelisiniz'],
    refused: 'Bu e-posta adresiyle sipariş verilemiyor.',
  },
  {
    language: 'en',
    own: ['must be 11 characters', 'You must enter a valid email address'],
    refused: 'Orders cannot be placed with this e-mail address.',
  },
] as const) {
  test(`a slip is named before anything is sent, a barred address after (${language})`, async ({ page, shop, arrive }) => {
    await arrive(language);
    await continueAsGuest(page, { phone: '0532123456', email: 'misafir' });
    await expect(page.getByRole('alert')).toHaveText(own);
    expect(shop.requests(GUEST_STEP)).toEqual([]);

    const { phone, email, submit } = guestForm(page);
    await phone.fill(GUEST.phone);
    await email.fill('yasakli@example.com');
    await submit.tap();
    await expect(page.getByRole('alert')).toHaveText([refused]);
    await expect(email).toHaveAttribute('aria-invalid', 'true');
  });
}

for (const { why, failure, told, marked } of [
  { why: 'for the phone', failure: { status: 400, body: { phone: ['Numara'] } }, told: ['Numara'], marked: 'phone' },
  { why: 'for the consent', failure: { status: 400, body: { confirm: ['Onay'] } }, told: ['Onay', 'Onay'], marked: 'membership' },
  { why: 'as a whole', failure: { status: 200, body: { errors: { non_field_errors: ['Kapalı'] } } }, told: ['Kapalı'] },
  {
    why: 'for a field that the form lacks',
    failure: { status: 200, body: { errors: { captcha: ['Eksik'] } } },
    told: [STORE_ERROR],
  },
  { why: 'by a cut connection', failure: { drop: true, times: 99 }, told: [STORE_ERROR] },
] as const) {
  test(`a guest who is kept out ${why} is told, and can send again`, async ({ page, shop, arrive }) => {
    await arrive();
    const mend = shop.fail({ ...GUEST_STEP, ...failure });
    await continueAsGuest(page);
    await expect(page.getByRole('alert')).toHaveText(told);
    if (marked) await expect(guestForm(page)[marked]).toHaveAttribute('aria-invalid', 'true');

    mend();
    const release = shop.hold(GUEST_STEP);
    await guestForm(page).submit.tap();
    await expect(page.getByRole('progressbar')).toBeVisible();
    release();
    await expect(checkout(page)).toBeVisible();
  });
}

test('each agreement opens its own document and ticks no box', async ({ page, arrive }) => {
  await arrive();
  await signInPage(page).asGuest.tap();
  const viewer = page.getByRole('dialog');
  for (const [name, title, file] of [
    ['Gizlilik Politikası', 'Gizlilik Politikası ve Üyelik Sözleşmesi', /gizlilik\.pdf$/],
    ['Üyelik Sözleşmesi', 'Gizlilik Politikası ve Üyelik Sözleşmesi', /uyelik\.pdf$/],
    ['Kişisel Verilerin Korunması Kanunu', 'KVKK', /gdpr\.pdf$/],
  ] as const) {
    await page.getByRole('link', { name }).tap();
    await expect(viewer.getByRole('heading')).toHaveText(title);
    await expect(viewer.getByTitle(title)).toHaveAttribute('src', file);
    await viewer.getByRole('button', { name: 'Kapat' }).tap();
    await expect(viewer).toBeHidden();
  }
  await expect(page.getByRole('checkbox', { checked: false })).toHaveCount(2);
});
