/*
 * Works on the favourites and collections of a signed-in shopper, and tries the same records as a
 * stranger and as another shopper. Tests take keys and addresses from one answer and use them in
 * the next request, so the order of their steps matters.
 */
import { openShop, shopClient } from '@/tests/support/shopClient';
import { MEHMET } from '@/tests/support/shoppers';
import { GOODS, refusedFields, signIn } from '@/tests/support/shopVisits';

const opened = openShop();
beforeEach(() => signIn(opened.client));

const FAVOURITES = '/wishlists/favourite-products/';
const COLLECTIONS = '/wishlists/user-collections/';
const ITEMS = '/wishlists/user-collection-items/';

test('the favourites fill two pages, with sets and sold-out products', async () => {
  const { body } = await opened.client.get(FAVOURITES);
  const products = body.results.map(({ product }: { product: object }) => product);
  expect(products).toContainEqual(expect.objectContaining({ in_stock: false }));
  expect(products).toContainEqual(expect.objectContaining({ product_type: '3' }));
  expect((await opened.client.get(body.next)).body.results).toHaveLength(3);
});

test('a size stands for its colour, and is answered under the key that was asked', async () => {
  const { client } = opened;
  const { body: added } = await client.post(FAVOURITES, { json: { product: GOODS.dress } });
  // The favourite is kept under the product of the colour, so adding that product afterwards is a
  // duplicate and gets 400.
  expect(added.product).toBe(GOODS.dressPage);
  expect((await client.post(FAVOURITES, { json: { product: GOODS.dressPage } })).status).toBe(400);
  expect((await client.get(FAVOURITES)).body.results[0]).toMatchObject({ pk: added.pk, product: { pk: GOODS.dressPage } });

  // Asked by product_id, the answer carries the key from the query, not the one it is listed
  // under, so the asker can match it. The key 1 is no favourite and has no row.
  const marks = async () => (await client.get(`${FAVOURITES}?limit=2&product_id=${GOODS.dress}&product_id=1&`)).body.results;
  expect(await marks()).toMatchObject([{ pk: added.pk, product: { pk: GOODS.dress } }]);
  expect((await client.send('DELETE', `${FAVOURITES}${added.pk}/`)).status).toBe(204);
  expect(await marks()).toEqual([]);
});

test('a collection is made, filled, shown to others while public, and deleted', async () => {
  const { client, shop } = opened;
  expect(refusedFields(await client.post(COLLECTIONS, { json: { name: ' ' } }))).toEqual(['name']);
  // The angle brackets show that data gives the name as it is, while the page has to escape it.
  const { pk, public_url } = (await client.post(COLLECTIONS, { json: { name: '<Kış>', status: 'private' } })).body;
  const json = { product_id: GOODS.set, usercollection_id: pk };
  const item = (await client.post(ITEMS, { json })).body;
  // A number here, whereas the favourites give the text '3'.
  expect(item.product.product_type).toBe(3);
  expect((await client.post(ITEMS, { json })).status).toBe(400);

  const stranger = shopClient(shop.url);
  expect((await stranger.get(public_url)).status).toBe(404);
  await client.send('PATCH', `${COLLECTIONS}${pk}/`, { json: { status: 'public' } });
  expect((await stranger.get(public_url)).body).toMatchObject({ name: '<Kış>', items: [item] });
  expect((await stranger.page(public_url)).text).toContain('<h1>&#60;Kış&#62;</h1>');

  await client.send('DELETE', `${ITEMS}${item.pk}/`);
  expect((await client.get(COLLECTIONS + pk)).body.items).toEqual([]);
  await client.send('DELETE', `${COLLECTIONS}${pk}/`);
  expect((await client.get(COLLECTIONS)).body.count).toBe(2);
});

test.each([
  ['DELETE', `${FAVOURITES}801/`],
  ['GET', `${COLLECTIONS}31`],
  ['PATCH', `${COLLECTIONS}31/`],
  ['DELETE', `${COLLECTIONS}31/`],
  ['DELETE', `${ITEMS}311/`],
])('%s %s is for its owner only', async (method, path) => {
  // Another shopper gets 404, not 403. The owner has to come second, because a successful DELETE
  // removes the record, and the owner's success proves that the address exists.
  const other = shopClient(opened.shop.url);
  await signIn(other, MEHMET);
  expect((await other.send(method, path)).status).toBe(404);
  expect((await opened.client.send(method, path)).status).toBeLessThan(300);
});
