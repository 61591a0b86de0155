import { buildPages, buildSets, buildSizes } from './buildProducts';
import { MODELS } from './data/models';
import { particularsOf } from './data/particulars';
import { INDEX } from './data/pictureIndex';
import type { Product } from './product';

const colourPages = buildPages();

/** The pages of the product's model, one for each colour. */
export const coloursOf = ({ model }: Product) => colourPages.filter((page) => page.model === model);

/** One colour of every model comes before the second of any, so that a list never shows one model in a row. */
const recommended = () => {
  const models = Object.keys(MODELS);
  const leadsFirst = (a: Product, b: Product) => Number(!particularsOf(a.key).leads) - Number(!particularsOf(b.key).leads);
  const rank = (page: Product) =>
    coloursOf(page).sort(leadsFirst).indexOf(page) * models.length + models.indexOf(page.model?.key ?? '');
  return colourPages
    .map((page) => ({ page, rank: rank(page) }))
    .sort((a, b) => a.rank - b.rank)
    .map(({ page }) => page);
};

/** What lists show, in the recommended order. */
export const PAGES = [...recommended(), ...buildSets(colourPages)];

const sizesByPage = new Map(PAGES.map((page) => [page.pk, buildSizes(page)]));

export const PRODUCTS = [...PAGES, ...[...sizesByPage.values()].flat()];

const byPk = new Map(PRODUCTS.map((product) => [product.pk, product]));

export const productByPk = (pk: number | undefined) => byPk.get(pk ?? 0);

/** For the shop's own data, where an unknown key is a slip of the pen. */
export const pageByKey = (key: string) => {
  const page = PAGES.find((one) => one.key === key);
  if (!page) throw new Error(`No product "${key}"`);
  return page;
};

/** The sizes or dimensions of the product's page. */
export const sizesOf = ({ pagePk }: Product) => sizesByPage.get(pagePk) ?? [];

export const membersOf = ({ key }: Product) => INDEX.sets.find((set) => set.key === key)?.members.map(pageByKey) ?? [];

/** What a shopper can really buy under this product: itself, its sizes, or those of a set's members. */
export const articlesOf = (product: Product): Product[] => {
  if (product.readyToBasket) return [product];
  return product.isSet ? membersOf(product).flatMap(articlesOf) : sizesOf(product);
};

/** A number below `limit` that looks random and is the same after every start. */
export const scatter = (seed: number, limit: number) => (Math.imul(seed, 2654435761) >>> 8) % limit;
