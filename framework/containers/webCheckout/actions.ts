import { ContainerActions } from '@/framework/containers/shared/ContainerActions';
import { requestSteps } from '@/framework/containers/shared/requestSteps';
import { read } from '@/framework/core/container/records';
import type { Failure } from '@/framework/core/http/request';
import { newest } from '@/framework/core/newest';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { action, type Deferred } from '@/framework/core/store/types';
import { completedOrderUrl } from './completedOrderUrl';

export class WebCheckoutActions extends ContainerActions {
  private readonly loads = newest();

  webCheckoutOpened = () => action('WEB_CHECKOUT_OPENED');
  complete = () => action('COMPLETE_ORDER');
  addShippingInfo = (ecommerce: unknown) => action('ADD_SHIPPING_INFO', { data: ecommerce });
  addPaymentInfo = (ecommerce: unknown) => action('ADD_PAYMENT_INFO', { data: ecommerce });

  /** Does nothing for any page but a completed order's. A web-hosted checkout may have signed the shopper in. */
  checkoutSuccess =
    (pageUrl: string, refreshUser = false): Deferred<void> =>
    (dispatch, _getState, actionGetter) => {
      const payload = completedOrderUrl(pageUrl);
      if (!payload) return;
      if (refreshUser) void dispatch(actionGetter('auth.getCurrentUser'));
      dispatch(action('WEB_CHECKOUT_URL', { payload }));
      void dispatch(actionGetter('basket.fetchBasket'));
    };

  getCheckoutCompleted = (url: string) =>
    requestSteps({
      only: this.loads,
      personal: true,
      pending: action('FETCH_CHECKOUT_COMPLETED_PENDING'),
      request: async () => {
        const response = await this.request({ url });
        // Any page can lead the web view to an address that looks like an order's: only the order itself proves one.
        const order = read(response.data, ServiceContainer.get('integrationMaps').checkout.COMPLETED_ORDER, {});
        if (Object.keys(order).length === 0) throw { message: 'The response holds no order' } satisfies Failure;
        return response;
      },
      fulfilled: (data) => action('FETCH_CHECKOUT_COMPLETED_SUCCESS', { data }),
      rejected: (error) => action('FETCH_CHECKOUT_COMPLETED_REJECTED', { error }),
    });

  /** While the orders are being loaded, their list is still the one from before the purchase. */
  handleFirstPurchase = (): Deferred<void> => (dispatch, getState) => {
    const { pending, orders } = getState().orders;
    if (!pending && orders.length === 1) dispatch(action('FIRST_PURCHASE_ORDERED'));
  };
}
