import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useOnReconnect } from '@/framework/screens/shared/useOnReconnect';

interface Content {
  isEmpty: boolean;
  /** A focus doesn't replace a request that is under way. A new connection does: that request has died with the old one. */
  isLoading?: boolean;
  load: () => unknown;
}

/** A tab whose content failed to load tries again when it gets the focus and when the connection returns. */
export const useReloadWhenEmpty = ({ isEmpty, isLoading, load }: Content) => {
  const isFocused = useIsFocused();
  const onFocus = useEffectEvent(() => isEmpty && !isLoading && load());
  useEffect(() => {
    if (isFocused) onFocus();
  }, [isFocused]);
  useOnReconnect(() => isEmpty && load());
};
