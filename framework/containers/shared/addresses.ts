import { parseAddress } from '@/framework/core/http/shopAddress';

/** Puts "name=value" behind an address that may have a query already. */
export const addQuery = (address: string, query: string) => `${address}${address.includes('?') ? '&' : '?'}${query}`;

/** A key or id as one step of a path. It may come out of a link, so it can't be allowed to be several. */
export const pathSegment = (key: string | number) => encodeURIComponent(key);

/** Path and query of an address that the shop gave, to be asked at the shop whatever host it names. */
export const onShop = (address: string) => {
  const { pathname = '', search = '' } = parseAddress(address) ?? {};
  return pathname + search;
};
