/** What makes a product a favourite. Its own `pk`, not the product's, is what a removal asks for. */
export interface Favourite<Product = { pk: number; extraData?: object }> {
  pk: number;
  product: Product;
}

/** Why a favourite couldn't be added or removed, in the shop's words. */
export interface FavouriteError {
  validation?: object;
  apiError?: { nonFieldErrors?: string[] | string };
}
