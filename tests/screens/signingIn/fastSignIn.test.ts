import type { Page } from '@playwright/test';
import type { Shop } from '@/shop/server';
import { checkoutPage } from '@/tests/support/checkoutPage';
import { button } from '@/tests/support/onScreen';
import { accounts, expect, test } from '@/tests/support/phone';
import { signIn, signInPage } from '@/tests/support/signIn';

const EXCHANGE = { path: '/zuventa/login/token/' };

const fastButton = (page: Page) => button(page, 'HIZLI GİRİŞ');

const giveConsents = async (page: Page) => {
  for (const place of [0, 1, 2]) {
    await expect(fastButton(page)).toBeDisabled();
    await page.getByRole('checkbox').nth(place).tap();
  }
};

const openPrompt = async (page: Page) => {
  const [prompt] = await Promise.all([page.waitForEvent('popup'), fastButton(page).tap()]);
  await expect(button(prompt, 'İzin Ver')).toBeVisible();
  return prompt;
};

/** The app closes the prompt as soon as it has the result, which may be before the step that led there has ended. */
const finish = (prompt: Page, step: Promise<unknown>) => Promise.all([prompt.waitForEvent('close'), step.catch(() => {})]);

const isSignedIn = async ({ request }: Page, shop: Shop) =>
  Boolean((await (await request.get(`${shop.url}current_user/`)).json()).pk);

test('only an allowed prompt with the right state signs the shopper in', async ({ page, shop, launch }) => {
  await launch({ route: 'SignIn' });
  await giveConsents(page);

  const refused = await openPrompt(page);
  await finish(refused, button(refused, 'Vazgeç').click());

  const forged = await openPrompt(page);
  await forged.goto(forged.url().replace(/state=[^&]+/, 'state=other'));
  await finish(forged, checkoutPage(forged).agreeAtZuventa());

  await (await openPrompt(page)).close();
  await expect(fastButton(page)).toBeEnabled();
  expect(shop.requests(EXCHANGE)).toEqual([]);
  expect(await isSignedIn(page, shop)).toBe(false);

  const refusal = 'Giriş yapılamadı.';
  shop.fail({ ...EXCHANGE, status: 400, body: { non_field_errors: [refusal] } });
  const unredeemed = await openPrompt(page);
  await finish(unredeemed, checkoutPage(unredeemed).agreeAtZuventa());
  await expect(page.getByRole('status')).toContainText(refusal);
  expect(await isSignedIn(page, shop)).toBe(false);

  const allowed = await openPrompt(page);
  expect(new URL(allowed.url()).searchParams.get('client_id')).toBe('8d1b5e37-0c9f-4f26-a3e8-61c7b2940d5a');
  await finish(allowed, checkoutPage(allowed).agreeAtZuventa());
  await expect(page.getByRole('tablist')).toBeVisible();
  expect(shop.requests(EXCHANGE)).toHaveLength(2);
  expect(await isSignedIn(page, shop)).toBe(true);
});

test("each consent opens the provider's own document, and stays ticked through a refused password", async ({ page, launch }) => {
  await launch({ route: 'SignIn' });
  await giveConsents(page);
  for (const [place, file] of ['z-uyelik', 'z-kullanici', 'z-acikriza'].entries()) {
    await page.getByRole('link').nth(place).tap();
    await expect(page.getByRole('dialog').locator('iframe')).toHaveAttribute('src', new RegExp(file));
    await page.getByRole('dialog').getByRole('button', { name: 'Kapat' }).tap();
  }

  await signIn(page, accounts.full, 'Wrong.1234');
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(fastButton(page)).toBeEnabled();
});

test('a late flag adds the fast sign-in below a form that has not waited for it', async ({ page, shop, launch }) => {
  const release = shop.hold({ path: '/widgets/zuventa-mobile/' });
  await launch({ route: 'SignIn' });
  await signInPage(page).email.fill('ayse');
  const place = await signInPage(page).submit.boundingBox();
  await expect(fastButton(page)).toHaveCount(0);

  release();
  await expect(fastButton(page)).toBeVisible();
  expect(await signInPage(page).submit.boundingBox()).toEqual(place);
  await expect(signInPage(page).email).toHaveValue('ayse');
});

for (const value of ['True', true, undefined]) {
  test(`a flag of ${JSON.stringify(value)} offers no fast sign-in`, async ({ page, shop, launch }) => {
    shop.respond({ path: '/widgets/zuventa-mobile/', body: { attributes: { show: { value } } } });
    await launch({ route: 'SignIn' });
    await expect(button(page, 'GİRİŞ YAP')).toBeVisible();
    await expect(button(page, 'HIZLI GİRİŞ')).toHaveCount(0);
  });
}
