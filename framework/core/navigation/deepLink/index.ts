import { goHome } from '@/framework/core/navigation/service';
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
let isInitialised = false;
let stopListening: (() => void) | undefined;

/** After a change of font size or language Android mounts the app anew at once, and hands it the same first link. */
const REMOUNT_MS = 1000;
let unmountedAt = 0;

/** A plug-in that fails holds up neither the others nor the app. */
const tellSubscribers = (step: keyof Subscriber) => {
  const tell = async (subscriber: Subscriber) => subscriber[step]?.();
  for (const subscriber of [...subscribers.values()].flat()) tell(subscriber).catch(console.warn);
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

  /** Listens from the app's first moment. */
  addListener() {
    if (Date.now() - unmountedAt > REMOUNT_MS) {
      void incomingLinks.first().then(handleUrl, () => null);
      // Whoever left the app by the back key starts it in the same script, maybe by another link, which plug-ins have to hear.
      DeepLink.remove();
    }
    stopListening = incomingLinks.onLink(handleUrl);
  },
  removeListener() {
    unmountedAt = Date.now();
    stopListening?.();
  },
  publishNotificationOpen: ({ url }: { url: string }) => void handleUrl(url, true),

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
  /** Called at the end of every start-up. */
  init() {
    if (!isInitialised) tellSubscribers('init');
    isInitialised = true;
  },
  remove() {
    if (isInitialised) tellSubscribers('remove');
    isInitialised = false;
  },
};
