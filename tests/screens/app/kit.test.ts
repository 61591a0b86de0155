import type { Page } from '@playwright/test';
import type { Shop } from '@/shop/server';
import { drag } from '@/tests/support/finger';
import { expect, test } from '@/tests/support/phone';

const open = (page: Page, shop: Shop, section: string) => page.goto(`${shop.url}gallery/?section=${section}`);

test('a small icon takes presses on 44 points, and links and check boxes answer their keys', async ({ page, shop }) => {
  await open(page, shop, 'Basics');
  const presses = page.getByRole('group', { name: 'Press areas' }).getByRole('status');
  const { x, y } = await page.getByRole('button', { name: 'Kapat' }).evaluate((button) => button.getBoundingClientRect());

  await page.mouse.click(x + 6, y + 6 - 24);
  await page.mouse.click(x + 6, y + 6 - 20);
  await expect(presses).toHaveText('1');
  await page.getByRole('link').press('Enter');
  await page.getByRole('checkbox').press(' ');
  await expect(presses).toHaveText('3');
});

test('titles stand in the middle of the screen whatever the sides hold', async ({ page, shop }) => {
  await open(page, shop, 'Headers');
  for (const name of ['Both sides', 'No right side', 'No left side']) {
    const { x, width } = await page.getByRole('heading', { name }).evaluate((title) => title.getBoundingClientRect());
    expect(x + width / 2).toBeCloseTo(195, 0);
  }
});

test('HTML has cells of equal width and lists without bullets, and runs no script', async ({ page, shop }) => {
  await open(page, shop, 'Headers');
  const html = page.getByRole('group', { name: 'HtmlContent' });
  const boxOf = (words: RegExp) => html.getByText(words).evaluate((element) => element.getBoundingClientRect());

  expect((await boxOf(/^70$/)).x).toBeCloseTo(197, 0);
  expect((await boxOf(/^Waist$/)).x).toBeCloseTo(197, 0);
  expect((await boxOf(/^Linen$/)).x).toBe(20);
  expect((await boxOf(/^Linen$/)).top).toBeGreaterThan((await boxOf(/far too long/)).bottom);
  await expect(html).not.toContainText('document.title');
  await expect(page).not.toHaveTitle('ran');
});

for (const section of ['PlainList', 'LongList']) {
  test(`${section} refreshes on a long pull alone, and tells where it rests and what was seen`, async ({ page, shop }) => {
    await open(page, shop, section);
    await expect(page.getByText('Row 0')).toBeVisible();
    await drag(page, [50, 200], [50, 260]);
    await drag(page, [50, 200], [50, 400]);
    await expect(page.getByRole('log')).toHaveText('Log: refresh');

    await page.mouse.move(50, 300);
    await page.mouse.wheel(0, 1000);
    await expect(page.getByRole('log')).toContainText('rest 1000');
    await expect(page.getByRole('log')).toContainText('seen 12+13');
  });
}

test('tabs change by press and by swipe, with one report each; far down a button leads to the top', async ({ page, shop }) => {
  await open(page, shop, 'Tabs');
  await page.getByRole('tab', { name: 'Children' }).tap();
  await expect(page.getByText('Children: Row 0')).toBeInViewport({ ratio: 1 });
  await expect.poll(async () => (await page.getByRole('tabpanel').boundingBox())?.x).toBe(0);
  await drag(page, [40, 400], [340, 400]);
  await expect(page.getByRole('tab', { name: 'Men', exact: true })).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByRole('log')).toHaveText('Log: 0 to 2, 2 to 1');

  await page.getByText('Men: Row 14', { exact: true }).scrollIntoViewIfNeeded();
  await page.getByRole('button', { name: 'Başa dön' }).click();
  await expect(page.getByText('Men: Row 0', { exact: true })).toBeInViewport();
});

test('the bar scrolls to a tab that was reached by swiping', async ({ page, shop }) => {
  await open(page, shop, 'Tabs');
  const last = page.getByRole('tab', { name: /^Shoes/ });
  await page.getByRole('tab', { name: 'Children' }).tap();
  await expect.poll(async () => (await page.getByRole('tabpanel').boundingBox())?.x).toBe(0);
  await expect(last).not.toBeInViewport({ ratio: 0.99 });
  await drag(page, [340, 400], [40, 400]);
  await expect(last).toBeInViewport({ ratio: 0.99 });
});

test('a sheet follows the finger, keeps the focus, and closes by Escape and by its backdrop', async ({ page, shop }) => {
  await open(page, shop, 'Sheet');
  const opener = page.getByRole('button', { name: 'Aç' });
  const sheet = page.getByRole('dialog', { name: 'Sheet' });
  const restsAt = (y: number) => expect.poll(async () => (await sheet.boundingBox())?.y).toBe(y);

  await opener.press('Enter');
  await restsAt(422);
  await drag(page, [195, 700], [195, 300]);
  await restsAt(0);
  for (const key of ['Tab', 'Tab', 'Shift+Tab']) {
    await page.keyboard.press(key);
    await expect(sheet.getByRole('button')).toBeFocused();
  }
  await page.keyboard.press('Escape');
  await expect(opener).toBeFocused();

  await opener.tap();
  await restsAt(422);
  await page.touchscreen.tap(195, 200);
  await expect(sheet).toHaveCount(0);
  await expect(page.getByRole('log')).toHaveText('Log: stop 0, stop 1, dismissed, stop 0, dismissed');
});

test.describe('a web page inside the app', () => {
  const body = `<script>frameElement?.beforeContent?.(window)</script>
    <script>ReactNativeWebView.postMessage('in app ' + isMobileApp)</script>
    <a href="/trial/forbidden">Forbidden</a> <a href="/trial/second">Second</a>`;

  test('gets its scripts, tells its addresses and messages, and stays where it may not go on', async ({ page, shop }) => {
    await page.route(`${shop.url}trial/*`, (route) => route.fulfill({ contentType: 'text/html', body }));
    await open(page, shop, 'WebPage&page=/trial/first');
    const visit = (path: string, place: string) => `at ${path}, ${path} says in app true, ${path} says after, end ${place}`;
    await expect(page.getByRole('log')).toHaveText(`Log: ${visit('/trial/first', 'first')}`);

    for (const name of ['Forbidden', 'Second']) await page.frameLocator('iframe').getByRole('link', { name }).click();
    await expect(page.getByRole('log')).toHaveText(
      `Log: ${visit('/trial/first', 'first')}, refused, ${visit('/trial/second', 'later')}`,
    );
  });

  test('that can’t be reached is a failure', async ({ page, shop }) => {
    await page.route(`${shop.url}trial/*`, (route) => route.abort());
    await open(page, shop, 'WebPage&page=/trial/first');
    await expect(page.getByRole('log')).toHaveText('Log: failed, end first');
  });

  test('is never a script in the place of an address', async ({ page, shop }) => {
    await open(page, shop, 'WebPage&page=javascript:parent.document.write("taken")');
    await expect(page.locator('iframe')).toHaveAttribute('src', 'about:blank');
  });
});
