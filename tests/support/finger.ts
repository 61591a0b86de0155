import type { Page } from '@playwright/test';

export type Point = [x: number, y: number];

const REST = 120;

/** Fingers that move together, each from its first point to its second. */
export const dragFingers = async (page: Page, ...ways: [from: Point, to: Point][]) => {
  const browser = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove', part: number) =>
    browser.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: ways.map(([[x, y], [toX, toY]], id) => ({ id, x: x + (toX - x) * part, y: y + (toY - y) * part })),
    });
  await touch('touchStart', 0);
  for (const part of [0.1, 0.2, 0.4, 0.6, 0.8, 0.98, 0.99, 1]) await touch('touchMove', part);
  // They rest before they let go: the place counts and not the speed, and the next tap isn't spent on stopping a fling.
  await page.waitForTimeout(REST);
  await browser.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
};

export const drag = (page: Page, from: Point, to: Point) => dragFingers(page, [from, to]);
