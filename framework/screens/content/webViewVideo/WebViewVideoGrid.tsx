import { texts } from '@/framework/core/locale/language';
import { ContentWebView } from '@/framework/screens/content/shared/ContentWebView';
import { IconButton, SafeArea, View } from '@/framework/ui/kit';
import { Colors } from '@/framework/ui/tokens';
import type { WebViewVideoScreen } from './useWebViewVideo';

const backdrop = { backgroundColor: Colors.black };

export const WebViewVideoGrid = ({ url, close }: WebViewVideoScreen) => (
  <SafeArea className="custom.layout.flexOne" defaultStyle={backdrop}>
    <View className="custom.layout.flexOne">
      <ContentWebView
        url={url}
        spinnerClassName="webViewVideo.gridElements.spinner"
        color={Colors.white}
        containerStyleClassName="webViewVideo.gridElements.webView"
        className="webViewVideo.gridElements.container"
        javaScriptEnabled
        domStorageEnabled
        allowsFullscreenVideo
        hideKeyboardAccessoryView
        scalesPageToFit
        bounces={false}
      />
      <IconButton
        icon="back-arrow"
        label={texts().sidebar.BACK}
        className="webViewVideo.gridElements.prev"
        iconClassName="webViewVideo.gridElements.icon"
        onPress={close}
      />
    </View>
  </SafeArea>
);
