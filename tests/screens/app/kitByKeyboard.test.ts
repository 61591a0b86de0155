import type { Locator, Page } from '@playwright/test';
import { expect, test as phone } from '@/tests/support/phone';

const test = phone.extend<{ open: (section: string, language?: string) => Promise<unknown> }>({
  open: ({ page, shop }, use) =>
    use((section, language = 'tr') => page.goto(`${shop.url}gallery/?section=${section}&language=${language}`)),
});

const MOST_STOPS = 30;

/** Goes there by the Tab key alone, and presses a key. */
const tabTo = async (page: Page, target: Locator, key?: string) => {
  await expect(target).toBeVisible();
  for (let stop = 0; stop < MOST_STOPS && !(await target.evaluate((node) => node === document.activeElement)); stop++) {
    await page.keyboard.press('Tab');
  }
  await expect(target).toBeFocused();
  if (key) await page.keyboard.press(key);
};

// West of London a day that is taken for a moment shows as the day before.
test.use({ timezoneId: 'America/Los_Angeles' });
// These tests load the gallery many times each.
test.slow();

test('forms, windows and the side menu can be used by the keyboard alone', async ({ page, open }) => {
  const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true }).first();
  const dialog = page.getByRole('dialog');

  await test.step('fields', async () => {
    await open('Fields');
    await tabTo(page, button('Şifreyi göster'), 'Enter');
    await expect(page.getByLabel('Şifreniz').first()).not.toHaveAttribute('type', 'password');
    await page.keyboard.press('Tab');
    await page.keyboard.type('05321');
    await page.keyboard.press('Backspace');
    await page.keyboard.press('Backspace');
    await page.keyboard.type('31234567');
    await expect(page.getByLabel('GSM No').first()).toHaveValue('0 (533) 123 45 67');
  });

  await test.step('consents and choices', async () => {
    await open('Choices');
    const sms = page.getByRole('checkbox', { name: 'Bilgilendirme SMS' }).first();
    await tabTo(page, sms, 'Space');
    await expect(sms).toBeChecked();

    await tabTo(page, page.getByRole('link', { name: 'Aydınlatma Metnini' }).first(), 'Enter');
    await expect(dialog).toBeVisible();
    await page.keyboard.press('Escape');
    await tabTo(page, button('Onaylıyorum'), 'Enter');
    await expect(page.getByRole('checkbox', { name: 'Kişisel Verilerin' }).first()).toBeChecked();

    const firm = page.getByRole('radio', { name: 'Kurumsal' }).first();
    await tabTo(page, firm, 'Space');
    await expect(firm).toBeChecked();
    await expect(firm).toBeFocused();

    await tabTo(page, button('İl'), 'Enter');
    await tabTo(page, dialog.getByRole('radio', { name: 'Ankara' }), 'Enter');
    await expect(button('İl, Ankara')).toBeFocused();
  });

  await test.step('a date', async () => {
    await tabTo(page, button(/17\/05\/1990$/), 'Enter');
    const day = dialog.getByLabel('Lütfen tarih seçiniz');
    await expect(day).toHaveValue('1990-05-17');
    // The order of a date field's parts is the machine's, so it is filled as a whole.
    await day.fill('2999-01-01');
    await expect(button('Tamam')).toBeDisabled();
    await day.fill('2001-03-05');
    await tabTo(page, button('Tamam'), 'Enter');
    await expect(button(/05\/03\/2001$/)).toBeFocused();
  });

  await test.step('an SMS code', async () => {
    await open('Windows');
    await tabTo(page, button('SmsVerification'), 'Enter');
    await tabTo(page, dialog.getByRole('textbox', { name: 'SMS Kodu' }));
    await page.keyboard.type('270491234');
    await expect(button('SMS Kodu 2 7 0 4 9 1 2 3')).toBeVisible();
    await tabTo(page, button('DOĞRULA'), 'Enter');
    await expect(dialog).toBeHidden();
  });

  await test.step('the side menu', async () => {
    await open('SideMenu');
    await tabTo(page, button('Menü'), 'Enter');
    await tabTo(page, button('Kadın'), 'Enter');
    await expect(button('Elbise')).toBeInViewport({ ratio: 0.9 });
    await tabTo(page, page.getByRole('button', { name: 'Kapat' }), 'Enter');
    await expect(page.getByRole('navigation')).toBeHidden();
  });
});

test('the dots of a swiper follow its page', async ({ page, open }) => {
  await open('Display');
  const swiper = page.getByRole('group', { name: 'Swiper' });
  const lastDot = swiper.locator('[aria-hidden=true] > div').last();
  await expect(lastDot).toHaveCSS('background-color', 'rgb(221, 221, 221)');
  await swiper.getByText('productList').scrollIntoViewIfNeeded();
  await expect(lastDot).toHaveCSS('background-color', 'rgb(0, 0, 0)');
});

for (const language of ['tr', 'en']) {
  test(`every section draws in "${language}" without a crash or an untranslated text`, async ({ page, open }) => {
    const crashes: Error[] = [];
    page.on('pageerror', (error) => crashes.push(error));
    await open('');
    await expect(page.getByRole('link').first()).toBeVisible();

    for (const section of await page.getByRole('link').allTextContents()) {
      await open(section, language);
      await expect(page.locator('#root'), section).toHaveText(/\S/);
      // This one shows on purpose what an untranslated text looks like.
      if (section !== 'Basics') await expect(page.getByText(/\{\{ [A-Z_]+ \}\}/), section).toHaveCount(0);
    }
    expect(crashes).toEqual([]);
  });
}
