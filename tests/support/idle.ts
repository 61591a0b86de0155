import { expect, type Page } from '@playwright/test';

/** Longer than the snack bar slides. */
const QUIET_MS = 350;

/** Call it before the launch. What it returns waits until no spinner shows and no request has begun or ended for a moment. */
export const watchRequests = (page: Page) => {
  let lastActivity = 0;
  const note = () => {
    lastActivity = Date.now();
  };
  page.on('request', note).on('requestfinished', note);

  return async () => {
    do {
      await page.waitForTimeout(QUIET_MS);
      await expect(page.getByRole('progressbar')).toHaveCount(0, { timeout: 15_000 });
    } while (Date.now() - lastActivity < QUIET_MS);
  };
};
