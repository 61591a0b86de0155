import { container } from '@/framework/core/container/container';
import { SearchActions } from './actions';
import { SearchMappers } from './mappers';
import { noResults } from './records';

const state = { error: [] as unknown, pending: false, results: noResults };

/** Suggestions for the text being typed. The last ones stay while the next are asked for, and when that fails. */
export const search = container({
  state,
  model: SearchMappers,
  actions: SearchActions,
  steps: {
    FETCH_SEARCH_PENDING: { set: { pending: true, error: [] } },
    FETCH_SEARCH_REJECTED: { set: ({ error }) => ({ pending: false, error }) },
    FETCH_SEARCH_FULFILLED: {
      map: 'searchMapper',
      raises: 'searched',
      set: ({ data }) => ({ pending: false, error: [], results: data }),
    },
    BARCODE_SEARCHED: { raises: 'barcodeSearched' },
  },
});
