import { parseUrl } from '@/framework/core/http/shopUrl';

/** Appends "name=value" to a URL that may have a query already. */
export const addQuery = (address: string, query: string) => `${address}${address.includes('?') ? '&' : '?'}${query}`;

/** Encodes an id as one path segment. It may come from a link, so it must not become several. */
export const pathSegment = (key: string | number) => encodeURIComponent(key);

/**
 * Path and query of a URL from a response, to be requested from the shop whatever host it names. Where `BASE_URL` has a
 * path, that is left out: a request puts it in front again.
 */
export const onShop = (address: string) => {
  const { pathname = '', search = '' } = parseUrl(address) ?? {};
  const basePath = parseUrl('')?.pathname.replace(/\/$/, '') ?? '';
  return (pathname.startsWith(`${basePath}/`) ? pathname.slice(basePath.length) : pathname) + search;
};
