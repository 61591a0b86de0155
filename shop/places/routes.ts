import type { Context } from '@/shop/http/context';
import { onePage, paged } from '@/shop/http/paging';
import type { Handler, Routes } from '@/shop/http/router';
import { html } from '@/shop/pages/html';
import { page } from '@/shop/pages/layout';
import { render } from '@/shop/values/render';
import { type Text, t } from '@/shop/values/text';
import { findStores } from './findStores';
import { CITIES, COUNTRIES, DISTRICTS, type Place, TOWNSHIPS } from './places';
import { STORES, type Store, storeJson } from './stores';

const TITLE = t('Mağazalarımız', 'Our Stores');
const turkish = new Intl.Collator('tr');

/** `parent` is the name of the query that narrows the places; `placeOf` tells in which of them a store lies. */
const placeList =
  (places: Place<Text | string>[], parent?: string, placeOf?: (store: Store) => number | null): Handler =>
  (context) => {
    const { query } = context;
    const parentPk = parent && query.get(parent);
    const needsStore = query.get('retailstore__is_active') === 'true' || query.get('retailstore__isnull') === 'false';
    const results = places
      .filter((place) => !parentPk || String(place.parentPk) === parentPk)
      .filter(({ pk }) => !needsStore || STORES.some((store) => placeOf?.(store) === pk))
      .map((place) => ({ pk: place.pk, name: String(render(place.name, context)), ...(parent && { [parent]: place.parentPk }) }))
      .sort((a, b) => turkish.compare(a.name, b.name));
    return needsStore ? onePage(results) : paged(context, results);
  };

const storeCard = ({ name, address, township, city, phone }: Store) =>
  html`<section class="card"><b>${name}</b><br>${address}, ${township.name} / ${city.name}<br><a href="tel:${phone}">${phone}</a></section>`;

const storesPage = (context: Context, stores: Store[]) =>
  page(context, { title: TITLE, body: html`<h1>${TITLE}</h1>${stores.map(storeCard)}` });

export const placeRoutes: Routes = {
  'GET /address/country/': placeList(COUNTRIES, undefined, ({ city }) => city.parentPk),
  'GET /address/city/': placeList(CITIES, 'country', ({ city }) => city.pk),
  'GET /address/township/': placeList(TOWNSHIPS, 'city', ({ township }) => township.pk),
  'GET /address/district/': placeList(DISTRICTS, 'township'),
  'GET /stores/': (context) => {
    const stores = findStores(context.query);
    return context.wantsJson ? onePage(stores.map(storeJson)) : storesPage(context, stores);
  },
};
