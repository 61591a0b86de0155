import { read } from '@/framework/core/container/records';
import { buildParamObject, upperCaseFirst } from '@/framework/core/formatting';
import { type Json, readable } from '@/framework/core/http/request';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { segmentsOf } from './directPages';
import { getUri, isHttpUrl, type ParsedLink, trimSlashes } from './parsing';
import type { DeepLinkEntry } from './table';

/** What the shop knows of a path. Paths begin and end with "/". */
export interface PrettyUrlRecord {
  newPath?: string;
  /** Where the page lay before. */
  oldPath?: string;
  /** The kind of page. */
  viewname?: string;
}

export const fetchDataByDeepLink = (url: string) => ServiceContainer.get('request')({ url });

/** Asks the shop which page a path is. A short URL leads on to another path, and then that one counts. */
export const getDynamicPages = async (path: string) => {
  const { urls, prettyUrls } = ServiceContainer.get('integrationMaps');
  // The shop wants its slashes bare, so only what would end the value or change it is escaped.
  const query = `${prettyUrls.PATH}=/${path.replace(/[&#+\s]/g, encodeURIComponent)}/`;
  const { data, url } = readable(await fetchDataByDeepLink(`${urls.PRETTY_URL}?${query}`));

  const results: PrettyUrlRecord[] = read(data, 'results', []).map((json: Json) => ({
    newPath: read(json, prettyUrls.NEW_PATH),
    oldPath: read(json, prettyUrls.OLD_PATH),
    viewname: json.viewname,
  }));
  if (url.includes(query)) return { results, path };

  const reached = new URL(url).searchParams.get(prettyUrls.PATH);
  if (reached === null) throw new Error('The look-up of a link was led to an address without a path.');
  return { results, path: trimSlashes(reached) };
};

export const findPage = (results: PrettyUrlRecord[], path: string) =>
  results.find(({ newPath, oldPath }) => [newPath, oldPath].includes(`/${trimSlashes(path)}/`));

/** "/women-clothing/dresses/" → "Women Clothing, Dresses" */
export const makeTitle = (path: string) => upperCaseFirst(segmentsOf(path.replace(/\?.*/s, '')).join(', ').replaceAll('-', ' '));

/** The screen for a page of the shop, with the link's query as its filters and order. */
export const getRoute = (page: PrettyUrlRecord | undefined, link: ParsedLink, table: DeepLinkEntry[]) => {
  const entry = table.find(({ viewname, verifyRequired }) => verifyRequired === true && viewname === page?.viewname);
  if (!entry) return undefined;

  const url = isHttpUrl(link.url) ? getUri(link.url) : (page?.newPath ?? '');
  const { sorter = [], ...filters } = link.query;
  const choices = { sorters: buildParamObject({ sorter }), filters: buildParamObject(filters) };
  return { name: entry.page, key: url, params: { url, title: makeTitle(url), ...choices, fromDeeplink: true } };
};
