import type { Filter } from '@/framework/containers/productList/query';

/** The value at a dotted path, by own properties. An empty value at the last step is a value; a missing one gives the fallback. */
export const objectSelector = (record: unknown, path: string, fallback?: unknown): unknown => {
  let value = record;
  for (const key of path.split('.')) {
    if (!value || !Object.hasOwn(value, key)) return fallback;
    value = (value as Record<string, unknown>)[key];
  }
  return value;
};

/** Of several paths, the first whose value isn't empty. */
export const conditionalObjectSelector = (record: unknown, paths: string | readonly string[], fallback?: unknown) =>
  typeof paths === 'string'
    ? objectSelector(record, paths, fallback)
    : (paths.map((path) => objectSelector(record, path)).find(Boolean) ?? fallback);

/** The levels are numbered after the empty ones have been dropped: "item_category", "item_category2" … */
export const categoriesMapper = (record: unknown, paths: readonly string[] = []) =>
  paths
    .map((path) => objectSelector(record, path))
    .filter(Boolean)
    .map((value, index) => ({ key: `item_category${index ? index + 1 : ''}`, value }));

export const filtersMapper = (records: readonly Filter[]) => ({
  filters: [...new Set(records.flatMap((record) => Object.keys(record)))],
  attributions: records.flatMap((record) => Object.values(record)),
});

/** "" for empty values (0 and false too), lists and records. */
export const stringifySafely = (value: unknown) => (value && typeof value !== 'object' ? String(value) : '');

/** Undefined instead of NaN, so that the parameter is left out. */
export const toNumber = (value: unknown) => {
  const number = Number.parseFloat(String(value));
  return Number.isFinite(number) ? number : undefined;
};

export const upperCase = (value: unknown) => (typeof value === 'string' && value ? value.toUpperCase() : undefined);

const ofPrices = (compute: (retailPrice: number, price: number) => number) => (retailPrice: unknown, price: unknown) =>
  retailPrice && price ? (toNumber(compute(Number(retailPrice), Number(price)).toFixed(2)) ?? 0) : 0;

export const getDiscount = ofPrices((retailPrice, price) => retailPrice - price);
export const getDiscountRate = ofPrices((retailPrice, price) => 100 - (price / retailPrice) * 100);

/** The first segment of a path: "/women/dresses/" gives "women". */
export const splitUrl = (path: unknown) => (typeof path === 'string' ? (path.split('/')[1] ?? '') : '');
