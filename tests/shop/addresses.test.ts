/*
 * Checks the shop's address book: which entries are refused and for which fields, how the primary
 * mark moves, and that one user can't touch another's addresses. Tests start signed in as Mehmet,
 * whose book is empty. `add` sends a valid address with the given changes, and `book` reads back
 * what was stored.
 */
import { openShop } from '@/tests/support/shopClient';
import { MEHMET } from '@/tests/support/shoppers';
import { refusedFields, signIn } from '@/tests/support/shopVisits';

const opened = openShop();
beforeEach(() => signIn(opened.client, MEHMET));

const person = { type: 'individual', title: 'Ev', first_name: 'Mehmet', last_name: 'Kaya', phone_number: '05339876543' };
/**
 * The place numbers nest: district 340201 lies in township 3402, which lies in city 34. Changing
 * one of them alone breaks the chain, so `city: 6` gets the township refused.
 */
const address = { ...person, line: 'Gül Sok. 1', city: 34, township: 3402, district: 340201, country: 1 };
/**
 * `e_bill_taxpayer` has to be sent even when it is false; leaving it out is an error for a
 * company.
 */
const company = { type: 'company', company_name: 'Kaya Ltd.', tax_no: '1234567890', tax_office: 'Şişli', e_bill_taxpayer: false };

const add = (change: object = {}) => opened.client.post('/address/', { multipart: { ...address, ...change } });
const book = async () => (await opened.client.get('/address/detailed/?limit=99')).body.results;

// An empty district is refused for township 3402 but accepted for 3407.
test.each([
  [{ title: ' ', line: '' }, ['line', 'title']],
  [{ city: 6 }, ['township']],
  [{ city: 100, township: 10001, district: 1000101 }, ['city']],
  [{ district: 340101 }, ['district']],
  [{ district: '' }, ['district']],
  [{ township: 3407, district: '' }, 201],
  [{ postcode: '34a', phone_number: '533' }, ['phone_number', 'postcode']],
  [{ type: 'company' }, ['company_name', 'e_bill_taxpayer', 'tax_no', 'tax_office']],
  [{ ...company, tax_no: '123456789' }, ['tax_no']],
  [company, 201],
])('%j gives %j', async (change, expected) => expect(refusedFields(await add(change))).toEqual(expected));

test('one address is always the primary one, and stands first', async () => {
  const { client } = opened;
  const first = (await add(company)).body;
  const second = (await add()).body;
  // PUT replaces the whole entry, so the company's tax number is gone. The primary mark stays,
  // though it isn't sent.
  const replaced = (await client.send('PUT', `/address/${first.pk}/`, { multipart: address })).body;
  expect(replaced).toMatchObject({ primary: true, is_corporate: false, tax_no: null, district: { name: 'Caferağa' } });
  expect(await book()).toEqual([replaced, { ...second, primary: false }]);

  await client.send('PATCH', `/address/${second.pk}/`, { multipart: { primary: true } });
  expect(await book()).toMatchObject([{ pk: second.pk, primary: true }, { primary: false }]);
  // Deleting the primary address hands the mark to the one that is left.
  await client.send('DELETE', `/address/${second.pk}/`);
  expect(await book()).toMatchObject([{ pk: first.pk, primary: true }]);
});

test.each(['PUT', 'PATCH', 'DELETE'])("%s doesn't reach another user's address", async (method) => {
  // The answer is 404, as if the address didn't exist at all.
  expect((await opened.client.send(method, '/address/61/', { multipart: address })).status).toBe(404);
});

test('all twelve addresses of the full account lie in known places', async () => {
  await signIn(opened.client);
  const place = { name: expect.any(String) };
  // The array must match in length, so this also fixes the count at twelve.
  expect(await book()).toMatchObject(Array(12).fill({ city: place, township: place, district: place }));
});
