import { once } from 'node:events';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { resolve } from 'node:path';
import { reply } from './http/reply';
import { buildRoutes } from './media/routes';
import { createShop, type ShopOptions } from './shop';

const DIST = resolve(__dirname, '../dist');

/** A shop of one's own with the built app; port 0 takes any free one. */
export const startShop = async (port = 0, { host = '127.0.0.1', ...options }: ShopOptions & { host?: string } = {}) => {
  const shop = createShop({
    ...options,
    moreRoutes: [
      buildRoutes('app', process.env.APP_BUILD ?? `${DIST}/web`),
      buildRoutes('gallery', process.env.GALLERY_BUILD ?? `${DIST}/gallery`),
      { 'GET /favicon.ico': () => reply(204) },
      ...(options.moreRoutes ?? []),
    ],
  });
  // Idle connections stay open: closing one just as a busy client uses it again would lose that request.
  const server = createServer({ keepAliveTimeout: 0 }, shop.serve).listen(port, host);
  await once(server, 'listening');

  return {
    ...shop,
    url: `http://${host.includes(':') ? `[${host}]` : host}:${(server.address() as AddressInfo).port}/`,
    close: () => new Promise<void>((closed) => server.close(() => closed()).closeAllConnections()),
  };
};

export type Shop = Awaited<ReturnType<typeof startShop>>;
