import { useEffect } from 'react';
import { syncUpdates } from '@/framework/core/updates';

/** Looks for a newer script, once for each start. */
export const Codepush = () => {
  useEffect(() => void syncUpdates(), []);
  return null;
};
