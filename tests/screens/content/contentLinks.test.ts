/*
 * Drives a landing page whose pictures are links, and checks where a link leads and what the way
 * back restores. Each test hands a record of label to link to `openLinks`, which has the shop
 * serve the page first and then launches the app on it. The label does double duty as the
 * picture's button name and the title of the page it opens, so one string finds both ends of a
 * link.
 */
import type { Page } from '@playwright/test';
import { goBack, serveWidget } from '@/tests/support/content';
import { button, heading, tab } from '@/tests/support/onScreen';
import { accounts, test as base, expect } from '@/tests/support/phone';
import { signIn, signInPage } from '@/tests/support/signIn';

const PICTURE = { value: { image: { url: '/media/banners/landing-tile-linen.jpg' } } };
const TITLE = 'Sayfa Sonu';

/** A landing page with one picture for each link, far enough down to tell where the page stands. */
const serveLandingPage = (page: Page, slug: string, links: Record<string, object>) =>
  serveWidget(page, slug, {
    items: Object.entries(links).map(([label, link]) => ({ value: { label, page_title: label, ...link }, kwargs: PICTURE })),
    desc_title: { value: TITLE },
  });

/**
 * The fixture hands over a function instead of an opened page, so a test can choose its links and
 * call it again to start over with others.
 */
const test = base.extend<{ openLinks: (links: Record<string, object>, as?: string) => Promise<void> }>({
  openLinks: ({ page, launch }, use) =>
    use(async (links, as) => {
      // The widget has to be in place before the launch, because the app opens straight on the
      // page that requests it.
      await serveLandingPage(page, 'links', links);
      await launch({
        as,
        route: 'LandingPageDetail',
        params: { widgetSlug: 'links', title: 'Linkler', safelyTranslation: true },
      });
    }),
});

test('a guest comes to a personal page through the sign-in, and back to the link', async ({ page, openLinks }) => {
  await openLinks({ İadelerim: { url: 'x', url_direction: 'Refunds' } });
  await button(page, 'İadelerim').tap();
  await signIn(page, accounts.full);
  await expect(heading(page, 'İadelerim')).toBeVisible();
  await expect(page.getByText('İptal Edildi').first()).toBeVisible();
  await goBack(page);
  await expect(button(page, 'İadelerim')).toBeVisible();
});

test('a link to a tab selects it from above the tabs, a personal one after the sign-in', async ({ page, openLinks }) => {
  await openLinks({
    Favoriler: { url: 'x', url_direction: 'FavouriteTab' },
    'Tüm Menü': { url: 'x', url_direction: 'Menu' },
  });
  await button(page, 'Tüm Menü').tap();
  await expect(tab(page, 'Menü')).toHaveAttribute('aria-selected', 'true');
  await expect(button(page, 'KAMPANYALAR')).toBeVisible();

  // The second call serves the page anew and relaunches, which leaves the tab that the first link
  // selected.
  await openLinks({ Favoriler: { url: 'x', url_direction: 'FavouriteTab' } });
  await button(page, 'Favoriler').tap();
  await expect(signInPage(page).email).toBeVisible();
  await signIn(page, accounts.full);
  await expect(tab(page, 'Favoriler')).toHaveAttribute('aria-selected', 'true');
  // A count of one shows that the link selected a tab in the existing bar and didn't stack a
  // second set of tabs on top.
  await expect(page.locator('[role=tablist]')).toHaveCount(1);
});

test('a landing page opened from another is a page of its own', async ({ page, openLinks }) => {
  const LINKS = { Keten: 'keten', Pamuk: 'pamuk', Yün: 'yun' };
  // Turns `Keten: 'keten'` into `['Keten', { url: 'keten', url_direction: 'LandingPageDetail' }]`,
  // so a label can differ from its slug.
  const links = Object.entries(LINKS).map(([label, url]) => [label, { url, url_direction: 'LandingPageDetail' }]);
  // Both landing pages carry the same pictures and end heading, so the scroll position is what
  // tells them apart below.
  await serveLandingPage(page, 'keten', Object.fromEntries(links));
  await openLinks(Object.fromEntries(links));

  await heading(page, TITLE).scrollIntoViewIfNeeded();
  await button(page, 'Keten').tap();
  await expect(heading(page, 'Keten')).toBeVisible();
  // The first page was scrolled down to this heading. If the new page took over that position, the
  // heading would be in view here.
  await expect(heading(page, TITLE)).not.toBeInViewport();
  await goBack(page);
  await expect(heading(page, 'Linkler')).toBeVisible();
});
