import { CommonActions, StackActions, useNavigation, useRoute } from '@react-navigation/core';
import { useMemo } from 'react';
import type { Destination } from '@/framework/core/navigation/routes';

/**
 * Closes or replaces this very screen, also while another one covers it. After it has closed, both do nothing.
 * The navigation's own `goBack` and `replace` take whichever screen is in front.
 */
export const useOwnRoute = () => {
  const navigation = useNavigation();
  const { key } = useRoute();
  return useMemo(() => {
    // Without a `target` the stack ignores the `source`.
    const own = () => ({ source: key, target: navigation.getState()?.key });
    return {
      close: () => navigation.dispatch({ ...CommonActions.goBack(), ...own() }),
      replace: ({ name, params }: Destination) => navigation.dispatch({ ...StackActions.replace(name, params), ...own() }),
    };
  }, [navigation, key]);
};
