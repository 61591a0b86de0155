import type { Locator, Page } from '@playwright/test';
import { confirmBasket } from './basket';
import { accounts, expect } from './phone';

export const GUEST = { email: 'misafir@example.com', phone: '05321234567' };

/** Faster than any finger: the second press comes before the screen has been rendered again. */
export const pressTwice = (button: Locator) =>
  button.evaluate((element: HTMLElement) => {
    element.click();
    element.click();
  });

/** The sign-in page, by itself or on the way to the checkout, in either language. */
export const signInPage = (page: Page) => ({
  email: page.getByRole('textbox', { name: /^(E-Posta Adresiniz|Your Email)$/ }),
  password: page.getByRole('textbox', { name: /^(Şifreniz|Your Password)$/ }),
  submit: page.getByRole('button', { name: /^(GİRİŞ YAP|LOGIN)$/ }),
  asGuest: page.getByRole('button', { name: /^(Üye Olmadan Devam Et|CONTINUE WITHOUT REGISTERING)$/ }),
});

export const guestForm = (page: Page) => ({
  phone: page.getByRole('textbox', { name: 'GSM No' }),
  email: page.getByRole('textbox', { name: /^(E-Posta Adresiniz|Your E-mail Address)$/ }),
  membership: page.getByRole('checkbox', { name: /^Gizlilik Politikası/ }),
  personalData: page.getByRole('checkbox', { name: /^Kişisel Verilerin/ }),
  submit: page.getByRole('button', { name: /^(DEVAM ET|CONTINUE)$/ }),
});

/** Fills in the open sign-in page and sends it. */
export const signIn = async (page: Page, email = accounts.full, password = accounts.password) => {
  const form = signInPage(page);
  await form.email.fill(email);
  await form.password.fill(password);
  await form.submit.tap();
};

/** Opens the basket and confirms it once the shop has said that guests may buy: before that it leads to the plain sign-in. */
export const confirmBasketAsGuest = async (page: Page, openBasket: () => Promise<void>) => {
  const [response] = await Promise.all([page.waitForResponse(/orders\/checkout/), openBasket()]);
  await response.finished();
  await confirmBasket(page);
  await expect(signInPage(page).asGuest).toBeVisible();
};

/** Goes from the page that a guest's basket leads to into the guest form, and fills that in. */
export const fillGuestForm = async (page: Page, details: Partial<typeof GUEST> = {}) => {
  const { email, phone } = { ...GUEST, ...details };
  const form = guestForm(page);
  await signInPage(page).asGuest.tap();
  await form.phone.tap();
  await expect(form.phone).toHaveValue('0 (5');
  await form.phone.fill(phone);
  await form.email.fill(email);
  await form.membership.tap();
  await form.personalData.tap();
};

/** The same, and sends it. */
export const continueAsGuest = async (page: Page, details?: Partial<typeof GUEST>) => {
  await fillGuestForm(page, details);
  await guestForm(page).submit.tap();
};
