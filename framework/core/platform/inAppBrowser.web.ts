import { openOutside } from './openOutside';

/** A page is in a browser already: it opens another tab. */
export const openInAppBrowser: typeof import('./inAppBrowser').openInAppBrowser = async (address) => {
  await openOutside(address);
};
