import { goHome, NavigationService, navigationRef } from '@/framework/core/navigation/service';
import { incomingLinks } from '@/framework/core/platform/incomingLinks';
import { handleActions, handleUrl, isRedirectingToSamePage, openWithBrowser, redirectInApp } from './handleUrl';
import { parse } from './parsing';
import { fetchDataByDeepLink } from './prettyUrls';

export type { ParsedLink } from './parsing';
export { type DeepLinkEntry, mapViewToPage } from './table';

/** A plug-in that brings links of its own, and may begin once the app can open them. */
interface Subscriber {
  init?: () => unknown;
  remove?: () => unknown;
}

type LinkListener = (url: string) => unknown;

const eventListeners: Record<string, LinkListener> = {};
const subscribers = new Map<string, Subscriber[]>();
let stopListening: (() => void) | undefined;
/** The last link that came while the app was starting. */
let heldLink: Promise<string | null> | string | undefined;
let hasOpenedLinks = false;

/** A plug-in that fails holds up neither the others nor the app. */
const tellSubscribers = (step: keyof Subscriber) => {
  const tell = async (subscriber: Subscriber) => subscriber[step]?.();
  for (const subscriber of [...subscribers.values()].flat()) tell(subscriber).catch(console.warn);
};

const hasStartedUp = () => {
  const route = NavigationService.isReadyRef.current && navigationRef.isReady() && navigationRef.getCurrentRoute();
  return route && route.name !== 'Initial';
};

/** The one way from a link to a screen: for the system's links, push clicks and banners. */
export const DeepLink = {
  handleUrl,
  openWithBrowser,

  // The steps of `handleUrl`, for a plug-in that routes links of its own. The wrappers keep their modules out of the start-up.
  parse: (url: string) => parse(url),
  fetchDataByDeepLink: (url: string) => fetchDataByDeepLink(url),
  handleActions,
  redirectInApp,
  isRedirectingToSamePage,
  resetNavigationToHome: goHome,

  /** Listens from the app's first moment. The link that started it, or a later one in its place, waits for `openHeldLink`. */
  addListener() {
    heldLink = incomingLinks.first().catch(() => null);
    stopListening = incomingLinks.onLink((link) => {
      if (hasOpenedLinks && hasStartedUp()) void handleUrl(link);
      else heldLink = link;
    });
  },
  /** Called at the end of every start-up, whose navigation reset would have closed the link's screen. */
  openHeldLink() {
    hasOpenedLinks = true;
    void Promise.resolve(heldLink).then(handleUrl);
    heldLink = undefined;
  },
  removeListener: () => stopListening?.(),

  /** A push click during start-up waits for its end, whose navigation reset would close the opened screen. */
  publishNotificationOpen({ url }: { url: string }) {
    const open = () => void handleUrl(url, true);
    if (hasStartedUp()) open();
    else NavigationService.addListener('onReady', open);
  },

  /** An edition's own link listeners by key. The service only keeps them. */
  eventListeners,
  addEventListener(key: string, listener: LinkListener) {
    eventListeners[key] = listener;
  },
  removeEventListener(key: string) {
    delete eventListeners[key];
  },

  subscribe(key: string, subscriber: Subscriber) {
    subscribers.set(key, [...(subscribers.get(key) ?? []), subscriber]);
  },
  init: () => tellSubscribers('init'),
  remove: () => tellSubscribers('remove'),
};
