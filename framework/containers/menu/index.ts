import { container } from '@/framework/core/container/container';
import { MenuActions } from './actions';
import { MenuMappers } from './mappers';
import type { Category } from './records';

const state = {
  error: [] as unknown,
  /** A fetch is under way, or none has ended yet. */
  pending: true,
  categories: [] as Category[],
};

/** The shop's categories, in the order in which its editors show them. */
export const menu = container({
  state,
  model: MenuMappers,
  actions: MenuActions,
  steps: {
    FETCH_MENU_PENDING: { set: { pending: true, error: [] } },
    FETCH_MENU_FULLFILLED: { map: 'menuMapper', set: ({ data }) => ({ pending: false, error: [], categories: data.menu }) },
    FETCH_MENU_REJECTED: { set: ({ error }) => ({ pending: false, error }) },
    CATEGORY_IMPRESSION: { raises: 'categoryImpression' },
  },
});
