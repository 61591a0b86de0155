import { tellFailedReload } from '@/framework/core/actions/snackBar';
import type { Json, ShopResponse } from '@/framework/core/http/request';
import type { Newest } from '@/framework/core/newest';
import { type ActionType, action, type Deferred, type State } from '@/framework/core/store/types';
import { addQuery, onShop } from './addresses';
import type { ContainerError } from './ContainerError';
import { requestSteps } from './requestSteps';

/** The initial state of a paged list in the shopper's account. */
export const pagedList = {
  error: {} as ContainerError,
  pending: true,
  /** The page to be appended is on its way. */
  infinitePending: false,
  /** The last first page that was asked for has come. */
  initialSuccess: false,
  /** The list whose pages are held, also while its first page is being loaded anew and after that has failed. */
  heldList: undefined as string | undefined,
  /** The URL of the next page; none on the last one. */
  next: '' as string | undefined,
};

/** Loading a first page also ends the wait for a next page, whose response is stale from then on. */
export const firstPageArrived = { pending: false, infinitePending: false, initialSuccess: true, error: {} };

/** Neither a failed next page nor a failed reload that nobody asked for is a reason to load the first page again. */
export const pageFailed = ({ error, appends, withoutSpinner }: Json, { initialSuccess }: { initialSuccess: boolean }) => ({
  pending: false,
  infinitePending: false,
  initialSuccess: Boolean(appends || withoutSpinner) && initialSuccess,
  error,
});

export interface PageSteps {
  slice: (state: State) => Pick<typeof pagedList, 'pending' | 'infinitePending' | 'heldList'> & { next?: string | null };
  /** Becomes the slice's `heldList`. */
  name: string;
  list: string;
  /** Where it isn't "page=1" of the list. */
  firstPage?: string;
  page?: number;
  /** The page goes behind the held ones instead of replacing them. */
  appends: boolean;
  /** The page isn't the shopper's wish, but follows from a write: its failure leaves that a success. */
  isSilent?: boolean;
  /** For a reload that nobody asked for: the held pages stay in use meanwhile. */
  withoutSpinner?: boolean;
  request: (url: string) => Promise<ShopResponse>;
  pending: ActionType;
  fulfilled: ActionType;
  rejected: ActionType;
  only: Newest;
}

/** Loads one page. Nothing is appended behind the last page, to a list that is being replaced, or twice. */
export const pageSteps =
  ({
    slice,
    name,
    list,
    firstPage = addQuery(list, 'page=1'),
    page,
    appends,
    isSilent,
    withoutSpinner,
    request,
    pending,
    fulfilled,
    rejected,
    only,
  }: PageSteps): Deferred<Promise<boolean>> =>
  async (dispatch, getState) => {
    const held = slice(getState());
    if (appends && (held.pending || held.infinitePending || !(page || held.next))) return false;
    const nextOrFirst = appends && held.next ? onShop(held.next) : firstPage;
    return dispatch(
      requestSteps({
        pending: !(withoutSpinner && held.heldList === name) && action(pending),
        request: () => request(page ? addQuery(list, `page=${page}`) : nextOrFirst),
        fulfilled: (data) => action(fulfilled, { data, heldList: name }),
        rejected: (error) => [
          action(rejected, { error, appends, withoutSpinner }),
          !isSilent && tellFailedReload((state) => slice(state).heldList === name),
        ],
        only,
        personal: true,
      }),
    );
  };
