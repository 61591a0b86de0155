import { useRef, useState } from 'react';
import { newest } from '@/framework/containers/shared/newest';
import { reportFault } from '@/framework/core/faults';

type Fetch<Entry> = () => Promise<Entry[] | undefined>;

interface Loaded<Entry> {
  list?: Entry[];
  /** A response has come, now or earlier. */
  hasCome: boolean;
  /** Of the latest request; none while that is under way. */
  outcome?: 'loaded' | 'failed';
}

/** A list that only the latest request may fill. A failed request leaves it as it is. */
export const useLoadedList = <Entry>() => {
  const [loaded, setLoaded] = useState<Loaded<Entry>>({ list: [], hasCome: false });
  const [begin] = useState(newest);
  const latest = useRef<Fetch<Entry>>(undefined);

  /** Resolves to `false` when the list lacks what was asked for. */
  const load = async (fetch: Fetch<Entry>) => {
    const isLatest = begin();
    latest.current = fetch;
    setLoaded(({ list, hasCome }) => ({ list, hasCome }));
    try {
      const list = await fetch();
      if (isLatest()) setLoaded({ list, hasCome: true, outcome: 'loaded' });
      return true;
    } catch (failure) {
      reportFault(failure);
      if (!isLatest()) return true;
      setLoaded((before) => ({ ...before, outcome: 'failed' }));
      return false;
    }
  };

  return {
    ...loaded,
    load,
    /** Sends the latest request once more, unless it has succeeded. */
    loadAgain: () => loaded.outcome !== 'loaded' && latest.current && load(latest.current),
    /** Also drops the response that is on its way. */
    clear() {
      begin();
      latest.current = undefined;
      setLoaded({ list: [], hasCome: false });
    },
  };
};
