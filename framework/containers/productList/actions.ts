import { requestSteps } from '@/framework/containers/shared/requestSteps';
import { openFailureSnackBar } from '@/framework/core/actions/snackBar';
import type { ProductListRoute } from '@/framework/core/navigation/productListRoutes';
import { type Action, action, type Deferred } from '@/framework/core/store/types';
import { FavouriteMarkActions } from './FavouriteMarkActions';
import { filtersOf, openingFilters, selectRange, toggleChoice, withoutFilter } from './filters';
import { buildQueryParams, type Filter, parseListAddress, type Sorter } from './query';
import type { Facet, FacetChoice } from './records';
import { activeKey, activeList, canLoadMore, type ProductListRouteState } from './routeState';

type Load = Deferred<Promise<boolean>>;

export interface ListParams {
  /** May have a query of filters and a sorter. */
  url?: string;
  /** Come after those of the address. */
  filters?: Filter[];
  /** Count only where the address has none. */
  sorters?: Sorter[];
}

/** Everything here works on the active list: a screen makes its own active before it asks for anything. */
export class ProductListActions extends FavouriteMarkActions {
  private loads = 0;

  setActiveRoute = (activeRoute?: ProductListRoute) => action('SET_ACTIVE_ROUTE', { activeRoute });
  setUrl = (url: string, screenKey: string, shown?: ProductListRouteState) => action('SET_URL', { url, screenKey, shown });
  setSort = (data: Sorter[]) => action('SET_SORTER', { data });
  setPagination = (page: number) => action('SET_PAGINATION', { pagination: [{ page }] });
  _setFilter = (filter: Filter[]) => action('SET_FILTER', { filter });
  selectFacet = (data: Facet[]) => action('SELECT_FACET', { data });
  resetError = () => action('RESET_PRODUCT_LIST_REJECTED');
  viewedProductsOnPl = (data: { visibleItems: unknown[]; route: object }) => action('VIEWED_PRODUCTS_ON_PL', { data });
  /** For a screen that closes. A list that another screen has started since stays. */
  clearProducts = (screenKey: string) => action('CLEAR_PRODUCTS', { screenKey });

  /** A screen that comes to the front again hands over the list that it shows: its choices stay, and it outlives a failure. */
  getInitialProducts = ({ url, filters, sorters = [] }: ListParams, screenKey: string, shown?: ProductListRouteState) => {
    const fullUrl = url || this.$urls.PRODUCT_LIST;
    const address = parseListAddress(fullUrl);
    if (shown) return this.loadAfter(() => [this.setUrl(address.base, screenKey, shown), this.setPagination(1)]);
    return this.loadAfter(() => [
      this.setUrl(address.base, screenKey),
      this.setSort(address.sorters.length ? address.sorters : sorters),
      this.setPagination(1),
      this._setFilter(openingFilters({ url: fullUrl, filters })),
    ]);
  };

  refreshProduct = () => this.loadAfter(() => [this.setPagination(1)]);

  setSorter = (sorter?: string) => this.loadAfter(() => [this.setSort([{ sorter }])]);

  /** Applies the choices that are selected in the given facets. */
  setFilter = (facets: Facet[]) => this.loadAfter(({ currentFilters }) => [this._setFilter(filtersOf(facets, currentFilters))]);

  selectFilter = (facets: Facet[], searchKey: string, value: FacetChoice['value']) =>
    this.showAndApply(toggleChoice(facets, searchKey, value));

  selectPriceFilter = (facets: Facet[], searchKey: string, range: readonly [low: number, high: number]) =>
    this.showAndApply(selectRange(facets, searchKey, range));

  removeFilter = (key: string, value: Filter[string]) =>
    this.loadAfter(({ currentFilters }) => [this._setFilter(withoutFilter(currentFilters, key, value))]);

  /** Does nothing at the end of the list or while a page is under way: a list may report its end as often as it likes. */
  getInfiniteProducts = (): Load => async (dispatch, getState) => {
    const list = activeList(getState().productList);
    if (!canLoadMore(list)) return false;
    dispatch(this.setPagination(list.currentPagination[0].page + 1));
    return dispatch(this.getProducts('_AS_INFINITE'));
  };

  getProducts =
    (suffix: '' | '_AS_INFINITE' = ''): Load =>
    (dispatch, getState) => {
      const slice = getState().productList;
      const list = activeList(slice);
      const query = () => buildQueryParams([list.currentPagination, list.currentFilters, list.currentSorters]);
      const isNextPage = suffix !== '';
      const load = { routeKey: activeKey(slice), loadNumber: isNextPage ? list.loadNumber : ++this.loads };
      const isUnseen = () => !isNextPage && activeList(getState().productList).loadNumber !== load.loadNumber;
      return dispatch(
        requestSteps({
          pending: action(`FETCH_PRODUCT_LIST_PENDING${suffix}`, load),
          request: () => this.request({ url: `${list.url || this.$urls.PRODUCT_LIST}?${query()}` }),
          fulfilled: (data) => action(`FETCH_PRODUCT_LIST_FULFILLED${isUnseen() ? '_UNSEEN' : suffix}`, { data, ...load }),
          rejected: ({ response }) => [
            action('FETCH_PRODUCT_LIST_REJECTED', { data: { apiError: response }, isNextPage, ...load }),
            !isNextPage && !isUnseen() && this.tellFailure(),
          ],
        }),
      );
    };

  /** Where there is nothing to show, the screen says so itself. */
  private tellFailure(): Deferred<void> {
    return (dispatch, getState) => {
      const { shown, error } = activeList(getState().productList);
      if (shown && !error?.apiError?.message) dispatch(openFailureSnackBar());
    };
  }

  /** The choice shows at once, before the shop's response confirms it. */
  private showAndApply(facets: Facet[]): Load {
    return (dispatch) => {
      dispatch(this.selectFacet(facets));
      return dispatch(this.setFilter(facets));
    };
  }

  /** Changes what the list asks for, then loads its first page. */
  private loadAfter(changes: (list: ProductListRouteState) => Action[]): Load {
    return (dispatch, getState) => {
      for (const change of changes(activeList(getState().productList))) dispatch(change);
      return dispatch(this.getProducts());
    };
  }
}
