import { ServiceContainer } from './serviceContainer';

const baseUrl = () => ServiceContainer.get('integrationMaps').urls.BASE_URL;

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

/** A path on the shop, joined to its base by one "/"; an absolute address stays as it is. */
export const shopAddress = (path: string) =>
  /^[a-z][a-z\d+.-]*:\/\//i.test(path) ? path : `${baseUrl().replace(/\/+$/, '')}/${path.replace(/^\/+/, '')}`;
