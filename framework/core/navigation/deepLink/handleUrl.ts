import { linkTo } from '@/framework/core/navigation/linkTo';
import { goHome, NavigationService, navigationRef } from '@/framework/core/navigation/service';
import { newest } from '@/framework/core/newest';
import { openInAppBrowser } from '@/framework/core/platform/inAppBrowser';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { handleUrlParams } from '@/framework/core/store/appEvents';
import { storeState } from '@/framework/core/store/hooks';
import { getDirectPage } from './directPages';
import {
  type Extraction,
  extractUriForPatterns,
  getUrl,
  type IncomingLink,
  isIgnoredUrl,
  isOriginUrl,
  normalizeScheme,
  onShopHost,
  type ParsedLink,
  parse,
  trimSlashes,
} from './parsing';
import { findPage, getDynamicPages, getRoute } from './prettyUrls';
import type { DeepLinkEntry } from './table';

interface Link {
  /** The path without a slash at either end. */
  sanitizedUri: string;
  parsedUrl: ParsedLink;
  extractedUriParts: Extraction;
}

const currentRoute = () => navigationRef.current?.getCurrentRoute();

/** The start-up ends by closing all screens, also one that a link has opened. */
const endOfStartUp = async () => {
  const isOver = (currentRoute()?.name ?? 'Initial') !== 'Initial';
  if (!isOver) await new Promise<void>((resolve) => void NavigationService.addListener('onReady', resolve));
};

/** A link that hasn't opened yet gives way to a later one. */
const newestLink = newest();

/** Paths that go back to the browser that sent them, or to `redirect` there. */
export const openWithBrowser: { pattern: string | RegExp; redirect?: string }[] = [];

export const isRedirectingToSamePage = (routeName: string) => routeName === storeState().app.currentPage;

/** Keeps a link's query in the store, where the sign-in screen and analytics read it. */
export const handleActions = ({ parsedUrl }: Pick<Link, 'parsedUrl'>) => {
  if (Object.keys(parsedUrl.query).length) handleUrlParams(parsedUrl);
};

const navigateToDirectPage = ({ page, params, authRequired }: DeepLinkEntry) =>
  NavigationService.navigate(linkTo(page, params, authRequired));

export const redirectInApp = async ({ sanitizedUri, parsedUrl, extractedUriParts }: Link, fromNotification: boolean) => {
  const table = ServiceContainer.get('integrationMaps').deepLink;
  const directPage = getDirectPage(table, sanitizedUri);
  if (directPage) return navigateToDirectPage(directPage);

  const isNewest = newestLink();
  const { results, path } = await getDynamicPages(sanitizedUri);
  await endOfStartUp();
  if (!isNewest()) return;

  const route = getRoute(findPage(results, path), parsedUrl, table);
  if (route) {
    const params = { ...route.params, safelyTranslation: true, extractedUriParts };
    if (isRedirectingToSamePage(route.name)) NavigationService.replace({ name: route.name, params });
    else NavigationService.navigate({ ...route, params });
    return;
  }

  const webViewUrl = normalizeScheme(extractedUriParts.newUrl);
  if (fromNotification || !isOriginUrl(webViewUrl)) return;
  NavigationService.navigate('WebViewPages', { title: '', webViewUrl: onShopHost(webViewUrl), extractedUriParts });
};

const follow = async (address: string, fromNotification: boolean) => {
  const { urls, prettyUrls } = ServiceContainer.get('integrationMaps');
  const extractedUriParts = extractUriForPatterns(address);
  const parsedUrl = parse(extractedUriParts.newUrl);
  const sanitizedUri = trimSlashes(parsedUrl.url);

  // In this order: the way back from the fast sign-in opens nothing, but the sign-in screen waits for its query.
  // A sign-out by link opens nothing either: some shops take a GET for it.
  handleActions({ parsedUrl });
  if (isIgnoredUrl(parsedUrl, [parse(urls.ZUVENTA_LOGIN_REDIRECT), parse(trimSlashes(urls.LOGOUT))])) return;

  const { browserPackageName } = storeState().app.initialParams;
  const forBrowser = browserPackageName && openWithBrowser.find(({ pattern }) => sanitizedUri.search(pattern) >= 0);
  if (forBrowser) return openInAppBrowser(forBrowser.redirect || sanitizedUri, browserPackageName);

  if (sanitizedUri && prettyUrls.PATH) await redirectInApp({ sanitizedUri, parsedUrl, extractedUriParts }, fromNotification);
};

/** Opens what a link names. It never throws: a link that fails leads to the home tabs and gives `false`. */
export const handleUrl = async (link: IncomingLink, fromNotification = false) => {
  const address = getUrl(link);
  if (!address) return true;
  const isNewest = newestLink();
  await endOfStartUp();
  if (!isNewest()) return true;

  const here = currentRoute()?.key;
  try {
    await follow(address, fromNotification);
    return true;
  } catch {
    // A look-up may take half a minute, in which the shopper goes on.
    if (currentRoute()?.key === here) goHome();
    return false;
  }
};
