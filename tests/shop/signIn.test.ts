/*
 * Signs shoppers in by password, by the tokens of other services and by a code from Zuventa, then
 * checks who the shop takes them for. The client carries its cookies from call to call, so the
 * order of calls decides whose session, basket or page is seen. Tests that begin as a guest rely
 * on not inheriting the sign-in of the one before.
 */
import { openShop, shopClient } from '@/tests/support/shopClient';
import { AYSE, MEHMET } from '@/tests/support/shoppers';
import { addToBasket, basketOf, GOODS, refusedFields, signIn } from '@/tests/support/shopVisits';

const opened = openShop();
/**
 * For a guest the shop answers with a null `pk` and no email, which is what the refused sign-ins
 * below expect.
 */
const currentUser = async () => (await opened.client.get('/current_user/')).body;

test('signing in replaces both cookies, signing out only the session', async () => {
  const { client } = opened;
  await client.get('/csrf_token/');
  // A copy, because the client's own cookies change with the sign-in. Fetching the token first
  // gives the guest cookies to compare with.
  const guest = Object.fromEntries(client.cookies);
  expect((await signIn(client, AYSE.toUpperCase())).body).toMatchObject({ pk: 1001, first_name: 'Ayşe', gender: 'female' });
  const user = Object.fromEntries(client.cookies);
  expect(user.osessionid).not.toBe(guest.osessionid);
  expect(user.csrftoken).not.toBe(guest.csrftoken);

  await client.post('/users/logout/', { json: {} });
  expect(client.cookies.get('csrftoken')).toBe(user.csrftoken);
  // Puts the old session cookie back: signing out must have ended the session in the shop, not
  // just removed the cookie here.
  client.cookies.set('osessionid', String(user.osessionid));
  expect(await currentUser()).toEqual({ pk: null });
});

test('a wrong password and an unknown address get the same refusal', async () => {
  const wrong = await signIn(opened.client, AYSE, 'shop.1234');
  expect(refusedFields(wrong)).toEqual(['non_field_errors']);
  // Equal bodies keep the answer from telling which addresses have an account.
  expect((await signIn(opened.client, 'nobody@example.com')).body).toEqual(wrong.body);
});

test("a guest's basket joins the user's up to the stock, and stays with the account", async () => {
  const { client } = opened;
  await signIn(client);
  await addToBasket(client, GOODS.scarceCushion, 2);
  await client.post('/users/logout/', { json: {} });
  expect((await basketOf(client)).total_quantity).toBe(0);

  await addToBasket(client, GOODS.scarceCushion, 2);
  await addToBasket(client, GOODS.tote);
  await signIn(client);
  // Two cushions in the account and two from the guest would make 4, but the stock ends at 3.
  expect((await basketOf(client)).basketitem_set).toMatchObject([{ quantity: 3 }, { quantity: 1 }]);

  await signIn(client, MEHMET);
  expect((await basketOf(client)).total_quantity).toBe(0);
});

/**
 * `user` is JSON as text, so that a row can also send a broken one.
 */
const apple = (token: string, user: string) => ({ form: { code: token, id_token: token, user } });
const APPLE = '/apple_mobile/login/callback/';

test.each([
  ['/facebook/login/token/?next=/current_user/', { form: { access_token: 'abc' } }, 302, 'zeynep.arslan@example.com'],
  ['/facebook/login/token/?next=/current_user/', { form: { access_token: 'no-email' } }, 400, undefined],
  ['/google/login/token/', { json: { access_token: 'abc' } }, 200, 'can.ozturk@example.com'],
  ['/google/login/token/', { json: { access_token: 'invalid' } }, 400, undefined],
  [APPLE, apple('abc', '{"name":{"firstName":"Su"},"email":"su@example.com"}'), 200, 'su@example.com'],
  [APPLE, apple('abc', '{"name":{"firstName":null},"email":null}'), 200, 'elif.yildiz@example.com'],
  [APPLE, apple('abc', '{'), 400, undefined],
  [APPLE, apple('', '{}'), 400, undefined],
])('%s with %j answers %i', async (path, sending, status, email) => {
  expect((await opened.client.post(path, sending)).status).toBe(status);
  const first = await currentUser();
  expect(first.email).toBe(email);
  // Sending the same again must find the same account instead of creating a second. After a
  // refusal both answers have a null `pk`.
  await opened.client.post(path, sending);
  expect((await currentUser()).pk).toBe(first.pk);
});

describe('Zuventa', () => {
  const redirect_uri = 'dozovarare://zuventa/mobile/login/callback/';
  const authorize = (callback = redirect_uri, agreed = true) => {
    const query = new URLSearchParams({ response_type: 'code', client_id: 'app', state: 'a b', redirect_uri: callback });
    return opened.client.page(`/__demo/outside/zuventa/oauth/authorize?${query}`, { agreed });
  };
  // The code comes back in the address of the redirect; its whole query is passed on to the
  // exchange.
  const grantedQuery = async () => `${new URL(String((await authorize()).headers.location)).searchParams}`;
  // Uses a client other than the one that gave consent, so the query has to be enough to sign in.
  const exchange = (query: string, callback = redirect_uri) =>
    shopClient(opened.shop.url).get(`/zuventa/login/token/?${query}&redirect_uri=${encodeURIComponent(callback)}`);

  test('a code works once, and only with the address it was given for', async () => {
    const query = await grantedQuery();
    expect((await exchange(query)).body.email).toBe(AYSE);
    expect((await exchange(query)).status).toBe(400);
    // Takes a new code, since a used one would be refused anyway and prove nothing about the
    // address.
    expect((await exchange(await grantedQuery(), 'other://')).status).toBe(400);
  });

  test('no code goes to a stranger or without consent', async () => {
    expect((await authorize('https://evil.example/zuventa/mobile/login/callback/')).status).toBe(400);
    expect((await authorize(`${opened.shop.url}zuventa/mobile/login/callback/`)).status).toBe(302);
    // Declining still leads back to the app, with an error in place of a code. The state "a b"
    // returns encoded as "a+b".
    expect((await authorize(redirect_uri, false)).headers.location).toBe(`${redirect_uri}?error=access_denied&state=a+b`);
  });
});

test("the sign-in page shows a refusal without the password, and leads only to the shop's own pages", async () => {
  const { client } = opened;
  expect((await client.page('/account/address/')).headers.location).toBe('/login/?next=/account/address/');

  await client.page('/login/', { username: '"><b>', password: 'secret-word' });
  // The refusal is shown by the next request for the page. The name typed in contains markup,
  // which must not appear there unescaped.
  const { text } = await client.page('/login/');
  expect(text).toContain('şifre hatalı');
  expect(text).not.toMatch(/"><b>|secret-word/);

  const form = { username: AYSE, password: 'Shop.1234' };
  // A browser reads a path that begins with two slashes as another host, so a leading slash alone
  // is not enough and the shopper lands on the home page.
  expect((await client.page('/login/?next=//evil.example/', form)).headers.location).toBe('/');
  expect((await client.page('/login/?next=/account/address/', form)).headers.location).toBe('/account/address/');
  expect((await client.page('/account/address/')).text).toContain('Moda Cad. No: 5');
});

test.each([
  'GET /users/profile/',
  'PATCH /users/profile/',
  'POST /users/email-change/',
  'POST /users/password/change/',
  'PATCH /users/anonymize/',
  'GET /wishlists/favourite-products/',
  'POST /wishlists/favourite-products/',
  'GET /wishlists/user-collections/',
  'POST /wishlists/user-collection-items/',
  'GET /account/basket-offers/',
  'GET /account/discount-items/',
  'GET /users/orders/',
  'GET /users/orders/501',
  'GET /users/orders/cancellation_reasons/',
  'POST /users/orders/bulk_cancellation_requests/',
  'GET /users/old-orders/88',
  'GET /address/detailed/',
  'POST /address/',
  'DELETE /address/61/',
])('a guest is refused at %s', async (route) => {
  const [method = '', path = ''] = route.split(' ');
  // No body is sent, so the 401 has to come before any complaint about missing fields.
  expect((await opened.client.send(method, path)).status).toBe(401);
});
