/*
 * Builds the JSON of a product page: the product that the query picks, its groups of choices and
 * the members of a set. `choose` runs first and settles the page, which is one colour, and the
 * product, which may be one size of it. The groups are then built around that pair, so each option
 * can tell whether it is selected.
 */
import type { Run } from '@/shop/state';
import { t } from '@/shop/values/text';
import { badgesOf, textsOf } from './attributes';
import { coloursOf, membersOf, sizesOf } from './catalogue';
import { particularsOf } from './data/particulars';
import type { Choice, Product } from './product';
import { availability, listedProduct, priceFields, productFields, productLink } from './productJson';
import { stockOf } from './stock';

export const GROUP_NAMES = {
  renk: t('Renk', 'Colour'),
  beden: t('Beden', 'Size'),
  boyut: t('Boyut', 'Dimensions'),
  kalip: t('Kalıp', 'Fit'),
};

const inSize = (page: Product, value: string | null | undefined) => sizesOf(page).find(({ size }) => size?.value === value);

/** The page and the product that the choices of a query lead to. An unknown value counts as not asked for. */
export const choose = (opened: Product, query: URLSearchParams) => {
  // Without "renk" the query gives `null`, which never equals a colour's value or the `undefined`
  // of a product without one, so the opened page stays. The colour must be settled before the
  // size, because sizes are looked up within a page.
  const page = coloursOf(opened).find(({ colour }) => colour?.value === query.get('renk')) ?? opened;
  return { page, product: inSize(page, query.get(page.sizeKey ?? '')) ?? page };
};

const variantGroups = (run: Run, page: Product, chosen: Product) => {
  // `shown` is what an option links to and takes its price from, `bought` is what its availability
  // is judged by. They differ for colours.
  const option = (choice: Choice | null, shown: Product, bought: Product | undefined, is_selected: boolean) => ({
    ...choice,
    is_selected,
    ...availability(run, bought),
    product: { ...productLink(shown), ...priceFields(shown) },
  });
  const group = (key: keyof typeof GROUP_NAMES, options: object[]) => ({
    attribute_key: key,
    attribute_name: GROUP_NAMES[key],
    options,
  });
  // With size M chosen, another colour is as available as its own M. If it has no M, `bought` is
  // `undefined` and the option can't be chosen, even if other sizes are in stock.
  const colour = (one: Product) => option(one.colour, one, chosen.size ? inSize(one, chosen.size.value) : one, one === page);
  // Compares objects, not values, so `chosen` must be the very object that `sizesOf` hands out, as
  // it is when it comes from `choose`.
  const size = (one: Product) => option(one.size, one, one, one === chosen);
  // Groups that don't apply come out as `null` or `undefined` and are filtered away, so a set
  // without colour and size has none.
  return [
    page.colour && group('renk', coloursOf(page).map(colour)),
    page.sizeKey && group(page.sizeKey, sizesOf(page).map(size)),
    particularsOf(page.key).fit && group('kalip', [option({ label: t('Normal', 'Regular'), value: 'normal' }, page, page, true)]),
  ].filter(Boolean);
};

export const productDetail = (run: Run, opened: Product, query: URLSearchParams) => {
  // `selected_variant` below is filled only when this product is ready for the basket; a page
  // whose size is still open, for instance, can be marked as not ready and then gives `null`.
  const { page, product } = choose(opened, query);
  return {
    product: {
      ...productFields(run, product),
      attributes: { ...textsOf(product), ...badgesOf(product), EbatBoyut: product.size?.label },
    },
    variants: variantGroups(run, page, product),
    selected_variant: product.readyToBasket ? { pk: product.pk, stock: stockOf(run, product) } : null,
    group_products: page.isSet ? membersOf(page).map((member) => listedProduct(run, member)) : undefined,
  };
};
