import { compile, isDsl, type MapRule, ruleEngine } from '@/framework/containers/shared/rules';
import { record } from '@/framework/core/container/records';
import { openApp } from '@/tests/support/app';

openApp();

/**
 * The bodies `true` and `false` come out of `compile` as real booleans, so the table can compare
 * the result with `holds` directly.
 */
const ask = (condition: string) => `@if(${condition}) true @else false @endif`;
const give = (body: string) => `@if(true) ${body} @endif`;

// Numeric text is compared as a number, with blanks and decimals allowed, but '0x10' is not
// numeric. A quoted right side compares as text, so '10' is less than '9'. Null counts as 0 in
// `<`, while a missing variable makes the comparison false. The literal 2.75 is cut to 2 here,
// which is why 2 equals it.
test.each<[condition: string, variables: Record<string, unknown>, holds: boolean]>([
  ['$a > 100', { a: 150 }, true],
  ['$a > 100', { a: 100 }, false],
  ['$a >= 100', { a: '100.00' }, true],
  ['$a < 100', { a: ' 99 ' }, true],
  ['$a <= 100', {}, false],
  ['$a < 100', { a: '0x10' }, false],
  ['$a < 1', { a: null }, true],
  ["$a < '9'", { a: '10' }, true],
  ['$a === 1', { a: '1' }, false],
  ['$a !== 1', { a: '1' }, true],
  ['$a === 2.75', { a: 2 }, true],
  ['$a === null', { a: null }, true],
  ['$a === null', {}, false],
  ['$a === false', { a: false }, true],
  ["$a === 'two words'", { a: 'two words' }, true],
  ["$a === 'two words'", { a: 'twowords' }, false],
  ['$a === "word"', { a: 'word' }, true],
  ['$a ^* 86', { a: 8690 }, true],
  ['$a ^* 90', { a: 8690 }, false],
  ['$a *$ KRM', { a: 'EL-KRM' }, true],
  ['$a *$ EL', { a: 'EL-KRM' }, false],
  ['$a > 1 && $b > 1', { a: 2, b: 2 }, true],
  ['$a > 1 && $b > 1', { a: 2, b: 0 }, false],
  ['$a > 1 || $b > 1', { a: 0, b: 2 }, true],
  ['$a > 1 || $b > 1', { a: 0, b: 0 }, false],
  ["$a === 'x' && $b !== 'y z'", { a: 'x', b: 'y z' }, false],
  // Only the first logical operator counts.
  ['$a > 1 && $b > 1 || $c > 1', { a: 2, b: 0, c: 2 }, false],
  // The right side is never a variable.
  ['$a === $b', { a: '$b', b: 1 }, true],
  // What is no comparison holds.
  ['$a===1', { a: 2 }, true],
  ['$a == 1', { a: 2 }, true],
])('%s with %j is %s', (condition, variables, holds) => {
  expect(compile(ask(condition), variables)).toBe(holds);
});

// The variable is the text '12'. Alone it stays text, and an operator turns it into a number, so
// `$p+$p` is 24 and not '1212'. A lone -2.75 is cut to -2, yet 0.5 keeps its fraction inside
// arithmetic. With several branches the first that holds wins: 12 > 20 fails and 12 > 10 gives
// 'middle', although 12 > 5 holds too.
test.each<[command: string, value: unknown]>([
  [give('$p'), '12'],
  [give('$p * 2'), 24],
  [give('$p+$p'), 24],
  [give('$p - 0.5'), 11.5],
  [give('$p % 5'), 2],
  [give('10/0'), Number.POSITIVE_INFINITY],
  [give('-2.75'), -2],
  [give('a+b+c'), 'a+b+c'],
  [give('two words'), 'twowords'],
  [give('null'), null],
  [give('NULL'), 'NULL'],
  [give("'quoted'"), undefined],
  ['@if($p > 20) high @elseif($p > 10) middle @elseif($p > 5) some @else low @endif', 'middle'],
  ['@if($p > 20)\n  high\n@else\n  low\n@endif', 'low'],
  ['@if($p > 20) high @endif', undefined],
  ['@if($p > 10) unclosed', undefined],
  ['', undefined],
])('%j gives %p', (command, value) => {
  expect(compile(command, { p: '12' })).toBe(value);
});

test('a command is known by its first and last directive', () => {
  expect([' @if($a > 1)\n a\n@endif\n', '@if($a > 1) a', 'product.price', undefined].map(isDsl)).toEqual([
    true,
    false,
    false,
    false,
  ]);
});

describe('a filtered list', () => {
  const items = [
    { stock: 5, price: { net: 10 } },
    { stock: 5, price: { net: 90 } },
    { stock: 0, price: { net: 90 } },
  ];

  test('keeps the items themselves that pass every rule', () => {
    // `$stock` needs no entry in `variables` because it is a field of the item, while `$net` is
    // nested and needs its path. The first item fails on 10 > 50 and the third on 0 > 0, so the
    // second alone remains.
    const rules = [{ command: ask('$stock > 0') }, { command: ask('$net > 50'), variables: { net: 'price.net' } }];
    const [kept, ...others] = ruleEngine.collection(items, rules);
    expect(kept).toBe(items[1]);
    expect(others).toEqual([]);
    // Without rules the very same list comes back, not a copy.
    expect(ruleEngine.collection(items, [])).toBe(items);
  });

  test('takes nothing but `true` for a yes, and ends at an empty item', () => {
    expect(ruleEngine.collection(items, [{ command: give('1') }])).toEqual([]);
    // The item after the null would pass, but the walk stops at the null, so it is lost.
    expect(ruleEngine.collection(JSON.parse('[{"a":1},null,{"a":2}]'), [{ command: give('true') }])).toEqual([{ a: 1 }]);
  });

  test('fails with a faulty rule', () => {
    expect(() => ruleEngine.collection(items, [{ command: ask('1 > 0') }])).toThrow('no variable');
  });
});

describe('computed fields', () => {
  class Priced extends record<{ price: number; label?: string; discount: { rate: null } }>() {}
  const priced = () => new Priced({ price: 10, label: 'old', discount: { rate: null } });

  test('are written into the record, from its fields, earlier rules and the store', () => {
    const product = priced();
    const rules: MapRule[] = [
      { field: 'double', command: give('$price*2') },
      { field: 'total', command: give('$double*$columns'), variables: { columns: '$state.productList.numOfColumns' } },
      { field: 'own', command: give('$price'), variables: { price: '$Item.double' } },
      { field: 'plain', command: ask('$rate === null'), variables: { rate: 'discount.rate' } },
      { field: 'label', command: '@if($price > 99) dear @endif' },
    ];
    expect(ruleEngine.map(product, rules)).toBe(product);
    expect(product).toMatchObject({ double: 20, total: 40, own: 20, plain: true, label: undefined });
  });

  test('are all taken back after a faulty rule, and the record keeps its class', () => {
    const rules = [
      { field: 'price', command: give('0') },
      { field: 'label', command: ask('1 > 0') },
    ];
    // The first rule has a result for `price` before the second one throws, so equality with a
    // fresh record shows that 10 is back. `toStrictEqual` compares classes too and would refuse a
    // plain object.
    expect(ruleEngine.map(priced(), rules)).toStrictEqual(priced());
  });
});
