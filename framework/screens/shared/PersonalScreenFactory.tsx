import { useIsFocused } from '@react-navigation/core';
import { type ComponentType, useEffect, useState } from 'react';
import { goHome } from '@/framework/core/navigation/service';
import { ScreenFactory } from './ScreenFactory';
import { useShopper } from './useShopper';

/**
 * For a screen that shows one shopper's data. When that shopper's session ends, the screen unmounts with whatever its
 * state holds and leads home; its slices are back at `pending` then, and it would spin for good.
 */
export const PersonalScreenFactory = <Props extends object, Known extends object>(
  Grid: ComponentType<Known>,
  useController: (screen: Props) => Known,
) => {
  const Screen = ScreenFactory(Grid, useController);
  const PersonalScreen = (screen: Props) => {
    const shopper = useShopper();
    const [owner, setOwner] = useState(shopper);
    if (owner === undefined && shopper !== undefined) setOwner(shopper);
    const hasOwnerLeft = owner !== undefined && owner !== shopper;

    const isFocused = useIsFocused();
    useEffect(() => {
      if (hasOwnerLeft && isFocused) goHome();
    }, [hasOwnerLeft, isFocused]);

    return hasOwnerLeft ? null : <Screen {...screen} />;
  };
  return PersonalScreen;
};
