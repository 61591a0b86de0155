import { useIsFocused } from '@react-navigation/core';
import { useEffect, useRef } from 'react';
import { LoadFailure } from './LoadFailure';
import { Page } from './Page';

/** Replaces a screen that threw while rendering. A tab never unmounts, so the screen gets a new try when the shopper returns. */
export const CrashedScreen = ({ retry }: { retry: () => void }) => {
  const isFocused = useIsFocused();
  const wasAway = useRef(false);
  useEffect(() => {
    if (isFocused && wasAway.current) retry();
    wasAway.current = !isFocused;
  }, [isFocused, retry]);

  return (
    <Page>
      <LoadFailure />
    </Page>
  );
};
