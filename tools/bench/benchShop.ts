import { once } from 'node:events';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { setTimeout as sleep } from 'node:timers/promises';
import type { Json } from '@/framework/core/http/request';
import { startShop } from '@/shop/server';
import { shopClient } from '@/tests/support/shopClient';
import { buildYardsticks } from './yardsticks';

export const LIST = '/kadin/';
const FAVOURITES = '/wishlists/favourite-products/';
/** Above every `pk` of the catalogue. */
const COPY_STEP = 100_000;

export interface RoundTrip {
  path: string;
  from: number;
  to: number;
}

export interface Conditions {
  /** Added to each response of the shop, in ms. The app's own files come at once, as on a phone. */
  latency?: number;
  /** Makes the product list and the favourites this long, by repeating the catalogue. */
  length?: number;
}

export const startBenchShop = async () => {
  const shop = await startShop();
  const yardsticks = buildYardsticks();
  const get = async (path: string): Promise<Json> => (await shopClient(shop.url).get(path)).body;
  const list = await get(LIST);
  const catalogue: Json[] = [];
  for (let page = 1, pages = 1; page <= pages; page++) {
    const { products, pagination } = await get(`/list/?page=${page}`);
    catalogue.push(...products);
    pages = pagination.num_pages;
  }

  /** Another product to the app, and other pictures to the browser's cache. Its name ends in its place in the list. */
  const productAt = (place: number): Json => {
    const [product, copy] = [catalogue[place % catalogue.length], Math.floor(place / catalogue.length)];
    return JSON.parse(JSON.stringify({ ...product, name: `${product.name} #${place + 1}` }), (key, value) => {
      if (key === 'pk') return value + copy * COPY_STEP;
      return key === 'image' ? `${value}?copy=${copy}` : value;
    });
  };

  const longPage = ({ pathname, searchParams, origin }: URL, length: number) => {
    const [page, size] = [Number(searchParams.get('page') ?? 1), list.pagination.page_size];
    const products = Array.from({ length: Math.min(size, length - (page - 1) * size) }, (_, n) =>
      productAt((page - 1) * size + n),
    );
    const pagination = { current_page: page, num_pages: Math.ceil(length / size), page_size: size, total_count: length };
    if (pathname === LIST) return { ...list, pagination, products };
    if (pathname !== FAVOURITES || searchParams.has('product_id')) return undefined;
    const next = page < pagination.num_pages ? `${origin}${FAVOURITES}?page=${page + 1}` : null;
    return { count: length, next, results: products.map((product) => ({ pk: product.pk, product })) };
  };

  /** A server in front of the shop, for one page. It logs the round trips. */
  const openFront = async ({ latency = 0, length }: Conditions) => {
    const trips: RoundTrip[] = [];
    const server = createServer(async (request, response) => {
      const url = new URL(request.url ?? '', `http://${request.headers.host}`);
      const yardstick = yardsticks[url.pathname];
      if (yardstick)
        return response.setHeader('content-type', url.pathname.endsWith('.js') ? 'text/javascript' : 'text/html').end(yardstick);
      if (!/^\/(app\/|favicon)/.test(url.pathname)) {
        const trip = { path: url.pathname, from: Date.now(), to: Infinity };
        trips.push(trip);
        response.on('close', () => Object.assign(trip, { to: Date.now() }));
        await sleep(latency);
        // The page may have been closed meanwhile.
        if (request.destroyed) return;
      }
      const page = length && longPage(url, length);
      return page
        ? response.setHeader('content-type', 'application/json').end(JSON.stringify(page))
        : shop.serve(request, response);
    }).listen(0, '127.0.0.1');
    await once(server, 'listening');
    const url = `http://127.0.0.1:${(server.address() as AddressInfo).port}/`;
    return { url, trips, close: () => server.close().closeAllConnections() };
  };

  return { productAt, openFront, close: shop.close };
};
