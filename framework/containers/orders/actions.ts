import { addQuery, pathSegment } from '@/framework/containers/shared/addresses';
import { ContainerActions } from '@/framework/containers/shared/ContainerActions';
import { inBackground } from '@/framework/containers/shared/inBackground';
import { type PageSteps, pageSteps } from '@/framework/containers/shared/pagedList';
import { requestSteps } from '@/framework/containers/shared/requestSteps';
import { requireList } from '@/framework/containers/shared/requireField';
import { tellFailedReload } from '@/framework/core/actions/snackBar';
import { newest } from '@/framework/core/newest';
import { action } from '@/framework/core/store/types';
import type { CancellationReason, OrderItem } from './records';

/** The shop spells these names so. */
interface AddressChange {
  order: { id: number };
  adress: { pk: number };
  order_adress_types?: ('shipping' | 'billing')[];
}

export class OrdersActions extends ContainerActions {
  /** Orders, refunds and the search fill the same list. */
  private readonly listLoads = newest();
  private readonly detailLoads = newest();

  initialState = () => action('ORDER_INITIAL_STATE');
  initialStateRefund = () => action('REFUND_INITIAL_STATE');
  selectItem = (id: number, val: boolean) => action('SELECT_ITEM', { id, val });
  selectReason = (reason: CancellationReason, id: number) => action('SELECT_REASON', { reason, id });
  onChangeReason = (text: string, id: number) => action('ON_CHANGE_REASON', { text, id });

  fetchOrders = (suffix: '' | '_AS_INFINITE' | '_FOR_CHECKOUT' = '', page?: number) =>
    pageSteps({
      ...this.listAt('orders', this.$urls.ORDERS),
      page,
      appends: suffix === '_AS_INFINITE',
      pending: `FETCH_ORDERS_PENGIND${suffix}`,
      fulfilled: `FETCH_ORDERS_FULFILLED${suffix}`,
      rejected: 'FETCH_ORDERS_REJECTED',
    });

  fetchRefunds = (suffix: '' | '_AS_INFINITE_REFUND' = '', page?: number) =>
    pageSteps({
      ...this.listAt('refunds', this.$urls.REFUNDS),
      page,
      appends: suffix === '_AS_INFINITE_REFUND',
      pending: `FETCH_REFUNDS_PENDING${suffix}`,
      fulfilled: `FETCH_REFUNDS_FULFILLED${suffix}`,
      rejected: 'FETCH_REFUNDS_REJECTED',
    });

  searchOrder = (text: string) =>
    pageSteps({
      ...this.listAt('orders', this.$urls.ORDERS),
      firstPage: addQuery(this.$urls.ORDERS, `page=1&search=${encodeURIComponent(text)}`),
      appends: false,
      pending: 'FETCH_ORDERS_PENGIND',
      fulfilled: 'FETCH_ORDERS_FULFILLED',
      rejected: 'FETCH_ORDERS_REJECTED',
    });

  /** `isSilent`: its failure shows elsewhere, or follows from a write, whose success it doesn't touch. */
  fetchOrderDetail = (orderId: number | string, isSilent = false) => {
    const url = this.$urls.ORDERS + pathSegment(orderId);
    return requestSteps({
      pending: action('FETCH_ORDERS_DETAIL_PENDING'),
      request: () => this.request({ url, headers: { referer: this.$urls.BASE_URL + url } }),
      fulfilled: (data) => action('FETCH_ORDERS_DETAIL_FULFILLED', { data }),
      rejected: (error) => [
        action('FETCH_ORDERS_DETAIL_REJECTED', { error }),
        !isSilent && tellFailedReload(({ orders }) => String(orders.orderDetail.id) === String(orderId)),
      ],
      only: this.detailLoads,
      personal: true,
    });
  };

  fetchCancellationReason = () =>
    requestSteps({
      pending: action('FETCH_CANCELLATION_REASONS_PENDING'),
      request: async () => requireList(await this.request({ url: this.$urls.CANCELLATION_REASONS }), 'results'),
      fulfilled: ({ results }) => action('FETCH_CANCELLATION_REASONS', { data: results }),
      rejected: (error) => action('FETCH_ORDERS_REJECTED', { error }),
      personal: true,
    });

  /** Asks to cancel or return these pieces, each for the reason that it holds. */
  postCancelForm = (lines: Pick<OrderItem, 'id' | 'reason'>[], number: string, orderId: number | string) => {
    const { BASE_URL, ORDERS, CANCELLATION_REQUEST } = this.$urls;
    const items = lines.map(({ id, reason }) => ({
      order_item: id,
      reason: reason.id,
      cancellation_type: reason.type,
      description: reason.description ?? '',
    }));
    const headers = { ...this.formHeaders, referer: BASE_URL + ORDERS };
    return requestSteps({
      pending: action('FETCH_ORDERS_PENGIND'),
      request: () =>
        this.request({ method: 'POST', url: CANCELLATION_REQUEST, data: { number, cancel_order_items: items }, headers }),
      receipt: true,
      fulfilled: () => [
        inBackground(this.fetchOrderDetail(orderId, true)),
        action('CANCELLATION_REQUEST', { orderItemsId: lines }),
      ],
      rejected: (apiError) => action('CANCELLATION_REQUEST_REJECTED', { data: { apiError } }),
      personal: true,
    });
  };

  changeOrderAdress = ({ order, adress, order_adress_types }: AddressChange) => {
    const data = { order: order.id, adress: adress.pk, order_adress_types };
    return requestSteps({
      pending: action('CHANGE_ORDER_ADRESS_PENDING'),
      request: () => this.request({ method: 'POST', url: this.$urls.ADDRESS_CHANGE, data }),
      receipt: true,
      fulfilled: () => action('CHANGE_ORDER_ADRESS_SUCCEED'),
      rejected: (error) => action('CHANGE_ORDER_ADRESS_FAIL', { error }),
      personal: true,
    });
  };

  private listAt(name: 'orders' | 'refunds', list: string): Pick<PageSteps, 'slice' | 'name' | 'list' | 'request' | 'only'> {
    const headers = { referer: this.$urls.BASE_URL + list };
    return { slice: ({ orders }) => orders, name, list, request: (url) => this.request({ url, headers }), only: this.listLoads };
  }
}
