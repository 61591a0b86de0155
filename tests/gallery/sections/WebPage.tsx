/*
 * Shows a web view and logs what it reports: messages, changes of address, ends of loading, errors
 * and refusals. The page's own address decides what is loaded, so a test can pick the target.
 */
import { Container, Spinner, WebView } from '@/framework/ui/kit';
import { useLog } from '@/tests/gallery/useLog';

/**
 * Shortens addresses of the gallery's own origin to their path; others stay whole.
 */
const pathOf = (url: string) => url.replace(location.origin, '');

/** Shows the address that stands in its own as `page`, and refuses every address with "forbidden" in it. */
export const WebPage = () => {
  const [log, logView] = useLog();
  return (
    <Container>
      {logView}
      <WebView
        source={{ uri: new URLSearchParams(location.search).get('page') ?? '/' }}
        startInLoadingState
        renderLoading={() => <Spinner transparent />}
        injectedJavaScriptBeforeContentLoaded="window.isMobileApp = true"
        injectedJavaScript="ReactNativeWebView.postMessage('after')"
        onMessage={({ nativeEvent }) => log(`${pathOf(nativeEvent.url)} says ${nativeEvent.data}`)}
        onNavigationStateChange={({ url }) => log(`at ${pathOf(url)}`)}
        onLoadEnd={({ nativeEvent }) => log(`end ${nativeEvent.canGoBack ? 'later' : 'first'}`)}
        onError={() => log('failed')}
        onShouldStartLoadWithRequest={({ url }) => {
          // The entry leaves a trace of the refusal; it is the `false` below that stops the load.
          if (url.includes('forbidden')) log('refused');
          return !url.includes('forbidden');
        }}
      />
    </Container>
  );
};
