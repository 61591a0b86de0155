import type { Page } from '@playwright/test';
import type * as Axe from 'axe-core';
import { fillBasket } from '@/tests/support/basket';
import { watchRequests } from '@/tests/support/idle';
import { button } from '@/tests/support/onScreen';
import { accounts, expect, test } from '@/tests/support/phone';
import { GOODS } from '@/tests/support/shopVisits';
import { openRoute } from '@/tests/support/storeOf';
import { KADIKOY, tour } from '@/tests/support/tour';

declare const axe: typeof Axe;

// On the smallest phone the most areas scroll, and each of those must be reachable by keyboard.
test.use({ viewport: { width: 320, height: 568 }, geolocation: KADIKOY, permissions: ['geolocation'] });

/** The retailer's palette has pale greys, so contrast is not checked. Nor are frames, which show the shop's own pages. */
const seriousViolations = (page: Page) =>
  page.evaluate(async () => {
    const rules = { 'color-contrast': { enabled: false } };
    const { violations } = await axe.run({ iframes: false, resultTypes: ['violations'], rules });
    return violations
      .filter(({ impact }) => impact === 'serious' || impact === 'critical')
      .flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html}`));
  });

test.beforeEach(({ page }) => page.addInitScript({ path: require.resolve('axe-core/axe.min.js') }));

test('axe finds nothing serious in the introduction', async ({ page, launch }) => {
  await launch({ first: true });
  await expect(button(page, 'DEVAM ET')).toBeVisible();
  expect(await seriousViolations(page)).toEqual([]);
});

for (const [area, stops] of Object.entries(tour)) {
  test(`axe finds nothing serious on the screens and dialogs of ${area}`, async ({ page, shop, launch }) => {
    const idle = watchRequests(page);
    const check = async (place: string) => {
      await idle();
      // A modal gets its role only when it has slid in.
      await expect.poll(() => seriousViolations(page), place).toEqual([]);
    };

    const isGuest = area === 'signingIn';
    if (!isGuest) await fillBasket(page, shop, [{ product: GOODS.dress }, { product: GOODS.cushion }]);
    await launch({ as: isGuest ? undefined : accounts.full });

    for (const { route, params, steps = [] } of stops) {
      await openRoute(page, 'HomePage', { screen: 'MenuTab' });
      await openRoute(page, route, typeof params === 'function' ? params(shop) : params);
      await check(route);
      for (const [place, step] of steps.entries()) {
        await (typeof step === 'function' ? step(page) : button(page, step).first().tap());
        await check(`${route}, step ${place + 1}`);
      }
    }
  });
}
