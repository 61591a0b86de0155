import type { ProfileForm } from '@/framework/containers/profile/records';
import { texts } from '@/framework/core/locale/language';
import { actionsOf } from '@/framework/core/store/hooks';
import { openApp, settled } from '@/tests/support/app';
import { emptyFields } from '@/tests/support/data';
import { AYSE } from '@/tests/support/shoppers';

const app = openApp();
beforeEach(() => app.visit(AYSE));
const profile = () => actionsOf('profile');
const slice = () => app.getState().profile;

const form: ProfileForm = {
  first_name: 'Ayşegül',
  last_name: 'Demir',
  old_phone: '05321234567',
  email: AYSE,
  gender: null,
  date_of_birth: '1990-03-05',
  attributes: { marital_status: 'married', club: true },
};
const newPhone = { ...form, old_phone: undefined, phone: '05550001122' };

test('the profile fills every field, and stays when a later load fails', async () => {
  await profile().fetchProfile();
  const loaded = slice().profile;
  expect(emptyFields(loaded)).toEqual([]);
  expect(loaded).toMatchObject({ firstName: 'Ayşe', attributes: { club: true, marital_status: 'single' } });
  expect(app.shop.requests()).toMatchObject([{ headers: { referer: app.shop.url, 'x-requested-with': 'XMLHttpRequest' } }]);

  app.shop.fail({ path: '/users/profile/' });
  expect(await profile().fetchProfile()).toBe(false);
  expect(slice()).toMatchObject({ pending: false, profile: loaded, error: { response: { status: 500 } } });
});

test("a change is saved and reaches the signed-in user, without the account menu's cue to load again", async () => {
  const inner = app.getState().auth.auth;
  expect(await profile().setProfileForm(form, undefined, true)).toBe(true);
  await settled();

  expect(app.lastRequest('PATCH', '/users/profile/')?.body).toEqual(form);
  expect(slice()).toMatchObject({ isSuccess: true, pending: false, profile: { firstName: 'Ayşegül' } });
  expect(app.getState().auth.auth).toBe(inner);
  expect(inner.user).toMatchObject({ firstName: 'Ayşegül' });
  expect(await app.events()).toContain('updateProfile');
});

test('a new phone number needs its code; the code form opens without the last complaint', async () => {
  const validation = { phone: [texts().validation.PHONE] };
  expect(await profile().setProfileForm(newPhone, validation, true)).toBe(false);
  expect(slice().error).toEqual({ validation });
  expect(app.asked()).toEqual([]);

  await profile().setProfileForm(newPhone, undefined, true);
  expect(slice()).toMatchObject({ smsVerificationModal: true, pending: false, error: [], profile: { phone: form.old_phone } });

  await app.forget();
  expect(await profile().resendSms(newPhone)).toBe(true);
  expect(app.shop.requests()).toMatchObject([{ body: { resend: 'true', attributes: JSON.stringify(form.attributes) } }]);
  expect(app.heard).toEqual([]);

  await profile().setProfileForm({ ...newPhone, code: '987987' }, undefined, true);
  expect(slice()).toMatchObject({ smsVerificationModal: true, error: { apiError: { non_field_errors: [expect.any(String)] } } });
  expect(app.everything()).not.toContain('987987');

  await profile().setProfileForm({ ...newPhone, code: '123456' }, undefined, true);
  expect(slice()).toMatchObject({ smsVerificationModal: false, isSuccess: true, error: [], profile: { phone: newPhone.phone } });
});

test.each(['profile', 'notifications'] as const)('a slow load by %s does not undo a save', async (container) => {
  const release = await app.holding('/users/profile/', () => actionsOf(container).fetchProfile());
  await profile().setProfileForm(form);
  await release();
  await settled();

  expect(slice()).toMatchObject({ isSuccess: true, pending: false, profile: { firstName: 'Ayşegül' } });
  expect(app.getState().notifications).toMatchObject({ pending: false, profile: { firstName: 'Ayşegül' } });
});

test('joining the club is welcomed in place of the success', async () => {
  await profile().setProfileForm(form, undefined, true, true);
  expect(slice()).toMatchObject({ loyaltyWelcomeVisible: true, isSuccess: false, profile: { first_name: 'Ayşegül' } });

  profile().hideLoyaltyWelcome();
  profile().toggleQuitModalVisibility(true);
  expect(slice()).toMatchObject({ loyaltyWelcomeVisible: false, showQuitLoyaltyModal: true });
});

test.each([
  [202, true],
  [200, false],
])('an empty %d opens the code form or fails, and the record stays', async (status, opens) => {
  profile().hideSmsVerificationForm();
  const held = slice().profile;
  app.shop.fail({ method: 'PATCH', status, body: '' });
  expect(await profile().setProfileForm(newPhone, undefined, true)).toBe(opens);
  expect(slice()).toMatchObject({ smsVerificationModal: opens, profile: held });
});
