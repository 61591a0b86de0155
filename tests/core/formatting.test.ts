import { execFileSync } from 'node:child_process';
import { currencyConfig } from '@/config/integrationMaps/currencyConfig';
import { staticTextMaps } from '@/config/staticTextMaps';
import * as format from '@/framework/core/formatting';
import { notificationUrlToExpectedUrl } from '@/framework/core/navigation/deepLink/parsing';
import { layoutDirection } from '@/framework/core/platform/layoutDirection';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { openCore } from '@/tests/support/core';

afterEach(() => jest.restoreAllMocks());

test.each([
  [1234567.891, undefined, '1.234.567,891'],
  ['1299.90', '', '1.299,90'],
  ['1299.00', '', '1.299'],
  ['12.0', '', '12,0'],
  [0, '', '0'],
  [-123456.5, '', '-123.456,5'],
  ['1299.90', 0, '1.299'],
  ['1299.90', 1, '1.299,90'],
  [1299, 2, '1.299,00'],
  [1299.9, 2, '1.299,9'],
  ['', 2, undefined],
  [null, 2, undefined],
  [Number.NaN, 2, undefined],
])('the amount %p in mode %p reads %p', (amount, mode, text) => {
  expect(format.priceFormatter(amount, mode)).toBe(text);
});

test.each([
  ['1.299,90', undefined, false, '1.299,90 TL'],
  ['1.299,90', 'try', false, '1.299,90 TL'],
  ['1.299,90', 'TRY', false, '1.299,90 TRY'],
  [undefined, 'try', false, ' TL'],
  ['0', 'usd', false, 'Dolar 0'],
  ['5', 'usd', true, '5 Dolar'],
  ['5', 'try', true, 'TL 5'],
  ['5', undefined, true, '5 TL'],
])('%p in the currency %p (right to left: %p) reads %p', (amount, code, isRTL, text) => {
  const dollar = { code: 'usd', label: { tr: 'Dolar', en: 'Dollar' }, labelPosition: 'left' };
  openCore({ maps: { currencyConfig: [...currencyConfig, dollar] } });
  ServiceContainer.add('language', staticTextMaps.languageConfig[0]);
  ServiceContainer.add('currency', currencyConfig[0]);
  jest.spyOn(layoutDirection, 'isRTL').mockReturnValue(isRTL);
  expect(format.getPriceWithCurrency(amount, code)).toBe(text);
});

test.each([
  ['/p/abc.jpg', 500, 400, undefined, '/p/abc_size500x400_cropTop.jpg'],
  ['/p/abc.JPG?v=2', 400, 400, '', '/p/abc_size400x400.JPG?v=2'],
  ['https://cdn.example/abc/abc.v2.jpeg', 5, 5, '', 'https://cdn.example/abc/abc.v2_size5x5.jpeg'],
  ['/p/$&.png', 300, undefined, undefined, '/p/$&_size300_cropTop.png'],
  ['/p/abc.gif', undefined, 300, undefined, '/p/abc.gif'],
  ['/p/abc.webp', 500, 500, undefined, ''],
  [undefined, 500, 500, undefined, ''],
])('the picture %p at %p × %p with the suffix %p lies at %p', (address, width, height, suffix, sized) => {
  expect(format.thumbnailImageUrl(address, width, height, suffix)).toBe(sized);
});

test.each([
  [
    '/kadin/?sorter=price&color=k%C4%B1rm&color=b=c&new',
    [{ color: 'k%C4%B1rm' }, { color: 'b' }, { new: undefined }],
    [{ sorter: 'price' }],
  ],
  ['/kadin/?color=red?', [], []],
  ['/kadin/', [], []],
])('of the address %p the values stay encoded', (address, filters, sorters) => {
  expect(format.urlParser(address)).toStrictEqual({ base: '/kadin/', filters, sorters });
});

const afternoon = new Date(2024, 2, 5, 14, 7);

test.each<[() => unknown, unknown]>([
  [() => format.hasDiscountOnPrice('100', '120'), true],
  [() => format.hasDiscountOnPrice('100', '100'), false],
  [() => format.hasDiscountOnPrice('100', null), false],
  [() => format.getDiscountPercentage(87.5, '100'), '%13'],
  [() => format.formatDate(afternoon), '05-03-2024'],
  [() => format.formatDate(afternoon.getTime(), '/'), '05/03/2024'],
  [() => format.formatTime('2024-03-05T04:07:00'), '04:07'],
  [() => format.formatDate(null) + format.formatDate('soon') + format.formatTime(undefined), ''],
  [() => format.toLocaleBirthdate('5-3-1990'), '5-3-1990'],
  [() => format.toLocaleBirthdate('1990-03-05'), '05-03-1990'],
  [() => format.imageResize(1000, 500, 300, 'w'), { ratio: 2, width: 300, height: 150 }],
  [() => format.imageResize(1000, 500, 300, 'h'), { ratio: 2, width: 600, height: 300 }],
  [() => format.textGenerator('{% name %}: {%count%}{%missing%} {%bkalın%b}', { name: '$&', count: 0 }), '$&:  {%bkalın%b}'],
  [() => format.upperCaseFirst('iç giyim, yeni  istek'), 'İç Giyim, Yeni  istek'],
  [() => format.removeEmoji('Ayşe😀 ₺©'), 'Ayşe ©'],
  [() => ['😀', '😀', 'Ayşe'].map(format.isContainsEmoji), [true, true, false]],
  [() => format.alphabetic('Ayşe-Nur 2!'), 'AyşeNur '],
  [() => format.removeNotNumbers('Tel: 12 34-56'), '123456'],
  [() => [{}, [], afternoon, null].map(format.isObject), [true, false, false, false]],
])('case %#: %s', (run, result) => {
  expect(run()).toEqual(result);
});

test('a birthday is the same day west of London', () => {
  // A running process can't be moved into another time zone.
  const script = `process.stdout.write(require('./framework/core/formatting/dates.ts').formatDate('1990-03-05'))`;
  const env = { ...process.env, TZ: 'America/Los_Angeles' };
  expect(execFileSync(process.execPath, ['-r', 'tsx/cjs', '-e', script], { env, encoding: 'utf8' })).toBe('05-03-1990');
});

test('a form leaves out what is absent, keeps what is empty, and writes records as JSON', () => {
  const append = jest.spyOn(FormData.prototype, 'append');
  format.prepareFormData({ b: '', none: null, missing: undefined, a: 0, off: false, attributes: { club: true }, list: [1] });
  expect(append.mock.calls.join(' ')).toBe('b, a,0 off,false attributes,{"club":true} list,[1]');
});

test('the helpers that only editions call', () => {
  openCore();
  expect([format.currencyText('try'), format.currencyText('xyz')]).toEqual([currencyConfig[0]?.label, '']);
  expect([format.replaceAll('a.b.c', '.', '$&'), format.replaceAll(undefined, '.', '-')]).toEqual(['a$&b$&c', '']);
  expect(format.styleCombine([{ top: 1, left: 1 }, { top: 2 }])).toEqual({ top: 2, left: 1 });
  expect([format.buildStyle({ a: 1, b: 2 }, 'b a', 3), format.buildStyle({ a: 1 }, '', 3)]).toEqual([[2, 1, 3], undefined]);
  expect(['#ffffff00', '#ffff00', '#ffffff01'].map(format.isTransparent)).toEqual([true, false, false]);
  expect(notificationUrlToExpectedUrl('kadin://elbise/?a=1')).toBe('kadin://kadin/elbise/?a=1');
});
