import { useEffect, useState } from 'react';

/**
 * Whether content should still wait out of sight for a first response that would change its layout: for `limit` ms at most.
 * It stays in view while a request that has failed is sent again.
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
