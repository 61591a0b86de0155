import { useState } from 'react';
import { newest } from '@/framework/containers/shared/newest';
import { reportFault } from '@/framework/core/faults';

/** A list that only the latest request may fill. A failed request leaves it as it is. */
export const useLoadedList = <Entry>() => {
  const [list, setList] = useState<Entry[] | undefined>([]);
  const [begin] = useState(newest);

  const load = (request: Promise<Entry[] | undefined>) => {
    const isLatest = begin();
    request.then((loaded) => isLatest() && setList(loaded), reportFault);
  };
  /** Also drops the response that is on its way. */
  const clear = () => {
    begin();
    setList([]);
  };
  return { list, load, clear };
};
