import { once } from 'node:events';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { resolve } from 'node:path';
import type { Json } from '@/framework/core/http/request';
import { buildRoutes } from '@/shop/media/routes';
import { startShop } from '@/shop/server';
import { shopClient } from '@/tests/support/shopClient';

export const LONG_LIST = { path: '/kadin/', length: 500 };

const BASELINES = process.env.BENCH_BUILD ?? resolve(__dirname, '../../dist/bench');
/** Above every `pk` of the catalogue. */
const COPY_STEP = 100_000;

const wholeCatalogue = async (url: string) => {
  const products: Json[] = [];
  for (let page = 1, pages = 1; page <= pages; page++) {
    const { body } = await shopClient(url).get(`/list/?page=${page}`);
    products.push(...body.products);
    pages = body.pagination.num_pages;
  }
  return products;
};

/** Another product to the app, and other pictures to the browser's cache. Its name ends in its place in the list. */
const copyOf = (product: Json, copy: number, place: number): Json =>
  JSON.parse(JSON.stringify({ ...product, name: `${product.name} #${place + 1}` }), (key, value) => {
    if (key === 'pk') return value + copy * COPY_STEP;
    return key === 'image' ? `${value}?copy=${copy}` : value;
  });

/** The demonstration shop with the baselines under `/bench/`, and one of its lists made long by repeating the catalogue. */
export const startBenchShop = async () => {
  const shop = await startShop(0, { moreRoutes: [buildRoutes('bench', BASELINES)] });
  const catalogue = await wholeCatalogue(shop.url);
  const { body: list } = await shopClient(shop.url).get(LONG_LIST.path);
  const products = Array.from({ length: LONG_LIST.length }, (_, place) =>
    copyOf(catalogue[place % catalogue.length], Math.floor(place / catalogue.length), place),
  );

  const listPage = (page: number) => {
    const { page_size } = list.pagination;
    const num_pages = Math.ceil(products.length / page_size);
    return {
      ...list,
      pagination: { current_page: page, num_pages, page_size, total_count: products.length },
      products: products.slice((page - 1) * page_size, page * page_size),
    };
  };

  const front = createServer((request, response) => {
    const { pathname, searchParams } = new URL(request.url ?? '', shop.url);
    if (pathname !== LONG_LIST.path) return void shop.serve(request, response);
    response.setHeader('content-type', 'application/json').end(JSON.stringify(listPage(Number(searchParams.get('page') ?? 1))));
  }).listen(0, '127.0.0.1');
  await once(front, 'listening');

  return {
    url: `http://127.0.0.1:${(front.address() as AddressInfo).port}/`,
    products,
    close() {
      front.close().closeAllConnections();
      return shop.close();
    },
  };
};
