import { ContainerActions } from '@/framework/containers/shared/ContainerActions';
import { requestSteps } from '@/framework/containers/shared/requestSteps';
import { newest } from '@/framework/core/newest';
import { type Action, action } from '@/framework/core/store/types';

export const suggestionsUrl = (path: string, searchText: string) => path + encodeURIComponent(searchText);

export class SearchActions extends ContainerActions {
  private readonly newestSearch = newest();

  barcodeSearched = (data: { searchText: string }) => action('BARCODE_SEARCHED', { data });

  search = (searchText: string) =>
    requestSteps({
      only: this.newestSearch,
      pending: action('FETCH_SEARCH_PENDING'),
      request: () => this.request({ url: suggestionsUrl(this.$urls.SEARCH, searchText) }),
      fulfilled: (body) => this.found({ ...body, searchText }),
      rejected: (error) => action('FETCH_SEARCH_REJECTED', { error }),
    });

  /** What follows from the shop's suggestions. */
  protected found(data: object): Action[] {
    return [action('FETCH_SEARCH_FULFILLED', { data })];
  }
}
