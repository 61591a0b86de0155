import { ContainerActions } from '@/framework/containers/shared/ContainerActions';
import { shopWords, wasRemoved } from '@/framework/containers/shared/failures';
import { pageSteps } from '@/framework/containers/shared/pagedList';
import { requestSteps } from '@/framework/containers/shared/requestSteps';
import { requireList } from '@/framework/containers/shared/requireField';
import { openFailureSnackBar } from '@/framework/core/actions/snackBar';
import { newest } from '@/framework/core/newest';
import { action, type Deferred } from '@/framework/core/store/types';
import type { Product } from './records';

interface FavouritesLoad {
  /** The first page's. */
  url: string;
  separatorType?: '' | '_AS_INFINITE';
  isSilent?: boolean;
  withoutSpinner?: boolean;
}

export class FavouriteListActions extends ContainerActions {
  private readonly pages = newest();

  clearError = () => action('CLEAR_ERROR');

  fetchFavourites = ({ url, separatorType = '', ...options }: FavouritesLoad) =>
    pageSteps({
      slice: ({ favouriteList }) => favouriteList,
      name: 'favourites',
      list: this.$urls.FAVOURITE,
      firstPage: url,
      appends: separatorType === '_AS_INFINITE',
      ...options,
      request: async (address) => requireList(await this.request({ url: address }), 'results'),
      pending: `FETCH_FAVOURITE_PENDING${separatorType}`,
      fulfilled: `FETCH_FAVOURITE_FULFILLED${separatorType}`,
      rejected: 'FETCH_FAVOURITE_REJECTED',
      only: this.pages,
    });

  /** After a change elsewhere, which is no failure if the list can't follow. */
  getInitialFavourites = ({ url = '' }: { url?: string } = {}) =>
    this.fetchFavourites({ url: this.$urls.FAVOURITE + url, isSilent: true });

  refreshFavorites = () => this.fetchFavourites({ url: this.$urls.FAVOURITE });

  /** For a list that may have aged. */
  renewFavourites = () => this.fetchFavourites({ url: this.$urls.FAVOURITE, withoutSpinner: true });

  getInfiniteFavourites = () => this.fetchFavourites({ url: this.$urls.FAVOURITE, separatorType: '_AS_INFINITE' });

  /** The first page is loaded again after a failure too, so that the list shows what the shop holds. */
  removeFromFavourite =
    (favouritePk: number, product: Product): Deferred<Promise<boolean>> =>
    (dispatch, getState, actionGetter) => {
      const hasList = Boolean(getState().productList.activeRouteName);
      return dispatch(
        requestSteps({
          personal: true,
          receipt: true,
          // A load from before the removal would bring the favourite back.
          pending: [action('FETCH_FAVOURITE_PENDING'), () => void this.pages()],
          request: () => actionGetter('favourite._removeFromFavourite', favouritePk),
          fulfilled: () => [
            action('FL_REMOVE_FROM_FAVOURITE_FULFILLED', { data: { favouritePk, product } }),
            hasList && actionGetter('productList.fulfilledRemoveProduct', favouritePk),
            this.getInitialFavourites(),
          ],
          wasDone: wasRemoved,
          rejected: (apiError) => [
            action('FL_REMOVE_FROM_FAVOURITE_REJECTED', { data: { apiError } }),
            openFailureSnackBar(shopWords(apiError)),
            this.getInitialFavourites(),
          ],
        }),
      );
    };
}
