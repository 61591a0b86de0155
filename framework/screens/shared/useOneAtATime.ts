import { useRef } from 'react';

/** A handler that drops presses for as long as the task of an earlier one is running. */
export const useOneAtATime = <Args extends unknown[]>(task: (...args: Args) => Promise<unknown>) => {
  const isRunning = useRef(false);
  return async (...args: Args) => {
    if (isRunning.current) return;
    isRunning.current = true;
    try {
      await task(...args);
    } finally {
      isRunning.current = false;
    }
  };
};
