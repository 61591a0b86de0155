import { type Failure, readable, request } from '@/framework/core/http/request';
import { csrfToken, getCookie, setConfig } from '@/framework/core/http/sessionCookies';
import { cookieJar } from '@/framework/core/platform/cookieJar';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { startShop } from '@/shop/server';
import { openApp } from '@/tests/support/app';

const app = openApp();
const signIn = (password: string) =>
  ({ method: 'POST', url: 'users/login/', data: { username: 'ayse.demir@example.com', password } }) as const;

test("the shop gets the app's headers, the caller's over them", async () => {
  await request({ url: '/current_user/', headers: { 'x-app-type': 'other' } });
  expect(app.shop.requests()[0]?.headers).toMatchObject({
    'x-app-type': 'other',
    'x-app-device': 'android',
    'x-project-name': 'dozovarare',
    'cache-control': 'no-store',
  });
  expect(ServiceContainer.get('countryCode')).toBe('tr');
});

test('a description used twice goes out with the token of the moment', async () => {
  const description = Object.freeze(signIn('Shop.1234'));
  const before = csrfToken();
  await request(description);
  expect(csrfToken()).not.toBe(before);
  await expect(request(description)).resolves.toMatchObject({ status: 200 });
});

test('a write takes the token from the cookie jar, where a sign-in in a web view has renewed it', async () => {
  const inJar = csrfToken();
  setConfig('csrftoken=stale');
  jest.spyOn(cookieJar, 'get').mockResolvedValueOnce(inJar);
  await expect(request(signIn('Shop.1234'))).resolves.toMatchObject({ status: 200 });
});

test('writes without a token wait for one fetch of it, and are not sent if that fails', async () => {
  const emptyBasket = () => request({ method: 'DELETE', url: '/baskets/basket/' });
  setConfig('csrftoken=');
  app.shop.fail({ path: '/csrf_token/', status: 503 });
  await expect(emptyBasket()).rejects.toMatchObject({ response: { status: 503 } });

  await Promise.all([emptyBasket(), emptyBasket()]);
  expect(app.shop.requests().map(({ method, status }) => `${method} ${status}`)).toEqual([
    'GET 503',
    'GET 200',
    'DELETE 200',
    'DELETE 200',
  ]);
});

test('another host gets no token and no app headers, and its cookies are not kept', async () => {
  const stranger = await startShop();
  const held = getCookie();
  await request({ url: `${stranger.url}csrf_token/` });
  const sent = Object.keys(stranger.requests()[0]?.headers ?? {});
  stranger.close();

  expect(sent.filter((name) => name.startsWith('x-') || name === 'cookie')).toEqual([]);
  expect(getCookie()).toBe(held);
});

test('a refusal tells what the shop said, and nothing that was sent', async () => {
  const failure: Failure = await request(signIn('Yanlış.99')).catch((error) => error);
  expect(failure.response).toMatchObject({ status: 400, data: { non_field_errors: [expect.any(String)] } });
  expect(JSON.stringify(failure)).not.toMatch(new RegExp(`Yanlış|set-cookie|${csrfToken()}`));
});

test('a lost connection has no response', async () => {
  app.shop.fail({ drop: true });
  await expect(request({ url: 'current_user/' })).rejects.toEqual({ message: expect.any(String) });
});

test("a wireless network's sign-in page fails only those who read it", async () => {
  app.shop.fail({ status: 200, body: '<h1>Sign in</h1>' });
  const answer = await request({ url: 'current_user/' });
  expect(answer.data).toEqual({ error: 'json parse error' });
  expect(() => readable(answer)).toThrow();
});

test('of a cookie text only token and session are held, each until the next one comes', () => {
  setConfig('csrftoken=abc=x; expires=Mon, 01 Jan 2029; Path=/, osessionid=s1; HttpOnly');
  expect(csrfToken()).toBe('abc');
  setConfig('csrftoken=new; Path=/');
  expect(getCookie()).toBe('ajs_group_id=null; csrftoken=new;  osessionid=s1;');
});
