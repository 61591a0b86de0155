/*
 * Asks the shop over HTTP for one shopper's orders and checks the lists, the flags, the pages and
 * the changes that an order accepts. Tests pick an order by its status through `orderIn`, which
 * fetches the list anew, so a call after a change sees its effect. The expected numbers belong to
 * untouched orders: what one test changes must be gone in the next.
 */
import { openShop, type ShopResponse } from '@/tests/support/shopClient';
import { MEHMET } from '@/tests/support/shoppers';
import { signIn } from '@/tests/support/shopVisits';

const opened = openShop();
// The last test switches this client to another shopper, so each test signs in again.
beforeEach(() => signIn(opened.client));

type Order = ShopResponse['body'];

const allOrders = async (): Promise<Order[]> => (await opened.client.get('/users/orders/?limit=9999')).body.results;
/**
 * The first match is the newest order with that status; without a match this is undefined.
 */
const orderIn = async (status: string) => (await allOrders()).find((order) => order.status.value === status);

test('the orders show every case, newest first, and their amounts add up', async () => {
  const orders = await allOrders();
  const kinds = (of: (order: Order) => unknown) => [...new Set(orders.map(of))].sort();
  expect(orders).toHaveLength(24);
  expect(kinds(({ status }) => status.value)).toHaveLength(14);
  expect(kinds(({ orderitem_set }) => orderitem_set.length)).toEqual([1, 2, 3, 6]);
  for (const field of ['tracking_url', 'e_archive_url', 'discount_amount', 'bank'])
    expect(kinds((order) => order[field] === null)).toEqual([false, true]);
  // `kinds` drops duplicates, so this also fails if two orders share a date.
  expect(orders.map((order) => order.created_date)).toEqual(kinds((order) => order.created_date).reverse());
  // A null discount counts as 0 in the subtraction, and `toBeCloseTo` forgives the rounding of
  // fractions.
  for (const order of orders)
    expect(order.amount_without_discount - order.discount_amount + Number(order.shipping_amount)).toBeCloseTo(
      Number(order.amount),
    );
});

test.each([
  ['50', true, false, false],
  ['100', false, false, false],
  ['450', true, false, false],
  ['500', false, true, false],
  ['546', true, false, false],
  ['550', false, true, true],
  ['600', false, false, false],
])('status %s: cancellable %s, refundable %s, now %s', async (status, is_cancellable, is_refundable, is_refundable_active) => {
  expect(await orderIn(status)).toMatchObject({ is_cancellable, is_refundable, is_refundable_active });
});

// The count covers all pages, the results only the one asked for: 24 orders at ten a page leave 4
// for the third.
test.each([
  ['/users/orders/?page=3', 24, 4],
  ['/users/cancelled-orders/?page=2', 12, 2],
  ['/users/old-orders/?page=2', 12, 2],
  ['/users/orders/cancellation_reasons/', 9, 9],
])('%s counts %i and shows %i', async (path, count, shown) => {
  const { body } = await opened.client.get(path);
  expect([body.count, body.results.length]).toEqual([count, shown]);
});

test('a part of its number finds an order', async () => {
  const { id, number } = await orderIn('500');
  // Without its first character the number matches only if the search looks inside it, and the
  // array demands exactly one hit.
  expect((await opened.client.get(`/users/orders/?search=${number.slice(1)}`)).body.results).toMatchObject([{ id }]);
});

test('order, parcel and invoice have pages', async () => {
  // Some orders have no tracking address or invoice address, so this needs one that has both.
  const { id, number, tracking_number, tracking_url, e_archive_url } = await orderIn('500');
  for (const path of ['/users/orders/', `/users/orders/${id}`, e_archive_url])
    expect((await opened.client.page(path)).text).toContain(number);
  expect((await opened.client.page(tracking_url)).text).toContain(tracking_number);
});

describe('returning pieces', () => {
  type Wish = [piece: number, reason: number, kind: string, description?: string];
  const request = async (wishes: Wish[]) => {
    const { number, orderitem_set } = await orderIn('550');
    // `piece` is a position in the order, not an id. Position 9 is empty, so id 1 is sent as a
    // piece that the order doesn't have.
    const cancel_order_items = wishes.map(([piece, reason, cancellation_type, description = '']) => ({
      order_item: orderitem_set[piece]?.id ?? 1,
      reason,
      cancellation_type,
      description,
    }));
    const { status } = await opened.client.post('/users/orders/bulk_cancellation_requests/', {
      json: { number, cancel_order_items },
    });
    // Counts the requests of each piece after the attempt. The first piece has one from the start,
    // so [1, 0, 0] means that nothing was added.
    return [status, (await orderIn('550')).orderitem_set.map((piece: Order) => piece.cancellationrequest_set.length)];
  };
  const good: Wish = [1, 2, 'refund'];

  test('closes those that are named', async () => {
    expect(await request([[2, 3, 'refund', 'Dikişi sökük']])).toEqual([201, [1, 0, 1]]);
  });

  // Each wish goes along with `good`, whose piece has no request yet. If the shop stored the valid
  // half, the middle count would become 1.
  test.each<[string, Wish]>([
    ['a piece with a request', [0, 2, 'refund']],
    ['a piece named twice', good],
    ['an unknown piece', [9, 2, 'refund']],
    ['a missing description', [2, 3, 'refund', ' ']],
    ['a reason of the other kind', [2, 1, 'refund']],
    ['cancelling what was delivered', [2, 1, 'cancel']],
  ])('%s spoils the whole request', async (_, wish) => expect(await request([good, wish])).toEqual([400, [1, 0, 0]]));
});

test('an order takes another address until it is on its way, and keeps it', async () => {
  const { client } = opened;
  const change = async (status: string, adress: number) => {
    const json = { order: (await orderIn(status)).id, adress, order_adress_types: ['shipping'] };
    return (await client.post('/orders/address_change/', { json })).status;
  };
  // The calls run from left to right, so both refusals come before the one change that succeeds.
  expect([await change('500', 61), await change('200', 1), await change('200', 61)]).toEqual([400, 400, 200]);
  await client.send('DELETE', '/address/61/');
  // The address is deleted by now, so its title must come from what the order itself keeps.
  // Billing stays as it was because only shipping was named.
  expect(await orderIn('200')).toMatchObject({ shipping_address: { title: 'İş' }, billing_address: { title: 'Ev' } });
});

// The owner's answer comes first, to show that the order exists and the 404 is due to the other
// shopper.
test.each(['/users/orders/501', '/users/old-orders/88'])('%s is for its owner only', async (path) => {
  expect((await opened.client.get(path)).body.number).toEqual(expect.any(String));
  await signIn(opened.client, MEHMET);
  expect((await opened.client.get(path)).status).toBe(404);
});
