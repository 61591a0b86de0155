import { texts } from '@/framework/core/locale/language';
import { askAppleCredential } from '@/framework/core/platform/appleSignIn';
import { actionsOf } from '@/framework/core/store/hooks';
import { openApp, settled, signIn } from '@/tests/support/app';
import { emptyFields } from '@/tests/support/data';
import { AYSE, PASSWORD } from '@/tests/support/shoppers';

jest.mock('@/framework/core/platform/appleSignIn', () => ({ askAppleCredential: jest.fn() }));

const app = openApp();
beforeEach(() => app.visit());
const auth = () => actionsOf('auth');
const slice = () => app.getState().auth;
const user = () => slice().auth.user;

describe('the start', () => {
  test('a guest is known as one, and the basket is asked for beside it', async () => {
    await auth().getCurrentUser();
    await settled();

    expect(app.asked().sort()).toEqual(['GET /baskets/basket/', 'GET /current_user/']);
    expect(slice()).toMatchObject({ indexCompleted: true, auth: { user: false } });
    expect(await app.raised()).toContainEqual({ event: 'currentUser', data: { pk: null } });
  });

  test.each([
    ['no answer', { drop: true }, true],
    ['a fault of the shop', { status: 503 }, true],
    ["a wireless network's page", { status: 200, body: '<html></html>' }, true],
    ['401', { status: 401 }, false],
    ['403', { status: 403 }, false],
    ["a firewall's 403", { status: 403, body: '<html></html>' }, true],
    ["a firewall's empty 202", { status: 202, body: '' }, true],
  ])('after %s the shopper stays signed in or not', async (_, failure, stays) => {
    await signIn();
    app.shop.fail({ path: '/current_user/', ...failure });
    await auth().getCurrentUser();

    expect([Boolean(user()), slice().indexCompleted]).toEqual([stays, true]);
  });

  test('without an answer and without a held user it goes on as a guest', async () => {
    app.shop.fail({ path: '/current_user/', drop: true });
    await auth().getCurrentUser();
    await settled();

    expect(await app.raised()).toContainEqual({ event: 'currentUser', data: {} });
  });

  test('a failed token request ends all the same', async () => {
    app.shop.fail({ path: '/csrf_token/' });
    expect(await auth().getCsrf()).toBe(false);
    expect(slice().error.response?.status).toBe(500);
  });
});

describe.each([401, 403])('a %i while a user is held', (status) => {
  beforeEach(async () => {
    await signIn();
    await app.forget();
  });

  test('ends an expired session after one check, and fetches the basket anew', async () => {
    app.shop.expireSessions();
    for (const path of ['/users/profile/', '/address/']) app.shop.fail({ path, status });
    app.shop.delay({ ms: 100, path: '/current_user/' });
    await Promise.all([actionsOf('profile').fetchProfile(), actionsOf('address').fetchAddress()]);
    // At once: whoever sent the request decides by this whether to tell of its failure.
    expect(user()).toBe(false);

    await settled();
    expect(app.asked().slice(2)).toEqual(['GET /current_user/', 'GET /baskets/basket/']);
    expect(app.getState().basket.pending).toBe(false);
  });

  test('changes nothing when the shop still knows the user', async () => {
    app.shop.fail({ path: '/baskets/', status, times: 9 });
    await actionsOf('basket').fetchBasket();
    await settled();

    expect(user()).toMatchObject({ email: AYSE });
    expect(app.asked()).toEqual(['GET /baskets/basket/', 'GET /current_user/']);
  });
});

test("a guest's 401 starts no check", async () => {
  await actionsOf('profile').fetchProfile();
  await settled();
  expect(app.asked()).toEqual(['GET /users/profile/']);
});

describe('signing in by password', () => {
  test('brings the user, and then profile, token, menu and basket anew', async () => {
    const inner = slice().auth;
    await signIn();

    expect(app.lastRequest('POST', '/users/login/')).toMatchObject({
      body: { username: AYSE, password: '***' },
      headers: { referer: `${app.shop.url}login/?next=/` },
    });
    expect(app.heard.slice(0, 3)).toEqual(['FETCH_AUTH_PENDING', 'LOGIN_SUCCESS', 'LOGIN_SUCCESS_FULFILLED']);
    expect(
      app.shop
        .requests({ method: 'GET' })
        .map(({ path }) => path)
        .sort(),
    ).toEqual(['/baskets/basket/', '/csrf_token/', '/current_user/', '/menus/generate/', '/users/profile/']);
    expect(slice()).toMatchObject({ pending: false, loginCompleted: true, indexCompleted: false, loginSuccess: false });
    expect(user()).toMatchObject({ pk: 1001, firstName: 'Ayşe', email: AYSE });
    expect(emptyFields(user())).toEqual([]);
    expect(slice().auth).toBe(inner);
    expect(await app.events()).toContain('userLogin');
    expect(app.everything()).not.toContain(PASSWORD);
  });

  test('an incomplete form is not sent', async () => {
    expect(await auth().login('', 'abc')).toBe(false);

    expect(slice().error.validation?.email).toContain(texts().validation.EMPTY_MESSAGE);
    expect(slice().error.validation?.password).toEqual([texts().validation.PASSWORD]);
    expect(app.asked()).toEqual([]);
  });

  test("a wrong password gets the shop's message and is kept nowhere", async () => {
    expect(await auth().login(AYSE, 'Wrong.5678')).toBe(false);

    expect(slice()).toMatchObject({ pending: false, error: { apiError: { non_field_errors: [expect.any(String)] } } });
    expect(app.everything()).not.toContain('Wrong.5678');
  });

  test('when the user cannot be fetched afterwards, the spinner ends and the shopper is a guest', async () => {
    app.shop.fail({ path: '/current_user/' });
    await signIn();

    expect(slice()).toMatchObject({ pending: false, indexCompleted: true, loginCompleted: false, auth: { user: false } });
    expect(slice().error).toEqual({});
  });

  test("the guest's late answer doesn't sign the shopper out again", async () => {
    const release = await app.holding('/current_user/', auth().getCurrentUser);
    await settled(1);
    await signIn(AYSE, 1);
    await release();

    expect(user()).toMatchObject({ pk: 1001 });
  });
});

describe('signing in through another service', () => {
  const credential = {
    authorizationCode: 'secret-code',
    identityToken: 'secret-token',
    email: 'elif@example.com',
    fullName: { givenName: 'Elif🌸', familyName: ' ', middleName: '😀' },
  };

  test.each([
    ['Facebook', () => auth().facebookLogin({ token: 'secret-token' }), 'Zeynep'],
    ['Google', () => auth().googleLogin({ accessToken: 'secret-token', status: true }), 'Can'],
    ['Apple', () => auth().appleLogin(), 'Elif'],
  ])('%s gives a session, and its token stays out of the app', async (_, start, firstName) => {
    jest.mocked(askAppleCredential).mockResolvedValue(credential);
    expect(await start()).toBe(true);
    await settled();

    expect(slice()).toMatchObject({ pending: false, auth: { user: { firstName } } });
    expect(app.heard).not.toContain('LOGIN_SUCCESS');
    expect(app.everything()).not.toContain('secret-');
  });

  test("Apple's name goes without pictures and blanks", async () => {
    jest.mocked(askAppleCredential).mockResolvedValue(credential);
    await auth().appleLogin();

    const name = { firstName: 'Elif', lastName: null, middleName: null };
    expect(app.lastRequest('POST', '/apple_mobile/')?.body).toEqual({
      code: '***',
      id_token: '***',
      user: JSON.stringify({ name, email: credential.email }),
    });
  });

  test('a shopper who cancels causes nothing, a failed prompt an error', async () => {
    await auth().facebookLogin({ isCancelled: true, token: 'token' });
    await auth().googleLogin({ inProgress: true });
    jest.mocked(askAppleCredential).mockResolvedValue(undefined);
    await auth().appleLogin();
    expect(app.heard).toEqual([]);

    await auth().googleLogin({ error: { message: 'No account' } });
    expect(slice().error).toBe('No account');
    jest.mocked(askAppleCredential).mockRejectedValue(new Error('Prompt failed'));
    expect(await auth().appleLogin()).toBe(false);
    expect(slice().error.message).toBe('Prompt failed');
    expect(app.asked()).toEqual([]);
  });

  test("the fast sign-in's values can't add to the query, and a refused code is kept nowhere", async () => {
    expect(await auth().zuventaLogin({ code: 'secret-&a=1', state: 'x&y' }, 'app://back/?b')).toBe(false);

    expect(app.asked()).toEqual(['GET /zuventa/login/token/?code=***&state=x%26y&redirect_uri=app%3A%2F%2Fback%2F%3Fb']);
    expect(slice()).toMatchObject({ pending: false, error: { response: { status: 400 } } });
    expect(app.everything()).not.toContain('secret-');
  });
});

test('a forgotten password: checked, sent, confirmed, and forgotten by the next visit', async () => {
  await auth().setPasswordForm({ email: 'ayse' });
  expect(slice().forgotPasswordError.validation?.email).toEqual([texts().validation.EMAIL]);

  await auth().setPasswordForm({ email: AYSE });
  expect(app.shop.requests()).toMatchObject([{ path: '/users/password/reset/', body: { email: AYSE } }]);
  expect(slice()).toMatchObject({ forgotPasswordPending: false, forgotPasswordSuccess: true });

  auth().passwordInitialState();
  expect(slice()).toMatchObject({ forgotPasswordSuccess: false, forgotPasswordError: [] });
});

describe('signing out', () => {
  beforeEach(async () => {
    await signIn();
    await app.forget();
  });

  test('replaces the user and loads basket and menu as a guest', async () => {
    const inner = slice().auth;
    expect(await auth().logOut()).toBe(true);
    await settled();

    expect(slice()).toMatchObject({ logoutPending: false, loginCompleted: false, auth: { user: false } });
    expect(slice().auth).not.toBe(inner);
    expect(await app.events()).toContain('userLogout');
    expect(app.asked()).toEqual(
      expect.arrayContaining(['DELETE /baskets/basket/', 'GET /baskets/basket/', expect.stringContaining('/menus/')]),
    );
  });

  test('whose response is lost is no expired session', async () => {
    const inner = slice().auth;
    app.shop.lose({ path: '/users/logout/' });
    await auth().logOut();
    await settled();

    expect(slice()).toMatchObject({ logoutPending: false, auth: { user: false } });
    expect(slice().auth).not.toBe(inner);
  });

  test('that fails leaves the shopper signed in, with their basket', async () => {
    app.shop.fail({ path: '/users/logout/', drop: true });
    expect(await auth().logOut()).toBe(false);

    expect(slice()).toMatchObject({ logoutPending: false, auth: { user: { pk: 1001 } } });
    expect(app.asked('/baskets/')).toEqual([]);
  });
});
