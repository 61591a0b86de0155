import { actionsOf } from '@/framework/core/store/hooks';
import { openApp, settled } from '@/tests/support/app';
import { AYSE } from '@/tests/support/shoppers';

const app = openApp();
beforeEach(() => app.visit(AYSE));
const notifications = () => actionsOf('notifications');
const slice = () => app.getState().notifications;

test('a load by either container fills both', async () => {
  expect(slice()).toMatchObject({ pending: false, profile: { smsAllowed: true, emailAllowed: false } });

  await notifications().fetchProfile();
  await settled();
  expect(app.getState().profile.profile).toBe(slice().profile);
  expect(await app.events()).toEqual(['profileImpression']);
});

test('a new permission needs the code, which analytics never learns', async () => {
  const choices = { sms_allowed: false, email_allowed: true };
  await notifications().setProfile(choices);
  expect(app.heard).toEqual(['FETCH_NOTIFICATIONS_PENDING', 'SHOW_SMS_VERIFICATION']);
  expect(app.shop.requests()).toMatchObject([{ method: 'PATCH', body: { sms_allowed: 'false', email_allowed: 'true' } }]);

  expect(await notifications().setProfile({ ...choices, code: '987987' })).toBe(false);
  expect(slice()).toMatchObject({ pending: false, smsVerificationVisible: true, error: { response: { status: 400 } } });

  await app.forget();
  await notifications().setProfile({ ...choices, code: '123456' });
  await settled();
  expect(app.heard.slice(1)).toEqual(['HIDE_SMS_VERIFICATION', 'COMMINUCATION_CHOICES', 'UPDATE_SETTINGS_SUCCESS']);
  expect(await app.raised()).toEqual([{ event: 'comminucationChoices', data: choices }]);
  expect(slice()).toMatchObject({ smsVerificationVisible: false, isUpdateSuccessful: true, error: [], profile: choices });
  // Analytics finds the changed channels by comparing the next choices with these.
  expect(app.getState().profile.profile).toMatchObject({ smsAllowed: false, emailAllowed: true, email: AYSE });

  notifications().resetSuccessState();
  expect(slice().isUpdateSuccessful).toBe(false);
});

test.each([
  [202, true],
  [200, false],
])('an empty %d opens the code window or fails, and saves nothing', async (status, opens) => {
  notifications().hideSmsVerification();
  app.shop.fail({ method: 'PATCH', status, body: '' });
  expect(await notifications().setProfile({ sms_allowed: true, email_allowed: true })).toBe(opens);
  expect(slice()).toMatchObject({ smsVerificationVisible: opens, isUpdateSuccessful: false });
});
