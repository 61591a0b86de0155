export interface Product {
  pk: number;
  name: string;
  image?: string;
  isCombine: boolean;
  attributes: object;
  extraData: object;
}

export interface CollectionItem {
  /** The item's own key, which a removal asks for. */
  pk: number;
  createdDate?: Date;
  product: Product;
}

/** A named list of products that a shopper keeps. */
export interface Collection {
  pk: number;
  name: string;
  status: 'public' | 'private';
  slug: string;
  publicUrl: string;
  items: CollectionItem[];
}
