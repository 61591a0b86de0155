import type { pagedList } from '@/framework/containers/shared/pagedList';
import { useFields } from '@/framework/core/store/hooks';
import type { State } from '@/framework/core/store/types';
import { useLoadAgain } from './useLoadAgain';

interface PagesOptions {
  /** The slice may hold the pages of another list, which aren't shown here. */
  name: string;
  slice: (state: State) => Pick<typeof pagedList, 'pending' | 'infinitePending' | 'initialSuccess' | 'heldList'> & {
    next?: string | null;
  };
  loadsOnReturn?: boolean;
  /** Loads the first page. */
  load: () => unknown;
}

/** What a screen knows of its paged list besides the entries. It makes the first load itself. */
export const usePages = ({ name, slice, ...loading }: PagesOptions) => {
  const { isLoading, hasPages, hasFailed, ...paging } = useFields((state) => {
    const { pending, initialSuccess, heldList, infinitePending, next } = slice(state);
    return { isLoading: pending, hasPages: heldList === name, hasFailed: !initialSuccess, infinitePending, next };
  });
  return { ...paging, hasPages, ...useLoadAgain({ hasData: hasPages, hasFailed, isLoading, ...loading }) };
};

export type Pages = ReturnType<typeof usePages>;
