import { statusQuery } from '@/framework/containers/favourite/actions';
import { addQuery } from '@/framework/containers/shared/addresses';
import { ContainerActions } from '@/framework/containers/shared/ContainerActions';
import { inBackground } from '@/framework/containers/shared/inBackground';
import { requestSteps } from '@/framework/containers/shared/requestSteps';
import { requireRecord } from '@/framework/containers/shared/requireField';
import { openFailureSnackBar, openSnackBar } from '@/framework/core/actions/snackBar';
import { newest } from '@/framework/core/newest';
import type { SnackBarData } from '@/framework/core/store/appSlices';
import { action, type Deferred } from '@/framework/core/store/types';
import { lacksChoice, type Product } from './records';

/** Where a choice was made. One in the quick sheet ("modal") is followed by the check whether all is chosen now. */
export type ChoiceMode = 'productDetail' | 'modal';
/** Who has asked for the check: the page's own button, or fast checkout. */
export type ValidationType = '' | 'zuventa';

export class ProductDetailActions extends ContainerActions {
  /** The address at which the product was opened. Every choice is asked there, not at the chosen variant's. */
  private productId = '';
  private variants = new Map<string, string>();
  /** The choices that belong to the product on show; none until this screen's first product has come. */
  private shownVariants?: Map<string, string>;
  private screenKey = '';
  private readonly loads = newest();

  resetValidation = () => action('VARIANT_VALIDATION_RESET');
  setVariantValidationType = (type: ValidationType) => action('VARIANT_VALIDATION_TYPE', { data: type });
  clearFavouriteStatus = () => action('PD_CLEAR_FAVOURITE_STATUS');
  clearFavouriteError = () => action('PD_CLEAR_FAVOURITE_STATUS_ERROR');
  shareProduct = () => action('SHARE_PRODUCT');
  onVariantChange = (data: { variantType: 'size' | 'color'; variant: unknown }) => action('ON_VARIANT_CHANGE', { data });
  zoomProductPhoto = (data?: unknown) => action('ZOOM_PRODUCT_PHOTO', { data });

  /** A page that comes to the front again hands over the product that it shows, which then outlives a failure. */
  getInitialProduct =
    (url = '', screenKey = '', shown?: Product): Deferred<Promise<boolean>> =>
    (dispatch) => {
      dispatch(action('CLEAR_PRODUCT_DETAIL', shown && { shown, screenKey }));
      this.productId = url;
      this.screenKey = screenKey;
      this.variants = new Map();
      this.shownVariants = shown && new Map();
      return dispatch(this.fetchProduct(url));
    };

  setVariant =
    (key: string, value: string, mode?: ChoiceMode): Deferred<Promise<boolean>> =>
    (dispatch) => {
      this.variants.set(key, value);
      return dispatch(this.fetchProduct(this.productId, mode));
    };

  fetchProduct = (path: string, mode?: ChoiceMode): Deferred<Promise<boolean>> => {
    const url = addQuery(path, `format=json${this.buildQueryParam()}`);
    const variants = new Map(this.variants);
    return requestSteps({
      only: this.loads,
      pending: action('FETCH_PRODUCT_DETAIL_PENDING'),
      request: async () => requireRecord(await this.request({ url }), 'product'),
      fulfilled: (data) => [
        (dispatch) => {
          dispatch(action('FETCH_PRODUCT_DETAIL_FULFILLED', { data, screenKey: this.screenKey }));
          this.shownVariants = variants;
        },
        mode === 'modal' && this.checkAgain(),
      ],
      rejected: (error) => {
        if (!this.shownVariants) return action('FETCH_PRODUCT_DETAIL_REJECTED', { error });
        this.variants = new Map(this.shownVariants);
        return [action('FETCH_PRODUCT_DETAIL_REJECTED', { error, keepsProduct: true }), openFailureSnackBar()];
      },
    });
  };

  variantValidation = (): Deferred<void> => (dispatch, getState) => {
    const { variants } = getState().productDetail.product;
    const lacking = variants?.filter(lacksChoice).map((group) => ({ ...group, validation: true }));
    if (lacking) dispatch(action('VARIANT_VALIDATION_REJECTED', { data: lacking }));
  };

  /** Also asked after a failed change: only the shop knows what has become of it. */
  fetchFavouriteStatus =
    (productPk: number): Deferred<Promise<boolean>> =>
    (dispatch, _getState, actionGetter) =>
      dispatch(
        requestSteps({
          personal: true,
          pending: action('PD_FETCH_FAVOURITE_STATUS_PENDING'),
          request: () => actionGetter('favourite._fetchFavouriteStatus', statusQuery([productPk]), 1),
          fulfilled: (data) => action('PD_FETCH_FAVOURITE_STATUS_FULFILLED', { data, productPk }),
          rejected: ({ response }) =>
            action('PD_FETCH_FAVOURITE_STATUS_REJECTED', { data: { apiError: response?.data }, productPk }),
        }),
      );

  addToFavourite =
    (productPk: number, currentProduct: Product, { snackbar }: { snackbar: SnackBarData }): Deferred<Promise<boolean>> =>
    (dispatch, getState, actionGetter) => {
      const hasList = Boolean(getState().productList.activeRouteName);
      return dispatch(
        requestSteps({
          personal: true,
          pending: action('PD_FETCH_FAVOURITE_STATUS_PENDING'),
          request: () => actionGetter('favourite._addToFavourite', productPk),
          fulfilled: (added) => [
            action('PD_ADD_TO_FAVOURITE_FULFILLED', { data: { ...added, currentProduct }, productPk }),
            hasList && actionGetter('productList.fulfilledAddProduct', { ...added, currentProduct }),
            actionGetter('favouriteList.getInitialFavourites'),
            openSnackBar(snackbar),
          ],
          rejected: (apiError) => [
            action('PD_ADD_TO_FAVOURITE_REJECTED', { data: { apiError } }),
            inBackground(this.fetchFavouriteStatus(productPk)),
          ],
        }),
      );
    };

  removeFromFavourite =
    (favouritePk: number, product: Product): Deferred<Promise<boolean>> =>
    (dispatch, getState, actionGetter) => {
      const hasList = Boolean(getState().productList.activeRouteName);
      const productPk = product.pk;
      const unmark = action('PD_CLEAR_FAVOURITE_STATUS', { productPk });
      return dispatch(
        requestSteps({
          personal: true,
          receipt: true,
          pending: action('PD_FETCH_FAVOURITE_STATUS_PENDING'),
          request: () => actionGetter('favourite._removeFromFavourite', favouritePk),
          fulfilled: () => [
            action('PD_REMOVE_FROM_FAVOURITE_FULFILLED', { data: { favouritePk, product }, productPk }),
            hasList && actionGetter('productList.fulfilledRemoveProduct', favouritePk),
            unmark,
            actionGetter('favouriteList.getInitialFavourites'),
          ],
          rejected: (apiError) => [
            unmark,
            action('PD_REMOVE_FROM_FAVOURITE_REJECTED', { data: { apiError } }),
            inBackground(this.fetchFavouriteStatus(productPk)),
          ],
        }),
      );
    };

  /** Whoever has closed the quick sheet while its choice was loading wants nothing added. */
  private checkAgain(): Deferred<void> {
    return (dispatch, getState) => {
      if (getState().productDetail.variantValidation) dispatch(this.variantValidation());
    };
  }

  private buildQueryParam() {
    return [...this.variants].map(([key, value]) => `&${key}=${encodeURIComponent(value)}`).join('');
  }
}
