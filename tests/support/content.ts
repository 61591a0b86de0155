import type { Page } from '@playwright/test';
import { button } from './onScreen';

export const goBack = (page: Page) => button(page, 'Geri').tap();

/** The web view of the screen in front. The covered home page has one too, for its banner. */
export const webView = (page: Page) => page.frameLocator('iframe:not([inert] *, [aria-hidden=true] *)');

/** Responds to the request for a widget with these attributes. */
export const serveWidget = (page: Page, slug: string, attributes: object) =>
  page.route(`**/widgets/${slug}`, (route) => route.fulfill({ json: { attributes } }));

/** Call it before the launch. What it returns lists the URLs that were handed to other apps so far. */
export const watchOutside = async (page: Page) => {
  await page.addInitScript(() => {
    const opened: unknown[] = [];
    Object.assign(window, { opened, open: (url: unknown) => opened.push(url) });
  });
  return () => page.evaluate(() => Reflect.get(window, 'opened'));
};
