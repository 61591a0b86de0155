/*
 * Holds, per product page, what departs from the usual, and hands it out through one lookup.
 * `particularsOf` takes a page key, a model's key followed by a colour's, and returns that page's
 * entry or an empty object. Other modules ask for single fields: the product detail reads `fit` to
 * add a group of choices, and the routes read `augmented` to decide which products open in the
 * room view. Nothing here works anything out, so a new case needs an entry and a reader for its
 * field.
 */
import { type Text, t } from '@/shop/values/text';

/** Where a page differs from the usual, so that every case which a client must show has a product. */
export interface Particulars {
  name?: Text;
  price?: number;
  /** Stands for its model in lists, before the other colours. */
  leads?: true;
  /** Pieces of each size, or of the sizes named. */
  stock?: number | Record<string, number>;
  /**
   * The flags have the type `true`, not boolean, so an entry can only switch one on. Leaving the
   * field out is the one way to say no.
   */
  storesOnly?: true;
  /** In how many stores it lies. */
  stores?: number;
  /** How many of its pictures it shows. */
  pictures?: number;
  lostPicture?: true;
  texts?: 'none' | 'without care';
  freeDelivery?: true;
  /**
   * The room view's route finds a product by its sku only when the entry under its key has this
   * flag; any other sku counts as not found there.
   */
  augmented?: true;
  discountBadge?: true;
  barcodeWithZero?: true;
  /** Has a group of choices that the app doesn't know. */
  fit?: true;
}

/**
 * A key with a typing mistake still compiles, because any string is accepted, but its entry is
 * then never looked up. A number in `stock` differs from an absent one: 0 is a value of its own,
 * so readers must not treat it as missing. The same goes for `stores` and `pictures`.
 */
const PARTICULARS: Record<string, Particulars> = {
  'linen-midi-dress-clay': { stock: 12, stores: 15 },
  'linen-midi-dress-sage': { stock: { XS: 0, S: 6, M: 6, L: 6, XL: 0 }, stores: 1 },
  'linen-midi-dress-chalk': { stores: 0 },
  'meadow-dress-pine': { stock: 10, stores: 15 },
  'meadow-dress-ecru': { discountBadge: true },
  'meadow-dress-ink': { discountBadge: true },
  'shirt-dress-dusk': { leads: true },
  'knit-dress-oat': { stock: { M: 4, L: 1 } },
  'knit-dress-wine': { stock: { M: 4, L: 1 }, price: 1349.9, texts: 'without care' },
  'garden-maxi-dress-chalk': { freeDelivery: true },
  'wool-coat-camel': { freeDelivery: true, discountBadge: true },
  'wool-coat-ink': { freeDelivery: true, discountBadge: true },
  'wool-coat-olive': { freeDelivery: true, discountBadge: true },
  'tartan-coat-sand': { freeDelivery: true },
  'button-cardigan-terracotta': { discountBadge: true },
  'button-cardigan-ecru': { discountBadge: true },
  'button-cardigan-denim': { discountBadge: true },
  'crew-jumper-oat': { pictures: 5 },
  'scoop-tank-stone': { stock: 0 },
  'knit-vest-cocoa': { stock: 0 },
  'check-skirt-wine': { stock: 0 },
  'bermuda-shorts-stone': { stock: 0 },
  'sailor-tee-denim': { fit: true, pictures: 1 },
  'check-shirt-pine': { storesOnly: true },
  'kids-trousers-denim': { pictures: 0 },
  'linen-cushion-terracotta': { stock: 25, augmented: true, barcodeWithZero: true, stores: 15 },
  'linen-cushion-sage': { stock: 3, stores: 1 },
  'linen-cushion-ecru': { stock: 2, stores: 0 },
  'linen-cushion-honey': { stock: 1 },
  'wool-throw-ecru': { stock: 25, augmented: true, barcodeWithZero: true },
  'wool-throw-camel': { stock: 3 },
  'wool-throw-rose': { stock: 2 },
  'wool-throw-pine': { stock: 1 },
  'tartan-throw-wine': { storesOnly: true },
  'dot-cushion-ink': { texts: 'none', pictures: 1 },
  'check-tea-towels-terracotta': { texts: 'none', pictures: 0 },
  'sateen-pillowcase-chalk': { stock: 0 },
  'bloom-bedding-chalk': { discountBadge: true },
  'dot-bedding-ink': { discountBadge: true },
  'linen-bedding-clay': { freeDelivery: true },
  'sateen-bedding-pine': { freeDelivery: true },
  'stripe-curtain-terracotta': { stock: 0 },
  'blackout-curtain-denim': {
    name: t(
      'Işık Geçirmez, Isı ve Ses Yalıtımlı, Kolay Ütülenir, Pilesiz, Tek Kanat Karartma Fon Perde',
      'Light-Proof, Heat- and Sound-Insulating, Easy-Iron, Unpleated Single-Panel Blackout Drapes',
    ),
  },
  'canvas-tote-ecru': { stock: 25, barcodeWithZero: true },
  'canvas-tote-olive': { stock: 3 },
  'canvas-tote-terracotta': { stock: 2 },
  'leather-bag-camel': { freeDelivery: true, augmented: true, texts: 'without care' },
  'leather-bag-black': { freeDelivery: true, storesOnly: true, texts: 'without care' },
  'leather-bag-wine': { freeDelivery: true, stock: 1, texts: 'without care' },
  'market-tote-sand': { lostPicture: true, texts: 'without care' },
};

/**
 * The empty object lets callers read a field at once, as in `particularsOf(page.key).fit`. A known
 * key yields the entry itself and not a copy, so a caller that changed it would change it for
 * everyone.
 */
export const particularsOf = (pageKey: string) => PARTICULARS[pageKey] ?? {};
