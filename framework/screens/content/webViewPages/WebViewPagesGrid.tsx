import { ContentWebView } from '@/framework/screens/content/shared/ContentWebView';
import { Page } from '@/framework/screens/shared/Page';
import { View } from '@/framework/ui/kit';
import { Colors } from '@/framework/ui/tokens';
import { PAGE_SCRIPT } from './pageScript';
import type { WebViewPagesScreen } from './useWebViewPages';

export const WebViewPagesGrid = ({ url, label, onMessage }: WebViewPagesScreen) => (
  <Page className="custom.layout.flexOne">
    <View className="webViewPages.gridElements.container">
      <ContentWebView
        url={url}
        spinnerClassName="webViewPages.gridElements.spinner"
        color={Colors.black}
        aria-label={label}
        allowsInlineMediaPlayback
        mediaPlaybackRequiresUserAction={false}
        injectedJavaScript={PAGE_SCRIPT}
        onMessage={onMessage}
      />
    </View>
  </Page>
);
