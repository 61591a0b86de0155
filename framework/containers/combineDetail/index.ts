import { container } from '@/framework/core/container/container';
import { CombineDetailActions } from './actions';
import { CombineDetailMappers } from './mappers';
import type { DetailProduct, Product } from './records';

const state = {
  error: [] as unknown,
  pending: true,
  product: {} as Partial<DetailProduct>,
  group_products: [] as Product[],
  /** The screen whose set this is. After a failed load it is still the one before. */
  screenKey: '',
};

/** A set of products that go together, with its members. */
export const combineDetail = container({
  state,
  model: CombineDetailMappers,
  actions: CombineDetailActions,
  steps: {
    FETCH_COMBINE_DETAIL_PENDING: { set: { pending: true, error: [] } },
    FETCH_COMBINE_DETAIL_FULFILLED: {
      map: 'combineMapper',
      raises: 'combineImpression',
      set: ({ data, screenKey }) => ({
        pending: false,
        error: [],
        product: data.product,
        group_products: data.groupProducts,
        screenKey,
      }),
    },
    FETCH_COMBINE_DETAIL_REJECTED: { set: ({ error }) => ({ pending: false, error }) },
  },
});
