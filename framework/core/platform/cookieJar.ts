import CookieManager from '@preeternal/react-native-cookie-manager';

export const cookieJar = {
  /** The cookies of an answer, as one text. */
  cookiesOf: (setCookie: string[] | undefined): string | undefined => setCookie?.join(', '),
  /** Puts one cookie, as a server writes it, into the jar that requests and web views share. */
  put: async (address: string, cookie: string) => void (await CookieManager.setFromResponse(address, cookie)),
};
