import { useEffect } from 'react';
import { takeBackKey } from '@/framework/core/platform/backKey';
import { useLatest } from '@/framework/ui/kit/useLatest';

/** While there is a handler, the hardware back key (Escape in the browser) calls it and does nothing else. */
export const useBackKey = (onPress: (() => void) | undefined) => {
  const latest = useLatest(onPress);
  const isTaken = Boolean(onPress);
  useEffect(() => (isTaken ? takeBackKey(() => latest()?.()) : undefined), [isTaken, latest]);
};
