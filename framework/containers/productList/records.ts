import type { Favourite } from '@/framework/containers/favourite/records';
import { type BasketOffer, priced } from '@/framework/containers/shared/prices';
import type { PairField } from '@/framework/core/container/records';

export interface ProductImage {
  image: string;
}

/** What a product has wherever it is listed: in a product list, or as a member of a set. */
export interface ListedFields {
  baseCode: string;
  /** Its page. */
  url: string;
  pk: number;
  sku: string;
  image: ProductImage[];
  name: string;
  retailPrice: string | null;
  price: string;
  currency: string;
  offers: PairField[];
  attributes: {
    discount?: string | null;
    shippingBadge?: string | null;
    arAvailable?: string | null;
    variants?: unknown;
  };
  /** The picture of each colour that can be bought. */
  swatches: string[];
  /** This shop's map puts the offers here, for the discount flag of the tile. */
  brand?: BasketOffer[];
  hasDiscountOnPrice: boolean;
  extraData: object;
}

export class Product extends priced<
  ListedFields & {
    /** A set of products, which has a page of its own kind. */
    isCombine: boolean;
    priceShow: boolean;
    /** `null`: sold in the stores only. */
    inStock: boolean | null;
    stock: number;
    /** Absent: not asked yet. `false`: no favourite. */
    favourite?: Favourite | false;
    /** No colour or size has to be chosen first. */
    isReadyToBasket: boolean;
  }
>() {}

export interface FacetChoice {
  label: string;
  value: string;
  quantity: number;
  isSelected?: boolean;
  /** The colour of a swatch. */
  hex?: string | null;
  url: string;
}

export interface Facet {
  name: string;
  choices: FacetChoice[];
  key: string;
  isVisual: boolean;
  /** The name under which a selected choice is sent. */
  searchKey: string;
  extraData: object;
}

export interface SortOption {
  label: string;
  value: string;
  isSelected: boolean;
  extraData: object;
}

/** Without `pk` and `name` where the list is no category. */
export interface Category {
  pk?: number;
  name?: string;
  extraData: object;
}

export interface Pagination {
  current_page?: number;
  num_pages?: number;
  page_size?: number;
  totalCount?: number;
}

export interface ProductList {
  products: Product[];
  pagination: Pagination;
  facets: Facet[];
  sorts: SortOption[];
  category: Category;
  landingPage: { brand?: string };
  extraData: object;
}

/** Empty unless the integration maps have a message for the status. */
export interface ApiError {
  message?: string;
  status?: number;
}

export interface ListError {
  apiError?: ApiError;
}
