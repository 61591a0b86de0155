/*
 * Asks for countries, cities, townships, districts and stores without signing in, and compares the
 * names in the order in which they arrive. The remaining tests cover a filter that is no number
 * and the way from page to page.
 */
import { openShop } from '@/tests/support/shopClient';

const opened = openShop();
const KADIKOY = 'latitude=40.9876&longitude=29.0288';
const AT_SEA = 'latitude=43&longitude=34';

// `quantity` caps the stores found: a radius of 100 with quantity 2 gives two. At sea a radius of
// 50 finds none, yet `nearest=true` still gives one. The cities with stores come as all five
// despite `limit=2`.
test.each([
  ['/address/country/', ['Almanya', 'Türkiye']],
  [
    '/address/city/?country=1&limit=9999',
    ['Adana', 'Ankara', 'Antalya', 'Bursa', 'Çanakkale', 'Eskişehir', 'İstanbul', 'İzmir', 'Şanlıurfa'],
  ],
  ['/address/city/?retailstore__isnull=false&limit=2', ['Ankara', 'Berlin', 'Bursa', 'İstanbul', 'İzmir']],
  ['/address/township/?city=6&retailstore__isnull=false', ['Çankaya', 'Etimesgut', 'Yenimahalle']],
  ['/address/district/?township=3401', ['Esentepe', 'Mecidiyeköy', 'Teşvikiye']],
  ['/address/district/?township=3407', []],
  ['/stores/?township=3402', ['Kadıköy', 'Caddebostan', 'Suadiye', 'Göztepe']],
  [`/stores/?${KADIKOY}&radius=3.5&quantity=10`, ['Kadıköy', 'Acıbadem', 'Göztepe']],
  [`/stores/?${KADIKOY}&radius=100&quantity=2`, ['Kadıköy', 'Acıbadem']],
  [`/stores/?${AT_SEA}&radius=50&quantity=1`, []],
  [`/stores/?${AT_SEA}&radius=50&quantity=1&nearest=true`, ['Batıkent']],
])('%s lists %j', async (path, names) => {
  const { results } = (await opened.client.get(path)).body;
  expect(results.map(({ name }: { name: string }) => name)).toEqual(names);
});

test('a township that is no number stands for all stores', async () =>
  expect((await opened.client.get('/stores/?township=undefined')).body).toMatchObject({ count: 25, next: null }));

// Nine cities at five a page leave four for the second, and a third page is a 404 rather than an
// empty list.
test('the next page keeps the filter, and there is none behind the last', async () => {
  const { next, previous } = (await opened.client.get('/address/city/?country=1&limit=5')).body;
  expect([previous, next]).toEqual([null, `${opened.shop.url}address/city/?country=1&limit=5&page=2`]);
  const last = (await opened.client.get(next)).body;
  expect([last.count, last.results.length, last.next]).toEqual([9, 4, null]);
  expect((await opened.client.get('/address/city/?country=1&limit=5&page=3')).status).toBe(404);
});
