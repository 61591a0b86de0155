import { type ComponentRef, useEffect, useRef } from 'react';
import { parseUrl } from '@/framework/core/http/shopUrl';
import { device } from '@/framework/core/platform/device';
import { openOutside } from '@/framework/core/platform/openOutside';
import type { WebView, WebViewProps } from '@/framework/ui/kit';
import { WebPage, type WebPageProps } from './WebPage';

interface Props extends Omit<WebPageProps, 'uri'> {
  /** A relative URL is one of the shop. */
  url: string | undefined;
}

const WEB_PAGE = /^https?:/i;
/** iOS also asks about the empty frames that a page makes for itself. */
const EMPTY_FRAME = /^about:(blank|srcdoc)/i;

const loadOrOpenOutside = ({ url }: { url: string }) => {
  const loads = WEB_PAGE.test(url) || EMPTY_FRAME.test(url);
  if (!loads) void openOutside(url);
  return loads;
};

/** A web view for URLs from the shop's content. It loads http and https only; other schemes go to other apps. */
export const ContentWebView = ({ url, ...page }: Props) => {
  const view = useRef<ComponentRef<typeof WebView>>(null);
  const uri = url ? (parseUrl(url)?.href ?? '') : '';
  const isWebPage = WEB_PAGE.test(uri);

  // Android doesn't ask before its first load, so the first URL is checked here.
  useEffect(() => {
    if (!isWebPage) void openOutside(uri);
  }, [isWebPage, uri]);

  // Android would leave the app for a link that wants a new window. iOS stays, and keeps the body of a form.
  const openHere: WebViewProps['onOpenWindow'] = ({ nativeEvent: { targetUrl } }) => {
    if (EMPTY_FRAME.test(targetUrl) || !loadOrOpenOutside({ url: targetUrl })) return;
    view.current?.injectJavaScript(`location.assign(${JSON.stringify(targetUrl)}); true;`);
  };

  return isWebPage ? (
    <WebPage
      {...page}
      key={uri}
      uri={uri}
      ref={view}
      onShouldStartLoadWithRequest={loadOrOpenOutside}
      onOpenWindow={device.name === 'android' ? openHere : undefined}
    />
  ) : null;
};
