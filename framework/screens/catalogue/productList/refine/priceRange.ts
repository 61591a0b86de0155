import type { FacetChoice } from '@/framework/containers/productList/records';

/** The lower bounds of the lowest and of the highest price band. */
export type PriceRange = [low: number, high: number];

type Band = Pick<FacetChoice, 'value' | 'isSelected'>;

const DEFAULT_STEP = 20;

const boundOf = (band?: Band) => Number.parseInt(band?.value ?? '', 10);
const spanOf = (bands: Band[]): PriceRange => [bands.length > 1 ? boundOf(bands[0]) : 0, boundOf(bands.at(-1))];

/** The slider for price bands in rising order. Without a band above 0 there is nothing to slide over. */
export const priceScale = (bands: Band[]) => {
  const top = boundOf(bands.at(-1));
  if (!(top > 0)) return undefined;

  const selected = bands.filter(({ isSelected }) => isSelected);
  const step = Number(bands[1]?.value) - Number(bands[0]?.value) || DEFAULT_STEP;
  return {
    top,
    step,
    start: spanOf(selected.length > 1 ? selected : bands),
    /** The upper thumb names where its band ends; the highest band has no end. */
    amountsOf: ([low, high]: PriceRange) => [String(low), high >= top ? `${top}+` : String(high + step)],
  };
};
