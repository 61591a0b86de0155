import { type ComponentProps, useState } from 'react';
import { isObject } from '@/framework/core/formatting';
import { onShopOnly } from '@/framework/core/http/shopUrl';
import { DeepLink } from '@/framework/core/navigation/deepLink';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { View, WebView } from '@/framework/ui/kit';
import type { PageMessage } from '@/framework/ui/platform/WebView';
import { callbackUrl, wisConfig } from './WisBridge';

type WrapperProps = ComponentProps<typeof View>;
type WisBannerMessage = Partial<Record<'deeplink' | 'isActive' | 'clientSize', unknown>>;

export interface WisBannerProps {
  queryParams?: string;
  page?: string;
  /** The customer's key; none for a guest. */
  cuid?: string | number;
  /** Takes the page's messages in place of the handler that opens their links. */
  onMessageCallBack?: (message: WisBannerMessage) => void;
  wrapperClassName?: WrapperProps['className'];
  wrapperDefaultStyle?: WrapperProps['defaultStyle'];
  wrapperRestProps?: WrapperProps;
  webViewRestProps?: Partial<ComponentProps<typeof WebView>>;
}

const GUEST = 'USER_ID';

const pageScript = (page: string, cuid: string) => {
  const map = {
    s: Number(wisConfig().companyId),
    _cburl: callbackUrl(),
    p: page,
    cuid,
    _enable_push: '1',
    usrnl: cuid === GUEST ? 0 : cuid,
  };
  return onShopOnly(`window.map = ${JSON.stringify(map)}; if (typeof init === 'function') init();`);
};

/** Android names only the sender's origin. That is enough there, since the view loads no other page of it. */
const isSentBy = (sender: string, pageUrl: string) =>
  sender.startsWith(pageUrl) || sender.replace(/\/$/, '') === new URL(pageUrl).origin;

const readMessage = ({ nativeEvent: { data, url } }: PageMessage, pageUrl: string): WisBannerMessage | undefined => {
  try {
    const message: unknown = JSON.parse(data);
    return isSentBy(url, pageUrl) && isObject(message) ? message : undefined;
  } catch {
    return undefined;
  }
};

const openLink = ({ deeplink }: WisBannerMessage) => {
  if (typeof deeplink === 'string') void DeepLink.handleUrl(deeplink);
};

/** Without a handler Android opens a link for a new window in the browser. */
const refuseWindow = () => {};

/** Takes no room until its page reports a banner, and then stays. */
export const WisBanner = ({
  queryParams = '',
  page = 'Home',
  cuid = GUEST,
  onMessageCallBack = openLink,
  wrapperClassName,
  wrapperDefaultStyle,
  wrapperRestProps,
  webViewRestProps,
}: WisBannerProps) => {
  const [height, setHeight] = useState<number>();
  /** The view's key. */
  const [attempt, setAttempt] = useState(0);
  const pageUrl = `${ServiceContainer.get('integrationMaps').urls.BASE_URL}wisinline/`;

  const onMessage = (event: PageMessage) => {
    const message = readMessage(event, pageUrl);
    if (!message) return;
    onMessageCallBack(message);
    if (message.isActive === 1) setHeight(Number(message.clientSize) || 0);
  };

  // The system may end the page of an app in the background. One that fails before it has shown a banner stays hidden.
  const onError = () => {
    if (height === undefined) return;
    setHeight(undefined);
    setAttempt(attempt + 1);
  };

  return (
    <View
      className={wrapperClassName}
      defaultStyle={{
        height: height ?? 0,
        display: height === undefined ? 'none' : 'flex',
        width: '100%',
        ...wrapperDefaultStyle,
      }}
      {...wrapperRestProps}
    >
      <WebView
        key={attempt}
        aria-label={ServiceContainer.get('projectConfig').displayName}
        source={{ uri: pageUrl + queryParams }}
        injectedJavaScript={pageScript(page, String(cuid))}
        onMessage={onMessage}
        onShouldStartLoadWithRequest={({ url }) => url.startsWith(pageUrl)}
        onOpenWindow={refuseWindow}
        onError={onError}
        javaScriptEnabled
        domStorageEnabled
        scrollEnabled={false}
        nestedScrollEnabled={false}
        bounces={false}
        showsVerticalScrollIndicator={false}
        showsHorizontalScrollIndicator={false}
        setBuiltInZoomControls={false}
        androidLayerType="hardware"
        overScrollMode="never"
        {...webViewRestProps}
      />
    </View>
  );
};
