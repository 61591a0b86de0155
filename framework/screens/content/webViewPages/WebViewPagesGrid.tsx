import { ContentWebView } from '@/framework/screens/content/shared/ContentWebView';
import { Page } from '@/framework/screens/shared/Page';
import { Spinner, View } from '@/framework/ui/kit';
import { Colors } from '@/framework/ui/tokens';
import { PAGE_SCRIPT } from './pageScript';
import type { WebViewPagesScreen } from './useWebViewPages';

export const WebViewPagesGrid = ({ url, label, renderSpinner, onLoadEnd, onMessage }: WebViewPagesScreen) => (
  <Page className="custom.layout.flexOne">
    <View className="webViewPages.gridElements.container">
      <ContentWebView
        url={url}
        aria-label={label}
        allowsInlineMediaPlayback
        mediaPlaybackRequiresUserAction={false}
        injectedJavaScript={PAGE_SCRIPT}
        onLoadEnd={onLoadEnd}
        onMessage={onMessage}
      />
      {renderSpinner && <Spinner containerClassName="webViewPages.gridElements.spinner" color={Colors.black} />}
    </View>
  </Page>
);
