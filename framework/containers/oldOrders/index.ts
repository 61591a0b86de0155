import { firstPageArrived, pagedList, pageFailed } from '@/framework/containers/shared/pagedList';
import { container } from '@/framework/core/container/container';
import { OldOrdersActions } from './actions';
import { OldOrdersMappers } from './mappers';
import type { OldOrder } from './records';

const state = {
  ...pagedList,
  oldOrders: [] as OldOrder[],
  /** The order that arrived last: compare its `id` before drawing it. */
  oldOrderDetail: {} as OldOrder | { id?: undefined },
  pendingOldOrderDetail: true,
};

/** The shopper's orders in the shop's former system. They can only be read. */
export const oldOrders = container({
  state,
  model: OldOrdersMappers,
  actions: OldOrdersActions,
  personal: true,
  steps: {
    OLD_ORDERS_INITIAL_STATE: {},
    FETCH_OLD_ORDERS_PENDING: { set: { pending: true } },
    FETCH_OLD_ORDERS_PENDING_AS_INFINITE_OLD_ORDERS: { set: { infinitePending: true } },
    FETCH_OLD_ORDERS_FULFILLED: {
      map: 'oldOrderMapper',
      set: ({ data, heldList }) => ({ ...firstPageArrived, heldList, oldOrders: data.orders, next: data.next }),
    },
    FETCH_OLD_ORDERS_FULFILLED_AS_INFINITE_OLD_ORDERS: {
      map: 'oldOrderMapper',
      set: ({ data }, held) => ({
        infinitePending: false,
        error: {},
        oldOrders: [...held.oldOrders, ...data.orders],
        next: data.next,
      }),
    },
    FETCH_OLD_ORDERS_REJECTED: { set: pageFailed },

    FETCH_OLD_ORDERS_DETAIL_PENDING: { set: { pendingOldOrderDetail: true } },
    FETCH_OLD_ORDERS_DETAIL_FULFILLED: {
      map: 'oldOrderDetailMapper',
      set: ({ data }) => ({ pendingOldOrderDetail: false, oldOrderDetail: data.orderDetail }),
    },
    FETCH_OLD_ORDERS_DETAIL_REJECTED: { set: ({ error }) => ({ pendingOldOrderDetail: false, error }) },
  },
});
