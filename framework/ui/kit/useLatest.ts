import { useCallback, useLayoutEffect, useRef } from 'react';

/** One and the same function for a component's life, which gives the value of its last drawing. */
export const useLatest = <Value>(value: Value) => {
  const latest = useRef(value);
  useLayoutEffect(() => {
    latest.current = value;
  });
  return useCallback(() => latest.current, []);
};
