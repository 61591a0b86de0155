import axios, { type AxiosRequestConfig, type AxiosResponse, isAxiosError } from 'axios';
import { CurrencyService } from '@/framework/core/locale/currency';
import { Language } from '@/framework/core/locale/language';
import { cookieJar } from '@/framework/core/platform/cookieJar';
import { device } from '@/framework/core/platform/device';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { csrfToken, keepCookies } from './sessionCookies';
import { isShopUrl, shopUrl } from './shopUrl';

/** This is `any` under another name: nothing is checked. Keep it in mappers, which turn it into typed records. */
export type Json = ReturnType<typeof JSON.parse>;

/** Further options, such as a `timeout` or a `signal`, go to the HTTP client as they are. */
export interface RequestDescription extends Omit<AxiosRequestConfig, 'headers' | 'transformResponse' | 'withCredentials'> {
  method?: 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';
  /** A path on the shop, or an absolute URL. */
  url: string;
  /** A record goes as JSON, `FormData` as multipart, `URLSearchParams` and text as a form. */
  data?: unknown;
  headers?: Record<string, string>;
}
export interface ShopResponse {
  status: number;
  headers: Record<string, unknown>;
  data: Json;
  /** Where the response came from, redirects followed. */
  url: string;
}
/** What a failed request rejects with. It reaches the store and analytics, so it holds nothing of the request. */
export interface Failure {
  message: string;
  response?: Omit<ShopResponse, 'url'>;
}
export type Request = (description: RequestDescription) => Promise<ShopResponse>;

/** Without a timeout, a connection that died silently would leave a spinner for good. */
const TIMEOUT_MS = 30_000;

/** Stands for a body that isn't JSON: none at all, or the sign-in page of a wireless network. */
const UNREADABLE = { error: 'json parse error' };
const EMPTY = { ...UNREADABLE };
const parse = (body: string) => {
  try {
    return JSON.parse(body);
  } catch {
    return body ? UNREADABLE : EMPTY;
  }
};

/** Returns the response, or throws a `Failure` if its body isn't JSON. */
export const readable = (response: ShopResponse, mayBeEmpty = false) => {
  const { status, headers, data } = response;
  if (data === UNREADABLE || (data === EMPTY && !mayBeEmpty)) {
    throw { message: UNREADABLE.error, response: { status, headers, data } } satisfies Failure;
  }
  return response;
};

/** Whether a request may have been refused because nobody is signed in. Many back ends say 403 for that. */
export const isTurnedAway = ({ response }: Failure) => response?.status === 401 || response?.status === 403;

/** Whether the response is no JSON: a firewall's page, for example, and not the shop's word. */
export const isWebPage = ({ response }: Failure) => response?.data === UNREADABLE;

/** The only HTTP client. Tests attach their cookie jar to it. */
export const client = axios.create({ transformResponse: parse, timeout: TIMEOUT_MS });

const isOwn = (address: string) => {
  const { SHOP_URL } = ServiceContainer.get('integrationMaps').urls;
  return isShopUrl(address) || (Boolean(SHOP_URL) && isShopUrl(address, SHOP_URL));
};
const isWebHosted = () => ServiceContainer.get('projectConfig').webEnv.webHosted;

const appHeaders = () => ({
  'x-csrftoken': csrfToken() || undefined,
  'x-app-type': 'vorelt-mobile',
  'x-app-device': device.name,
  'x-project-name': ServiceContainer.get('projectConfig').slug,
  'Cache-control': 'no-store',
});

const choiceHeaders = async () => ({
  'Accept-Language': (await Language.getCurrent())?.code ?? '',
  'X-Currency': (ServiceContainer.get('currency') ?? (await CurrencyService.getCurrency()))?.code ?? '',
});

/** The pages of a web-hosted shop lie on another host and need the session too. */
const shareWithPages = (cookies: string) => {
  const { BASE_URL, SHOP_URL } = ServiceContainer.get('integrationMaps').urls;
  if (!isWebHosted() || !SHOP_URL || SHOP_URL === BASE_URL) return;
  // The comma in a date of expiry is followed by no "name=".
  for (const cookie of cookies.split(/,\s*(?=[^;,=\s]+=)/)) cookieJar.put(SHOP_URL, cookie).catch(() => {});
};

/** Strips the cookies from a response, and stores them if they are the shop's. */
const receive = ({ status, data, headers: { 'set-cookie': setCookie, ...headers } }: AxiosResponse, own: boolean) => {
  const cookies = own && cookieJar.cookiesOf(setCookie);
  if (cookies) {
    shareWithPages(cookies);
    keepCookies(cookies);
  }
  return { status, headers, data };
};

/** Token, session and the app's headers go to the shop's own origins and to nobody else. */
const send: Request = async ({ url, headers: { referer, ...headers } = {}, ...description }) => {
  const address = shopUrl(url);
  const own = isOwn(address);
  try {
    const response = await client.request({
      ...description,
      url: address,
      withCredentials: own,
      headers: {
        ...(own && appHeaders()),
        ...(device.sendsReferer && { referer }),
        ...headers,
        ...(own && isWebHosted() && (await choiceHeaders())),
      },
    });
    const received = receive(response, own);
    if (own) ServiceContainer.add('countryCode', response.headers['cloudfront-viewer-country']?.toLowerCase());
    return { ...received, url: response.request?.responseURL ?? response.request?.res?.responseUrl ?? address };
  } catch (error) {
    const response = isAxiosError(error) && error.response;
    const message = error instanceof Error ? error.message : String(error);
    throw { message, ...(response && { response: receive(response, own) }) } satisfies Failure;
  }
};

/** Writes that wait together share one request: two responses could each set another token. */
let tokenRequest: Promise<unknown> | undefined;

/**
 * The shop refuses a write without the current token. A sign-in inside a web view or a redirect renews it where this
 * client sees no response, an offline first start never got one, and a kept one may have outlived its cookie.
 */
const ensureToken = async () => {
  const { BASE_URL, CSRF } = ServiceContainer.get('integrationMaps').urls;
  const inJar = await cookieJar.get(BASE_URL, 'csrftoken').catch(csrfToken);
  if (inJar && inJar !== csrfToken()) keepCookies(`csrftoken=${inJar}`);
  if (inJar || (csrfToken() && !cookieJar.showsAll)) return;
  tokenRequest ??= send({ url: CSRF }).finally(() => {
    tokenRequest = undefined;
  });
  await tokenRequest;
};

/** On iOS a redirect drops the request's headers, and without them the shop responds with its web page. */
const sendToNewAddress = async (description: RequestDescription) => {
  const response = await send(description);
  const { data, url } = response;
  const isPageElsewhere = data === UNREADABLE && url !== shopUrl(description.url) && isOwn(url);
  return isPageElsewhere ? send({ ...description, url }) : response;
};

/** Sends a request to the shop. A write whose token can't be fetched fails as that fetch did. */
export const request: Request = async (description) => {
  const { method = 'GET', url } = description;
  if (method === 'GET') return sendToNewAddress(description);
  if (isOwn(shopUrl(url))) await ensureToken();
  return send(description);
};

declare module '@/framework/core/serviceContainer' {
  interface Services {
    request: Request;
    /** Where the shop's last response saw the shopper, in lower case. */
    countryCode: string | undefined;
  }
}
