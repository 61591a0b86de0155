import type { PairField } from '@/framework/core/container/records';
import type { Amount } from '@/framework/core/formatting';
import { upperCase } from './values';

type Pictures = readonly { image: string }[];

/** Any record of a product: its page, a tile, a basket or order line, a favourite. Each has only some of these fields. */
export interface ReportedProduct {
  pk?: number;
  sku?: string;
  baseCode?: string;
  name?: string;
  url?: string;
  absolute_url?: string;
  /** Tiles and product pages keep their offers here, so only a text counts as a brand. */
  brand?: unknown;
  category?: string;
  images?: Pictures;
  image?: Pictures | string | null;
  price?: Amount | null;
  retailPrice?: Amount | null;
  currency?: string | PairField;
  quantity?: number;
  attributes?: object;

  // The attribution and app-analytics handlers write these onto the store's own records, and read each other's.
  productId?: unknown;
  variant?: unknown;
  coupon?: unknown;
  categories?: { key: string; value: unknown }[];
  itemListId?: unknown;
  itemListName?: unknown;
  index?: number;
}

export const productImage = ({ images, image }: ReportedProduct) =>
  images?.[0]?.image || (typeof image === 'string' ? image : image?.[0]?.image) || '';

export const photoCount = ({ images, image }: ReportedProduct) =>
  images?.length || (typeof image === 'string' ? Number(image !== '') : (image?.length ?? 0));

/** In capitals. Order lines carry the currency as a record, all others as a text. */
export const currencyOf = ({ currency }: Pick<ReportedProduct, 'currency'> = {}) =>
  upperCase(typeof currency === 'string' ? currency : currency?.value);

export const categoryFields = ({ categories = [] }: ReportedProduct) =>
  Object.fromEntries(categories.map(({ key, value }) => [key, value]));
