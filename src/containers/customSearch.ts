import { suggestionsUrl } from '@/framework/containers/search/actions';
import { SearchMappers } from '@/framework/containers/search/mappers';
import { noResults, type Product } from '@/framework/containers/search/records';
import { ContainerActions } from '@/framework/containers/shared/ContainerActions';
import { requestSteps } from '@/framework/containers/shared/requestSteps';
import { container } from '@/framework/core/container/container';
import type { Json } from '@/framework/core/http/request';
import { newest } from '@/framework/core/newest';
import { action } from '@/framework/core/store/types';

class ProductSuggestions extends SearchMappers {
  override groupsMapper(groups: Json[]) {
    return super.groupsMapper(groups).filter(({ type }) => type === 'Product');
  }

  override productMapper(entry: Json): Product {
    const { extraData, ...product } = super.productMapper(entry);
    return product;
  }
}

class Action extends ContainerActions {
  private readonly newestSearch = newest();

  search = (searchText: string) =>
    requestSteps({
      only: this.newestSearch,
      request: () => this.request({ url: suggestionsUrl(this.$urls.SEARCH, searchText) }),
      fulfilled: (body) => action('FETCH_SEARCH_FULFILLED_CUSTOM', { data: { ...body, searchText } }),
      rejected: () => [],
    });
}

/** A sample of a container that an edition adds: it suggests products alone. No screen uses it. */
export const customSearch = container({
  state: { results: noResults },
  model: ProductSuggestions,
  actions: Action,
  steps: {
    FETCH_SEARCH_FULFILLED_CUSTOM: { map: 'searchMapper', set: ({ data }) => ({ results: data }) },
  },
});
