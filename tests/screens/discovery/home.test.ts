/*
 * Follows the home page as its widgets load in steps while the shopper scrolls, and checks that
 * missing, slow and failing ones don't stop it. `arrange` replaces the page with a chosen mix of
 * working and deleted widgets, `scrollToEnd` triggers the next step and `asked` lists which
 * widgets were requested. Absent spinners serve as the sign that a step has settled, so the tests
 * wait for that before they count. Further tests cover pictures, the videos in the slider and the
 * return from a list.
 */
import type { Page } from '@playwright/test';
import type { Shop } from '@/shop/server';
import { expectProductPage, listTitle } from '@/tests/support/discovery';
import { button, heading, tile } from '@/tests/support/onScreen';
import { expect, test } from '@/tests/support/phone';

const list = (page: Page) => page.getByTestId('widgetList');

/** One scroll to the end of what is there, until it has come to rest. */
const scrollToEnd = (page: Page) =>
  list(page).evaluate(async (node) => {
    // Going to the top first makes sure that the second move is a real one. A list that already
    // stands at its end would otherwise not scroll at all.
    for (const top of [0, node.scrollHeight]) {
      const before = node.scrollTop;
      node.scrollTop = top;
      // `scrollend` fires only after a change of position. Waiting for it when the position stayed
      // the same would hang for good.
      if (node.scrollTop !== before) await new Promise((rest) => node.addEventListener('scrollend', rest, { once: true }));
    }
  });

const swipeTo = (page: Page, slide: number) =>
  button(page, /^Keten Zamanı/).evaluate((first, slide) => {
    let pager = first.parentElement;
    // Climbs from the first slide to the nearest ancestor that scrolls sideways, so the test
    // doesn't depend on how many elements lie between.
    while (pager && getComputedStyle(pager).overflowX !== 'auto') pager = pager.parentElement;
    // Slides are as wide as the pager: with a width of 400, slide 2 starts at 800.
    if (pager) pager.scrollLeft = slide * pager.clientWidth;
  }, slide);

/**
 * Gives the slugs without their prefix, with repeats: "/widgets/home-slider" becomes "slider". A
 * longer prefix such as "home-deleted" narrows the list, so that its length counts the attempts
 * for one widget.
 */
const asked = (shop: Shop, prefix = 'home-') =>
  shop.requests({ path: `/widgets/${prefix}` }).map(({ path }) => path.replace(`/widgets/${prefix}`, ''));

/** A home page of text banners: those named "ok…" have content, the others have been deleted. */
const arrange = (shop: Shop, slugs: string[]) => {
  const element = slugs.map((slug) => ({ value: { widget_type: 'text_banner', widget_slug: `own-${slug}` } }));
  shop.respond({ path: '/widgets/mobile-widgets-0/', body: { attributes: { element } }, times: 9 });
  // Names without "ok" get no prepared response. They are still listed on the page, so the app
  // asks for them and finds nothing.
  for (const slug of slugs.filter((slug) => slug.startsWith('ok'))) {
    shop.respond({ path: `/widgets/own-${slug}`, body: { attributes: { label: { value: slug } } }, times: 9 });
  }
};
/**
 * `lettered('ok', 3)` gives "oka", "okb" and "okc". The letters run from a to t, so 20 is the
 * largest useful count.
 */
const lettered = (prefix: string, count: number) => [...'abcdefghijklmnopqrst'].slice(0, count).map((letter) => prefix + letter);

test('a slow home page that has lost a widget is not started over', async ({ page, shop, launch }) => {
  arrange(shop, ['lost', 'ok']);
  const release = shop.hold({ path: '/widgets/own-ok' });
  // The clock has to be replaced before the launch, so that timers set by the app run on it and
  // can be moved forward.
  await page.clock.install();
  await launch();
  await expect(page.getByRole('tab', { name: 'Anasayfa' })).toBeVisible();
  // Lets fifteen seconds pass while one widget is lost and the other still held. If that made the
  // page start over, its list would be requested a second time.
  await page.clock.fastForward(15_000);
  release();
  await expect(page.getByText('ok', { exact: true })).toBeVisible();
  expect(shop.requests({ path: '/widgets/mobile-widgets-0/' })).toHaveLength(1);
});

test('the widgets come in steps as the shopper scrolls, past an unknown and a deleted one', async ({ page, shop, launch }) => {
  await launch();
  await expect(page.getByText('1.500 TL üzeri kargo bedava')).toBeVisible();
  await expect(button(page, 'Ev Tekstili')).toBeVisible();
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  // Four widgets make the first step. They are sorted because the order in which their requests
  // arrive doesn't matter.
  expect(asked(shop).sort()).toEqual(['single', 'slider', 'text', 'twin']);

  await scrollToEnd(page);
  await expect(heading(page, 'El Emeği')).toBeVisible();
  await scrollToEnd(page);
  await expect(heading(page, 'BİZİM SEÇİMİMİZ')).toBeVisible();
  await scrollToEnd(page);
  await expect(button(page, 'Kombin Videosu')).toBeVisible();

  // The last shortcut has no picture: it is left out, and no spinner waits for it.
  await expect(button(page, 'Sorular')).toHaveCount(0);
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  await expect(page.getByText('Sezon indirimine')).toHaveCount(0);
  // The deleted widget may be asked for more than once, so it is left out to keep the count of the
  // others exact.
  const withContent = asked(shop).filter((slug) => slug !== 'deleted');
  expect(withContent).toHaveLength(12);

  const tries = asked(shop, 'home-deleted').length;
  await scrollToEnd(page);
  // The new attempt is awaited first, then the end of its spinner. Only then can the exact count
  // show that one scroll causes one more try and no series.
  await expect.poll(() => asked(shop, 'home-deleted').length).toBeGreaterThan(tries);
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  expect(asked(shop, 'home-deleted')).toHaveLength(tries + 1);
});

test('a list too short to scroll loads on by itself, and stops once it fills the screen', async ({ page, shop, launch }) => {
  // The eight lost widgets fill no space, so the page must go on by itself. "okl" is the twelfth
  // working one; at four a step, the 8 lost and 12 working ones take five steps, and the remaining
  // eight stay unrequested.
  arrange(shop, [...lettered('lost', 8), ...lettered('ok', 20)]);
  await launch();

  await expect(heading(page, 'okl')).toBeVisible();
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  expect(asked(shop, 'own-ok')).toHaveLength(12);
  expect(asked(shop, 'own-lost')).toHaveLength(8);
});

test('a short list gives up on what keeps failing', async ({ page, shop, launch }) => {
  arrange(shop, ['oka', ...lettered('lost', 4), 'okb']);
  await launch();

  await expect(heading(page, 'okb')).toBeVisible();
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  // A round of asking without end would go on while the shopper is elsewhere.
  await page.getByRole('tab', { name: 'Kategoriler' }).tap();
  await button(page, 'Erkek').tap();
  // Up to three attempts are accepted. The visit to another tab gives an endless round time to
  // show itself in the count.
  expect(asked(shop, 'own-losta').length).toBeLessThanOrEqual(3);
});

test('one scroll gets past a whole step of deleted widgets', async ({ page, shop, launch }) => {
  // Twelve widgets fill the screen, then eight deleted ones stand before the last. At four a step
  // that is two steps without content, which a single scroll has to cross.
  arrange(shop, [...lettered('ok', 12), ...lettered('lost', 8), 'ok-last']);
  await launch();
  await expect(heading(page, 'okl')).toBeVisible();

  await scrollToEnd(page);
  await expect(heading(page, 'ok-last')).toBeVisible();
});

test('after a cut connection the page goes on where it stopped', async ({ page, shop, launch }) => {
  await launch();
  await expect(button(page, 'Ev Tekstili')).toBeVisible();
  await page.route('**/widgets/**', (route) => route.abort());
  // The wait for the failure is set up before the scroll that causes it; the other way round, a
  // quick failure could be missed.
  await Promise.all([page.waitForEvent('requestfailed'), scrollToEnd(page)]);
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  await expect(button(page, 'Ev Tekstili')).toBeVisible();

  await page.unroute('**/widgets/**');
  shop.clearRequests();
  await scrollToEnd(page);
  await expect(button(page, /^Çok Satanlar/)).toBeVisible();
  // The first four requests after the cut belong to the step that failed. The widgets already
  // shown are not asked for again.
  expect(asked(shop).slice(0, 4).sort()).toEqual(['banner', 'categories', 'landing', 'video']);
});

test('nothing moves when pictures arrive, or fail to', async ({ page, launch }) => {
  let arrive = () => {};
  const arrival = new Promise<void>((resolve) => {
    arrive = resolve;
  });
  await page.route('**/media/banners/**', async (route) => {
    await arrival;
    // Pictures whose address matches the pattern fail and the others load, but both wait for the
    // same moment, so the two outcomes are tested together.
    await (/men_|towels|single/.test(route.request().url()) ? route.abort() : route.continue());
  });
  await launch();
  await scrollToEnd(page);
  await expect(heading(page, 'El Emeği')).toBeVisible();
  // Measures the heading from the top of the list's content and not from the screen, so a
  // different scroll position wouldn't count as a move.
  const place = () =>
    heading(page, 'El Emeği').evaluate((title) => {
      const content = title.closest('[data-testid=widgetList]')?.firstElementChild;
      return Math.round(title.getBoundingClientRect().top - (content?.getBoundingClientRect().top ?? Number.NaN));
    });
  const before = await place();
  // Spinners must still be there at this point, as proof that the first position was taken before
  // the pictures arrived.
  await expect(page.getByRole('progressbar')).not.toHaveCount(0);

  arrive();
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  await expect(page.getByTestId('errorImage')).toHaveCount(4);
  expect(await place()).toBe(before);
});

test('a strip that never answers holds nothing up', async ({ page, shop, launch }) => {
  // The release is ignored on purpose: the request stays unanswered for the whole test, and the
  // page must become opaque all the same.
  shop.hold({ path: '/widgets/mobile-text-icon-banner' });
  await launch();
  await expect(list(page).locator('..')).toHaveCSS('opacity', '1');
});

test('a video is fetched when its slide comes, and plays only while it is seen', async ({ page, shop, launch }) => {
  await launch();
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  // Reduces the paths to slider files: one ending in "slider-linen.jpg" gives that name, and a
  // path without a match gives an empty list, which `flatMap` drops.
  const fetched = () => shop.requests({ path: '/media/' }).flatMap(({ path }) => /slider-.+/.exec(path)?.[0] ?? []);
  // The set ignores repeated requests. One name left means that the media of the later slides
  // hasn't been fetched yet.
  expect([...new Set(fetched())]).toEqual(['slider-linen.jpg']);

  const video = page.locator('video');
  await swipeTo(page, 1);
  await expect(video).toHaveJSProperty('paused', false);
  // Browsers commonly refuse to start a video with sound without a gesture, so the automatic start
  // depends on it being muted.
  await expect(video).toHaveJSProperty('muted', true);
  await expect(page.getByRole('progressbar')).toHaveCount(0);

  await swipeTo(page, 2);
  // The video element stays in the page when its slide leaves, so it must be paused and can't rely
  // on being removed.
  await expect(video).toHaveJSProperty('paused', true);
  await expect(button(page, /ÇOK YAKINDA/)).toBeDisabled();

  await swipeTo(page, 1);
  await expect(video).toHaveJSProperty('paused', false);
  await button(page, /^Yazın Hafifliği/).tap();
  await expect(listTitle(page, 'Elbise')).toBeVisible();
  // The home page remains beneath the opened list, so leaving it has to pause the video as well.
  await expect(video).toHaveJSProperty('paused', true);
});

test('a video that fails leaves no spinner', async ({ page, shop, launch }) => {
  shop.fail({ path: '/media/videos/', status: 404, times: 99 });
  await launch();
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  await swipeTo(page, 1);
  // The element is still there after the failure, which shows that the spinner check below is made
  // with the video's slide in place.
  await expect(page.locator('video')).toHaveCount(1);
  await expect(page.getByRole('progressbar')).toHaveCount(0);
});

test('a widget leads to its list inside the tab and on to a product, and home waits as it was', async ({
  page,
  shop,
  launch,
}) => {
  await launch();
  await scrollToEnd(page);
  await button(page, 'Elbise').scrollIntoViewIfNeeded();
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  // Read after the button is in view and the spinners are gone, since later loading or the tap's
  // own scrolling could change the offset that is compared at the end.
  const offset = await list(page).evaluate(({ scrollTop }) => scrollTop);
  // Clears the requests of the first load, so that an empty list for the slider at the end means
  // that home wasn't loaded again.
  shop.clearRequests();

  await button(page, 'Elbise').tap();
  await expect(listTitle(page, 'Elbise')).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Anasayfa' })).toHaveAttribute('aria-selected', 'true');
  await tile(page, 'Keten Kolsuz Midi Elbise').tap();
  await expectProductPage(page, 'Keten Kolsuz Midi Elbise');
  expect(shop.requests({ path: '/kadin/elbise/' })).toHaveLength(1);

  await button(page, 'Geri').tap();
  await expect(listTitle(page, 'Elbise')).toBeVisible();
  await button(page, 'Geri').tap();
  await expect(button(page, 'Elbise')).toBeInViewport();
  await expect(list(page)).toHaveJSProperty('scrollTop', offset);
  expect(asked(shop, 'home-slider')).toEqual([]);
});
