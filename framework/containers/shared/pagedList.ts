import type { Json, ShopResponse } from '@/framework/core/http/request';
import { type ActionType, action, type Deferred, type State } from '@/framework/core/store/types';
import type { ContainerError } from './ContainerError';
import type { Newest } from './newest';
import { pageUrl } from './pageUrl';
import { requestSteps } from './requestSteps';

/** The initial state of a paged list in the shopper's account. */
export const pagedList = {
  error: {} as ContainerError,
  pending: true,
  /** The page to be appended is on its way. */
  infinitePending: false,
  /** There is a first page to show. */
  initialSuccess: false,
  /** The URL of the next page; none on the last one. */
  next: '' as string | undefined,
};

/** Loading a first page also ends the wait for a next page, whose response is stale from then on. */
export const firstPageArrived = { pending: false, infinitePending: false, initialSuccess: true, error: {} };

/** A failed next page leaves what is loaded in view. */
export const pageFailed = ({ error, appends }: Json, { initialSuccess }: { initialSuccess: boolean }) => ({
  pending: false,
  infinitePending: false,
  initialSuccess: Boolean(appends) && initialSuccess,
  error,
});

export interface PageSteps {
  slice: (state: State) => Pick<typeof pagedList, 'pending' | 'next'>;
  list: string;
  /** Where it isn't "page=1" of the list. */
  firstPage?: string;
  page?: number;
  /** The page goes behind the held ones instead of replacing them. */
  appends: boolean;
  request: (url: string) => Promise<ShopResponse>;
  pending: ActionType;
  fulfilled: ActionType;
  rejected: ActionType;
  only: Newest;
}

/** Loads one page. Nothing is appended behind the last page, or to a list that is being replaced. */
export const pageSteps =
  ({
    slice,
    list,
    firstPage,
    page,
    appends,
    request,
    pending,
    fulfilled,
    rejected,
    only,
  }: PageSteps): Deferred<Promise<boolean>> =>
  async (dispatch, getState) => {
    const held = slice(getState());
    if (appends && (held.pending || !(page || held.next))) return false;
    return dispatch(
      requestSteps({
        pending: action(pending),
        request: () => request(pageUrl(list, { page, next: appends ? held.next : undefined }, firstPage)),
        fulfilled: (data) => action(fulfilled, { data }),
        rejected: (error) => action(rejected, { error, appends }),
        only,
        personal: true,
      }),
    );
  };
