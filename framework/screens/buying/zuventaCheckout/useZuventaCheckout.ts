import { useEffect, useRef, useState } from 'react';
import { useInterruption } from '@/framework/screens/buying/shared/useInterruption';
import { useOrderReport } from '@/framework/screens/buying/shared/useOrderReport';
import type { ScreenProps } from '@/framework/screens/shared/ScreenFactory';
import { useOwnRoute } from '@/framework/screens/shared/useOwnRoute';
import type { PageState } from '@/framework/ui/kit';

/** Follows the provider's payment pages until they reach the completed order, and cancels a payment that is left open. */
export const useZuventaCheckout = ({ route, navigation }: ScreenProps<'ZuventaCheckout'>) => {
  const { close } = useOwnRoute();
  const reportOrder = useOrderReport({ isFast: true });
  const interruption = useInterruption();
  const [webViewKey, setWebViewKey] = useState(1);
  const canGoBack = useRef(false);

  // A page that a link has covered is left: the way back must not lead to a "pay" button that only brings an error.
  useEffect(() => navigation.addListener('blur', close), [navigation, close]);

  /** Starts over at the provider's first page: one step back in its history could send a payment again. */
  const goBack = () => {
    const isOpen = interruption.stage === 'none' || interruption.stage === 'resumed';
    if (!canGoBack.current || !isOpen) return close();
    canGoBack.current = false;
    setWebViewKey((key) => key + 1);
  };

  return {
    url: route.params.url,
    title: route.params.title,
    webViewKey,
    goBack,
    interruption,
    onLoadEnd: ({ nativeEvent }: { nativeEvent: PageState }) => {
      canGoBack.current = nativeEvent.canGoBack;
    },
    onNavigationStateChange: ({ url }: PageState) => void reportOrder(url),
  };
};

export type ZuventaCheckoutScreen = ReturnType<typeof useZuventaCheckout>;
