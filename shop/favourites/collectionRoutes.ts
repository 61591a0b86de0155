/*
 * Serves a user's collections and the items in them, and shows public collections to anybody who
 * has the slug. Apart from that public address, the routes start from the signed-in user's key and
 * look only among that user's rows, so another user's collection is answered as if it did not
 * exist. Changes are made directly on the records kept for the run, after the input has passed its
 * checks.
 */
import { missing, NOT_A_CHOICE } from '@/shop/account/rules';
import { productByPk } from '@/shop/catalogue/catalogue';
import { tiles } from '@/shop/catalogue/pages';
import type { Context } from '@/shop/http/context';
import { check, found, refusal } from '@/shop/http/errors';
import type { Fields } from '@/shop/http/fields';
import { paged } from '@/shop/http/paging';
import { reply } from '@/shop/http/reply';
import type { Routes } from '@/shop/http/router';
import { html } from '@/shop/pages/html';
import { page } from '@/shop/pages/layout';
import { randomKey } from '@/shop/session/sessions';
import { slugOf, t } from '@/shop/values/text';
import { collectionJson, collections, itemJson, newItem } from './collections';

/**
 * `signedIn()` throws first for a guest, so the answer is 401 even when the key is unknown; for a
 * user an unknown key gives 404.
 */
const ownCollection = ({ run, signedIn, param }: Context) => found(collections(run).find(signedIn(), param('pk')));

/**
 * `kept` supplies what the request leaves out: the defaults for a new collection, or the
 * collection itself when it is changed.
 */
const settingsIn = (fields: Fields, kept = { name: '', status: 'private' }) => {
  // `has` tells a name that was left out from one sent blank. The blank one goes to the check as
  // an empty text, whereas an empty status falls back to the kept one.
  const name = fields.has('name') ? fields.text('name').trim() : kept.name;
  const status = fields.text('status') || kept.status;
  check({ name: missing(name), status: !['public', 'private'].includes(status) && NOT_A_CHOICE });
  return { name, status };
};

export const collectionRoutes: Routes = {
  'GET /wishlists/user-collections/': (context) =>
    paged(context, collections(context.run).of(context.signedIn()).map(collectionJson), 20),

  'GET /wishlists/user-collections/:pk/': (context) => collectionJson(ownCollection(context)),

  'GET /wishlists/user-collection/:slug/': (context) => {
    // Searches the collections of all users; a private one gives the same 404 as an unknown slug.
    const collection = found(
      collections(context.run).all.find(({ slug, status }) => slug === context.param('slug') && status === 'public'),
    );
    if (context.wantsJson) return collectionJson(collection);
    const { name, items } = collection;
    return page(context, {
      title: name,
      body: html`<h1>${name}</h1>${tiles(items.map(({ product }) => product))}`,
    });
  },

  'POST /wishlists/user-collections/': ({ run, signedIn, fields }) => {
    const userPk = signedIn();
    const settings = settingsIn(fields('json'));
    // The piece of a random key keeps apart the slugs of collections with equal names. The slug is
    // set only here, so a later renaming leaves the public address as it was.
    const slug = slugOf(`${settings.name} ${randomKey().slice(0, 8)}`);
    return reply(201, collectionJson(collections(run).add({ userPk, ...settings, slug, items: [] })));
  },

  'PATCH /wishlists/user-collections/:pk/': (context) => {
    const collection = ownCollection(context);
    // `settingsIn` throws before anything is assigned, so a refused change leaves the collection
    // untouched.
    return collectionJson(Object.assign(collection, settingsIn(context.fields('json'), collection)));
  },

  'DELETE /wishlists/user-collections/:pk/': (context) => {
    collections(context.run).remove(ownCollection(context));
    return reply(204);
  },

  'POST /wishlists/user-collection-items/': ({ run, signedIn, fields }) => {
    const collection = collections(run).find(signedIn(), fields('json').integer('usercollection_id'));
    const product = productByPk(fields('json').integer('product_id'));
    if (!collection || !product)
      throw refusal(t('Koleksiyon veya ürün bulunamadı.', 'The collection or the product was not found.'));
    // Compares objects, not keys, so items must hold the catalogue's own product object and not a
    // copy.
    if (collection.items.some((item) => item.product === product))
      throw refusal(t('Bu ürün zaten koleksiyonunuzda.', 'This product is already in your collection.'));
    const item = newItem(run, product);
    collection.items.unshift(item);
    return reply(201, itemJson(item));
  },

  'DELETE /wishlists/user-collection-items/:pk/': ({ run, signedIn, param }) => {
    // The path gives a text, so the key is compared as text and a malformed one simply matches
    // nothing.
    const isAsked = ({ pk }: { pk: number }) => String(pk) === param('pk');
    const own = collections(run).of(signedIn());
    const collection = found(own.find(({ items }) => items.some(isAsked)));
    collection.items = collection.items.filter((item) => !isAsked(item));
    return reply(204);
  },
};
