import { actionsOf, storeState } from '@/framework/core/store/hooks';
import { shopperOf } from '@/framework/core/store/shopper';

/**
 * After a refused request: asks the shop whether the shopper whom the app holds is still signed in. A guest has no
 * session that could end, and a bad connection ends none.
 */
export const hasSessionEnded = async () => {
  if (shopperOf(storeState()) === undefined) return false;
  await actionsOf('auth').checkSession();
  return shopperOf(storeState()) === undefined;
};
