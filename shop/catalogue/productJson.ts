/*
 * Turns products into the JSON fields that lists, product pages and search suggestions have in
 * common. The small functions each give one part, and `productFields` joins them with stock and
 * offers. `listedProduct` adds the colours and sizes as variants. Stock is asked for through `run`
 * at each call, while the rest comes straight from the product.
 */
import type { Run } from '@/shop/state';
import { amount, CURRENCY, percentOf } from '@/shop/values/money';
import { badgesOf } from './attributes';
import { coloursOf, sizesOf } from './catalogue';
import type { Product } from './product';
import { inStock, stockOf } from './stock';

export const pictureSet = ({ pictures }: Product) => pictures.map((image) => ({ image }));

/**
 * Prices are held in kurus and pass through `amount` only here, at the edge, so calculations such
 * as an offer's discount must be done before.
 */
export const priceFields = ({ price, retailPrice }: Product) => ({ price: amount(price), retail_price: amount(retailPrice) });

export const productType = ({ isSet }: Product) => (isSet ? '3' : '0');

export const productLink = (product: Product) => ({
  pk: product.pk,
  absolute_url: product.url,
  productimage_set: pictureSet(product),
});

/** What the stores sell can be chosen too; `undefined` is a combination that was never made. */
export const availability = (run: Run, product: Product | undefined) => {
  // There are three states: `true`, `null` for what only stores sell, and `false`. Comparing with
  // `false` below keeps `null` selectable, which a plain truth test wouldn't.
  const in_stock = product ? inStock(run, product) : false;
  return { in_stock, is_selectable: in_stock !== false };
};

/** The fields that lists and product pages share. */
export const productFields = (run: Run, product: Product) => ({
  ...productLink(product),
  ...priceFields(product),
  sku: product.sku,
  base_code: product.baseCode,
  name: product.name,
  currency_type: CURRENCY.value,
  product_type: productType(product),
  in_stock: inStock(run, product),
  stock: stockOf(run, product),
  is_ready_to_basket: product.readyToBasket,
  basket_offers: product.offers.map(({ pk, label, percent }) => ({
    pk,
    label,
    listing_kwargs: { discounted_total_price: percent ? amount(product.price - percentOf(product.price, percent)) : null },
  })),
  attributes: badgesOf(product),
});

/**
 * Options carry only a link to their product. With `listedProduct` in its place, each colour would
 * list its colours again, without end.
 */
const group = (run: Run, attribute_key: string, choice: 'colour' | 'size', products: Product[]) => ({
  attribute_key,
  options: products.map((one) => ({ label: one[choice]?.label, ...availability(run, one), product: productLink(one) })),
});

/**
 * A group appears only if the product has that choice. A product with neither colour nor size gets
 * an empty `variants`, not a missing one.
 */
export const listedProduct = (run: Run, product: Product) => ({
  ...productFields(run, product),
  extra_data: {
    variants: [
      ...(product.colour ? [group(run, 'renk', 'colour', coloursOf(product))] : []),
      ...(product.sizeKey ? [group(run, product.sizeKey, 'size', sizesOf(product))] : []),
    ],
  },
});
