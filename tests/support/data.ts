import { pageByKey, sizesOf } from '@/shop/catalogue/catalogue';

/** The product of one size of a page. */
export const article = (pageKey: string, size: string) => {
  const found = sizesOf(pageByKey(pageKey)).find((one) => one.size?.label.tr === size);
  if (!found) throw new Error(`"${pageKey}" has no size ${size}`);
  return { pk: found.pk };
};

const filledPaths = (value: unknown, path: string): [string, boolean][] => {
  if (Array.isArray(value)) return value.flatMap((entry) => filledPaths(entry, path));
  if (value && typeof value === 'object') {
    return Object.entries(value).flatMap(([key, entry]) => filledPaths(entry, path ? `${path}.${key}` : key));
  }
  return [[path, value !== undefined && value !== null && value !== '']];
};

/** The fields that none of these records has a value for: a mapper that reads from the wrong place shows here. */
export const emptyFields = (records: unknown) => {
  const paths = filledPaths(records, '');
  const filled = paths.filter(([, hasValue]) => hasValue).map(([path]) => path);
  const isFilled = (path: string) => filled.some((other) => other === path || other.startsWith(`${path}.`));
  return [...new Set(paths.map(([path]) => path).filter((path) => !isFilled(path)))].sort();
};
