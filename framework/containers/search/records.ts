export interface Category {
  id: number;
  label: string;
  /** The names of the categories above it. */
  parentCategories: string[];
  extraData: object;
}

export interface Product {
  type: string;
  url: string;
  label: string;
  isCombine: boolean;
  image?: string | null;
  price: string;
  retailPrice?: string | null;
  hasDiscountOnPrice: boolean;
  extraData?: object;
}

export type SearchGroup = { entries: Category[]; type: 'Category' } | { entries: Product[]; type: 'Product' };

export interface Search {
  groups: SearchGroup[];
}

/** Before the first response the results are an empty list, which has no `groups`. */
export const noResults = [] as object as Partial<Search>;
