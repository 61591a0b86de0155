import type { ListedFields, ProductImage } from '@/framework/containers/productList/records';
import { priced } from '@/framework/containers/shared/prices';
import { record } from '@/framework/core/container/records';
import { basePriceFormatter } from '@/framework/core/formatting';

/** The set itself. Its price is that of its cheapest member. */
export class DetailProduct extends record<
  Pick<ListedFields, 'pk' | 'url' | 'baseCode' | 'name' | 'price' | 'sku' | 'currency' | 'extraData'> & { images: ProductImage[] }
>() {
  getPrice() {
    return basePriceFormatter(this.price);
  }
}

/** A member of the set. */
export class Product extends priced<
  Omit<ListedFields, 'brand'> & {
    /** A name, or the basket offers where the integration maps put those here. */
    brand?: string | ListedFields['brand'];
  }
>() {}

export interface CombineDetail {
  product: DetailProduct;
  groupProducts: Product[];
}
