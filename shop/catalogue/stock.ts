import { type Run, shopState } from '@/shop/state';
import { articlesOf, scatter } from './catalogue';
import { particularsOf } from './data/particulars';
import type { Product } from './product';

/** Pieces sold since the start, by the product's key. */
const sold = shopState(() => new Map<number, number>());

const stockAtStart = ({ pk, pagePk, key, size, colour, storesOnly }: Product) => {
  if (storesOnly) return 0;
  const { stock } = particularsOf(key);
  const given = typeof stock === 'object' ? stock[size?.label.tr ?? ''] : stock;
  // Every fourth colour has run out of its smallest size.
  const hasRunOut = colour !== null && pk === pagePk + 1 && scatter(pagePk, 4) === 0;
  return given ?? (hasRunOut ? 0 : 5 + scatter(pk, 20));
};

/** Pieces on sale in the web shop; for a page, those of all its sizes. */
export const stockOf = (run: Run, product: Product) =>
  articlesOf(product).reduce((pieces, article) => pieces + stockAtStart(article) - (sold(run).get(article.pk) ?? 0), 0);

/** `null`: sold in the stores only. */
export const inStock = (run: Run, product: Product) => (product.storesOnly ? null : stockOf(run, product) > 0);

/** A negative number gives pieces back. */
export const takeStock = (run: Run, { pk }: Product, pieces: number) => {
  sold(run).set(pk, (sold(run).get(pk) ?? 0) + pieces);
};
