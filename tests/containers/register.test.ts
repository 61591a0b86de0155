import type { SignUpForm } from '@/framework/containers/register/records';
import { request } from '@/framework/core/http/request';
import { texts } from '@/framework/core/locale/language';
import { actionsOf } from '@/framework/core/store/hooks';
import { openApp, settled } from '@/tests/support/app';
import { AYSE } from '@/tests/support/shoppers';

const app = openApp();
beforeEach(() => app.visit());
const register = () => actionsOf('register');
const slice = () => app.getState().register;

const REGISTER = { method: 'POST', url: 'users/register/' } as const;
const form: SignUpForm = {
  full_name: 'Deniz Aksoy',
  first_name: 'Deniz',
  last_name: 'Aksoy',
  email: 'deniz.aksoy@example.com',
  password: 'New.Secret1',
  phone: '05550001122',
  confirm: true,
  sms_allowed: false,
  email_allowed: true,
  attributes: { club: true, kvkk_confirm: true },
  date_of_birth: '1990-03-05',
};

beforeEach(() => register().hideSmsVerificationForm());

test('the account exists only after the right code, and is reported once', async () => {
  await register().register({ ...form, email: AYSE }, undefined, true);
  expect(slice().error.apiError?.email).toHaveLength(1);

  await register().register(form, undefined, true);
  expect(app.lastRequest('POST', '/users/register/')?.body).toEqual({ ...form, password: '***' });
  expect(slice()).toMatchObject({ smsVerificationModal: true, pending: false });
  expect(slice().error).toEqual({});
  expect(app.asked('/current_user/')).toEqual([]);

  expect(await register().register({ ...form, code: '87654321' }, undefined, true)).toBe(false);
  expect(slice()).toMatchObject({ smsVerificationModal: true, error: { apiError: { non_field_errors: [expect.any(String)] } } });

  expect(await register().register({ ...form, code: '12345678' }, undefined, true)).toBe(true);
  await settled();
  expect(slice()).toMatchObject({ smsVerificationModal: false, pending: false, registerSuccesful: true });
  expect(app.getState().auth.auth.user).toMatchObject({ email: form.email });
  expect(app.getState().profile.profile.firstName).toBe('Deniz');
  expect(await app.events()).toEqual(['userLogin', 'userRegister', 'profileImpression']);
  expect(app.everything()).not.toMatch(/New\.Secret1|12345678|87654321/);
});

test('a new code is asked for without a spinner, until the shop has had enough', async () => {
  await register().register(form, undefined, true);
  await app.forget();
  for (let count = 0; count < 3; count++) await register().resendSms(form);
  expect(app.heard).toEqual([]);
  expect(app.lastRequest('POST', '/users/register/')?.body).toMatchObject({ resend: true, phone: form.phone });

  await register().resendSms(form);
  expect(slice()).toMatchObject({ smsVerificationModal: true, error: { apiError: { detail: expect.any(String) } } });
});

test('without the SMS switch no code form shows', async () => {
  await register().register(form);
  expect(slice()).toMatchObject({ smsVerificationModal: false, pending: false });
});

test('a user who cannot be fetched is not reported as registered', async () => {
  await register().register(form, undefined, true);
  app.shop.fail({ path: '/current_user/', times: Infinity });
  await register().register({ ...form, code: '12345678' }, undefined, true);

  expect(slice()).toMatchObject({ pending: false, error: { response: { status: 500 } } });
  expect(app.heard).not.toContain('REGISTER_COMPLETED');
});

describe('an account that the app hears nothing of', () => {
  const sendCode = () => register().register({ ...form, code: '12345678' }, undefined, true);
  const expectSignedIn = () => {
    expect(app.getState().auth.auth.user).toMatchObject({ email: form.email });
    expect(slice()).toMatchObject({ pending: false, registerSuccesful: true, smsVerificationModal: false });
    expect(app.heard.filter((type) => type === 'REGISTER_COMPLETED')).toHaveLength(1);
  };
  beforeEach(async () => {
    await register().register(form, undefined, true);
    await app.forget();
  });

  test.each([
    ['the response to the code is lost', () => app.shop.lose({ path: '/users/register/' })],
    ['its user fails to load', () => app.shop.fail({ path: '/current_user/' })],
    ['the phone has sent the code twice by itself', () => request({ ...REGISTER, data: { ...form, code: '12345678' } })],
  ])('is signed in to when %s', async (_, arrange) => {
    await arrange();
    await sendCode();
    expectSignedIn();
  });

  test('is signed in to by the next press when the connection was cut', async () => {
    app.shop.lose({ path: '/users/register/' });
    app.shop.fail({ path: '/users/login/', drop: true });
    expect(await sendCode()).toBe(false);
    expect(slice()).toMatchObject({ pending: false, smsVerificationModal: true });

    await sendCode();
    expectSignedIn();
  });

  test('is created by the next press when the shop never got the code', async () => {
    app.shop.fail({ path: '/users/register/', drop: true });
    expect(await sendCode()).toBe(false);
    expect(await sendCode()).toBe(true);
    expectSignedIn();
  });
});

test("who doesn't join the club neither sends a date of birth nor is asked for one", async () => {
  const outsider = { ...form, attributes: { club: false, kvkk_confirm: true }, date_of_birth: '2020-01-01' };
  const validation = { date_of_birth: [texts().validation.EMPTY_MESSAGE] };
  expect(await register().register(Object.freeze(outsider), Object.freeze(validation), true)).toBe(true);

  expect(app.lastRequest('POST', '/users/register/')?.body).not.toHaveProperty('date_of_birth');
});

describe('members are of age, to the day', () => {
  afterEach(() => void jest.useRealTimers());

  test.each([
    ['2008-05-10', '2026-05-10T00:00:01', true],
    ['2008-05-11', '2026-05-10T23:59:59', false],
    ['2008-12-31', '2026-05-10T12:00:00', false],
    ['2008-02-29', '2026-02-28T12:00:00', false],
    ['2008-02-29', '2026-03-01T12:00:00', true],
  ])('born %s, on %s', async (date_of_birth, now, isOfAge) => {
    const { EMPTY_MESSAGE, MIN_AGE } = texts().validation;
    jest.useFakeTimers({ now: new Date(now), advanceTimers: true });
    await register().register({ ...form, date_of_birth }, { phone: [EMPTY_MESSAGE] }, true);

    expect(slice().error.validation).toEqual({ phone: [EMPTY_MESSAGE], date_of_birth: isOfAge ? undefined : [MIN_AGE] });
    expect(app.asked()).toEqual([]);
  });
});

test("a guest's late response doesn't undo the sign-up", async () => {
  await register().register(form, undefined, true);
  const release = await app.holding('/current_user/', actionsOf('auth').getCurrentUser);
  await settled(1);
  await register().register({ ...form, code: '12345678' }, undefined, true);
  await release();

  expect(app.getState().auth.auth.user).toMatchObject({ email: form.email });
});
