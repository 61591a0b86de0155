import { useFocusEffect } from '@react-navigation/core';
import { screenOrientation } from '@/framework/core/platform/screenOrientation';
import type { ScreenProps } from '@/framework/screens/shared/ScreenFactory';
import { useOwnRoute } from '@/framework/screens/shared/useOwnRoute';

const showInLandscape = () => {
  screenOrientation.lockLandscape();
  return screenOrientation.lockPortrait;
};

export const useWebViewVideo = ({ route }: ScreenProps<'WebViewVideo'>) => {
  // By focus, not by mount: a link may open another screen over the video.
  useFocusEffect(showInLandscape);
  return { url: route.params?.url, close: useOwnRoute().close };
};

export type WebViewVideoScreen = ReturnType<typeof useWebViewVideo>;
