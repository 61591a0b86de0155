import { actionsOf, storeState } from '@/framework/core/store/hooks';
import { shopperOf } from '@/framework/core/store/shopper';

/**
 * After a refused request: asks the shop whether the shopper who sent it is still signed in. Give the one from before the
 * request: its refusal may have shown already that the session has ended. A guest has no session that could end, and a bad
 * connection ends none.
 */
export const hasSessionEnded = async (sender = shopperOf(storeState())) => {
  if (sender === undefined) return false;
  if (shopperOf(storeState()) !== undefined) await actionsOf('auth').checkSession();
  return shopperOf(storeState()) === undefined;
};
