import type { WebViewProps } from './WebView';

/** Browsers without the Navigation API tell of an address only when its page begins. */
interface Page extends Omit<Window, 'navigation'> {
  navigation?: EventTarget;
  ReactNativeWebView?: { postMessage: (data: string) => void; injectedObjectJson: () => string | undefined };
}
type Leaving = Event & { destination?: { url: string; sameDocument: boolean } };

/** A page of another origin, or the browser's own error page, can't be looked into. */
const readablePage = (frame: HTMLIFrameElement): Page | undefined =>
  frame.contentDocument ? (frame.contentWindow ?? undefined) : undefined;

const run = ({ document }: Page, script: string | undefined) =>
  script && document.head.append(Object.assign(document.createElement('script'), { textContent: script }));

const isServerError = ({ performance }: Page) =>
  performance.getEntriesByType('navigation').some((entry) => (entry as PerformanceNavigationTiming).responseStatus >= 500);

const isReachable = (url: string) => fetch(url, { method: 'HEAD', redirect: 'manual' }).then(Boolean, () => false);

/**
 * The browser's half of the web view: makes a frame act as one. That works for pages on the app's own origin, which
 * call `beforeContent` first thing; of others it learns only that they have loaded, and what they post.
 */
export const framedPage = (start: string, current: () => WebViewProps) => {
  let asked = start;
  let shown: string | undefined;
  let canGoBack = false;

  const mayOpen = (url: string) => {
    if (url !== asked && current().onShouldStartLoadWithRequest?.({ url }) === false) return false;
    asked = url;
    return true;
  };

  const arrive = (url: string) => {
    canGoBack ||= shown !== undefined && shown !== url;
    shown = url;
    current().onNavigationStateChange?.({ url, canGoBack });
  };

  const beforeContent = (page: Page) => {
    // A redirect is seen only here, when its page has begun.
    if (!mayOpen(page.location.href)) {
      page.stop();
      return page.location.replace(shown ?? 'about:blank');
    }
    page.ReactNativeWebView = {
      postMessage: (data) => current().onMessage?.({ nativeEvent: { data: String(data), url: page.location.href } }),
      injectedObjectJson: () => JSON.stringify(current().injectedJavaScriptObject),
    };
    page.navigation?.addEventListener('navigate', (event: Leaving) => {
      if (event.destination?.sameDocument === false && !mayOpen(event.destination.url)) event.preventDefault();
    });
    page.navigation?.addEventListener('currententrychange', () => arrive(page.location.href));
    run(page, current().injectedJavaScriptBeforeContentLoaded);
    arrive(page.location.href);
  };

  const loaded = async (frame: HTMLIFrameElement) => {
    const page = readablePage(frame);
    if (page) {
      if (!page.ReactNativeWebView && page.location.href !== 'about:blank') beforeContent(page);
      if (isServerError(page)) current().onError?.();
      else if (page.ReactNativeWebView) run(page, current().injectedJavaScript);
    } else if (asked.startsWith(`${location.origin}/`) && !(await isReachable(asked))) {
      current().onError?.();
    } else {
      arrive(asked);
    }
    current().onLoadEnd?.({ nativeEvent: { url: asked, canGoBack } });
  };

  return { beforeContent, loaded };
};
