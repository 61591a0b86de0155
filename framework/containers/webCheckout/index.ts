import type { Completed } from '@/framework/containers/checkout/records';
import { container } from '@/framework/core/container/container';
import type { Failure } from '@/framework/core/http/request';
import { WebCheckoutActions } from './actions';

export { completedOrderUrl } from './completedOrderUrl';

const state = {
  /** An order has been placed and not yet fetched. */
  completed: false,
  /** Where the data of the last completed order lie. */
  url: null as string | null,
  sucess: { pending: true, order: {} as Partial<Completed>, error: {} as Partial<Failure> },
};

/** Follows the shop's checkout page from outside, and fetches the order that it ends with. */
export const webCheckout = container({
  state,
  actions: WebCheckoutActions,
  personal: true,
  steps: {
    WEB_CHECKOUT_OPENED: { raises: 'checkoutImpression' },
    ADD_SHIPPING_INFO: { raises: 'addShippingInfo' },
    ADD_PAYMENT_INFO: { raises: 'addPaymentInfo' },

    WEB_CHECKOUT_URL: { set: ({ payload }) => ({ url: payload, completed: true }) },
    COMPLETE_ORDER: { set: { completed: true } },
    CLEAR_ORDER: { set: { completed: false } },

    FETCH_CHECKOUT_COMPLETED_PENDING: { set: (_, { sucess }) => ({ sucess: { ...sucess, pending: true, order: {} } }) },
    // The container `checkout` maps the order.
    FETCH_CHECKOUT_COMPLETED_SUCCESS: {
      raises: ['measuringPurchases', 'measuringFirstPurchase'],
      set: ({ data }) => ({ completed: false, sucess: { pending: false, order: data, error: {} } }),
    },
    FETCH_CHECKOUT_COMPLETED_REJECTED: {
      set: ({ error }, { sucess }) => ({ completed: false, sucess: { ...sucess, pending: false, error } }),
    },
    FIRST_PURCHASE_ORDERED: { raises: 'firstPurchaseOrdered' },
  },
});
