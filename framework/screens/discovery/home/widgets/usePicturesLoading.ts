import { useState } from 'react';

/** Whether any of so many pictures is still on its way. Each reports by its place, whether it loaded or not. */
export const usePicturesLoading = (count: number) => {
  const [ended, setEnded] = useState<ReadonlySet<number>>(new Set());
  return {
    loading: ended.size < count,
    onLoadEnd: (place: number) => () => setEnded((before) => (before.has(place) ? before : new Set(before).add(place))),
  };
};
