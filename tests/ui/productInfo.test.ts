import { texts } from '@/framework/core/locale/language';
import { listTitleOf } from '@/framework/screens/catalogue/productDetail/info/DetailsAndCare';
import { readInstallmentTable } from '@/framework/screens/catalogue/productDetail/info/installments';
import { readStores, storesIn } from '@/framework/screens/catalogue/productDetail/info/storeStock';
import { openApp } from '@/tests/support/app';

openApp();

describe('the instalment table', () => {
  const card = (name: string, ...counts: number[]) => ({
    card_type: { name, logo: `${name}.png` },
    installments: counts.map((count) => ({ installment_count: count, single_installment_amount: '1.00', total_amount: '2.00' })),
  });

  test.each([
    ['puts "Bonus" first', [card('A', 1), card('B', 1), card('Bonus', 1)], ['Bonus', 'A', 'B'], [1]],
    ['moves no other spelling of it', [card('A', 1), card('BONUS', 1)], ['A', 'BONUS'], [1]],
    ['sorts the counts as numbers, without 8 and 10', [card('A', 12, 10, 2), card('B', 8, 9, 2)], ['A', 'B'], [2, 9, 12]],
    [
      'skips a bad card and a plan without a count',
      [null, { card_type: null }, { card_type: { name: 'A' } }, card('B', NaN, 2)],
      ['B'],
      [2],
    ],
    ['is empty without results', undefined, [], []],
  ])('%s', (_, results, banks, counts) => {
    const table = readInstallmentTable({ results });
    expect(table.banks.map(({ bankName }) => bankName)).toEqual(banks);
    expect(table.counts).toEqual(counts);
  });

  test("gives a bank's second card a row but no amounts", () => {
    const { banks, counts } = readInstallmentTable({ results: [card('A', 2), card('A', 3)] });
    expect(counts).toEqual([2, 3]);
    expect(banks.map(({ installments }) => [...installments.keys()])).toEqual([[2]]);
  });
});

test.each([
  ['izmir', ['Konak']],
  ['İZMİR', ['Konak']],
  ['IZMIR', []],
  ['ısparta', ['Merkez']],
  ['konak iz', ['Konak']],
  ['', ['Konak', 'Merkez']],
])('a search for "%s" finds the stores %j', (query, found) => {
  const store = (name: string, city: string) => ({ name, township: { name, city: { name: city } } });
  const stores = readStores([store('Konak', 'İZMİR'), store('Merkez', 'ISPARTA')]);
  expect(storesIn(stores, query).map(({ name }) => name)).toEqual(found);
});

test.each([
  ['/list/?search_text=keten+g%C3%B6mlek', 'keten gömlek'],
  ['/list/?search_text=2%2B1', '2+1'],
  ['/list/?search_text=%100+pamuk%', '%100 pamuk%'],
  ['/list/?search_text=keten&renk=mavi', 'keten&renk=mavi'],
])('the list behind %s is called "%s"', (address, title) => expect(listTitleOf(address)).toBe(title));

test("the list behind a link that searches nothing has the search's title", () => {
  expect(listTitleOf('/kadin/')).toBe(texts().search.PAGE_TITLE);
});
