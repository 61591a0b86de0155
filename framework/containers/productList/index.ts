import { container } from '@/framework/core/container/container';
import { ProductListActions } from './actions';
import { everyList, inAskingList, inList, markAdded, markAsked, markRemoved, settling, unmarkAll } from './listChanges';
import { ProductListMappers } from './mappers';
import type { ListError, ProductList } from './records';
import { freshList, type ProductListState } from './routeState';

const state: ProductListState = { numOfColumns: 2 };

const firstPage = { currentPagination: freshList.currentPagination };
const firstPageLoaded = inAskingList<ProductList>(
  ({ data: { extraData, ...response } }, { startedBy, currentFilters, currentSorters }) => ({
    ...response,
    shown: { facets: response.facets, currentFilters, currentSorters, ...firstPage },
    pending: false,
    initialSuccess: true,
    error: {},
    screenKey: startedBy,
  }),
);
const favouriteRefused = inList(({ data }) => ({ favouriteError: data, pendingFavouriteStatus: false }));

/** The product lists, one for each route key: categories, search results, special pages. Read one with `listOf`. */
export const productList = container({
  state,
  model: ProductListMappers,
  actions: ProductListActions,
  steps: {
    SET_ACTIVE_ROUTE: { set: ({ activeRoute }) => ({ activeRouteName: activeRoute }) },
    CHANGE_DISPLAY_STYLE: { set: ({ numOfCol }) => ({ numOfColumns: numOfCol }) },
    CLEAR_PRODUCTS: {
      set: ({ screenKey }, slice) => everyList(slice, (list) => (list.startedBy === screenKey ? freshList : list)),
    },
    VIEWED_PRODUCTS_ON_PL: { raises: 'viewedProductsOnPl' },

    SET_URL: {
      set: inList(({ url, screenKey, shown }, list) => ({
        ...(list.screenKey !== screenKey && { screenKey: '', shown: undefined }),
        // Its hearts may have changed since: they are asked for again.
        ...(shown && { ...shown, ...shown.shown, products: unmarkAll(shown.products), pendingFavouriteStatus: false }),
        url,
        startedBy: screenKey,
      })),
    },
    SET_SORTER: { raises: 'setSorter', set: inList(({ data }) => ({ ...firstPage, currentSorters: data })) },
    SET_FILTER: { raises: 'setFilter', set: inList(({ filter }) => ({ ...firstPage, currentFilters: filter })) },
    // The list of collections says the same type, without `pagination`.
    SET_PAGINATION: { set: inList(({ pagination }) => (pagination ? { currentPagination: pagination } : {})) },
    SELECT_FACET: { set: inList(({ data }) => ({ facets: data })) },

    FETCH_PRODUCT_LIST_PENDING: {
      set: inList(({ loadNumber }) => ({ pending: true, infinitePending: false, error: {}, loadNumber })),
    },
    FETCH_PRODUCT_LIST_PENDING_AS_INFINITE: { set: inList(() => ({ infinitePending: true, error: {} })) },
    FETCH_PRODUCT_LIST_FULFILLED: { map: 'productListMapper', raises: 'productsImpressions', set: firstPageLoaded },
    // Analytics reports the active list, which this response isn't for.
    FETCH_PRODUCT_LIST_FULFILLED_UNSEEN: { map: 'productListMapper', set: firstPageLoaded },
    FETCH_PRODUCT_LIST_FULFILLED_AS_INFINITE: {
      map: 'productListMapper',
      set: inAskingList<ProductList>(({ data }, { products, shown, currentPagination }) => ({
        products: [...products, ...data.products],
        shown: shown && { ...shown, currentPagination },
        infinitePending: false,
        error: {},
      })),
    },
    FETCH_PRODUCT_LIST_REJECTED: {
      map: 'productListRejectMapper',
      set: inAskingList<ListError | undefined>(({ data, isNextPage }, { currentPagination: [{ page }], startedBy, shown }) =>
        isNextPage
          ? { error: data, infinitePending: false, currentPagination: [{ page: page - 1 }] }
          : { ...shown, error: data, pending: false, initialSuccess: Boolean(shown), screenKey: startedBy },
      ),
    },
    RESET_PRODUCT_LIST_REJECTED: { set: inList(() => ({ error: {} })) },

    // The containers `favourite` and `favouriteList` map the data of these.
    PL_FETCH_FAVOURITE_STATUS_PENDING: { set: inList(() => ({ pendingFavouriteStatus: true, error: {} })) },
    PL_FETCH_FAVOURITE_STATUS_FULFILLED: { set: settling(markAsked, { error: {} }) },
    PL_FETCH_FAVOURITE_STATUS_REJECTED: { set: inList(() => ({ pendingFavouriteStatus: false, error: {} })) },
    PL_ADD_TO_FAVOURITE_FULFILLED: { raises: 'addToFav', set: settling(markAdded, { favouriteError: {} }) },
    PL_ADD_TO_FAVOURITE_REJECTED: { set: favouriteRefused },
    PL_REMOVE_FROM_FAVOURITE_FULFILLED: {
      raises: ['removeFavourite', 'removeFromFavOnPl'],
      set: settling(markRemoved, { error: {} }),
    },
    PL_REMOVE_FROM_FAVOURITE_REJECTED: { set: favouriteRefused },
    PL_CLEAR_FAVOURITE_STATUS_ERROR: { set: inList(() => ({ favouriteError: {} })) },
    PL_CLEAR_FAVOURITE_STATUS: {},

    // A marked product isn't asked about again, so the lists must hear of all that another screen changes or learns.
    PD_FETCH_FAVOURITE_STATUS_FULFILLED: { set: (step, slice) => markAsked({ ...step, asked: [step.productPk] }, slice) },
    PD_ADD_TO_FAVOURITE_FULFILLED: { set: markAdded },
    BASKET_ADD_TO_FAVOURITE_FULFILLED: { set: markAdded },
    PD_REMOVE_FROM_FAVOURITE_FULFILLED: { set: markRemoved },
    FL_REMOVE_FROM_FAVOURITE_FULFILLED: { set: markRemoved },
    SHOPPER_CHANGED: {
      set: (_, slice) =>
        everyList(slice, (list) => ({
          ...list,
          products: unmarkAll(list.products),
          pendingFavouriteStatus: false,
          favouriteError: {},
        })),
    },
  },
});
