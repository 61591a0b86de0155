import type { Page } from '@playwright/test';
import { expect } from './phone';

/** The list on the screen in front. */
export const productGrid = (page: Page) =>
  page
    .getByTestId('productGrid')
    .filter({ has: page.getByRole('group') })
    .and(page.locator(':not([inert] *)'));

export const offsetOf = (page: Page) => productGrid(page).evaluate((list) => list.scrollTop);

export const scrollBy = (page: Page, points: number) =>
  productGrid(page).evaluate((list, points) => {
    list.scrollTop += points;
  }, points);

/** The names of the tiles that can be seen, in reading order. Reused cells stand anywhere in the page. */
export const shownProducts = (page: Page) =>
  productGrid(page).evaluate((list) => {
    const frame = list.getBoundingClientRect();
    return [...list.querySelectorAll('[role=group]')]
      .map((tile) => ({ name: tile.getAttribute('aria-label'), box: tile.getBoundingClientRect() }))
      .filter(({ box }) => box.bottom > frame.top && box.top < frame.bottom)
      .sort((one, other) => one.box.top - other.box.top || one.box.left - other.box.left)
      .map(({ name }) => name);
  });

/** Scrolls down a window at a time until the condition holds. */
export const scrollUntil = (page: Page, condition: () => unknown) =>
  expect.poll(async () => Boolean(await condition()) || scrollBy(page, 600), { intervals: [50], timeout: 60_000 }).toBe(true);
