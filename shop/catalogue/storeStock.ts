/*
 * Works out from keys and particulars, not from a kept count, how many pieces of a product each
 * store holds, and drops the stores without any.
 */
import { STORES, storeJson } from '@/shop/places/stores';
import { articlesOf, scatter } from './catalogue';
import { particularsOf } from './data/particulars';
import type { Product } from './product';

const piecesIn = (storePk: number, { pk, pagePk, key, size }: Product) => {
  const stores = particularsOf(key).stores ?? 2 + scatter(pagePk, 6);
  // Stepping by 7 spreads a product's stores over the cities.
  if ((storePk * 7 + pagePk) % STORES.length >= stores) return 0;
  // Store 4 and article 10 give 14 % 3 = 2 pieces with a size, and 1 + 14 % 9 = 6 without.
  return size ? (storePk + pk) % 3 : 1 + ((storePk + pk) % 9);
};

export const storeStock = (product: Product) =>
  STORES.map((store) => ({
    ...storeJson(store),
    stock: articlesOf(product).reduce((pieces, article) => pieces + piecesIn(store.pk, article), 0),
  })).filter(({ stock }) => stock > 0);
