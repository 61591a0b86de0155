import { useEffect, useEffectEvent } from 'react';
import { type Connected, reachability } from '@/framework/core/platform/reachability';

/** Calls the handler each time the phone is online again after having been offline. */
export const useOnReconnect = (handler: () => void) => {
  const onReconnect = useEffectEvent(handler);
  useEffect(() => {
    let wasConnected: Connected = null;
    return reachability.watch((isConnected) => {
      if (isConnected && wasConnected === false) onReconnect();
      wasConnected = isConnected ?? wasConnected;
    });
  }, []);
};
