import { ServiceContainer } from '@/framework/core/serviceContainer';

const baseUrl = () => ServiceContainer.get('integrationMaps').urls.BASE_URL;

export const shopOrigin = () => new URL(baseUrl()).origin;

/** Parses a URL, a relative one against the shop's; undefined if it is invalid. */
export const parseUrl = (address: string) => {
  try {
    return new URL(address, baseUrl());
  } catch {
    return undefined;
  }
};

/** Compares parsed origins: any URL can contain the shop's name. */
export const isShopUrl = (address: string, shop = baseUrl()) => parseUrl(address)?.origin === new URL(shop).origin;

/** For the sender of a posted message. An opaque origin is "null", which would pass as a relative URL. */
export const isShopPage = (sender: string) => /^https?:\/\//i.test(sender) && isShopUrl(sender);

/** A web view injects its scripts into every page; this guard limits one to the shop's origin. iOS needs a last value. */
export const onShopOnly = (script: string) => `if (location.origin === ${JSON.stringify(shopOrigin())}) {${script}\n}\ntrue;`;

/** A path on the shop, joined to its base by one "/"; an absolute URL stays as it is. */
export const shopUrl = (path: string) =>
  /^[a-z][a-z\d+.-]*:\/\//i.test(path) ? path : `${baseUrl().replace(/\/+$/, '')}/${path.replace(/^\/+/, '')}`;
