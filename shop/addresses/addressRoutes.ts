/*
 * Lets signed-in users list, add, replace and delete their addresses, as JSON or as a page.
 * Changes work on the stored entries, which the routes reach through their owner, and keep one
 * address primary.
 */
import type { Kept } from '@/shop/account/ownedRows';
import type { Context } from '@/shop/http/context';
import { found } from '@/shop/http/errors';
import { paged } from '@/shop/http/paging';
import { reply } from '@/shop/http/reply';
import type { Routes } from '@/shop/http/router';
import { html } from '@/shop/pages/html';
import { page } from '@/shop/pages/layout';
import { t } from '@/shop/values/text';
import { addAddress, addressBook, addresses, type Entry } from './addressBook';
import { addressView } from './addressView';
import { addressIn, addressJson } from './postalAddress';

const entryJson = ({ pk, address, isPrimary }: Kept<Entry>) => ({ pk, ...addressJson(address), primary: isPrimary });

/**
 * Somebody else's key is treated just like one that doesn't exist.
 */
const ownEntry = ({ run, signedIn, param }: Context) => found(addresses(run).find(signedIn(), param('pk')));

/**
 * PUT swaps the address within the entry, so its key and primary mark stay.
 */
export const addressRoutes: Routes = {
  'GET /address/detailed/': (context) => paged(context, addressBook(context.run, context.signedIn()).map(entryJson)),

  'POST /address/': ({ run, signedIn, fields }) =>
    reply(201, entryJson(addAddress(run, signedIn(), addressIn(fields('multipart'))))),

  'PUT /address/:pk/': (context) =>
    entryJson(Object.assign(ownEntry(context), { address: addressIn(context.fields('multipart')) })),

  'PATCH /address/:pk/': (context) => {
    const entry = ownEntry(context);
    // A primary mark can be moved but not simply taken away: without the flag nothing changes.
    // Comparing by identity works because the book holds the stored entries themselves.
    if (context.fields('multipart').flag('primary'))
      for (const other of addressBook(context.run, entry.userPk)) other.isPrimary = other === entry;
    return entryJson(entry);
  },

  'DELETE /address/:pk/': (context) => {
    const entry = ownEntry(context);
    addresses(context.run).remove(entry);
    // Whoever has addresses has a primary one.
    const [first] = addressBook(context.run, entry.userPk);
    // If the primary address was deleted, the newest one left takes over. Otherwise the first is
    // already primary and this changes nothing.
    if (first) first.isPrimary = true;
    return reply(204);
  },

  'GET /account/address/': (context) => {
    const title = t('Adreslerim', 'My Addresses');
    const cards = addressBook(context.run, context.signedIn()).map(({ address }) => addressView(address));
    const none = html`<p>${t('Kayıtlı adresiniz yok.', 'You have no saved address.')}</p>`;
    return page(context, { title, body: html`<h1>${title}</h1>${cards.length > 0 ? cards : none}` });
  },
};
