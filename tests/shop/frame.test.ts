/*
 * Tests what surrounds the shop's pages: reading of requests, tokens, sessions, languages,
 * origins, files and the controls under /__demo/. A temporary folder serves as the built app, and
 * the probe routes open form reading and sign-in directly to the tests. APP_BUILD is set before
 * openShop is called, and the folder is removed when the tests have ended. Controls are used both
 * by request and through methods of opened.shop.
 */
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import sharp from 'sharp';
import type { Routes } from '@/shop/http/router';
import { viewerCountry } from '@/shop/http/viewerCountry';
import { openShop, type Sending } from '@/tests/support/shopClient';

const OTHER_ORIGIN = 'http://127.0.0.1:8081';
const PICTURE = '/media/products/basic-tee-chalk-front';

const folder = mkdtempSync(join(tmpdir(), 'shop-'));
mkdirSync(join(folder, 'web'));
// web-secret.txt lies beside web and shares the start of its name, so a check that merely compares
// the beginnings of paths would let it out. Each file holds its own path as text, which shows
// which one was sent.
for (const file of ['web/index.html', 'web/app.js', 'web-secret.txt']) writeFileSync(join(folder, file), file);
process.env.APP_BUILD = join(folder, 'web');
afterAll(() => rmSync(folder, { recursive: true }));

const probes: Routes = {
  'POST /probe/form/': ({ fields }) => ({ name: fields('form', 'multipart').text('name') }),
  'POST /probe/in/': ({ signIn }) => {
    // Signs in without a password or form, so the session tests depend on the session alone.
    signIn(7);
    return {};
  },
  'POST /probe/out/': ({ signOut }) => {
    signOut();
    return {};
  },
  'GET /probe/user/': ({ signedIn }) => ({ pk: signedIn() }),
};
const opened = openShop({ allowedOrigins: [OTHER_ORIGIN], moreRoutes: [probes] });

const CURRENCY = '/users/activate-currency/';
/**
 * Takes the text as it is, so that a body can be announced as JSON and still be broken.
 */
const asJson = (raw: string): Sending => ({ raw, headers: { 'content-type': 'application/json' } });
const firstMenuLabel = async (sending?: Sending) => (await opened.client.get('/menus/generate/', sending)).body.menu[0].label;

// The last column holds the names in the answer's body, '' for an empty object. Faults of one
// field come under its name, faults of the whole body under non_field_errors. A header set to
// undefined is left out of the request. The arrays nested 9000 deep are still read, and the field
// itself is refused. The delay control works without a token, but a reset from the other origin is
// turned away although that origin may read the shop.
test.each<[string, string, string, Sending, number, string]>([
  ['a good write', 'POST', CURRENCY, { json: { currency_code: 'try', unknown: 1 } }, 200, ''],
  ['extra slashes', 'GET', '//csrf_token', {}, 200, 'csrf_token'],
  ['a refused field', 'POST', CURRENCY, { json: { currency_code: ['try'] } }, 400, 'currency_code'],
  ['broken JSON', 'POST', CURRENCY, asJson('{"currency_code":'), 400, 'non_field_errors'],
  ['JSON that is no object', 'POST', CURRENCY, asJson('null'), 400, 'non_field_errors'],
  ['JSON nested without end', 'POST', CURRENCY, asJson(`{"a":${'['.repeat(9000)}${']'.repeat(9000)}}`), 400, 'currency_code'],
  ['a form in place of JSON', 'POST', CURRENCY, { form: { currency_code: 'try' } }, 400, 'non_field_errors'],
  ['a huge body', 'POST', CURRENCY, { json: { currency_code: 'try', more: 'x'.repeat(3e6) } }, 400, 'non_field_errors'],
  ['no token', 'POST', CURRENCY, { headers: { 'x-csrftoken': undefined } }, 403, 'detail'],
  ['a wrong token', 'POST', CURRENCY, { headers: { 'x-csrftoken': 'abc' } }, 403, 'detail'],
  ['neither token nor cookie', 'POST', CURRENCY, { headers: { 'x-csrftoken': undefined, cookie: undefined } }, 403, 'detail'],
  ['a wrong method', 'DELETE', '/list/', {}, 405, 'detail'],
  ['an unknown address', 'GET', '/nowhere/', {}, 404, 'detail'],
  ['a name that every object has', 'GET', '/widgets/constructor', {}, 404, 'detail'],
  ['broken percent-encoding', 'GET', '/widgets/%E0%A4%A', {}, 404, 'detail'],
  ['a guest', 'GET', '/probe/user/', {}, 401, 'detail'],
  ['a control without token', 'POST', '/__demo/delay/', { json: { ms: 0 }, headers: { 'x-csrftoken': undefined } }, 200, ''],
  ["a stranger's control", 'POST', '/__demo/reset/', { headers: { origin: OTHER_ORIGIN } }, 403, 'detail'],
  ['a senseless control', 'POST', '/__demo/fail/', { json: { status: 9 } }, 400, 'status'],
])('%s', async (_name, method, path, sending, expected, member) => {
  const { status, body } = await opened.client.send(method, path, sending);
  expect([status, Object.keys(body).join()]).toEqual([expected, member]);
});

// + and %20 both mean a space, and %26 keeps the ampersand from ending the value. The last body is
// read as a form although its header says JSON.
test.each<Sending>([
  { multipart: { name: 'Ayşe & Ali' } },
  { raw: 'name=Ay%C5%9Fe+%26+Ali' },
  asJson('name=Ay%C5%9Fe%20%26%20Ali'),
])('reads the form %j', async (sending) =>
  expect((await opened.client.post('/probe/form/', sending)).body).toEqual({ name: 'Ayşe & Ali' }),
);

describe('sessions', () => {
  test('signing in replaces both cookies, signing out only the session, and the language stays', async () => {
    const { client } = opened;
    await client.post('/setlang/', { form: { language: 'en-us' } });
    const cookies = [Object.fromEntries(client.cookies)];
    for (const path of ['/probe/in/', '/probe/out/']) {
      await client.post(path);
      cookies.push(Object.fromEntries(client.cookies));
    }
    expect(new Set(cookies.map(({ osessionid }) => osessionid)).size).toBe(3);
    // Each token is compared with the one after signing in: the one before differs, the one after
    // signing out is the same.
    expect(cookies.map(({ csrftoken }) => csrftoken === cookies[1]?.csrftoken)).toEqual([false, true, true]);
    expect(await firstMenuLabel()).toBe('Women');

    // A late request with the old session is refused without a new cookie, which would otherwise
    // replace the current one in a browser.
    const late = await client.get('/probe/user/', { headers: { cookie: `osessionid=${cookies[1]?.osessionid}` } });
    expect([late.status, late.headers['set-cookie']]).toEqual([401, undefined]);
  });

  test('an expired session is a 401 for data and the way to the sign-in for a page', async () => {
    await opened.client.post('/probe/in/');
    expect((await opened.client.get('/probe/user/')).body).toEqual({ pk: 7 });
    await opened.client.post('/__demo/expire-session/');
    expect((await opened.client.get('/probe/user/')).status).toBe(401);
    expect((await opened.client.page('/probe/user/')).headers.location).toBe('/login/?next=/probe/user/');
  });

  test('the header names the language only until one is chosen', async () => {
    // German is passed over, and English with 0.8 wins over Turkish with 0.5.
    const headers = { 'accept-language': 'de-DE, en-US;q=0.8, tr;q=0.5' };
    expect([await firstMenuLabel(), await firstMenuLabel({ headers })]).toEqual(['Kadın', 'Women']);
    await opened.client.post('/setlang/', { form: { language: 'tr-tr' } });
    expect(await firstMenuLabel({ headers })).toBe('Kadın');
  });

  // Browsers read // and /\ as the start of another host, and a line break could begin a new
  // header, so these values fall back to /.
  test.each([
    ['/kadin/?page=2', '/kadin/?page=2'],
    ['//example.com/', '/'],
    ['/\\example.com/', '/'],
    ['https://example.com/', '/'],
    ['/\r\nx: y', '/'],
  ])('next=%j leads to %s', async (next, location) => {
    const { status, headers } = await opened.client.post('/setlang/', { form: { language: 'en-us', next } });
    expect([status, headers.location]).toEqual([302, location]);
  });
});

test.each([
  [OTHER_ORIGIN, OTHER_ORIGIN],
  ['http://example.com', undefined],
])('the origin %s may read: %s', async (origin, allowed) => {
  // The headers come even with a 404, and also for OPTIONS, which browsers send ahead of some
  // requests. frame-ancestors is the same whichever origin asks.
  for (const method of ['OPTIONS', 'GET']) {
    const { headers } = await opened.client.send(method, '/nowhere/', { headers: { origin } });
    expect(headers['access-control-allow-origin']).toBe(allowed);
    expect(headers['content-security-policy']).toBe(`frame-ancestors 'self' ${OTHER_ORIGIN}`);
  }
});

describe('files', () => {
  // A path under /app/ that names no file is taken for a screen and gets index.html, while the
  // missing .js file in the next table is a 404.
  test.each([
    ['/app/', 'web/index.html'],
    ['/app/some/screen', 'web/index.html'],
    ['/app/app.js?v=1', 'web/app.js'],
  ])('%s is %s, and no request of the shop', async (path, text) => {
    expect((await opened.client.get(path)).text).toBe(text);
    expect(opened.shop.requests()).toEqual([]);
  });

  // Encoded dots and slashes must not lead out of the folder any more than plain ones, and a zero
  // byte must not cut off the .js behind it. Widths of 0 and 99999 are refused.
  test.each([
    '/app/missing.js',
    '/app/../web-secret.txt',
    '/app/%2e%2e%2fweb-secret.txt',
    '/app/app.js%00.js',
    '/media/../main.ts',
    '/static/..%2flayout.ts',
    '/media/products',
    `${PICTURE}_size99999x10_cropTop.jpg`,
    `${PICTURE}_size0_cropTop.jpg`,
  ])('%s is not found', async (path) => expect((await opened.client.get(path)).status).toBe(404));

  test.each([
    ['_size120x60_cropTop', [120, 60]],
    ['_size200_cropTop', [200, 250]],
  ])('a picture %s measures %j', async (suffix, size) => {
    const { width, height } = await sharp((await opened.client.get(`${PICTURE}${suffix}.jpg`)).bytes).metadata();
    expect([width, height]).toEqual(size);
  });

  test('a video comes piece by piece', async () => {
    // Both ends of a range count, so 4-7 is four bytes. An MP4 file starts with a length of four
    // bytes, followed by ftyp.
    const { status, text } = await opened.client.get('/media/videos/outfits.mp4', { headers: { range: 'bytes=4-7' } });
    expect([status, text]).toEqual([206, 'ftyp']);
  });
});

describe('controls', () => {
  test('the list of requests shows no secret', async () => {
    const json = { username: 'a', password: 'SECRET', code: 'SECRET', more: [{ access_token: 'SECRET', card_number: 'SECRET' }] };
    await opened.client.post('/nowhere/?code=SECRET&state=s', { json });
    // The same text without the JSON header: the secrets must stay out of the list here too.
    await opened.client.post('/nowhere/', { raw: JSON.stringify(json) });
    const { body, text } = await opened.client.get('/__demo/requests/');

    expect(body.requests).toHaveLength(3);
    expect(body.requests[1]).toMatchObject({ query: 'code=***&state=s', body: { username: 'a', password: '***' }, status: 404 });
    for (const secret of ['SECRET', ...opened.client.cookies.values()]) expect(text).not.toContain(secret);
  });

  test('a failure changes nothing, and comes as often as ordered', async () => {
    // /setl matches as the beginning of /setlang/. The menu request between the attempts has
    // another method and path, so it uses up neither of the two failures.
    await opened.client.post('/__demo/fail/', {
      json: { times: 2, method: 'POST', path: '/setl', status: 503, body: '<p>Bakım</p>' },
    });
    const choose = () => opened.client.post('/setlang/', { form: { language: 'en-us' } });
    expect(await choose()).toMatchObject({ status: 503, text: '<p>Bakım</p>' });
    expect(await firstMenuLabel()).toBe('Kadın');
    expect([(await choose()).status, (await choose()).status]).toEqual([503, 302]);
  });

  test('a dropped request gets no answer', async () => {
    opened.shop.fail({ drop: true });
    await expect(opened.client.get('/list/')).rejects.toThrow('socket hang up');
  });

  test('a held answer is overtaken by a later one', async () => {
    // One answer is held: the first request stays at status null while the second is done. Without
    // release the wait for both would not end.
    const release = opened.shop.hold({ path: '/list/' });
    const answers = [1, 2].map(() => opened.client.get('/list/'));
    await Promise.race(answers);
    expect(opened.shop.requests().map(({ status }) => status)).toEqual([null, 200]);
    release();
    await Promise.all(answers);
  });

  test('a delay lasts until it is ended', async () => {
    opened.shop.delay({ ms: 100, path: '/plaj/' });
    const start = Date.now();
    await opened.client.get('/plaj/');
    // 99 leaves a millisecond for rounding between timer and clock.
    expect(Date.now() - start).toBeGreaterThanOrEqual(99);

    opened.shop.delay({ ms: 600_000, path: '/plaj/' });
    // Ends the ten-minute delay, though it names no path.
    opened.shop.delay({ ms: 0 });
    expect((await opened.client.get('/plaj/')).status).toBe(200);
  });

  test('a reset forgets sessions, failures and requests', async () => {
    await opened.client.post('/probe/in/');
    // This failure names no path and is still waiting, so the 401 below shows that the reset
    // removed it along with the session.
    opened.shop.fail({});
    await opened.client.post('/__demo/reset/');
    expect((await opened.client.get('/probe/user/')).status).toBe(401);
    expect(opened.shop.requests()).toHaveLength(1);
  });
});

// Turkish anywhere in the list gives TR, whatever its rank: 0.5 is enough even behind English. A
// missing header and * give TR as well, while the list without Turkish gives US.
test.each([
  [undefined, 'TR'],
  ['*', 'TR'],
  ['en-US,en;q=0.9,tr;q=0.5', 'TR'],
  ['en-GB, de;q=0.8', 'US'],
])('a browser that accepts the languages %p is seen in %s', (languages, country) => {
  expect(viewerCountry(languages)).toBe(country);
});
