import { ServiceContainer } from '@/framework/core/serviceContainer';
import { actionsOf } from '@/framework/core/store/hooks';
import { openApp } from '@/tests/support/app';
import { AYSE } from '@/tests/support/shoppers';

const app = openApp();
beforeEach(() => app.visit(AYSE));
const orders = () => ({ ...app.getState().orders, entries: app.getState().orders.orders });

describe.each([
  {
    name: 'orders',
    heldList: 'orders',
    path: '/users/orders/',
    firstQuery: '?page=1',
    first: () => actionsOf('orders').fetchOrders(),
    more: () => actionsOf('orders').fetchOrders('_AS_INFINITE'),
    held: orders,
  },
  {
    name: 'refunds',
    heldList: 'refunds',
    path: '/users/cancelled-orders/',
    firstQuery: '?page=1',
    first: () => actionsOf('orders').fetchRefunds(),
    more: () => actionsOf('orders').fetchRefunds('_AS_INFINITE_REFUND'),
    held: orders,
  },
  {
    name: 'old orders',
    heldList: 'oldOrders',
    path: '/users/old-orders/',
    firstQuery: '?page=1',
    first: () => actionsOf('oldOrders').fetchOldOrders(),
    more: () => actionsOf('oldOrders').fetchOldOrders('_AS_INFINITE_OLD_ORDERS'),
    held: () => ({ ...app.getState().oldOrders, entries: app.getState().oldOrders.oldOrders }),
  },
  {
    name: 'addresses',
    heldList: 'address',
    path: '/address/detailed/',
    firstQuery: '',
    first: () => actionsOf('address').fetchAddress(),
    more: () => actionsOf('address').fetchAddress('_AS_INFINITE'),
    held: () => ({ ...app.getState().address, entries: app.getState().address.address }),
  },
])('$name', ({ heldList, path, firstQuery, first, more, held }) => {
  const atRest = { pending: false, infinitePending: false, initialSuccess: true };
  beforeEach(() => first());

  test('pages are appended up to the last one, and nothing behind it', async () => {
    while (held().next) await more();
    const { entries } = held();
    expect(entries.length).toBeGreaterThan(10);
    expect(app.asked().slice(0, 2)).toEqual([`GET ${path}${firstQuery}`, `GET ${path}?page=2`]);

    expect(await more()).toBe(false);
    expect(held()).toMatchObject(atRest);
    expect(held().entries).toBe(entries);
  });

  test('opening the list again starts at its first page', async () => {
    await first();
    expect(app.asked()).toEqual([`GET ${path}${firstQuery}`, `GET ${path}${firstQuery}`]);
    expect(held().entries).toHaveLength(10);
  });

  test('a failed next page keeps what is loaded and can be asked for again', async () => {
    app.shop.fail({ path });
    expect(await more()).toBe(false);
    expect(held()).toMatchObject({ ...atRest, error: { response: { status: 500 } }, entries: { length: 10 } });

    expect(await more()).toBe(true);
    expect(held().entries.length).toBeGreaterThan(10);
  });

  test('a failed reload keeps what is loaded, with its next page, and says so', async () => {
    app.shop.fail({ path, drop: true });
    await first();
    expect(held()).toMatchObject({ ...atRest, initialSuccess: false, heldList, entries: { length: 10 } });
    expect(app.getState().snackBar).toMatchObject({ open: true, data: { type: 'failure' } });

    expect(await more()).toBe(true);
    expect(held().entries.length).toBeGreaterThan(10);
  });

  test('a page that is asked for twice is appended once', async () => {
    await Promise.all([more(), more()]);
    expect(new Set(held().entries.map((entry) => JSON.stringify(entry))).size).toBe(held().entries.length);
    expect(held().entries.length).toBeGreaterThan(10);
  });

  test('a next page that a new first page has overtaken is dropped', async () => {
    const release = await app.holding(path, more);
    await first();
    await release();
    expect(held()).toMatchObject({ ...atRest, entries: { length: 10 } });
  });

  test('nothing is appended while the first page is on its way', async () => {
    const release = await app.holding(path, first);
    expect(await more()).toBe(false);
    await release();
    expect(held()).toMatchObject({ ...atRest, entries: { length: 10 } });
  });

  test('the next page is asked at the shop, whatever host its address names', async () => {
    app.shop.respond({ path, body: { results: [], next: `https://elsewhere.invalid${path}?page=2` } });
    await first();
    expect(await more()).toBe(true);
    expect(app.asked().at(-1)).toBe(`GET ${path}?page=2`);
  });

  test("the next page of a shop that lies under a path doesn't repeat that path", async () => {
    app.shop.respond({ path, body: { results: [], next: `${app.shop.url}tr${path}?page=2` } });
    await first();
    const urls = jest.replaceProperty(ServiceContainer.get('integrationMaps').urls, 'BASE_URL', `${app.shop.url}tr/`);
    await more();
    urls.restore();
    expect(app.asked().at(-1)).toBe(`GET /tr${path}?page=2`);
  });
});
