/*
 * Checks what the embedded web view loads, what it hands to the outside and what its pages may ask
 * of the app. Shop pages can add to the basket through a message to the app, while the same
 * message from another origin has no effect. The tests read effects from three places: requests
 * that reach the shop, addresses recorded by `watchOutside`, and the app's screen after going
 * back.
 */
import { goBack, watchOutside, webView } from '@/tests/support/content';
import { expect, test } from '@/tests/support/phone';

const ADDS = { method: 'POST', path: '/baskets/basket/' };

test('a content page loses the site’s frame and adds to the basket', async ({ page, shop, launch }) => {
  await launch({ route: 'WebViewPages', params: { webViewUrl: `${shop.url}keten-bakim-rehberi/` } });
  const content = webView(page);
  // The header stays in the document and is hidden by an inline style, so the check reads the
  // attribute and not the element's absence.
  await expect(content.locator('.header')).toHaveAttribute('style', /display: none/);
  await content.getByRole('button', { name: 'Sepete Ekle' }).tap();
  await expect.poll(() => shop.requests(ADDS)).toMatchObject([{ body: { quantity: 1 } }]);

  await goBack(page);
  // The request alone would leave the app's own count open. The basket tab shows that it was
  // brought up to date as well.
  await expect(page.getByRole('button', { name: 'Sepet 1' })).toBeVisible();
});

test('a page of another origin can’t add to the basket', async ({ page, shop, launch }) => {
  const message = JSON.stringify({ type: 'addToBasket', payload: [6101, 1] });
  // The message is already JSON text. The second `stringify` in the body turns it into a quoted
  // script literal, which fits into the attribute because that is delimited by single quotes.
  await page.route('https://other.example/', (route) =>
    route.fulfill({
      contentType: 'text/html',
      body: `<button onclick='parent.postMessage(${JSON.stringify(message)}, "*")'>Add</button>`,
    }),
  );
  await launch({ route: 'WebViewPages', params: { webViewUrl: 'https://other.example/' } });
  // Deliberately not awaited here: the promise settles with the first message, which the tap below
  // causes. Awaiting it at once would block the test before the tap.
  const heard = page.evaluate(() => new Promise((resolve) => addEventListener('message', ({ data }) => resolve(data))));
  await webView(page).getByRole('button').tap();
  // Proves that the message reached the app's window. Without this, the missing basket request
  // could simply mean that nothing was sent.
  expect(await heard).toBe(message);

  await goBack(page);
  await expect(page.getByRole('tablist')).toBeVisible();
  expect(shop.requests(ADDS)).toEqual([]);
});

// The telephone address is passed to the outside. The script address, the file address and the
// missing one are neither loaded nor passed on.
for (const [url, opened] of [
  ['tel:08500000000', ['tel:08500000000']],
  ['javascript:alert(1)', []],
  ['file:///etc/hosts', []],
  [undefined, []],
] as const) {
  test(`the web view doesn’t load ${url}, and no spinner stays`, async ({ page, launch }) => {
    const outside = await watchOutside(page);
    await launch({ route: 'WebViewPages', params: { webViewUrl: url, title: 'Sayfa', safelyTranslation: true } });
    await expect(page.getByRole('heading', { name: 'Sayfa' })).toBeVisible();
    await expect(page.getByRole('progressbar')).toHaveCount(0);
    await expect(page.getByTitle('Sayfa')).toHaveCount(0);
    expect(await outside()).toEqual(opened);
  });
}

test('a mail link opens outside, and the page stays', async ({ page, shop, launch }) => {
  const outside = await watchOutside(page);
  await launch({ route: 'WebViewPages', params: { webViewUrl: `${shop.url}iletisim/` } });
  const link = webView(page).getByRole('link', { name: 'musteri@example.com' }).first();
  await link.tap();
  await expect.poll(outside).toEqual(['mailto:musteri@example.com']);
  // The link sits inside the framed page, so seeing it after the tap means that the frame didn't
  // navigate away.
  await expect(link).toBeVisible();
});

test('the video page plays although the browser refuses landscape, and leads back', async ({ page, shop, launch }) => {
  await launch({ route: 'WebViewVideo', params: { url: `${shop.url}widgets/video-yaz-kombin/` } });
  await expect(webView(page).locator('video')).toBeVisible();
  await goBack(page);
  await expect(page.getByRole('tablist')).toBeVisible();
});
