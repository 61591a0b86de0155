import { statusQuery } from '@/framework/containers/favourite/actions';
import { ContainerActions } from '@/framework/containers/shared/ContainerActions';
import { inBackground } from '@/framework/containers/shared/inBackground';
import { requestSteps } from '@/framework/containers/shared/requestSteps';
import { openSnackBar } from '@/framework/core/actions/snackBar';
import type { ShopResponse } from '@/framework/core/http/request';
import type { SnackBarData } from '@/framework/core/store/appSlices';
import { type ActionGetter, action, type Deferred } from '@/framework/core/store/types';
import type { Product } from './records';
import { activeKey, listOf, type RouteKey } from './routeState';

/** Tells analytics a change made on the list from one that another container repeats there. */
const SCREEN_NAME = 'ProductList';

type Run = Deferred<Promise<boolean>>;
type Outcomes = Pick<Parameters<typeof requestSteps>[0], 'fulfilled' | 'rejected' | 'receipt'>;

const onActiveList =
  (run: (routeKey: RouteKey) => Run): Run =>
  (dispatch, getState) =>
    dispatch(run(activeKey(getState().productList)));

/** A request of the container `favourite`, during which the hearts of one list are disabled. */
const heartSteps =
  (routeKey: RouteKey, request: (actionGetter: ActionGetter) => Promise<ShopResponse>, outcomes: Outcomes): Run =>
  (dispatch, _getState, actionGetter) => {
    const pending = action('PL_FETCH_FAVOURITE_STATUS_PENDING', { routeKey });
    return dispatch(requestSteps({ personal: true, pending, request: () => request(actionGetter), ...outcomes }));
  };

/** The hearts on the listed products. A response goes to the list that asked, wherever the shopper is by then. */
export class FavouriteMarkActions extends ContainerActions {
  fulfilledAddProduct = (data: object) => action('PL_ADD_TO_FAVOURITE_FULFILLED', { data });
  fulfilledRemoveProduct = (favouritePk: number, product?: Product, screenName = '') =>
    action('PL_REMOVE_FROM_FAVOURITE_FULFILLED', { data: { favouritePk, product, screenName } });
  clearFavouriteError = () => action('PL_CLEAR_FAVOURITE_STATUS_ERROR');

  /** Asks about the products that have no mark yet, all at once. */
  fetchFavouriteStatus = (): Run =>
    onActiveList((routeKey) => async (dispatch, getState) => {
      const { products } = listOf(getState().productList, routeKey);
      const unmarked = products.filter(({ favourite }) => favourite === undefined).map(({ pk }) => pk);
      return !unmarked.length || dispatch(this.fetchMarks(routeKey, unmarked));
    });

  addToFavourite = (pk: number, currentProduct: Product, { snackbar }: { snackbar?: SnackBarData } = {}): Run =>
    onActiveList((routeKey) =>
      heartSteps(routeKey, (actionGetter) => actionGetter('favourite._addToFavourite', pk), {
        fulfilled: (body) => [
          { ...this.fulfilledAddProduct({ ...body, currentProduct, screenName: SCREEN_NAME }), routeKey },
          inBackground('favouriteList.getInitialFavourites'),
          snackbar && openSnackBar(snackbar),
        ],
        rejected: (apiError) => [
          action('PL_ADD_TO_FAVOURITE_REJECTED', { data: { apiError }, routeKey }),
          this.fetchMarks(routeKey, [pk]),
        ],
      }),
    );

  removeFromFavourite = (favouritePk: number, product: Product): Run =>
    onActiveList((routeKey) =>
      heartSteps(routeKey, (actionGetter) => actionGetter('favourite._removeFromFavourite', favouritePk), {
        receipt: true,
        fulfilled: () => [
          { ...this.fulfilledRemoveProduct(favouritePk, product, SCREEN_NAME), routeKey },
          inBackground('favouriteList.getInitialFavourites'),
        ],
        rejected: (apiError) => [
          action('PL_REMOVE_FROM_FAVOURITE_REJECTED', { data: { apiError }, routeKey }),
          this.fetchMarks(routeKey, [product.pk]),
        ],
      }),
    );

  /** Also for a product whose change has failed: the shop may have carried it out, or it was made elsewhere before. */
  private fetchMarks(routeKey: RouteKey, asked: number[]) {
    const request = (actionGetter: ActionGetter) =>
      actionGetter('favourite._fetchFavouriteStatus', statusQuery(asked), asked.length);
    return heartSteps(routeKey, request, {
      fulfilled: (data) => action('PL_FETCH_FAVOURITE_STATUS_FULFILLED', { data, routeKey, asked }),
      rejected: ({ response }) => action('PL_FETCH_FAVOURITE_STATUS_REJECTED', { data: { apiError: response?.data }, routeKey }),
    });
  }
}
