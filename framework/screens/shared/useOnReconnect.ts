import { useEffect, useEffectEvent } from 'react';
import { type Connected, reachability } from '@/framework/core/platform/reachability';

/** Phones report a new connection a moment before it carries anything. */
const SECOND_TRY = 3000;

/** Calls the handler each time the phone is online again after having been offline, and once more a little later. */
export const useOnReconnect = (handler: (isSecondTry: boolean) => void) => {
  const onReconnect = useEffectEvent(handler);
  useEffect(() => {
    let wasConnected: Connected = null;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const unsubscribe = reachability.watch((isConnected) => {
      if (isConnected && wasConnected === false) {
        onReconnect(false);
        clearTimeout(timer);
        timer = setTimeout(() => onReconnect(true), SECOND_TRY);
      }
      wasConnected = isConnected ?? wasConnected;
    });
    return () => {
      unsubscribe();
      clearTimeout(timer);
    };
  }, []);
};
