import { onShop } from '@/framework/containers/shared/addresses';
import { ContainerActions } from '@/framework/containers/shared/ContainerActions';
import { newest } from '@/framework/containers/shared/newest';
import { requestSteps } from '@/framework/containers/shared/requestSteps';
import { requireList } from '@/framework/containers/shared/requireField';
import { action, type Deferred } from '@/framework/core/store/types';
import type { Product } from './records';

export class FavouriteListActions extends ContainerActions {
  /** The address of the next page; none on the last one, and none while the first is being loaded anew. */
  private cursor?: string;
  /** A further page that arrives after a new first page belongs to a list that is gone. */
  private readonly pages = newest();

  clearError = () => action('CLEAR_ERROR');

  fetchFavourites = ({ url, separatorType = '' }: { url: string; separatorType?: '' | '_AS_INFINITE' }) =>
    requestSteps({
      only: this.pages,
      personal: true,
      pending: action(`FETCH_FAVOURITE_PENDING${separatorType}`),
      request: async () => requireList(await this.request({ url }), 'results'),
      fulfilled: (data) => [action(`FETCH_FAVOURITE_FULFILLED${separatorType}`, { data }), this.moveCursor],
      rejected: ({ response }) => action('FETCH_FAVOURITE_REJECTED', { data: { apiError: response?.data } }),
    });

  getInitialFavourites =
    ({ url = '' }: { url?: string } = {}): Deferred<Promise<boolean>> =>
    (dispatch) => {
      this.cursor = undefined;
      return dispatch(this.fetchFavourites({ url: this.$urls.FAVOURITE + url }));
    };

  refreshFavorites = () => this.getInitialFavourites();

  getInfiniteFavourites = (): Deferred<Promise<boolean>> => async (dispatch) =>
    this.cursor ? dispatch(this.fetchFavourites({ url: this.cursor, separatorType: '_AS_INFINITE' })) : false;

  /** The first page is loaded again after a failure too, so that the list shows what the shop holds. */
  removeFromFavourite =
    (favouritePk: number, product: Product): Deferred<Promise<boolean>> =>
    (dispatch, getState, actionGetter) => {
      const hasList = Boolean(getState().productList.activeRouteName);
      return dispatch(
        requestSteps({
          personal: true,
          receipt: true,
          pending: action('FETCH_FAVOURITE_PENDING'),
          request: () => actionGetter('favourite._removeFromFavourite', favouritePk),
          fulfilled: () => [
            action('FL_REMOVE_FROM_FAVOURITE_FULFILLED', { data: { favouritePk, product } }),
            hasList && actionGetter('productList.fulfilledRemoveProduct', favouritePk),
            this.getInitialFavourites(),
          ],
          rejected: (apiError) => [
            action('FL_REMOVE_FROM_FAVOURITE_REJECTED', { data: { apiError } }),
            this.getInitialFavourites(),
          ],
        }),
      );
    };

  private readonly moveCursor: Deferred<void> = (_dispatch, getState) => {
    const { next } = getState().favouriteList;
    this.cursor = next ? onShop(next) : undefined;
  };
}
