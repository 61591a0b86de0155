import { type Amount, basePriceFormatter } from '@/framework/core/formatting';

interface Prices {
  price: Amount;
  /** The price before a reduction. */
  retailPrice: Amount;
}

class Priced {
  constructor(fields: Prices) {
    Object.assign(this, fields);
  }
  getPrice(this: Prices) {
    return basePriceFormatter(this.price);
  }
  getRetailPrice(this: Prices) {
    return basePriceFormatter(this.retailPrice);
  }
}

/** Like `record`, for whatever is on sale: `class Product extends priced<{ name: string }>() {}`. */
export const priced = <Fields extends object>() => Priced as new (fields: Fields & Prices) => Fields & Prices & Priced;

/** A campaign that lowers a product's price in the basket, as the shop sends it. */
export interface BasketOffer {
  pk: number;
  label: string;
  listing_kwargs?: { discounted_total_price?: Amount };
}
