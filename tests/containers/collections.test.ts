import { actionsOf } from '@/framework/core/store/hooks';
import { PAGES } from '@/shop/catalogue/catalogue';
import { openApp, until } from '@/tests/support/app';
import { emptyFields } from '@/tests/support/data';
import { AYSE } from '@/tests/support/shoppers';

const app = openApp();
const COLLECTIONS = '/wishlists/user-collections/';
const ITEMS = '/wishlists/user-collection-items/';

const actions = () => actionsOf('collectionDetail');
const paging = () => actionsOf('collectionList');
const detail = () => app.getState().collectionDetail;
const list = () => app.getState().collectionList;
const shared = () => {
  const found = list().collections.find(({ status }) => status === 'public');
  if (!found) throw new Error('No collection is public');
  return found;
};

beforeEach(async () => {
  await app.visit(AYSE);
  await paging().fetchCollections();
  await app.forget();
});

test('a collection arrives whole: in the list, by its key and by its public address', async () => {
  const { pk, slug, items } = shared();
  expect(emptyFields(shared())).toEqual([]);
  expect(items[0]?.createdDate?.getTime()).toBeLessThan(Date.now());

  await actions().fetchCollection(pk);
  expect(detail()).toMatchObject({ pending: false, initialSuccess: true, collection: shared() });

  actions().resetCollection();
  await actions().fetchPublicCollection(slug);
  expect(detail().collection).toEqual(shared());
  expect(app.asked()).toEqual([`GET ${COLLECTIONS}${pk}`, `GET /wishlists/user-collection/${slug}`]);
});

test('a key out of a link cannot lead to another address', async () => {
  await actions().fetchPublicCollection('../../users/profile/?');

  expect(app.asked()).toEqual([expect.stringMatching(/^GET \/wishlists\/user-collection\//)]);
  expect(detail()).toMatchObject({ pending: false, initialSuccess: false, error: { detail: expect.any(String) } });
});

const set = PAGES.find(({ isSet }) => isSet) ?? { pk: 0 };
const itemPk = () => shared().items[0]?.pk ?? 0;
describe.each([
  ['addCollection', () => actions().addCollection({ name: 'Kış', status: 'private' }), () => `POST ${COLLECTIONS}`],
  [
    'updateCollection',
    () => actions().updateCollection(shared().pk, { name: 'Kış' }),
    () => `PATCH ${COLLECTIONS}${shared().pk}/`,
  ],
  ['deleteCollection', () => actions().deleteCollection(shared()), () => `DELETE ${COLLECTIONS}${shared().pk}/`],
  ['addProductToCollection', () => actions().addProductToCollection(set, shared()), () => `POST ${ITEMS}`],
  ['removeProductFromCollection', () => actions().removeProductFromCollection(itemPk()), () => `DELETE ${ITEMS}${itemPk()}/`],
])('%s', (name, change, address) => {
  const outcome = (success: boolean) => ({ [`${name}Pending`]: false, [`${name.replace('From', 'To')}Success`]: success });

  test('shows in the list after one reload', async () => {
    const [before, expected] = [list().collections, address()];
    expect(await change()).toBe(true);
    await until(() => !list().pending);

    expect(app.asked()).toEqual([expected, `GET ${COLLECTIONS}?limit=20`]);
    expect(app.shop.requests().map(({ headers }) => headers.referer)).toEqual([app.shop.url, app.shop.url]);
    expect(detail()).toMatchObject(outcome(true));
    expect(list().collections).not.toEqual(before);
  });

  test('keeps the shop’s refusal and reloads nothing', async () => {
    app.shop.fail({ status: 400, body: { name: ['Olmadı'] } });

    expect(await change()).toBe(false);
    expect(detail()).toMatchObject({ ...outcome(false), error: { name: ['Olmadı'] } });
    expect(app.heard).not.toContain('FETCH_COLLECTIONS_PENDING');
  });
});

describe('one collection to a page', () => {
  beforeEach(async () => {
    paging().setItemsPerPage(1);
    await paging().fetchCollections();
  });

  test('the next page is appended, in spite of a failure and of a product list’s own paging', async () => {
    actionsOf('productList').setPagination(7);
    app.shop.fail({ path: COLLECTIONS });
    for (let times = 0; times < 3; times++) await paging().fetchNextCollections();

    expect(app.shop.requests().map(({ query }) => query)).toEqual(['limit=1', 'page=2&limit=1', 'page=2&limit=1']);
    expect(list()).toMatchObject({ collections: [{}, {}], count: 2, currentPage: 2, infinitePending: false, error: null });
  });

  test('a page that a reload has overtaken is not appended', async () => {
    const deliver = await app.holding(COLLECTIONS, paging().fetchNextCollections);
    await paging().fetchCollections();
    await deliver();

    expect(list()).toMatchObject({ collections: [{}], currentPage: 1, infinitePending: false });
  });
});

test('collections leave with their shopper, also those still on their way', async () => {
  await actions().fetchCollection(shared().pk);
  const deliver = await app.holding(COLLECTIONS, paging().fetchCollections);
  actionsOf('auth').clearAuthState();
  await deliver();

  expect([detail().collection, list().collections]).toEqual([{}, []]);
});
