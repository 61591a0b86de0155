import { type BasketOffer, priced } from '@/framework/containers/shared/prices';

export interface Offer {
  label: string;
  /** The offer's key. */
  value: number;
}

/** One value of a group. It has a `retailPrice` only when it is reduced. */
export class VariantOption extends priced<{
  /** The key of the product that this value leads to. */
  pk: number;
  label: string;
  /** What the shop is sent for it. */
  value: string;
  image?: string;
  isSelected: boolean;
  isSelectable: boolean;
  extraData: object;
}>() {}

/** A group to choose from: the colours, the sizes. */
export interface Variant {
  /** Which selector renders it: "color", "size" or "modalVariant"; any other gets plain buttons. */
  type: string;
  title: string;
  key: string;
  options: VariantOption[];
  /** A check has found it without a choice. */
  validation: boolean;
  selectedVariantLabel: string;
  variantTypeLabel?: string;
}

export class Product extends priced<{
  pk: number;
  sku: string;
  baseCode: string;
  url: string;
  name: string;
  /** The description, as HTML. */
  info?: string;
  currency: string;
  hasDiscountOnPrice: boolean;
  /** Null: sold in stores only. */
  inStock: boolean | null;
  /** Known once every group has a choice. */
  stock?: number;
  isCombine: boolean;
  images: { image: string }[];
  variants: Variant[];
  selectFirstVariant: boolean;
  offers: Offer[];
  /** Despite its name, the basket offers as the shop sends them: only these have the reduced total. */
  brand?: BasketOffer[];
  attributes: Record<string, string | undefined>;
  extraData: object;
}>() {}

/** Stands in before the first response. A test of `pk` tells it from a product. */
export type NoProduct = { [Field in keyof Product]?: undefined };

/** A group whose values are all sold out has nothing to choose, so it lacks nothing. */
export const lacksChoice = ({ options }: Variant) => options.length > 0 && !options.some(({ isSelected }) => isSelected);
