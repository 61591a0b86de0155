import { addQuery } from '@/framework/containers/shared/addresses';
import { ContainerActions } from '@/framework/containers/shared/ContainerActions';
import { requestSteps } from '@/framework/containers/shared/requestSteps';
import { newest } from '@/framework/core/newest';
import { action, type Deferred } from '@/framework/core/store/types';

export class CollectionListActions extends ContainerActions {
  /** A further page that arrives after a new first page belongs to a list that is gone. */
  private readonly pages = newest();

  setPagination = (page: number) => action('SET_PAGINATION', { page });
  setItemsPerPage = (itemsPerPage: number) => action('SET_ITEMS_PER_PAGE', { itemsPerPage });

  fetchCollections = (): Deferred<Promise<boolean>> => (dispatch, getState) =>
    dispatch(
      requestSteps({
        ...this.asking(`limit=${getState().collectionList.itemsPerPage}`),
        pending: [action('FETCH_COLLECTIONS_PENDING'), this.setPagination(1)],
        fulfilled: (data) => action('FETCH_COLLECTIONS_FULFILLED', { data }),
      }),
    );

  fetchNextCollections = (): Deferred<Promise<boolean>> => async (dispatch, getState) => {
    const { currentPage, itemsPerPage, next } = getState().collectionList;
    if (!next) return false;
    const page = currentPage + 1;
    return dispatch(
      requestSteps({
        ...this.asking(`page=${page}&limit=${itemsPerPage}`),
        pending: action('FETCH_COLLECTIONS_PENDING_AS_INFINITE'),
        fulfilled: (data) => [action('FETCH_COLLECTIONS_FULFILLED_AS_INFINITE', { data }), this.setPagination(page)],
      }),
    );
  };

  private asking(query: string): Omit<Parameters<typeof requestSteps>[0], 'fulfilled'> {
    return {
      only: this.pages,
      personal: true,
      request: () => this.request({ url: addQuery(this.$urls.COLLECTIONS, query), headers: { referer: this.$urls.BASE_URL } }),
      rejected: ({ response }) => action('FETCH_COLLECTIONS_REJECTED', { error: response?.data }),
    };
  }
}
