import { search } from '@/framework/containers/search';
import { SearchActions } from '@/framework/containers/search/actions';
import { SearchMappers } from '@/framework/containers/search/mappers';
import type { Search } from '@/framework/containers/search/records';
import { container } from '@/framework/core/container/container';
import type { Json } from '@/framework/core/http/request';
import { action } from '@/framework/core/store/types';

interface CustomSearch extends Search {
  customField: unknown[];
}

class CustomSearchMappers extends SearchMappers {
  override searchMapper(body: Json): CustomSearch {
    return { ...super.searchMapper(body), customField: [] };
  }
}

class Action extends SearchActions {
  customAction = (data: unknown) => action('CUSTOM_CONSTANT', { data });

  protected override found(data: object) {
    return [...super.found(data), this.customAction('customAction')];
  }
}

/**
 * A sample of a container that an edition builds on one of the framework's. No screen calls it, but it answers the same
 * types as `search` and stands later in the registry: its mapper serves both slices, and each search event is raised twice.
 */
export const customFrameworkSearch = container({
  state: { ...search.state, newConstant: undefined as true | undefined },
  model: CustomSearchMappers,
  actions: Action,
  steps: { ...search.steps, CUSTOM_CONSTANT: { set: { newConstant: true } } },
});
