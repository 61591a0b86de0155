import { container } from '@/framework/core/container/container';
import { WidgetsActions } from './actions';
import { WidgetMappers } from './mappers';
import type { WidgetGroups, WidgetList } from './records';

const state = {
  error: [] as unknown,
  pending: false,
  /** A load is under way, also once its first widget has failed, which already ends `pending`. */
  isLoading: false,
  /** No groups before the first response. */
  widgets: [] as object as WidgetGroups,
  /** Despite its name, the shop's own list, from which `widgets` is made. */
  groupedWidgets: undefined as WidgetList | undefined,
};

/** The home page: which widgets it has, and their content, fetched a few at a time as the shopper scrolls. */
export const widgets = container({
  state,
  model: WidgetMappers,
  actions: WidgetsActions,
  steps: {
    FETCH_WIDGETS_PENDING: { set: { pending: true, isLoading: true, error: [] } },
    FETCH_WIDGETS_REJECTED: { set: ({ error, isLoading }) => ({ pending: false, isLoading, error }) },
    FETCH_WIDGETS_FULFILLED: {
      map: 'widgetsMapper',
      set: ({ data }) => ({ pending: false, isLoading: false, error: [], widgets: data._widgets, groupedWidgets: data.widgets }),
    },
    PROMOTION_VIEW: { raises: 'promotionView' },
    PROMOTION_IMPRESSION: { raises: 'promotionImpression' },
  },
});
