import { useNavigation } from '@react-navigation/core';
import { useCallback } from 'react';
import { texts } from '@/framework/core/locale/language';
import { storeState } from '@/framework/core/store/hooks';
import { shopperOf } from '@/framework/core/store/shopper';
import { hasSessionEnded } from '@/framework/screens/shared/hasSessionEnded';

/** A press on a heart. It leads a guest to sign in, and so it does a shopper whose session turns out to have ended. */
export const useHeartPress = <Args extends unknown[]>(toggle: (...args: Args) => Promise<boolean>) => {
  const navigation = useNavigation();
  return useCallback(
    async (...args: Args) => {
      const shopper = shopperOf(storeState());
      const isAllowed = shopper !== undefined && ((await toggle(...args)) || !(await hasSessionEnded(shopper)));
      if (!isAllowed && navigation.isFocused()) navigation.navigate('SignIn', { title: texts().login.PAGE_TITLE });
    },
    [navigation, toggle],
  );
};
