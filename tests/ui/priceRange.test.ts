import { priceScale } from '@/framework/screens/catalogue/productList/refine/priceRange';

/** "250*" is a selected band. */
const bands = (list: string) =>
  (list.match(/\S+/g) ?? []).map((band) => ({ value: band.replace('*', ''), isSelected: band.endsWith('*') }));

test.each([
  ['0 250 500 750', { top: 750, step: 250, start: [0, 750] }, ['0', '750+']],
  ['250 500* 750', { top: 750, step: 250, start: [250, 750] }, ['250', '750+']],
  ['0 250* 500* 750', { top: 750, step: 250, start: [250, 500] }, ['250', '750']],
  ['300', { top: 300, step: 20, start: [0, 300] }, ['0', '300+']],
])('the price bands %s give a slider', (list, expected, amounts) => {
  const scale = priceScale(bands(list));
  expect(scale).toMatchObject(expected);
  expect(scale?.amountsOf(scale.start)).toEqual(amounts);
});

test.each(['', '0'])('the price bands "%s" give no slider', (list) => {
  expect(priceScale(bands(list))).toBeUndefined();
});
