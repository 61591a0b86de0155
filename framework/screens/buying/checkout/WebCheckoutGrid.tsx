import { texts } from '@/framework/core/locale/language';
import { Interruptible } from '@/framework/screens/buying/shared/Interruptible';
import { TryAgain } from '@/framework/screens/buying/shared/TryAgain';
import { Page } from '@/framework/screens/shared/Page';
import { Spinner, spoken, View, WebView } from '@/framework/ui/kit';
import { APP_FLAG, afterLoadScript, beforeContentScript } from './pageScripts';
import type { WebCheckoutScreen } from './useWebCheckout';

const renderLoading = () => (
  <View className="webCheckout.gridElements.webView">
    <Spinner color="black" />
  </View>
);

export const WebCheckoutGrid = ({ stage, prepare, interruption, pageUrl, onMessage, onNavigation }: WebCheckoutScreen) => (
  <Page>
    <View className="webCheckout.gridElements.container">
      {stage === 'preparing' && renderLoading()}
      {stage === 'unreachable' && <TryAgain message={texts().checkout.UNREACHABLE} onPress={prepare} />}
      {stage === 'open' && (
        <Interruptible interruption={interruption}>
          <WebView
            aria-label={spoken(texts().checkout.PAGE_TITLE)}
            source={{ uri: pageUrl }}
            startInLoadingState
            renderLoading={renderLoading}
            sharedCookiesEnabled
            injectedJavaScriptObject={APP_FLAG}
            injectedJavaScriptBeforeContentLoaded={beforeContentScript()}
            injectedJavaScript={afterLoadScript()}
            onMessage={onMessage}
            onNavigationStateChange={onNavigation}
            onError={interruption.interrupt}
          />
        </Interruptible>
      )}
    </View>
  </Page>
);
