import type { Locator } from '@playwright/test';
import type { Measure } from './phone';

const SNACK_BAR_MS = 4000;

/** The renders of a press, with all that follows it until page and shop are quiet. */
export const measurePresses: Measure = async ({ openPhone }) => {
  const { page, spent, quiet, openList, close } = await openPhone({});
  const press = async (control: Locator) => {
    const { x, y, width, height } = await control
      .and(page.locator(':not([inert] *)'))
      .first()
      .evaluate((node) => node.getBoundingClientRect());
    return (await spent(() => page.touchscreen.tap(x + width / 2, y + height / 2).then(quiet))).renders;
  };

  await openList();
  const heart = await press(page.getByRole('button', { name: /^FAVOR/, pressed: false }));
  await page.waitForTimeout(SNACK_BAR_MS);
  await press(page.getByRole('button', { name: /Filtre/ }));
  await page.waitForTimeout(400);
  const filter = await press(page.getByRole('checkbox'));
  await close();
  return [
    { name: 'renders for a heart', value: heart, atMost: 1400 },
    { name: 'renders for a filter choice', value: filter, atMost: 1600 },
  ];
};
