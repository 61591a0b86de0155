import type { Page } from '@playwright/test';
import type { Bench } from './bench';
import { LONG_LIST } from './benchShop';

export const TILE = '[role=group]:not([inert] *)';

/** Waits for a list's first pictures, and gives what scrolls it. */
export const shownList = async (page: Page) => {
  await page.locator(`${TILE} img[src*="/media/"]`).first().waitFor({ state: 'attached' });
  await page.waitForLoadState('networkidle');
  return page.evaluateHandle((tile) => {
    let node = document.querySelector(tile);
    while (node && !/auto|scroll/.test(getComputedStyle(node).overflowY)) node = node.parentElement;
    if (!node) throw new Error('The tiles lie in nothing that scrolls.');
    return node;
  }, TILE);
};

export type List = Awaited<ReturnType<typeof shownList>>;

/** The app's own list screen, opened by a link. */
export const openLongList = async (page: Page, { shop }: Bench) => {
  const link = new URL(LONG_LIST.path, shop.url.replace('http:', 'https:'));
  const answered = page.waitForResponse((response) => new URL(response.url()).pathname === LONG_LIST.path);
  await page.goto(`${shop.url}app/#link=${encodeURIComponent(link.href)}`);
  await answered;
  return shownList(page);
};

/**
 * Scrolls by `step` points in every frame, so that a slow page skips no tile, until the list ends with the product of this place.
 * Gives the time between each frame and the next.
 */
export const scroll = (list: List, step: number, place: number) =>
  list.evaluate(
    async (node, { step, name, tile }) => {
      const PATIENCE = 10_000;
      const nextFrame = () => new Promise<number>(requestAnimationFrame);
      const showsLast = () => [...node.querySelectorAll(tile)].some(({ ariaLabel }) => ariaLabel?.endsWith(name));

      const gaps: number[] = [];
      let now = await nextFrame();
      for (let movedAt = now; now - movedAt < PATIENCE; ) {
        const from = node.scrollTop;
        node.scrollTop = from + step;
        if (node.scrollTop !== from) movedAt = now;
        else if (showsLast()) return gaps;
        const before = now;
        now = await nextFrame();
        gaps.push(now - before);
      }
      throw new Error(`The list ends before "${name}".`);
    },
    { step, name: `#${place}`, tile: TILE },
  );
