import { needsShopper } from '@/framework/core/navigation/personalRoutes';
import { launch, onPhone } from '@/tests/support/nativeApp';
import { findTabs, signIn } from '@/tests/support/nativeSteps';
import { findData, leave, open, visitsOf } from '@/tests/support/routeVisits';

const phone = onPhone();

test('every route shows the data of the shop, without a warning and without text outside Text', async () => {
  process.env.EXPO_PUBLIC_HAS_GOOGLE_API_KEY = 'true';
  const visitAll = async (asGuest?: true) => {
    for (const [name, row] of visitsOf(phone.shop.url).filter(([, row]) => row.asGuest === asGuest)) {
      try {
        await row.prepare?.();
        await open(name, row);
        await findData(row);
        await leave();
      } catch (error) {
        throw new Error(`${name}: ${error}`);
      }
    }
  };

  await launch();
  await findTabs();
  await visitAll(true);
  await signIn();
  await visitAll();
});

test('of the screens that show one shopper’s data, only the contact form opens for a guest', () => {
  const { routeTable }: typeof import('@/src/router/routeTable') = require('@/src/router/routeTable');
  const personal = Object.entries(routeTable).filter(([, getScreen]) => getScreen().name === 'PersonalScreen');
  expect(personal.map(([name]) => name).filter((name) => !needsShopper(name))).toEqual(['Contact']);
});
