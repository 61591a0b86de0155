import { useEffect, useEffectEvent, useState } from 'react';
import { parseUrl } from '@/framework/core/http/shopUrl';
import { openOutside } from '@/framework/core/platform/openOutside';
import { LoadFailure } from '@/framework/screens/shared/LoadFailure';
import { useReloadWhenEmpty } from '@/framework/screens/shared/useReloadWhenEmpty';
import { WebView, type WebViewProps } from '@/framework/ui/kit';

interface Props extends Omit<WebViewProps, 'source' | 'onLoadEnd'> {
  /** A relative URL is one of the shop. */
  url: string | undefined;
  /** Also called after a failure, and when there is nothing to load. */
  onLoadEnd?: () => void;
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
export const ContentWebView = ({ url, onLoadEnd, ...webView }: Props) => {
  const [hasFailed, setHasFailed] = useState(false);
  useReloadWhenEmpty({ isEmpty: hasFailed, load: () => setHasFailed(false) });
  const uri = url ? (parseUrl(url)?.href ?? '') : '';

  // Android doesn't ask before its first load, so the first URL is checked here.
  const skipLoad = useEffectEvent(() => onLoadEnd?.());
  useEffect(() => {
    if (WEB_PAGE.test(uri)) return;
    void openOutside(uri);
    skipLoad();
  }, [uri]);
  if (!WEB_PAGE.test(uri)) return null;
  if (hasFailed) return <LoadFailure />;

  return (
    <WebView
      {...webView}
      source={{ uri }}
      onShouldStartLoadWithRequest={loadOrOpenOutside}
      onLoadEnd={onLoadEnd}
      onError={() => {
        setHasFailed(true);
        onLoadEnd?.();
      }}
    />
  );
};
