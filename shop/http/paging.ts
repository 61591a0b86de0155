import { absolute } from '@/shop/values/address';
import { failure } from './errors';
import { wholeNumber } from './fields';
import type { Target } from './target';

/** The page that the query asks for; 404 when there is no such page. An empty list has one page. */
export const pageOf = <Entry>(query: URLSearchParams, entries: readonly Entry[], size: number) => {
  const number = wholeNumber(query.get('page') || 1) ?? 0;
  const pages = Math.max(1, Math.ceil(entries.length / size));
  if (number < 1 || number > pages) throw failure(404);
  return { number, pages, entries: entries.slice((number - 1) * size, number * size) };
};

/** The same path and filters with another page. */
export const pagePath = ({ path, query }: Target, number: number) => {
  const changed = new URLSearchParams(query);
  changed.set('page', String(number));
  return `${path}?${changed}`;
};

export const paged = <Entry>(target: Target, all: readonly Entry[], defaultSize = 10) => {
  const limit = wholeNumber(target.query.get('limit')) ?? 0;
  const { number, pages, entries } = pageOf(target.query, all, limit > 0 ? limit : defaultSize);
  return {
    count: all.length,
    next: number < pages ? absolute(pagePath(target, number + 1)) : null,
    previous: number > 1 ? absolute(pagePath(target, number - 1)) : null,
    results: entries,
  };
};

/** Paged in form, with everything on the first page. */
export const onePage = <Entry>(results: readonly Entry[]) => ({ count: results.length, next: null, previous: null, results });
