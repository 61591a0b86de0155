import type { Page } from '@playwright/test';
import type { Shop } from '@/shop/server';
import { checkoutPage } from '@/tests/support/checkoutPage';
import { accounts, expect, test } from '@/tests/support/phone';
import { shopClient } from '@/tests/support/shopClient';
import { addToBasket, GOODS, signIn } from '@/tests/support/shopVisits';

const COMPLETED = /\/orders\/completed\/\w+\/$/;

/** Opens the checkout of one dress as the app's web view does, and gives the messages that it posts. */
const openCheckout = async (page: Page, shop: Shop, account?: string) => {
  const client = shopClient(shop.url);
  if (account) await signIn(client, account);
  await addToBasket(client, GOODS.dress);
  await page.context().addCookies([...client.cookies].map(([name, value]) => ({ name, value, url: shop.url })));

  // Kept in the tab, so that nothing is lost when a message is the last thing that a page does.
  await page.addInitScript(() => {
    const postMessage = (text: string) => sessionStorage.setItem('posted', `${sessionStorage.getItem('posted') ?? ''},${text}`);
    Object.assign(window, { ReactNativeWebView: { postMessage } });
  });
  await page.goto(`${shop.url}orders/checkout/?platform=app`);
  return async () => JSON.parse(`[${await page.evaluate(() => sessionStorage.getItem('posted')?.slice(1))}]`);
};

test('a signed-in shopper pays by card, and the app hears every step', async ({ page, shop }) => {
  const posted = await openCheckout(page, shop, accounts.full);
  const checkout = checkoutPage(page);
  await expect(page.getByRole('banner')).toBeHidden();
  await checkout.chooseAddress('İş');
  await checkout.chooseDelivery('Kent Kurye');
  await checkout.payByCard();

  await page.waitForURL(COMPLETED);
  await expect(page.locator('.thank-you-page')).toContainText(/Kent Kurye[\s\S]*Büyükdere Cad[\s\S]*1\.009,82 TL/);
  await expect.poll(async () => (await posted()).at(-1)).toEqual({ url: page.url() });
  const ecommerce = { currency: 'try', value: 959.92, items: [{ quantity: 1 }] };
  expect((await posted()).filter((message: object) => 'event' in message)).toMatchObject([
    { event: 'add_shipping_info', ecommerce: { ...ecommerce, shipping_tier: 'kent-kurye' } },
    { event: 'add_payment_info', ecommerce: { ...ecommerce, payment_type: 'credit_card' } },
  ]);
});

test('a guest whose card is refused is told so and pays at the door', async ({ page, shop }) => {
  await openCheckout(page, shop);
  const checkout = checkoutPage(page);
  await checkout.enterAsGuest();
  await checkout.enterAddress();
  await checkout.chooseDelivery();
  await checkout.payByCard('refused');
  await expect(checkout.alert).toContainText('Kartınız reddedildi');
  await expect(page.getByLabel('Kart numarası')).toBeEmpty();

  await page.getByRole('link', { name: 'Adres' }).click();
  await expect(page.getByLabel('Mahalle').locator('option')).toHaveText(['Seçiniz', 'Alsancak', 'Göztepe', 'Güzelyalı']);
  await page.getByLabel('Açık adres').press('Enter');
  await checkout.chooseDelivery();
  await checkout.payOnDelivery();
  await page.waitForURL(COMPLETED);
  await expect(page.getByText('Alsancak, Konak / İzmir')).toBeVisible();
});

test.describe('in English', () => {
  test.use({ locale: 'en-US' });

  test('the bank declines once and then confirms', async ({ page, shop }) => {
    await openCheckout(page, shop, accounts.fresh);
    const checkout = checkoutPage(page);
    await checkout.enterAddress();
    await checkout.chooseDelivery();
    await checkout.payByCard('bank');
    await page.waitForURL(/outside\/bank\/completed/);
    await checkout.declineAtBank();
    await expect(checkout.alert).toContainText('did not confirm');

    await checkout.payByCard('bank');
    await checkout.confirmAtBank();
    await page.waitForURL(COMPLETED);
    await page.goto(`${shop.url}users/orders/`);
    await expect(page.getByText('Payment Received')).toHaveCount(1);
  });
});
