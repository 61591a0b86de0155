import CookieManager from '@preeternal/react-native-cookie-manager';
import { Platform } from 'react-native';

export const cookieJar = {
  /** A cookie that `get` doesn't find isn't sent either. */
  showsAll: true,
  /** The cookies of a response, as one text. */
  cookiesOf: (setCookie: string[] | undefined): string | undefined => setCookie?.join(', '),
  /** The value that a request to this URL would carry. */
  get: async (address: string, name: string): Promise<string | undefined> => (await CookieManager.get(address))[name]?.value,
  /** Puts one cookie, as a server writes it, into the jar of the app's requests. */
  put: async (address: string, cookie: string) => void (await CookieManager.setFromResponse(address, cookie)),
  /** On iOS web views have a jar of their own. This puts in what the app's requests to the page's URL would carry. */
  async lendToPage(address: string) {
    if (Platform.OS !== 'ios') return;
    const cookies = await CookieManager.getAsArray(address);
    await Promise.all(cookies.map((cookie) => CookieManager.set(address, cookie, { iosCookieStore: 'webKit' })));
  },
  /** Gives the app's requests to one URL the cookie that the web views hold for another, if there is one. */
  async copy(name: string, from: string, to: string) {
    const { [name]: cookie } = await CookieManager.get(from, true);
    if (cookie) await CookieManager.set(to, { name, value: cookie.value, expires: cookie.expires, path: '/', version: '1' });
  },
};
