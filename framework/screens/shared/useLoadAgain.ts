import { useIsFocused } from '@react-navigation/core';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useOnReconnect } from './useOnReconnect';

interface Load {
  /** There is something to show, if only from an earlier load. */
  hasData: boolean;
  /** The last load has failed. Needed only where older data can stay on show then. */
  hasFailed?: boolean;
  isLoading: boolean;
  /** What is on show ages, so it is loaded at each return to this screen. */
  loadsOnReturn?: boolean;
  load: () => unknown;
}

/**
 * For a screen that makes its first load itself: loads again after a failure, until a load has succeeded. The screen in
 * front does so when the connection returns, a covered one when it comes back to the front. `Page` takes the result.
 */
export const useLoadAgain = ({ hasData, hasFailed = false, isLoading, loadsOnReturn, load }: Load) => {
  const isFocused = useIsFocused();
  const isOpen = useRef(false);
  /** Until the first load begins, a slice may hold the failure of an earlier visit. */
  const [awaitsFirst, setAwaitsFirst] = useState(!hasData && !isLoading);
  const isWanted = !hasData || hasFailed;

  const onFocus = useEffectEvent(() => {
    if (isOpen.current && (loadsOnReturn || (isWanted && !isLoading))) load();
    isOpen.current = true;
    setAwaitsFirst(false);
  });
  useEffect(() => {
    if (isFocused) onFocus();
  }, [isFocused]);
  useOnReconnect((isSecondTry) => {
    // At the first try, a load that is under way has died with the old connection.
    if (isFocused && isWanted && !(isSecondTry && isLoading)) load();
  });

  const pending = isLoading || awaitsFirst;
  return { pending, failed: !hasData && !pending };
};
