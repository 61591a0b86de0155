import { prepareFormData } from '@/framework/core/formatting';
import { request } from '@/framework/core/http/request';
import { actionsOf } from '@/framework/core/store/hooks';
import { openApp } from '@/tests/support/app';
import { AYSE, PASSWORD } from '@/tests/support/shoppers';

const app = openApp();
beforeEach(() => app.visit(AYSE));

test('a change of the password whose response was lost is found out, if only at the next try', async () => {
  const change = (old_password: string, password: string) =>
    actionsOf('password').sendPasswordForm({ old_password, new_password1: password, new_password2: password });
  const PATH = '/users/password/change/';
  app.shop.lose({ path: PATH });
  expect(await change(PASSWORD, 'New.Secret1')).toBe(true);

  app.shop.lose({ path: PATH });
  app.shop.fail({ path: '/users/login/', drop: true });
  expect(await change('New.Secret1', 'New.Secret2')).toBe(false);
  expect(await change('New.Secret1', 'New.Secret2')).toBe(true);
  expect(await change('New.Secret1', 'New.Secret3')).toBe(false);
});

test('a change of the password that the phone has sent twice by itself is a success', async () => {
  const form = { old_password: PASSWORD, new_password1: 'New.Secret1', new_password2: 'New.Secret1' };
  actionsOf('password').initialState();
  await request({ method: 'POST', url: '/users/password/change/', data: prepareFormData(form) });
  expect(await actionsOf('password').sendPasswordForm(form)).toBe(true);
});

test('a change that the shop completes only after it was looked up is found out at the next try', async () => {
  const form = { old_password: PASSWORD, new_password1: 'New.Secret1', new_password2: 'New.Secret1' };
  app.shop.fail({ path: '/users/password/change/', drop: true });
  expect(await actionsOf('password').sendPasswordForm(form)).toBe(false);
  await request({ method: 'POST', url: '/users/password/change/', data: prepareFormData(form) });
  expect(await actionsOf('password').sendPasswordForm(form)).toBe(true);
});

test('whoever keeps mistyping the old password collects a single failed sign-in', async () => {
  const form = { old_password: 'Shop.1243', new_password1: 'New.Secret1', new_password2: 'New.Secret1' };
  actionsOf('password').initialState();
  for (let time = 0; time < 3; time++) expect(await actionsOf('password').sendPasswordForm(form)).toBe(false);
  expect(app.asked().filter((sent) => sent === 'POST /users/login/')).toHaveLength(1);
});

test("a change that failed isn't taken for done when a wireless network answers the sign-in that looks it up", async () => {
  app.shop.fail({ path: '/users/password/change/', drop: true });
  app.shop.respond({ path: '/users/login/', body: '<html></html>' });
  const form = { old_password: PASSWORD, new_password1: 'New.Secret1', new_password2: 'New.Secret1' };
  expect(await actionsOf('password').sendPasswordForm(form)).toBe(false);
  expect(app.getState().password.isSuccess).toBe(false);
});

describe.each([
  {
    name: 'email' as const,
    path: '/users/email-change/',
    send: (password: string, repeated = 'yeni@example.com') =>
      actionsOf('email').sendEmailForm({ password, repeat_email: repeated, email: 'yeni@example.com' }),
    fields: ['email', 'repeat_email', 'password'],
    repeatRule: 'repeatEmail',
    passwordField: 'password',
  },
  {
    name: 'password' as const,
    path: '/users/password/change/',
    send: (password: string, repeated = 'New.Secret1') =>
      actionsOf('password').sendPasswordForm({ new_password2: repeated, new_password1: 'New.Secret1', old_password: password }),
    fields: ['old_password', 'new_password1', 'new_password2'],
    repeatRule: 'confirmPassword',
    passwordField: 'old_password',
  },
])('changing the $name', ({ name, path, send, fields, repeatRule, passwordField }) => {
  const slice = () => app.getState()[name];

  test('succeeds, leaves no password behind, and is forgotten by the next visit', async () => {
    expect(await send(PASSWORD)).toBe(true);
    expect(Object.keys(app.lastRequest('POST', path)?.body ?? {})).toEqual(fields);
    expect(slice()).toMatchObject({ isSuccess: true, pending: false, error: [] });
    expect(app.everything()).not.toMatch(/Shop\.1234|New\.Secret1/);

    actionsOf(name).initialState();
    expect(slice().isSuccess).toBe(false);
  });

  test('says nothing to the next shopper when its response comes after the sign-out', async () => {
    const deliver = await app.holding(path, () => send(PASSWORD));
    await actionsOf('auth').logOut();
    await deliver();
    expect(slice()).toMatchObject({ isSuccess: false, pending: false });
  });

  test("a repetition that differs is found here, under the rule's name", async () => {
    expect(await send(PASSWORD, 'other@example.com')).toBe(false);
    expect(Object.keys(slice().error.validation ?? {})).toEqual([repeatRule]);
    expect(app.asked()).toEqual([]);
  });

  test("a wrong password is found by the shop, under the field's name", async () => {
    expect(await send('Wrong.5678')).toBe(false);
    expect(Object.keys(slice().error.apiError ?? {})).toEqual([passwordField]);
    expect(app.everything()).not.toContain('Wrong.5678');
  });

  test.each([
    ['an empty answer', '', true],
    ["a wireless network's page", '<html></html>', false],
  ])('%s with status 200 is a success or not', async (_, body, isSuccess) => {
    app.shop.respond({ path, body });
    await send(PASSWORD);
    expect(slice()).toMatchObject({ isSuccess, pending: false });
  });
});
