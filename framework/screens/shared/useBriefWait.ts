import { useEffect, useState } from 'react';

/**
 * True from the first render until the loading has ended, for `limit` ms at most, and never again: for content that waits out
 * of sight for a first response that would change its layout. It stays in view while a request that has failed is sent again.
 */
export const useBriefWait = (isLoading: boolean, limit: number) => {
  const [hasWaited, setHasWaited] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setHasWaited(true), limit);
    return () => clearTimeout(timer);
  }, [limit]);
  if (!isLoading && !hasWaited) setHasWaited(true);
  return !hasWaited;
};
