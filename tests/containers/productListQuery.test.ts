import { buildQueryParams, parseListAddress } from '@/framework/containers/productList/query';

test.each([
  ['/list/?a=1&sorter=price&b=2', [{ a: '1' }, { b: '2' }], [{ sorter: 'price' }]],
  ['/list/?search_text=keten+elbise&renk=k%C4%B1rm%C4%B1z%C4%B1', [{ search_text: 'keten elbise' }, { renk: 'kırmızı' }], []],
  ['/list/?a=b=c&plus=1%2B1&once=%2520', [{ a: 'b=c' }, { plus: '1+1' }, { once: '%20' }], []],
  ['/list/?search_text=%50%', [{ search_text: '%50%' }], []],
  ['/list/?bare&', [{ bare: undefined }], []],
  ['/list/?a=1?b=2', [], []],
  ['/list/?', [], []],
  ['/list/', [], []],
])('the address %s is taken apart', (address, filters, sorters) => {
  expect(parseListAddress(address)).toStrictEqual({ base: '/list/', filters, sorters });
});

test.each([
  [{ b: 2, a: 1 }, 'a=1&b=2'],
  [{ 'a b': "ş&(1)*'!-._~" }, 'a%20b=%C5%9F%26%281%29%2A%27%21-._~'],
  [{ a: ['x', 'y'], b: null, c: undefined }, 'a=x&a=y&b'],
])('the filter %j is asked as %s', (filter, query) => {
  expect(buildQueryParams([[{ page: 1 }], [filter]])).toBe(`page=1&${query}`);
});
