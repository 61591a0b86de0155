import { useIsFocused, useNavigation } from '@react-navigation/core';
import { useCallback, useEffect, useState } from 'react';
import { goHome, navigationRef } from '@/framework/core/navigation/service';
import { useBackKey } from '@/framework/ui/kit';

/** However the screen is left, the shopper arrives at home, and not where the purchase began. */
export const useWayHome = () => {
  const navigation = useNavigation();
  const [ownStack] = useState(() => navigation.getState()?.key);

  const goToHome = useCallback(() => {
    // Every reset unmounts the screen: its own, and those of a link or a new language, which must stand.
    const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
    if (root?.routes.some(({ state }) => state?.key === ownStack)) goHome();
  }, [ownStack]);

  useBackKey(useIsFocused() ? goToHome : undefined);
  useEffect(() => goToHome, [goToHome]);
  return goToHome;
};
