import { useIsFocused, useRoute } from '@react-navigation/core';
import { type ComponentType, useEffect, useEffectEvent, useState } from 'react';
import { texts } from '@/framework/core/locale/language';
import { goHome, NavigationService } from '@/framework/core/navigation/service';
import { useFields } from '@/framework/core/store/hooks';
import { ScreenFactory } from './ScreenFactory';
import { useShopper } from './useShopper';

/**
 * For a screen that shows one shopper's data. When that shopper's session ends, the screen unmounts with whatever its
 * state holds; its slices are back at `pending` then, and it would spin for good. If the session has expired, the way
 * back to the screen leads through sign-in. A `tab` outlives its shopper, and goes over to the next one.
 */
export const PersonalScreenFactory = <Props extends object, Known extends object>(
  Grid: ComponentType<Known>,
  useController: (screen: Props) => Known,
  tab?: 'AccountTab' | 'FavouriteTab',
) => {
  const Screen = ScreenFactory(Grid, useController);
  const PersonalScreen = (screen: Props) => {
    const shopper = useShopper();
    // A sign-out replaces this record; an expired session only empties it.
    const { session } = useFields(({ auth }) => ({ session: auth.auth }));
    const [owner, setOwner] = useState({ shopper, session });
    const isFree = owner.shopper === undefined || tab !== undefined;
    if (isFree && shopper !== undefined && shopper !== owner.shopper) setOwner({ shopper, session });
    const hasOwnerLeft = owner.shopper !== undefined && owner.shopper !== shopper;

    const { name, params } = useRoute();
    const leave = useEffectEvent(() => {
      if (shopper !== undefined || session !== owner.session) return goHome();
      const redirectPage = tab ? { name: 'HomePage', params: { screen: tab } } : { name, params };
      const signIn = { title: texts().signIn.PAGE_TITLE, redirectPage, redirectOwner: owner.shopper };
      // In one reset: what is navigated to after a reset is dropped.
      NavigationService.navigationReset([
        { name: 'App', state: { routes: [{ name: 'HomePage' }, { name: 'SignIn', params: signIn }] } },
      ]);
    });
    const isFocused = useIsFocused();
    useEffect(() => {
      if (hasOwnerLeft && isFocused) leave();
    }, [hasOwnerLeft, isFocused]);

    return hasOwnerLeft ? null : <Screen {...screen} />;
  };
  return PersonalScreen;
};
