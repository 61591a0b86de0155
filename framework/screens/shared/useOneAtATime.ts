import { useRef } from 'react';

/** A handler that drops presses for as long as the task of an earlier one is running. */
export const useOneAtATime = (task: () => Promise<unknown>) => {
  const isRunning = useRef(false);
  return async () => {
    if (isRunning.current) return;
    isRunning.current = true;
    try {
      await task();
    } finally {
      isRunning.current = false;
    }
  };
};
