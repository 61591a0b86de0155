import { useEffect, useEffectEvent, useRef } from 'react';
import { useShopper } from '@/framework/screens/shared/useShopper';

/** Calls back when somebody signs in or signs up, on any screen. A sign-out or a refresh of the same shopper doesn't count. */
export const useOnSignIn = (callback: (shopper: number) => void) => {
  const shopper = useShopper();
  const formerShopper = useRef(shopper);
  const notify = useEffectEvent(callback);
  useEffect(() => {
    if (shopper !== undefined && shopper !== formerShopper.current) notify(shopper);
    formerShopper.current = shopper;
  }, [shopper]);
};
