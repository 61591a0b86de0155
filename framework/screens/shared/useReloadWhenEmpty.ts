import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useOnReconnect } from './useOnReconnect';

interface Content {
  isEmpty: boolean;
  /** A focus doesn't replace a request that is under way. A new connection does: that request has died with the old one. */
  isLoading?: boolean;
  /** The tab mounts right after a load by somebody else, so its first focus is no reason for another. */
  skipsFirstFocus?: boolean;
  load: () => unknown;
}

/** A tab whose content failed to load tries again when it gets the focus and when the connection returns. */
export const useReloadWhenEmpty = ({ isEmpty, isLoading, skipsFirstFocus, load }: Content) => {
  const isFocused = useIsFocused();
  const skipsFocus = useRef(skipsFirstFocus);
  const onFocus = useEffectEvent(() => {
    if (isEmpty && !isLoading && !skipsFocus.current) load();
    skipsFocus.current = false;
  });
  useEffect(() => {
    if (isFocused) onFocus();
  }, [isFocused]);
  useOnReconnect(() => isEmpty && load());
};
