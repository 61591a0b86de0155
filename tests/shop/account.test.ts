/*
 * Calls the shop's registration, profile, password and contact endpoints directly, with no screen
 * involved. The client carries the session from one request to the next, so signing in,
 * registering or signing out affects everything a test sends afterwards. In the tables,
 * `refusedFields` boils an answer down to one comparable value: the names of the refused fields,
 * or the status if nothing was refused.
 */
import { openShop, type Sending } from '@/tests/support/shopClient';
import { AYSE, MEHMET } from '@/tests/support/shoppers';
import { refusedFields, signIn } from '@/tests/support/shopVisits';

const opened = openShop();
// Without this, the faked `Date.now` would stay in force for the tests that follow.
afterEach(() => jest.restoreAllMocks());

describe('registration', () => {
  // The password has just four characters: a capital, a small letter, a digit and a dot. The table
  // below swaps the dot for an underscore, and that alone gets it refused.
  const person = {
    first_name: 'Su',
    last_name: 'Ak',
    email: 'su@example.com',
    password: 'Aa1.',
    phone: '05001112233',
    confirm: true,
  };
  const register = (change: object = {}) => opened.client.post('/users/register/', { json: { ...person, ...change } });

  test('the account exists only after the right code for that number', async () => {
    // The code is the right one, but none has been requested yet, so it counts for nothing.
    expect((await register({ code: '12345678' })).status).toBe(400);
    expect((await register()).status).toBe(202);
    expect((await signIn(opened.client, person.email, person.password)).status).toBe(400);
    expect(refusedFields(await register({ code: '123456' }))).toEqual(['non_field_errors']);
    // The right code with a number that differs in its last digit: a code holds only for the
    // number it was sent to.
    expect((await register({ code: '12345678', phone: '05001112234' })).status).toBe(400);

    expect((await register({ code: '12345678' })).status).toBe(201);
    // Nobody has signed in at this point; completing the registration has already opened the
    // session.
    expect((await opened.client.get('/current_user/')).body.email).toBe(person.email);
    expect((await signIn(opened.client, person.email, person.password)).status).toBe(200);
  });

  test('there are three new codes, and each runs out after five minutes', async () => {
    const statuses = [];
    // The first request and three repeats are accepted, which makes four times 202. The fourth
    // repeat gets 429.
    for (const resend of [false, true, true, true, true]) statuses.push((await register({ resend })).status);
    expect(statuses).toEqual([202, 202, 202, 202, 429]);

    // The inner `Date.now()` still gives the real time, as the spy has no fixed value yet. From
    // then on the clock stands still at 301 seconds ahead, one second past the five minutes.
    jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 301_000);
    expect((await register({ code: '12345678' })).status).toBe(400);
  });

  // Only club members owe a date of birth, and it has to be a real day, which 30 February is not,
  // and at least 18 years back. The 17-year-old is refused whatever the day of the run.
  const club = { attributes: { club: true } };
  test.each([
    [{ first_name: 'S', last_name: ' ' }, ['first_name', 'last_name']],
    [{ email: 'su@example' }, ['email']],
    [{ email: AYSE, phone: '05321234567' }, ['email', 'phone']],
    [{ password: 'Aa1_' }, ['password']],
    [{ phone: '02161234567' }, ['phone']],
    [{ confirm: false }, ['confirm']],
    [club, ['date_of_birth']],
    [{ ...club, date_of_birth: '1990-02-30' }, ['date_of_birth']],
    [{ ...club, date_of_birth: `${new Date().getFullYear() - 17}-01-01` }, ['date_of_birth']],
    [{ ...club, date_of_birth: '1990-03-05' }, 202],
  ])('%j gives %j', async (change, expected) => expect(refusedFields(await register(change))).toEqual(expected));
});

describe('a signed-in user', () => {
  beforeEach(() => signIn(opened.client));
  const change = (sending: Sending) => opened.client.send('PATCH', '/users/profile/', sending);
  const profile = async () => (await opened.client.get('/users/profile/')).body;

  test('changes only the fields that are sent', async () => {
    const before = await profile();
    // `null` empties a field, and `attributes` is merged, so `club` survives. The e-mail address
    // is passed over without an error, since the answer still has the old one.
    const { body } = await change({ json: { gender: null, email: 'x@example.com', attributes: { marital_status: 'married' } } });
    expect(body).toEqual({ ...before, gender: null, attributes: { club: true, marital_status: 'married' } });
  });

  test('gets a new number only with its code', async () => {
    const json = { phone: '05009998877', first_name: 'Aysel' };
    // 202 means that a code is awaited and nothing is stored. The first name waits along with the
    // number, as the profile read further down shows.
    expect((await change({ json })).status).toBe(202);
    // The request for another code names no number; the shop still knows which one is pending.
    expect((await change({ multipart: { resend: true } })).status).toBe(202);
    expect((await change({ json: { ...json, code: '000000' } })).status).toBe(400);
    expect(await profile()).toMatchObject({ phone: '05321234567', first_name: 'Ayşe' });
    expect((await change({ json: { ...json, code: '123456' } })).body).toMatchObject(json);
  });

  test('needs a code to allow messages, and none to forbid them', async () => {
    // Forbidding takes effect in the same answer, whereas allowing is put off with a 202 until the
    // code comes.
    expect((await change({ multipart: { sms_allowed: false, email_allowed: false } })).body.sms_allowed).toBe(false);
    expect((await change({ multipart: { email_allowed: true } })).status).toBe(202);
    expect((await change({ multipart: { email_allowed: true, code: '123456' } })).body.email_allowed).toBe(true);
  });

  test('signs in with the new password only', async () => {
    const multipart = { old_password: 'Shop.1234', new_password1: 'Yeni.1', new_password2: 'Yeni.1' };
    await opened.client.post('/users/password/change/', { multipart });
    // With no password given, `signIn` uses the account's original one, which must no longer work.
    expect((await signIn(opened.client)).status).toBe(400);
    expect((await signIn(opened.client, AYSE, 'Yeni.1')).status).toBe(200);
  });

  test('leaves nothing behind when the account is deleted', async () => {
    const { client } = opened;
    expect((await client.send('PATCH', '/users/anonymize/')).status).toBe(200);
    // The session outlives the deletion, so the emptied profile and lists can still be read. Only
    // a new sign-in fails.
    expect(await profile()).toMatchObject({ email: '', phone: null, date_of_birth: null });
    for (const list of ['/address/detailed/', '/users/orders/', '/users/old-orders/', '/wishlists/user-collections/'])
      expect((await client.get(list)).body.count).toBe(0);
    expect((await signIn(client)).status).toBe(400);
  });

  // Valid except for the topic, which each row adds. Topic 12 passes by itself, while topic 11
  // with subtopic 211 and no order is refused for both of those fields.
  const letter = {
    email: AYSE,
    first_name: 'A',
    last_name: 'D',
    message: 'Merhaba',
    phone: '0532',
    confirm: true,
    main_category_id: 1,
  };
  // A well-formed address that belongs to nobody is answered with 200 and not with a refused
  // field.
  test.each([
    ['/users/password/reset/', { email: 'nobody@example.com' }, 200],
    ['/users/password/reset/', { email: 'nobody' }, ['email']],
    ['/users/email-change/', { email: 'a@example.com', repeat_email: 'a@example.com', password: 'Shop.1234' }, 200],
    ['/users/email-change/', { email: MEHMET, repeat_email: AYSE, password: 'x' }, ['email', 'password', 'repeat_email']],
    ['/users/password/change/', { new_password1: 'weak' }, ['new_password1', 'new_password2', 'old_password']],
    ['/contact_us_form/', { ...letter, topic_id: 12 }, 201],
    ['/contact_us_form/', { ...letter, topic_id: 11, subtopic_id: 111, order: 501 }, 201],
    ['/contact_us_form/', { ...letter, topic_id: 11, subtopic_id: 211 }, ['order', 'subtopic_id']],
    ['/contact_us_form/', { ...letter, topic_id: 21, message: ' ', confirm: false }, ['confirm', 'message', 'topic_id']],
  ])('%s with %j gives %j', async (path, multipart, expected) =>
    expect(refusedFields(await opened.client.post(path, { multipart }))).toEqual(expected),
  );

  test("can't write about an order after signing out", async () => {
    await opened.client.post('/users/logout/', { json: {} });
    // The table above gets order 501 accepted for a signed-in user. Signed out, the refusal
    // concerns the whole form and not the order field.
    const answer = await opened.client.post('/contact_us_form/', { multipart: { ...letter, topic_id: 11, order: 501 } });
    expect(refusedFields(answer)).toEqual(['non_field_errors']);
  });
});
