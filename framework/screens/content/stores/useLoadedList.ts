import { useState } from 'react';
import { reportFault } from '@/framework/core/faults';
import { newest } from '@/framework/core/newest';
import { useLoadStatus } from '@/framework/screens/shared/useLoadStatus';

/** A list that only the latest request may fill. A failed request leaves it as it is, and is sent again. */
export const useLoadedList = <Entry>() => {
  const [list, setList] = useState<Entry[] | undefined>([]);
  const [begin] = useState(newest);
  const { status, follow } = useLoadStatus();

  const load = (fetch: () => Promise<Entry[] | undefined>) =>
    follow(async () => {
      const isLatest = begin();
      try {
        const loaded = await fetch();
        if (isLatest()) setList(loaded);
        return true;
      } catch (failure) {
        reportFault(failure);
        return false;
      }
    });
  /** Also drops the response that is on its way. */
  const clear = () => {
    begin();
    setList([]);
    void follow(async () => true);
  };
  return { list, status, load, clear };
};
