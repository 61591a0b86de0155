import { actionsOf } from '@/framework/core/store/hooks';
import { openApp } from '@/tests/support/app';
import { emptyFields } from '@/tests/support/data';
import { AYSE } from '@/tests/support/shoppers';

const app = openApp();
beforeEach(() => app.visit(AYSE));
const oldOrders = () => actionsOf('oldOrders');
const slice = () => app.getState().oldOrders;

beforeEach(() => oldOrders().fetchOldOrders('', 1));
const idAt = (place: number) => slice().oldOrders[place]?.id ?? 0;

test('list and detail fill every field; only the detail has the two totals', async () => {
  const [listed] = slice().oldOrders;
  expect(emptyFields(slice().oldOrders)).toEqual([]);
  expect(listed?.status.value).toBe(listed?.status.label);
  expect(listed?.getTotalAmount()).toBeUndefined();
  expect(listed?.items[0]?.getPrice()).toMatch(/^\d/);

  await oldOrders().fetchOldOrderDetail(idAt(0));
  expect(app.asked().at(-1)).toBe(`GET /users/old-orders/${idAt(0)}`);
  expect(slice().oldOrderDetail).toEqual({ ...listed, shippingAmount: expect.any(String), totalAmount: expect.any(String) });
});

test('an old order whose lines are null does not fail the page', async () => {
  app.shop.respond({ path: '/users/old-orders/', body: { results: [{ id: 1, oldorderitem_set: null }] } });
  await oldOrders().fetchOldOrders('', 1);
  expect(slice().oldOrders).toMatchObject([{ id: 1, items: [] }]);
});

test('the detail is the order that was opened last', async () => {
  const release = await app.holding(`/users/old-orders/${idAt(0)}`, () => oldOrders().fetchOldOrderDetail(idAt(0)));
  await oldOrders().fetchOldOrderDetail(idAt(1));
  await release();

  expect(slice()).toMatchObject({ pendingOldOrderDetail: false, oldOrderDetail: { id: idAt(1) } });
});

test('an id out of a link stays one step of the path, and its failure leaves the list', async () => {
  expect(await oldOrders().fetchOldOrderDetail('../profile/?')).toBe(false);

  expect(app.shop.requests({ path: '/users/profile' })).toEqual([]);
  expect(slice()).toMatchObject({ pendingOldOrderDetail: false, initialSuccess: true, error: { response: { status: 404 } } });
});
