import type { ContainerError } from '@/framework/containers/shared/ContainerError';
import { firstPageArrived, pagedList, pageFailed } from '@/framework/containers/shared/pagedList';
import { container } from '@/framework/core/container/container';
import { copyRecord } from '@/framework/core/container/records';
import { OrdersActions } from './actions';
import { OrdersMappers } from './mappers';
import type { CancellationError, Order, OrderItem, OrdersPage, ReasonsByKind } from './records';

const state = {
  ...pagedList,
  /** The orders or the refunds, as `heldList` says. */
  orders: [] as Order[],
  /** The order that arrived last: compare its `id` before drawing it. */
  orderDetail: {} as Order | { id?: undefined },
  errorDetail: {} as ContainerError,
  pendingOrderDetail: true,
  reasons: {} as ReasonsByKind,
  pendingReasons: true,
  reasonError: {} as CancellationError,
  cancellationRequest: false,
};
type Held = typeof state;

const firstPage = {
  map: 'orderMapper',
  set: ({ data, heldList }: { data: OrdersPage; heldList?: string }) => ({
    ...firstPageArrived,
    heldList,
    orders: data.orders,
    next: data.next,
  }),
} as const;

const nextPage = {
  map: 'orderMapper',
  set: ({ data }: { data: OrdersPage }, { orders }: Held) => ({
    infinitePending: false,
    error: {},
    orders: [...orders, ...data.orders],
    next: data.next,
  }),
} as const;

/** The cancel form keeps its choices on the lines of the held order. */
const changeLines = ({ orderDetail }: Held, ids: number[], changes: (line: OrderItem) => Partial<OrderItem>) => {
  if (orderDetail.id === undefined) return {};
  const items = orderDetail.items.map((line) => (ids.includes(line.id) ? copyRecord(line, changes(line)) : line));
  return { orderDetail: copyRecord(orderDetail, { items }) };
};

/** The shopper's orders: the lists, one in detail, and the form that cancels or returns its pieces. */
export const orders = container({
  state,
  model: OrdersMappers,
  actions: OrdersActions,
  personal: true,
  steps: {
    FETCH_ORDERS_PENGIND: { set: { pending: true } },
    FETCH_ORDERS_PENGIND_AS_INFINITE: { set: { infinitePending: true } },
    FETCH_ORDERS_PENGIND_FOR_CHECKOUT: {},
    FETCH_ORDERS_FULFILLED: firstPage,
    FETCH_ORDERS_FULFILLED_AS_INFINITE: nextPage,
    FETCH_ORDERS_FULFILLED_FOR_CHECKOUT: firstPage,
    FETCH_ORDERS_REJECTED: {
      set: (failed, held) => ({ ...pageFailed(failed, held), cancellationRequest: false, pendingReasons: false }),
    },

    REFUND_INITIAL_STATE: { set: { pending: false, infinitePending: false } },
    FETCH_REFUNDS_PENDING: { set: { pending: true } },
    FETCH_REFUNDS_PENDING_AS_INFINITE_REFUND: { set: { infinitePending: true } },
    FETCH_REFUNDS_FULFILLED: firstPage,
    FETCH_REFUNDS_FULFILLED_AS_INFINITE_REFUND: nextPage,
    FETCH_REFUNDS_REJECTED: { set: pageFailed },

    FETCH_ORDERS_DETAIL_PENDING: { set: { pendingOrderDetail: true } },
    FETCH_ORDERS_DETAIL_FULFILLED: {
      map: 'orderDetailMapper',
      set: ({ data }) => ({ pendingOrderDetail: false, errorDetail: {}, orderDetail: data.orderDetail }),
    },
    FETCH_ORDERS_DETAIL_REJECTED: { set: ({ error }) => ({ pendingOrderDetail: false, errorDetail: error }) },

    ORDER_INITIAL_STATE: {
      set: { pending: true, pendingReasons: true, infinitePending: false, cancellationRequest: false, reasonError: {} },
    },
    FETCH_CANCELLATION_REASONS_PENDING: { set: { pendingReasons: true } },
    FETCH_CANCELLATION_REASONS: {
      map: 'cancellationReasonsMapper',
      set: ({ data }) => ({ reasons: data.reasons.reasons, cancellationRequest: false, pendingReasons: false, pending: false }),
    },
    SELECT_ITEM: { set: ({ id, val }, held) => changeLines(held, [id], () => ({ isSelected: val })) },
    SELECT_REASON: { set: ({ id, reason }, held) => changeLines(held, [id], () => ({ reason: { ...reason } })) },
    ON_CHANGE_REASON: {
      set: ({ id, text }, held) => changeLines(held, [id], ({ reason }) => ({ reason: { ...reason, description: text } })),
    },
    CANCELLATION_REQUEST: {
      raises: 'cancelOrder',
      set: ({ orderItemsId, reason }, held) => ({
        // The entry only closes the piece until the order has been loaded again.
        ...changeLines(
          held,
          orderItemsId.map(({ id }: OrderItem) => id),
          ({ cancellationRequest }) => ({ cancellationRequest: [...cancellationRequest, reason], isSelected: false }),
        ),
        pending: false,
        pendingReasons: false,
        error: {},
        cancellationRequest: true,
      }),
    },
    CANCELLATION_REQUEST_REJECTED: {
      map: 'reasonRejected',
      set: ({ data = {} }) => ({ reasonError: data, pending: false, pendingReasons: false }),
    },

    CHANGE_ORDER_ADRESS_PENDING: { set: { pending: true } },
    CHANGE_ORDER_ADRESS_SUCCEED: { set: { pending: false, error: {} } },
    CHANGE_ORDER_ADRESS_FAIL: { set: ({ error }) => ({ pending: false, error }) },
  },
});
