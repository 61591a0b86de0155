import type { Reducer } from 'redux';
import type { Json } from '@/framework/core/request';

/** Who is signed in, by their key. */
export const shopperOf = (state: Json): number | undefined => state?.auth?.auth.user?.pk;

/** The next shopper on this phone must not see the last one's orders, whichever way that one went. */
export const perShopper =
  (reduce: Reducer): Reducer =>
  (state, action) => {
    const shopper = shopperOf(state);
    const next = reduce(state, action);
    return shopper && shopper !== shopperOf(next) ? reduce(next, { type: 'SHOPPER_CHANGED' }) : next;
  };
