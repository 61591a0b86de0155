import { ContainerActions } from '@/framework/containers/shared/ContainerActions';
import { refuseForm } from '@/framework/containers/shared/refuseForm';
import { requestSteps } from '@/framework/containers/shared/requestSteps';
import { read } from '@/framework/core/container/records';
import type { RequestDescription } from '@/framework/core/http/request';
import { type ActionType, action, type Deferred } from '@/framework/core/store/types';
import type { ValidationResult } from '@/framework/core/validation';
import type { Provider } from './records';

/** Without it the checkout's addresses respond with their page. */
const AS_DATA = { 'x-requested-with': 'XMLHttpRequest' };

const form = (url: string, fields: object): RequestDescription => ({
  method: 'POST',
  url,
  data: new URLSearchParams(Object.entries(fields)),
  headers: { ...AS_DATA, 'content-type': 'application/x-www-form-urlencoded' },
});

export class CheckoutActions extends ContainerActions {
  initialState = () => action('CHECKOUT_GUEST_LOGIN_INITIAL_STATE');
  providerReset = () => action('CHECKOUT_PROVIDER_RESET');

  fetchCheckout = (): Deferred<Promise<boolean>> =>
    this.ask({ url: this.$urls.CHECKOUT, headers: AS_DATA }, 'CHECKOUT_FULFILLED', 'CHECKOUT_REJECTED');

  /** Gives whether the shop has answered. Whether it lets the guest in, `guestLogin.isLogin` says. */
  guestLogin = (fields: object, validation?: ValidationResult): Deferred<Promise<boolean>> =>
    validation
      ? refuseForm('CHECKOUT_REJECTED', validation)
      : this.ask(form(this.$urls.CHECKOUT_WITHOUT_LOGIN, fields), 'GUEST_LOGIN_FULFILLED', 'CHECKOUT_GUEST_LOGIN_REJECTED');

  /** Puts the shop's checkout back to its first step, before the web view opens it. */
  getIndexPage = () => this.tell(this.$urls.CHECKOUT_INDEX_PAGE);

  providerIndexPage = (): Deferred<Promise<boolean>> =>
    this.ask(
      { method: 'POST', url: this.$urls.CHECKOUT_PROVIDER_INDEX_PAGE, headers: AS_DATA },
      'CHECKOUT_PROVIDER_INDEX_PAGE_FULFILLED',
      'CHECKOUT_PROVIDER_REJECTED',
    );

  providerSelectionPage = ({ pk }: Pick<Provider, 'pk'>): Deferred<Promise<boolean>> =>
    this.ask(
      form(this.$urls.CHECKOUT_PROVIDER_SELECTION_PAGE, { checkout_provider: pk }),
      'CHECKOUT_PROVIDER_SELECTION_PAGE_FULFILLED',
      'CHECKOUT_PROVIDER_REJECTED',
    );

  /** Ends a fast checkout that the shopper has left, but never one that has been paid. */
  cancelProvider = (): Deferred<Promise<boolean>> => async (dispatch, getState) => {
    const url = read(this.$urls, 'CHECKOUT_PROVIDER_CANCEL', '/orders/checkout-provider-cancel/');
    return !getState().webCheckout.completed && dispatch(this.tell(url));
  };

  private ask(description: RequestDescription, fulfilled: ActionType, rejected: ActionType) {
    return requestSteps({
      personal: true,
      pending: action('FETCH_CHECKOUT_PENDING'),
      request: () => this.request(description),
      fulfilled: (data) => action(fulfilled, { data }),
      // The body goes as `data` too, since only that is mapped.
      rejected: ({ response }) => action(rejected, { error: response?.data ?? {}, data: response?.data }),
    });
  }

  /** A request that changes nothing in the store. */
  private tell(url: string): Deferred<Promise<boolean>> {
    return requestSteps({ request: () => this.request({ url }), ignoresBody: true, fulfilled: () => [], rejected: () => [] });
  }
}
