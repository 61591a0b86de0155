/*
 * Defines the lists that shoppers can open, from the whole catalogue to one list for each
 * category, and the orders in which they can be sorted. All lists are cut from the shared `PAGES`
 * once, at load, so their members stay the same while the shop runs. The sorters work later, on
 * whatever a query has left of a list.
 */
import { type Text, t } from '@/shop/values/text';
import { PAGES, scatter } from './catalogue';
import { CATEGORIES, type Category } from './categories';
import type { Product } from './product';

export interface List {
  url: string;
  name: Text;
  /** Its range, before any filter. */
  pages: Product[];
  category?: Category;
  isLandingPage?: true;
}

/**
 * As for any array sort, a negative result puts `a` first.
 */
type Order = (a: Product, b: Product) => number;

/**
 * Sets come before single products. Two of the same sort give 0, which falls through to the second
 * comparison, where the higher scattered pk wins.
 */
const newestFirst: Order = (a, b) => Number(b.isSet) - Number(a.isSet) || scatter(b.pk, 1009) - scatter(a.pk, 1009);
const bestSellingFirst: Order = (a, b) => scatter(b.pk + 7, 997) - scatter(a.pk + 7, 997);

/**
 * Always returning 0 leaves the list's own order as it is, since sorting is stable.
 */
export const DEFAULT_SORTER = { value: 'default', label: t('Önerilen', 'Recommended'), order: () => 0 };

export const SORTERS: { value: string; label: Text; order: Order }[] = [
  DEFAULT_SORTER,
  { value: 'price', label: t('En düşük fiyat', 'Lowest price'), order: (a, b) => a.price - b.price },
  { value: '-price', label: t('En yüksek fiyat', 'Highest price'), order: (a, b) => b.price - a.price },
  { value: 'newest', label: t('En yeniler', 'Newest'), order: newestFirst },
  { value: 'bestselling', label: t('Çok satanlar', 'Best selling'), order: bestSellingFirst },
];

const summer = () => {
  // Sets drop out as they have no model, and so does whatever has "yün" in its Turkish material.
  const light = PAGES.filter(({ model }) => model && !model.material.tr.includes('yün'));
  const inColours = (count: number, ...families: string[]) =>
    light.filter(({ family }) => families.includes(family ?? '')).slice(0, count);
  // At most 25 blue pages and 22 white or beige ones, 47 in all.
  const chosen = [...inColours(25, 'blue'), ...inColours(22, 'white', 'beige')];
  // Filtering once more puts the chosen pages back in catalogue order; `chosen` itself has all the
  // blue ones first.
  return light.filter((page) => chosen.includes(page));
};

/**
 * Keys of models, not of pages, so each brings all its colours.
 */
const BEACH = ['stripe-tote', 'bath-towel-set', 'linen-shorts', 'bermuda-shorts', 'resort-shirt', 'breton-tee'];

export const WHOLE_CATALOGUE: List = { url: '/list/', name: t('Tüm Ürünler', 'All Products'), pages: PAGES };

/**
 * `toSorted` copies before it sorts. A plain `sort` would reorder `PAGES` for every list built
 * from it.
 */
export const SPECIAL_LISTS: List[] = [
  { url: '/yaz-koleksiyonu/', name: t('Yaz Koleksiyonu', 'Summer Collection'), pages: summer(), isLandingPage: true },
  { url: '/yeni-urunler/', name: t('Yeni Gelenler', 'New In'), pages: PAGES.toSorted(newestFirst).slice(0, 20) },
  { url: '/cok-satanlar/', name: t('Çok Satanlar', 'Bestsellers'), pages: PAGES.toSorted(bestSellingFirst).slice(0, 30) },
  { url: '/plaj/', name: t('Plaj', 'Beach'), pages: PAGES.filter(({ model }) => BEACH.includes(model?.key ?? '')) },
];

export const CATEGORY_LISTS = CATEGORIES.map(
  (category): List => ({ url: category.url, name: category.name, pages: PAGES.filter(category.includes), category }),
);
