/*
 * Defines the filters that a product list offers, each with its choices and a test for whether a
 * page fits a choice. The choices are worked out once, at load, from the pages, products,
 * categories and picture index, while stock is asked for anew through the `run` given to a test.
 * The listing calls `holds` both to narrow the pages and to count what a choice would find. It
 * then passes the choices worth showing through `offer`, where a facet has one.
 */
import type { Run } from '@/shop/state';
import { lira } from '@/shop/values/money';
import { slugOf, type Text, t } from '@/shop/values/text';
import { PAGES, PRODUCTS, sizesOf } from './catalogue';
import { CATEGORIES, type Category, childrenOf, parentOf } from './categories';
import { INDEX } from './data/pictureIndex';
import type { Product } from './product';
import { GROUP_NAMES } from './productDetail';
import { inStock } from './stock';

export interface FacetChoice {
  label: Text | string;
  value: string;
  /**
   * Gets a page, not a single size, so a test about sizes has to look them up itself.
   */
  holds: (page: Product, run: Run) => boolean;
  hex?: string;
  url?: string;
  depth?: number;
}

export interface Facet {
  /**
   * Also the name of the query parameter that carries the chosen values.
   */
  key: string;
  name: Text;
  widget: string;
  choices: FacetChoice[];
  /** Which of the choices a list shows, if not all that find something. */
  offer?: (finding: FacetChoice[], category: Category | undefined) => FacetChoice[];
}

const BAND = 250;
const LETTER_SIZES = ['xs', 's', 'm', 'l', 'xl', 'xxl'];

/**
 * Among entries with the same value, the place of the first and the content of the last remain,
 * because a Map keeps a key's position when it is set again.
 */
const distinct = <Entry extends { value: string }>(entries: Entry[]) => [
  ...new Map(entries.map((one) => [one.value, one])).values(),
];

/**
 * Numbers rank by their size, letters by their place in the list: "38" gives 38, while "m" gives
 * NaN and so falls through to 2. Anything unknown gets -1 and comes first.
 */
const sizeRank = ({ value }: { value: string }) => Number(value) || LETTER_SIZES.indexOf(value);

/**
 * Bands run from 0 up to the one that holds the dearest page: a highest price of 1349.90 lira
 * gives floor(5.39) + 1 = 6 bands, the last from 1250. The lower end belongs to a band and the
 * upper one doesn't, so exactly 250 lira falls into "250 - 500 TL". The price facet slices this
 * array by value / BAND: finds at 250 and 1000 give slice(1, 5), which includes 500 and 750.
 */
const bands = Array.from({ length: Math.floor(Math.max(...PAGES.map(({ price }) => price)) / lira(BAND)) + 1 }, (_, index) => ({
  label: `${index * BAND} - ${(index + 1) * BAND} TL`,
  value: String(index * BAND),
  holds: ({ price }: Product) => Math.floor(price / lira(BAND)) === index,
}));

/** Its children, or its siblings when it has none. */
export const categoriesToChoose = (category: Category | undefined) =>
  category && childrenOf(category).length === 0 ? childrenOf(parentOf(category)) : childrenOf(category);

export const CATEGORY_KEY = 'category_ids';

export const FACETS: Facet[] = [
  {
    key: CATEGORY_KEY,
    name: t('Kategori', 'Category'),
    widget: 'category',
    choices: CATEGORIES.map(({ id, name, url, ancestors, includes }) => ({
      label: name,
      value: String(id),
      holds: includes,
      url,
      depth: ancestors.length + 1,
    })),
    // Ancestors are offered too, so the shopper can go back up the tree. Filtering `finding`, and
    // not listing the urls, keeps the catalogue's order and drops categories that find nothing.
    offer: (finding, category) => {
      const urls = categoriesToChoose(category).flatMap((one) => [...one.ancestors, one].map(({ url }) => url));
      return finding.filter(({ url = '' }) => urls.includes(url));
    },
  },
  {
    key: 'renk',
    name: GROUP_NAMES.renk,
    widget: 'visual_swatch',
    choices: Object.entries(INDEX.families).map(([key, { name, hex }]) => ({
      label: name,
      value: slugOf(name.tr),
      // Compares the key of the family, while the query carries the slug of its Turkish name; the
      // two needn't be alike.
      holds: ({ family }) => family === key,
      hex,
    })),
  },
  {
    key: 'beden',
    name: GROUP_NAMES.beden,
    widget: 'multiselect',
    choices: distinct(PRODUCTS.flatMap(({ size, sizeKey }) => (size && sizeKey === 'beden' ? [size] : [])))
      .sort((a, b) => sizeRank(a) - sizeRank(b))
      .map((choice) => ({
        ...choice,
        // A size that only stores sell has `null` here and still counts; only `false`, sold out,
        // is refused. The stock facet below is stricter and wants `true`.
        holds: (page, run) => sizesOf(page).some((one) => one.size?.value === choice.value && inStock(run, one) !== false),
      })),
  },
  {
    key: 'price',
    name: t('Fiyat', 'Price'),
    widget: 'range',
    choices: bands,
    // A slider needs every step between its ends, also the empty ones.
    offer: (finding) => bands.slice(Number(finding[0]?.value) / BAND, Number(finding.at(-1)?.value) / BAND + 1),
  },
  {
    key: 'marka',
    name: t('Marka', 'Brand'),
    widget: 'multiselect',
    choices: distinct(PAGES.map(({ brand }) => brand)).map((choice) => ({
      ...choice,
      holds: ({ brand }) => brand.value === choice.value,
    })),
  },
  {
    key: 'in_stock',
    name: t('Stok', 'Stock'),
    widget: 'checkbox',
    choices: [{ label: t('Stokta olanlar', 'In stock'), value: 'true', holds: (page, run) => inStock(run, page) === true }],
  },
];
