import { decodedQueryText, urlParser } from '@/framework/core/formatting';
export type FilterValue = string | number | boolean | null | undefined;

/** One filter, under its search key: `{ category_ids: '12' }`. */
export type Filter = Record<string, FilterValue | FilterValue[]>;
export type Sorter = { sorter?: string };
export type PageNumber = { page: number };

/** Leaves only what no server can take for anything else: letters, digits and "-._~". */
const encode = (value: string | number | boolean) =>
  encodeURIComponent(value).replace(/[!'()*]/g, (mark) => `%${mark.charCodeAt(0).toString(16).toUpperCase()}`);

const encodeRecord = (fields: Filter) =>
  Object.keys(fields)
    .sort()
    .flatMap((name) =>
      [fields[name]]
        .flat()
        .filter((value) => value !== undefined)
        .map((value) => (value === null ? encode(name) : `${encode(name)}=${encode(value)}`)),
    )
    .join('&');

export const buildQueryParams = (lists: Filter[][]) =>
  lists
    .flat()
    .map(encodeRecord)
    .reduce((query, piece) => (query ? `${query}&${piece}` : piece), '');

const decodedPair = (pair: string) => {
  const [name = '', ...value] = pair.split('=');
  return { [decodedQueryText(name)]: value.length ? decodedQueryText(value.join('=')) : undefined };
};

/** Takes a list's address apart. The values come out decoded, since every load encodes them. */
export const parseListAddress = (address?: string): { base: string; filters: Filter[]; sorters: Sorter[] } =>
  urlParser(address, decodedPair);
