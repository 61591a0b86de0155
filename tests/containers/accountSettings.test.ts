import { actionsOf } from '@/framework/core/store/hooks';
import { openApp, settled } from '@/tests/support/app';
import { AYSE, PASSWORD } from '@/tests/support/shoppers';

const app = openApp();
beforeEach(() => app.visit(AYSE));
const slice = () => app.getState().accountSettings;

test('a membership ends only when the shop says so', async () => {
  app.shop.fail({ path: '/users/anonymize/', status: 429, body: { detail: 'Later' } });
  expect(await actionsOf('accountSettings').anonymizeUser()).toBe(false);
  expect(slice()).toEqual({ pending: false, userAnonymized: false, error: { apiError: { detail: 'Later' } } });

  expect(await actionsOf('accountSettings').anonymizeUser()).toBe(true);
  await settled();
  expect(slice()).toEqual({ pending: false, userAnonymized: true, error: [] });
  expect(await app.raised()).toEqual([{ event: 'anonymizeUser', data: undefined }]);
  expect(app.lastRequest('PATCH', '/users/anonymize/')?.headers).not.toHaveProperty('x-requested-with');

  await actionsOf('auth').logOut();
  await settled();
  expect(await actionsOf('auth').login(AYSE, PASSWORD)).toBe(false);
});
