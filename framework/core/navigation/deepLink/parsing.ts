import { removeFirst, removeLast } from '@/framework/core/formatting';
import { parseUrl } from '@/framework/core/http/shopUrl';
import { ServiceContainer } from '@/framework/core/serviceContainer';

/** A URL, or an event that carries one. */
export type IncomingLink = string | { url?: string | null } | null | undefined;

/** A key that comes several times has the list of its values. */
export type Query = Record<string, string | string[]>;

export interface ParsedLink {
  /** Without scheme, host, query and fragment. */
  url: string;
  query: Query;
  /** What stood before the path. */
  baseUrl: string;
}

/** Something to cut out of every link. A text is cut once, a regular expression as its flags say. */
export interface ExtractPattern {
  pattern: string | RegExp;
  key: string;
  replace: string;
}

export interface Extraction {
  extractedParts: Record<string, string[]>;
  newUrl: string;
}

/** "exp" and "/--" are how links arrive in a development build. */
const WEB_PREFIX = /^(?:https|exps?)+:\/\/[a-z\d.:-]+(?:\/--)?\/?/;

const maps = () => ServiceContainer.get('integrationMaps');

/** The schemes that only this app opens, as an alternation for a regular expression. */
export const getCustomSchemes = () =>
  [...maps().prettyUrls.CUSTOM_SCHEMES, ...ServiceContainer.get('projectConfig').scheme].join('|');

const customScheme = () => new RegExp(`^(?:${getCustomSchemes()})+://`);

export const isCustomScheme = (address: string) => customScheme().test(address);

/** The "://" is part of the test, since a path may begin with "http" too. */
export const isHttpUrl = (text: string) => /^https?:\/\//.test(text);

export const getUrl = (link: IncomingLink) => (typeof link === 'string' ? link : link?.url);

export const trimSlashes = (path: string) => removeLast(removeFirst(path, '/'), '/');

/** The link without the app's own scheme, or without scheme and host of a web URL. A plain http URL stays whole. */
export const getUri = (address: string) => address.replace(isCustomScheme(address) ? customScheme() : WEB_PREFIX, '');

/** Keys come sorted. A broken escape doesn't fail the link. */
const readQuery = (text: string): Query => {
  const items = new URLSearchParams(text);
  const keys = [...new Set(items.keys())].sort();
  return Object.fromEntries(
    keys.map((key) => {
      const values = items.getAll(key);
      return [key, values.length > 1 ? values : (values[0] ?? '')];
    }),
  );
};

export const parse = (address: string): ParsedLink => {
  const rest = getUri(address);
  const [, url = '', query = ''] = /^([^?#]*)\??([^#]*)/.exec(rest) ?? [];
  return { url, query: readQuery(query), baseUrl: address.slice(0, address.length - rest.length) };
};

/** Gives the link the shop's scheme in place of its own. A URL quoted in query or fragment is not the link's. */
export const normalizeScheme = (link: string) => link.replace(/^[^?#]*:\/\//, `${new URL(maps().urls.BASE_URL).protocol}//`);

const bareHost = (address: string) => parseUrl(address)?.host.replace(/^www\./, '');

/** Links with and without "www." open the app. */
export const isOriginUrl = (address: string) => isHttpUrl(address) && bareHost(address) === bareHost(maps().urls.BASE_URL);

/** The shop's session belongs to one of its hosts. */
export const onShopHost = (address: string) =>
  address.replace(/^(https?:\/\/)[^/?#]*/, `$1${new URL(maps().urls.BASE_URL).host}`);

export const isIgnoredUrl = (link: ParsedLink, ignored: ParsedLink[]) => ignored.some(({ url }) => url && link.url.includes(url));

export const extractUriForPatterns = (
  link: string,
  patterns: readonly ExtractPattern[] = maps().deepLinkConfig.extractPatterns,
): Extraction => {
  const extractedParts: Extraction['extractedParts'] = {};
  let newUrl = link;
  for (const { pattern, key, replace } of patterns) {
    newUrl = newUrl.replace(pattern, (part) => {
      extractedParts[key] = [...(extractedParts[key] ?? []), trimSlashes(part.trim())];
      return replace;
    });
  }
  return { extractedParts, newUrl };
};

/** @edition For push services that put a link's first path segment in the scheme's place: "kadin://elbise" → "kadin://kadin/elbise". */
export const notificationUrlToExpectedUrl = (url: string) => url.replace(/^(.*):\/\//, '$1://$1/');
