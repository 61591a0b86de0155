/*
 * Keeps the collections of a run, starting with two that belong to one sample user, and turns
 * collections and items into JSON. Item keys come from a counter that also belongs to the run, so
 * a new run starts again with the same keys and sample rows.
 */
import { type Kept, OwnedRows } from '@/shop/account/ownedRows';
import { AYSE } from '@/shop/account/users';
import { pageByKey } from '@/shop/catalogue/catalogue';
import type { Product } from '@/shop/catalogue/product';
import { pictureSet } from '@/shop/catalogue/productJson';
import { type Run, shopState } from '@/shop/state';
import { absolute } from '@/shop/values/address';
import { daysFrom } from '@/shop/values/dates';

interface Item {
  pk: number;
  product: Product;
  addedAt: Date;
}

interface Collection {
  userPk: number;
  name: string;
  slug: string;
  status: string;
  /** Newest first. */
  items: Item[];
}

/**
 * One counter serves all collections, because an item is deleted by its key alone. The eight
 * sample items take 311 to 318, so the next one gets 319.
 */
const itemKeys = shopState(() => ({ next: 311 }));

export const newItem = (run: Run, product: Product, addedAt = new Date()): Item => ({
  pk: itemKeys(run).next++,
  product,
  addedAt,
});

export const collections = shopState((run) => {
  // Dates go back a day per item, from 8 days before the start to 9, 10 and so on, which keeps the
  // list newest first.
  const itemsOf = (keys: string[]) =>
    keys.map((key, index) => newItem(run, pageByKey(key), daysFrom(run.startedAt, -8 - index, '19:40:00')));
  const forHome = ['set-living-room', 'linen-bedding-clay', 'natural-curtain-ecru'];
  const forSummer = ['linen-midi-dress-chalk', 'linen-shorts-sand', 'linen-shirt-sky', 'maxi-dress-rose', 'canvas-tote-ecru'];
  return new OwnedRows<Collection>(30, [
    { userPk: AYSE.pk, name: 'Yeni Ev', slug: 'yeni-ev-c41d', status: 'private', items: itemsOf(forHome) },
    { userPk: AYSE.pk, name: 'Yazlıklar', slug: 'yazliklar-7f3a', status: 'public', items: itemsOf(forSummer) },
  ]);
});

export const itemJson = ({ pk, addedAt, product }: Item) => ({
  pk,
  created_date: addedAt,
  product: { pk: product.pk, name: product.name, product_type: product.isSet ? 3 : 0, productimage_set: pictureSet(product) },
});

/**
 * The public address is given for private collections too, but it answers 404 until the status is
 * `public`.
 */
export const collectionJson = ({ pk, name, slug, status, items }: Kept<Collection>) => ({
  pk,
  name,
  slug,
  status,
  public_url: absolute(`/wishlists/user-collection/${slug}`),
  items: items.map(itemJson),
});
