import { useRef, useState } from 'react';
import { useLoadAgain } from './useLoadAgain';

type Load = () => Promise<boolean>;

/**
 * For loads whose slice doesn't tell a failure from an empty list: the request's result counts. The load that was followed
 * last is repeated until it has succeeded.
 */
export const useLoadStatus = () => {
  const [status, setStatus] = useState<'loading' | 'loaded' | 'failed'>('loading');
  const current = useRef<{ load: Load }>(undefined);

  const follow = async (load: Load) => {
    const mine = { load };
    current.current = mine;
    setStatus('loading');
    const isLoaded = await load();
    if (current.current === mine) setStatus(isLoaded ? 'loaded' : 'failed');
  };
  useLoadAgain({
    hasData: status === 'loaded',
    isLoading: status === 'loading',
    load: () => current.current && follow(current.current.load),
  });

  return { status, follow };
};
