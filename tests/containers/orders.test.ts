import { Order } from '@/framework/containers/orders/records';
import { orderStatusOf } from '@/framework/containers/orders/status';
import { actionsOf } from '@/framework/core/store/hooks';
import { openApp, settled } from '@/tests/support/app';
import { emptyFields } from '@/tests/support/data';
import { AYSE } from '@/tests/support/shoppers';

const app = openApp();
beforeEach(() => app.visit(AYSE));
const orders = () => actionsOf('orders');
const slice = () => app.getState().orders;

const allOrders = async () => {
  await orders().fetchOrders('', 1);
  while (slice().next) await orders().fetchOrders('_AS_INFINITE');
  return slice().orders;
};
const sure = <Value>(value: Value | undefined) => {
  if (value === undefined) throw new Error('The shop lacks what this test needs');
  return value;
};
const detail = () => {
  const { orderDetail } = slice();
  return sure(orderDetail instanceof Order ? orderDetail : undefined);
};
const isOpen = ({ isCancellable, items }: Order) =>
  isCancellable && items.length > 1 && items.every(({ cancellationRequest }) => !cancellationRequest?.length);

test("the shop's orders fill every field that it sends, and each has a known status", async () => {
  const all = await allOrders();

  expect(emptyFields(all)).toEqual(['discountAmount', 'totalAmount']);
  expect(all.filter(({ status }) => !orderStatusOf(status.value).group)).toEqual([]);
  expect(all[0]?.getAmount()).toMatch(/^[\d.]+(,\d\d)?$/);
  expect(all[0]?.shippingAddress).not.toHaveProperty('extraData');
  expect(all[0]?.billingAddress).not.toHaveProperty('title');
  expect(all[0]).not.toHaveProperty('deliveryRange');
  expect(app.lastRequest('GET', '/users/orders/')?.headers.referer).toBe(`${app.shop.url}/users/orders/`);
});

test('an order that says next to nothing is still one', async () => {
  app.shop.respond({ path: '/users/orders/7', body: { id: 7, number: ' 42 ', orderitem_set: [{ price: '5.00' }] } });
  await orders().fetchOrderDetail(7);

  expect(detail()).toMatchObject({
    number: '42',
    currency: { label: '', value: '' },
    deliveryRange: {},
    billingAddress: { postCode: '', user: { firstName: '' } },
    items: [{ hasDiscountOnPrice: false, variants: [{ staticTextKey: 'COLOR' }, { staticTextKey: 'SIZE' }] }],
  });
  expect(orderStatusOf(detail().status.value)).toEqual({ step: 0 });
});

test('each amount of an order and of its line comes from its own field', async () => {
  const body = {
    id: 7,
    amount: '1419.72',
    shipping_amount: '49.90',
    amount_without_discount: '1549.80',
    discount_amount: '179.98',
    installment_interest_amount: '12.30',
    orderitem_set: [{ price: '899.90', retail_price: '1199.90' }],
  };
  app.shop.respond({ path: '/users/orders/7', body });
  await orders().fetchOrderDetail(7);

  expect(detail()).toMatchObject({
    amount: '1419.72',
    shippingAmount: '49.90',
    attributes: { amountWithoutDiscount: '1549.80', totalDiscountAmount: '179.98' },
    installment: { interestAmount: '12.30' },
    items: [{ price: '899.90', retailPrice: '1199.90', hasDiscountOnPrice: true }],
  });
});

test('null in place of lines or of their requests counts as an empty list', async () => {
  const order = { id: 7, orderitem_set: [{ id: 1, cancellationrequest_set: null }] };
  app.shop.respond({ path: '/users/orders/', body: { results: [{ id: 6, orderitem_set: null }, order] } });
  await orders().fetchOrders('', 1);
  expect(slice().orders).toMatchObject([{ items: [] }, { items: [{ cancellationRequest: [] }] }]);

  app.shop.respond({ path: '/users/orders/7', body: order });
  await orders().fetchOrderDetail(7);
  app.shop.respond({ method: 'POST', path: '/users/orders/', status: 201, body: {} });
  expect(await orders().postCancelForm(detail().items, '42', 7)).toBe(true);
  await settled();
});

test('a search finds an order by its number, and its text stays one value', async () => {
  const { number } = sure((await allOrders()).at(-1));
  await orders().searchOrder(number);
  expect(slice().orders).toMatchObject([{ number }]);

  await orders().searchOrder('1&page=2');
  expect(app.asked().at(-1)).toBe('GET /users/orders/?page=1&search=1%26page%3D2');
});

test('late orders do not replace the refunds that were asked for after them', async () => {
  const release = await app.holding('/users/orders/', () => orders().fetchOrders('', 1));
  await orders().fetchRefunds('', 1);
  const refunds = slice().orders;
  await release();

  expect(slice().orders).toBe(refunds);
});

describe('the detail', () => {
  test('is the order that was opened last, and a list that arrives later puts no spinner over it', async () => {
    const [first, second] = (await allOrders()).map(({ id }) => id);
    const release = await app.holding(`/users/orders/${first}`, () => orders().fetchOrderDetail(sure(first)));
    await orders().fetchOrderDetail(sure(second));
    await release();
    expect(app.asked().at(-1)).toBe(`GET /users/orders/${second}`);
    await orders().fetchOrders('', 1);

    expect(slice()).toMatchObject({ pendingOrderDetail: false, orderDetail: { id: second } });
  });

  test('of an id out of a link is asked for nowhere else', async () => {
    expect(await orders().fetchOrderDetail('../profile/?')).toBe(false);

    expect(app.shop.requests({ path: '/users/profile' })).toEqual([]);
    expect(slice()).toMatchObject({ pendingOrderDetail: false, errorDetail: { response: { status: 404 } } });
  });
});

describe('cancelling', () => {
  beforeEach(async () => {
    await orders().fetchOrderDetail(sure((await allOrders()).find(isOpen)).id);
    orders().initialState();
    await orders().fetchCancellationReason();
    await app.forget();
  });

  const chooseAll = (needsText: boolean) => {
    const reason = sure(slice().reasons.cancel?.find(({ extraField }) => extraField === needsText));
    for (const { id } of detail().items) {
      orders().selectItem(id, true);
      orders().selectReason(reason, id);
    }
    return reason;
  };
  const send = () => orders().postCancelForm(detail().items, detail().number, detail().id);

  test('text typed for one piece is sent for that piece alone', async () => {
    const reason = chooseAll(false);
    const ids = detail().items.map(({ id }) => id);
    const before = detail();
    orders().onChangeReason('Yanlış beden', sure(ids[0]));
    expect(detail()).not.toBe(before);
    await app.forget();

    expect(await send()).toBe(true);
    expect(app.lastRequest('POST', '/users/orders/bulk_cancellation_requests/')?.body).toEqual({
      number: detail().number,
      cancel_order_items: ids.map((id, place) => ({
        order_item: id,
        reason: reason.id,
        cancellation_type: 'cancel',
        description: place ? '' : 'Yanlış beden',
      })),
    });
    const closed = ids.map(() => ({ isSelected: false, cancellationRequest: { length: 1 } }));
    expect(slice()).toMatchObject({ cancellationRequest: true, pending: false, orderDetail: { items: closed } });

    await settled();
    expect(app.heard).toEqual([
      'FETCH_ORDERS_PENGIND',
      'FETCH_ORDERS_DETAIL_PENDING',
      'CANCELLATION_REQUEST',
      'FETCH_ORDERS_DETAIL_FULFILLED',
    ]);
    expect(detail().items).toMatchObject(closed);
    expect(await app.events()).toEqual(['cancelOrder']);
  });

  test("a refusal keeps the choices and tells why, but not in the next order's form", async () => {
    chooseAll(true);
    expect(await send()).toBe(false);

    expect(slice()).toMatchObject({ pending: false, cancellationRequest: false });
    expect(slice().reasonError).toEqual({ validation: {}, apiError: { nonFieldErrors: [expect.any(String)] } });
    expect(detail().items.every(({ isSelected }) => isSelected)).toBe(true);

    orders().initialState();
    expect(slice().reasonError).toEqual({});
  });

  test('reasons are parted by kind; a kind without any is absent', async () => {
    expect(slice().reasons).toMatchObject({ cancel: { length: 4 }, refunds: { length: 5 } });
    expect(emptyFields(slice().reasons)).toEqual([]);

    const results = [
      { id: 1, cancellation_type: 'cancel' },
      { id: 2, cancellation_type: 'exchange' },
    ];
    app.shop.respond({ path: '/users/orders/cancellation_reasons/', body: { results } });
    await orders().fetchCancellationReason();
    expect(slice().reasons).toEqual({ cancel: [{ id: 1, type: 'cancel' }] });
  });

  test.each([{ drop: true }, { status: 200, body: {} }])('reasons that fail leave no spinner: %j', async (failure) => {
    orders().initialState();
    app.shop.fail({ path: '/users/orders/cancellation_reasons/', ...failure });

    expect(await orders().fetchCancellationReason()).toBe(false);
    expect(slice()).toMatchObject({ pending: false, pendingReasons: false });
  });
});

test('an order can be sent to another address of the book', async () => {
  const order = sure((await allOrders()).find(isOpen));
  await actionsOf('address').fetchAddress();
  const adress = sure(app.getState().address.address.at(-1));

  expect(await orders().changeOrderAdress({ order, adress, order_adress_types: ['shipping'] })).toBe(true);
  await orders().fetchOrderDetail(order.id);
  expect(detail().shippingAddress).toMatchObject({ title: adress.title, address: adress.line });

  expect(await orders().changeOrderAdress({ order, adress: { pk: 0 } })).toBe(false);
  expect(slice()).toMatchObject({ pending: false, error: { response: { status: 400 } } });
});
