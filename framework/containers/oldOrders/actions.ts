import { pathSegment } from '@/framework/containers/shared/addresses';
import { ContainerActions } from '@/framework/containers/shared/ContainerActions';
import { pageSteps } from '@/framework/containers/shared/pagedList';
import { requestSteps } from '@/framework/containers/shared/requestSteps';
import { tellFailedReload } from '@/framework/core/actions/snackBar';
import { newest } from '@/framework/core/newest';
import { action } from '@/framework/core/store/types';

export class OldOrdersActions extends ContainerActions {
  private readonly listLoads = newest();
  private readonly detailLoads = newest();

  initialStateOldOrder = () => action('OLD_ORDERS_INITIAL_STATE');

  fetchOldOrders = (suffix: '' | '_AS_INFINITE_OLD_ORDERS' = '', page?: number) => {
    const { BASE_URL, OLD_ORDERS } = this.$urls;
    return pageSteps({
      slice: ({ oldOrders }) => oldOrders,
      name: 'oldOrders',
      list: OLD_ORDERS,
      page,
      appends: suffix === '_AS_INFINITE_OLD_ORDERS',
      request: (url) => this.request({ url, headers: { referer: BASE_URL + OLD_ORDERS } }),
      pending: `FETCH_OLD_ORDERS_PENDING${suffix}`,
      fulfilled: `FETCH_OLD_ORDERS_FULFILLED${suffix}`,
      rejected: 'FETCH_OLD_ORDERS_REJECTED',
      only: this.listLoads,
    });
  };

  fetchOldOrderDetail = (orderId: number | string) => {
    const url = this.$urls.OLD_ORDERS + pathSegment(orderId);
    return requestSteps({
      pending: action('FETCH_OLD_ORDERS_DETAIL_PENDING'),
      request: () => this.request({ url, headers: { referer: this.$urls.BASE_URL + url } }),
      fulfilled: (data) => action('FETCH_OLD_ORDERS_DETAIL_FULFILLED', { data }),
      rejected: (error) => [
        action('FETCH_OLD_ORDERS_DETAIL_REJECTED', { error }),
        tellFailedReload(({ oldOrders }) => String(oldOrders.oldOrderDetail.id) === String(orderId)),
      ],
      only: this.detailLoads,
      personal: true,
    });
  };
}
