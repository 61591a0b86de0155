import type { ApiError } from '@/framework/containers/shared/ContainerError';
import { container } from '@/framework/core/container/container';
import { CheckoutActions } from './actions';
import { CheckoutMappers } from './mappers';
import type { CheckoutError, IndexPage, Provider } from './records';

const state = {
  /** Stays true after a response: the basket screen spins only while this and the basket's own flag are both up. */
  pending: false,
  error: {} as CheckoutError,
  indexPage: {} as IndexPage,
  guestLogin: { pending: false, isLogin: false } as { pending: boolean; isLogin: boolean; error?: unknown },
  /** Fast checkout: who offers it, and the payment page of the chosen one. */
  providers: { pending: false, list: [] as Provider[], redirect_url: '', error: {} as ApiError },
};

/** All that goes before the payment page: buying as a guest, and fast checkout. */
export const checkout = container({
  state,
  model: CheckoutMappers,
  actions: CheckoutActions,
  steps: {
    FETCH_CHECKOUT_PENDING: { set: { pending: true } },
    CHECKOUT_FULFILLED: {
      map: 'checkoutMapper',
      set: ({ data }, { guestLogin }) => ({ indexPage: data.checkout.indexPage, guestLogin: { ...guestLogin, isLogin: false } }),
    },
    CHECKOUT_REJECTED: { set: ({ error }) => ({ pending: false, error }) },

    GUEST_LOGIN_FULFILLED: {
      map: 'checkoutMapper',
      set: ({ data }) => ({ guestLogin: { pending: false, isLogin: !data.checkout.isRefused }, error: data.checkout.errors }),
    },
    CHECKOUT_GUEST_LOGIN_REJECTED: {
      map: 'errorsMapper',
      set: ({ data, error }, { guestLogin }) => ({ guestLogin: { ...guestLogin, isLogin: false, error }, error: data }),
    },
    CHECKOUT_GUEST_LOGIN_INITIAL_STATE: { set: { guestLogin: state.guestLogin } },

    CHECKOUT_PROVIDER_INDEX_PAGE_FULFILLED: {
      map: 'providersMapper',
      set: ({ data }, { providers }) => ({ providers: { ...providers, error: {}, list: data.providers } }),
    },
    CHECKOUT_PROVIDER_SELECTION_PAGE_FULFILLED: {
      map: 'providerSelectionMapper',
      set: ({ data }, { providers }) => ({ providers: { ...providers, error: data.errors, redirect_url: data.redirectUrl } }),
    },
    CHECKOUT_PROVIDER_REJECTED: { set: ({ error }, { providers }) => ({ providers: { ...providers, error, redirect_url: '' } }) },
    CHECKOUT_PROVIDER_RESET: { set: { providers: state.providers } },
    SHOPPER_CHANGED: { set: { providers: state.providers } },

    // The container `webCheckout` keeps the order.
    FETCH_CHECKOUT_COMPLETED_SUCCESS: { map: 'completedMapper' },
  },
});
