import { useFocusEffect } from '@react-navigation/core';
import { useCallback, useRef, useState } from 'react';
import { actionsOf } from '@/framework/core/store/hooks';
import { isStillUnpaid } from '@/framework/screens/buying/shared/isStillUnpaid';
import { useOrderReport } from '@/framework/screens/buying/shared/useOrderReport';
import type { ScreenProps } from '@/framework/screens/shared/ScreenFactory';
import { useOwnRoute } from '@/framework/screens/shared/useOwnRoute';
import type { PageState } from '@/framework/ui/kit';

/** Follows the provider's payment pages until they reach the completed order, and cancels a payment that is left open. */
export const useZuventaCheckout = ({ route }: ScreenProps<'ZuventaCheckout'>) => {
  const { close } = useOwnRoute();
  const { reportOrder, hasReported, isReported } = useOrderReport();
  const [webViewKey, setWebViewKey] = useState(1);
  const [isInterrupted, setInterrupted] = useState(false);
  const canGoBack = useRef(false);

  // Not by `webCheckout.completed`: that is false again as soon as the paid order has loaded.
  useFocusEffect(
    useCallback(
      () => () => {
        if (!hasReported.current) void actionsOf('checkout').cancelProvider();
      },
      [hasReported],
    ),
  );

  /** Starts over at the provider's first page: one step back in its history could send a payment again. */
  const goBack = () => {
    if (!canGoBack.current || isInterrupted) return close();
    canGoBack.current = false;
    setWebViewKey((key) => key + 1);
  };

  return {
    url: route.params.url,
    title: route.params.title,
    isReported,
    webViewKey,
    goBack,
    isInterrupted,
    onError: () => setInterrupted(true),
    resume: async () => setInterrupted(!(await isStillUnpaid())),
    onLoadEnd: ({ nativeEvent }: { nativeEvent: PageState }) => {
      canGoBack.current = nativeEvent.canGoBack;
    },
    onNavigationStateChange: ({ url }: PageState) => void reportOrder(url),
  };
};

export type ZuventaCheckoutScreen = ReturnType<typeof useZuventaCheckout>;
