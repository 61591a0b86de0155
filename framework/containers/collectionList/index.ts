import type { Collection } from '@/framework/containers/collectionDetail/records';
import { container } from '@/framework/core/container/container';
import { CollectionListActions } from './actions';
import { CollectionListMappers } from './mappers';

const noPage = {
  infinitePending: false,
  count: 0,
  next: null as string | null,
  previous: null as string | null,
  error: null as unknown,
};

const state = { ...noPage, pending: false, collections: [] as Collection[], currentPage: 1, itemsPerPage: 20 };

/** The shopper's collections, page by page. */
export const collectionList = container({
  state,
  model: CollectionListMappers,
  actions: CollectionListActions,
  personal: true,
  steps: {
    FETCH_COLLECTIONS_PENDING: { set: { ...noPage, pending: true } },
    FETCH_COLLECTIONS_FULFILLED: {
      map: 'fetchCollectionsMapper',
      set: ({ data: { list, ...paging } }) => ({ ...paging, pending: false, error: null, collections: list }),
    },
    FETCH_COLLECTIONS_PENDING_AS_INFINITE: { set: { infinitePending: true, error: null } },
    FETCH_COLLECTIONS_FULFILLED_AS_INFINITE: {
      map: 'fetchCollectionsMapper',
      set: ({ data: { list, ...paging } }, { collections }) => ({
        ...paging,
        infinitePending: false,
        error: null,
        collections: [...collections, ...list],
      }),
    },
    FETCH_COLLECTIONS_REJECTED: { set: ({ error }) => ({ pending: false, infinitePending: false, error }) },
    // Product lists say this type too, without a `page`.
    SET_PAGINATION: { set: ({ page }, { currentPage }) => ({ currentPage: page ?? currentPage }) },
    SET_ITEMS_PER_PAGE: { set: ({ itemsPerPage }) => ({ itemsPerPage }) },
  },
});
