import { type ProductListRoute, ProductListRoutes } from '@/framework/core/navigation/productListRoutes';
import type { Filter, PageNumber, Sorter } from './query';
import type { Category, ListError, ProductList } from './records';

/** Where the lists live that are opened above the tabs, whose routes have no key. */
const KEYLESS = 'KeylessProductList';

export type RouteKey = ProductListRoute | typeof KEYLESS;
export const ROUTE_KEYS: RouteKey[] = [...Object.values(ProductListRoutes), KEYLESS];

/** One list: what it asks the shop, and what the shop has answered. */
export interface ProductListRouteState extends Omit<ProductList, 'category' | 'extraData'> {
  /** Absent after a failure to which the shop gave no response. */
  error?: ListError;
  /** A first page is under way. */
  pending: boolean;
  /** Favourites are being read, added or removed: the hearts are disabled. */
  pendingFavouriteStatus: boolean;
  favouriteError: { apiError?: { nonFieldErrors?: string } };
  /** There are products of a first page to show. */
  initialSuccess: boolean;
  /** A next page is under way. */
  infinitePending: boolean;
  currentFilters: Filter[];
  currentSorters: Sorter[];
  /** The page last asked for. */
  currentPagination: [PageNumber];
  /** The choices that belong to the products on show. A failed sort, filter or refresh falls back to them. */
  shown?: Pick<ProductListRouteState, 'facets' | 'currentFilters' | 'currentSorters' | 'currentPagination'>;
  /** The list's address without its query; "" is the whole catalogue. */
  url: string;
  category?: Category;
  /** The screen that started this list. Several screens can share one route key, each lying on the last. */
  startedBy: string;
  /** The screen whose response this is; "" from the moment another one starts its list until that is answered. */
  screenKey: string;
  /** The newest first page asked for. Its next pages bear the same number. */
  loadNumber: number;
}

export type ProductListState = Partial<Record<RouteKey, ProductListRouteState>> & {
  numOfColumns: number;
  /** The list that the actions work on. */
  activeRouteName?: ProductListRoute;
};

export const freshList: ProductListRouteState = {
  error: {},
  pending: true,
  pendingFavouriteStatus: false,
  favouriteError: {},
  initialSuccess: false,
  facets: [],
  sorts: [],
  pagination: {},
  products: [],
  infinitePending: false,
  landingPage: {},
  currentFilters: [],
  currentSorters: [],
  currentPagination: [{ page: 1 }],
  url: '',
  startedBy: '',
  screenKey: '',
  loadNumber: 0,
};

export const activeKey = ({ activeRouteName }: ProductListState): RouteKey => activeRouteName || KEYLESS;

/** The list of a route. It stays the same record until something in it changes, so a screen may pick it whole. */
export const listOf = (slice: ProductListState, routeKey?: RouteKey) => slice[routeKey || KEYLESS] ?? freshList;

export const activeList = (slice: ProductListState) => listOf(slice, slice.activeRouteName);

/** There is more to show, and nothing else is being loaded. */
export const canLoadMore = ({ products, pagination, currentPagination, pending, infinitePending }: ProductListRouteState) =>
  !pending &&
  !infinitePending &&
  products.length < (pagination.totalCount ?? 0) &&
  currentPagination[0].page < (pagination.num_pages ?? 0);
