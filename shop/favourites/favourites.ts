import { OwnedRows } from '@/shop/account/ownedRows';
import { AYSE } from '@/shop/account/users';
import { pageByKey } from '@/shop/catalogue/catalogue';
import type { Product } from '@/shop/catalogue/product';
import { shopState } from '@/shop/state';

interface Favourite {
  userPk: number;
  /** The colour's own product, never one of its sizes. */
  product: Product;
}

/** Newest first. Among them are sets, products that are sold out or in stores only, and several colours of one model. */
const LIKED = [
  'meadow-dress-ecru',
  'wool-throw-camel',
  'button-cardigan-terracotta',
  'set-living-room',
  'knit-vest-cocoa',
  'leather-bag-camel',
  'linen-shirt-sky',
  'linen-shirt-sage',
  'linen-shirt-clay',
  'bloom-bedding-chalk',
  'wool-coat-olive',
  'check-skirt-wine',
  'bath-towel-set-dusk',
  'flared-skirt-honey',
  'tartan-throw-wine',
  'set-men-weekend',
  'merino-jumper-rose',
  'kids-tee-sky',
  'stripe-tote-denim',
  'wide-linen-trousers-olive',
  'oxford-shirt-sky',
  'linen-curtain-sage',
  'check-bolster-olive',
];

export const favourites = shopState(
  () => new OwnedRows<Favourite>(801, LIKED.map((key) => ({ userPk: AYSE.pk, product: pageByKey(key) })).reverse()),
);
