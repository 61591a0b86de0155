import { ServiceContainer } from '@/framework/core/serviceContainer';

const baseUrl = () => ServiceContainer.get('integrationMaps').urls.BASE_URL;

export const shopOrigin = () => new URL(baseUrl()).origin;

/** An address taken apart, a relative one as the shop's; nothing for what is no address. */
export const parseAddress = (address: string) => {
  try {
    return new URL(address, baseUrl());
  } catch {
    return undefined;
  }
};

/** Goes by the parsed origin: anybody can quote the shop's name in an address of their own. */
export const isShopAddress = (address: string, shop = baseUrl()) => parseAddress(address)?.origin === new URL(shop).origin;

/** For who has posted a message. A page without an origin of its own is called "null", which would pass as a relative address. */
export const isShopPage = (sender: string) => /^https?:\/\//i.test(sender) && isShopAddress(sender);

/** A web view runs its scripts in every page that it is led to; this one then acts in the shop's alone. iOS wants a last value. */
export const onShopOnly = (script: string) => `if (location.origin === ${JSON.stringify(shopOrigin())}) {${script}\n}\ntrue;`;

/** A path on the shop, joined to its base by one "/"; an absolute address stays as it is. */
export const shopAddress = (path: string) =>
  /^[a-z][a-z\d+.-]*:\/\//i.test(path) ? path : `${baseUrl().replace(/\/+$/, '')}/${path.replace(/^\/+/, '')}`;
