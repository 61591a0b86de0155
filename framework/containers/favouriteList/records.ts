import type { Favourite } from '@/framework/containers/favourite/records';
import { type BasketOffer, priced } from '@/framework/containers/shared/prices';

export interface VariantOption {
  pk: number;
  label: string;
  url: string;
  image?: string;
  inStock: boolean | null;
  isSelectable: boolean;
}

export interface Variant {
  key: string;
  options: VariantOption[];
}

export class Product extends priced<{
  pk: number;
  url: string;
  name: string;
  image?: string;
  currency: string;
  hasDiscountOnPrice: boolean;
  isCombine: boolean;
  /** Null: sold in stores only. */
  inStock: boolean | null;
  /** Nothing is left to choose before it goes into the basket. */
  isReadyToBasket: boolean;
  brand?: string;
  attributes: object;
  extraData?: object;
  /** These two are there when the edition maps them. */
  offers?: BasketOffer[];
  variants?: Variant[];
}>() {}

export type ListedFavourite = Favourite<Product>;

/** One page of the shopper's favourites. */
export interface FavouriteList<Entry = ListedFavourite> {
  favourites: Entry[];
  count: number;
  next?: string | null;
  previous?: string | null;
}
