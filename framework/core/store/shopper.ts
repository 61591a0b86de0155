import type { Reducer } from 'redux';
import type { Json } from '@/framework/core/http/request';

/** Who is signed in, by their key. */
export const shopperOf = (state: Json): number | undefined => state?.auth?.auth.user?.pk;

let departures = 0;

/**
 * Returns a check that is false once a shopper has signed out. Comparing users wouldn't do: a sign-in requests the
 * profile while the store still holds a guest.
 */
export const sameShopper = () => {
  const before = departures;
  return () => before === departures;
};

/** The next shopper on this phone must not see the last one's orders, however that session ended. */
export const perShopper =
  (reduce: Reducer): Reducer =>
  (state, action) => {
    const shopper = shopperOf(state);
    const next = reduce(state, action);
    if (!shopper || shopper === shopperOf(next)) return next;
    departures++;
    return reduce(next, { type: 'SHOPPER_CHANGED' });
  };
