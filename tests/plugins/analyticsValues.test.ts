import { difference } from '@/framework/core/formatting';
import { joinValues } from '@/plugins/adjust/payloads';
import { getEeaValueByCountry } from '@/plugins/adjust/start';
import {
  categoriesMapper,
  conditionalObjectSelector,
  getDiscount,
  getDiscountRate,
  objectSelector,
  splitUrl,
  stringifySafely,
} from '@/plugins/analytics/values';
import { contentTypeMapper } from '@/plugins/facebook/content';
import { integrationMapsSelector } from '@/plugins/firebase/items';

const record = { zero: 0, none: null, name: 'x', offers: [{ label: 'y' }] };
const rule = { disabledScreenList: ['Home'], static: { Home: 'h', Basket: 'b', Favourite: null }, dynamic: ['zero', 'name'] };
const inCategory = (category?: string) => ({ attributes: { category } });

// biome-ignore format: a table
test.each([
  ['objectSelector', ['offers.0.label', 'zero', 'none', 'none.deeper', 'toString', ''].map((path) => objectSelector(record, path, '-')), ['y', 0, null, '-', '-', '-']],
  ['conditionalObjectSelector', [['zero', 'name'], ['zero'], 'zero'].map((paths) => conditionalObjectSelector(record, paths, '-')), ['x', '-', 0]],
  ['categoriesMapper', categoriesMapper(record, ['none', 'name', 'offers.0.label']), [{ key: 'item_category', value: 'x' }, { key: 'item_category2', value: 'y' }]],
  ['getDiscount', [['100', '79.99'], [null, '80'], ['80', '100'], ['?', '1']].map(([retail, price]) => getDiscount(retail, price)), [20.01, 0, -20, 0]],
  ['getDiscountRate', [['300', '200'], ['0.00', '80'], ['100', '']].map(([retail, price]) => getDiscountRate(retail, price)), [33.33, 0, 0]],
  ['stringifySafely', [0, false, null, {}, ['a'], true, 12.5].map(stringifySafely), ['', '', '', '', '', 'true', '12.5']],
  ['splitUrl', ['/women/dresses/', 'women', undefined].map(splitUrl), ['women', '', '']],
  ['joinValues', joinValues([{ price: 0 }, { price: 5 }, {}], 'price'), String.raw`[\"5\"]`],
  ['getEeaValueByCountry', ['de_de', 'el_GR', 'tr_TR', 'de'].map(getEeaValueByCountry), ['1', '1', '0', '0']],
  ['integrationMapsSelector', ['Home', 'Basket', 'Favourite'].map((screen) => integrationMapsSelector(rule, record, screen)), ['', 'b', 'x']],
  ['integrationMapsSelector without a path', ['Basket', 'Home'].map((screen) => integrationMapsSelector({ static: { Basket: 'b' } }, record, screen)), ['b', '']],
  ['contentTypeMapper', [['a', 'a', undefined], ['a', 'b']].map((names) => contentTypeMapper(names.map(inCategory))), ['a', '']],
  ['difference by a key', difference([{ pk: 1 }, { pk: 2 }], [{ id: 1 }], 'pk', 'id'), [{ pk: 2 }]],
  ['difference by a function', difference([1, 5], [3], (item, other) => item > other), [5]],
])('%s', (_, received, expected) => expect(received).toEqual(expected));
