import type { Address } from '@/shop/values/address';
import type { Kurus } from '@/shop/values/money';
import type { Text } from '@/shop/values/text';
import type { Model } from './data/pictureIndex';
import type { Offer } from './offers';

export interface Choice {
  label: Text;
  value: string;
}

/** A product page (one colour of a model, or a set), or one size of such a page. */
export interface Product {
  pk: number;
  /** The colour's own product. A page names itself. */
  pagePk: number;
  /** Of the page, as the picture index names it: "meadow-dress-pine". */
  key: string;
  sku: string;
  baseCode: string;
  barcode: string;
  name: Text;
  url: string;
  price: Kurus;
  retailPrice: Kurus;
  pictures: Address[];
  brand: { label: string; value: string };
  categoryId: number;
  /** A set has none. */
  model: Model | null;
  /** The choice of the colour filter that finds it. */
  family: string | null;
  colour: Choice | null;
  /** Size or dimension, as `sizeKey` says. */
  size: Choice | null;
  sizeKey: 'beden' | 'boyut' | null;
  isSet: boolean;
  storesOnly: boolean;
  readyToBasket: boolean;
  offers: Offer[];
}
