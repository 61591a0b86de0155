import { screen } from '@testing-library/react-native/pure';
import type { RouteName } from '@/framework/core/navigation/routes';
import { watchedConnection } from '@/tests/support/connection';
import { launch, onPhone } from '@/tests/support/nativeApp';
import { findTabs, running, signIn } from '@/tests/support/nativeSteps';
import { findData, leave, open, type Visit, visitsOf } from '@/tests/support/routeVisits';

const phone = onPhone();

const SKIPPED = new Set<RouteName>([
  // A payment page never loads again by itself: it has a button for that.
  'Checkout',
  'ZuventaCheckout',
  'CheckoutSuccess',
  // Without a connection these lack only a part that may always be missing: the fast sign-in, and suggestions.
  'SignIn',
  'Search',
  // Here a web view loads nothing by itself.
  'WebViewPages',
]);

/** The data of these outlive the screen, which loads them again when it opens. */
const KEPT = new Set<RouteName>([
  'Basket',
  'Favourite',
  'MapView',
  'Address',
  'Coupons',
  'Orders',
  'OrderDetail',
  'OldOrders',
  'OldOrderDetail',
  'Refunds',
  'Notifications',
]);

const findMessage = () => screen.findAllByText(/^Bir hata oluştu/);

test('a route opened without a connection says so, and comes back with it; what it showed before stays', async () => {
  process.env.EXPO_PUBLIC_HAS_GOOGLE_API_KEY = 'true';
  const turn = watchedConnection();
  const failures: string[] = [];
  const visitOffline = async (name: RouteName, row: Visit, findWhatShows: () => Promise<unknown>) => {
    await row.prepare?.();
    const restore = phone.shop.fail({ drop: true, times: Number.POSITIVE_INFINITY });
    turn(false);
    try {
      await open(name, row);
      await findWhatShows();
    } finally {
      restore();
      turn(true);
    }
    await findData(row);
  };
  const visit = async (...[name, row, findWhatShows]: Parameters<typeof visitOffline>) => {
    await visitOffline(name, row, findWhatShows).catch((error) => failures.push(`${name}: ${String(error).split('\n')[0]}`));
    await leave();
    // The next message has to be the next route's.
    running.store().dispatch(running.snackBar().closeSnackBarImmediately(true));
  };
  const visitAll = async (asGuest?: true) => {
    for (const [name, row] of visitsOf(phone.shop.url)) {
      if (SKIPPED.has(name) || row.asGuest !== asGuest) continue;
      await visit(name, row, row.isAtHand ? () => findData(row) : findMessage);
      if (KEPT.has(name)) await visit(name, row, () => Promise.all([findData(row), findMessage()]));
    }
  };

  await launch();
  await findTabs();
  await visitAll(true);
  await signIn();
  await visitAll();
  expect(failures).toEqual([]);
  // Twice as many visits as in the other tests.
}, 480_000);
