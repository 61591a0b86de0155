import { texts } from '@/framework/core/locale/language';
import { Interruptible } from '@/framework/screens/buying/shared/Interruptible';
import { APP_FLAG_SCRIPT } from '@/framework/screens/shared/appFlagScript';
import { Page } from '@/framework/screens/shared/Page';
import { Header, IconButton, Image, Spinner, spoken, View, WebView } from '@/framework/ui/kit';
import type { ZuventaCheckoutScreen } from './useZuventaCheckout';
import logo from './zuventa-logo.png';

/** The provider sends the shopper through banks' pages, and none of them may open outside the app. */
const EVERY_ORIGIN = ['*'];

const renderLoading = () => (
  <View className="zuventa.checkout.webView">
    <Spinner color="black" />
  </View>
);

const renderLogo = () => (
  <View className="zuventa.checkout.headerBodyContainer">
    <Image source={logo} alt="Zuventa" resizeMode="contain" className="zuventa.checkout.logo" />
  </View>
);

export const ZuventaCheckoutGrid = ({ url, title, interruption, webViewKey, goBack, ...pageEvents }: ZuventaCheckoutScreen) => {
  const renderBackButton = () => (
    <IconButton
      icon="back-arrow"
      label={texts().sidebar.BACK}
      testID="headerLeftMenu-back-arrow"
      className="components.header.views.left.item"
      iconClassName="components.header.views.left.icon"
      onPress={goBack}
    />
  );
  return (
    <Page header={<Header excludeRight leftContent={renderBackButton} bodyContent={renderLogo} />}>
      <View className="zuventa.checkout.container">
        <Interruptible interruption={interruption}>
          <WebView
            key={webViewKey}
            aria-label={spoken(title)}
            source={{ uri: url }}
            startInLoadingState
            renderLoading={renderLoading}
            sharedCookiesEnabled
            originWhitelist={EVERY_ORIGIN}
            injectedJavaScript={`${APP_FLAG_SCRIPT}\ntrue;`}
            onError={interruption.interrupt}
            {...pageEvents}
          />
        </Interruptible>
      </View>
    </Page>
  );
};
