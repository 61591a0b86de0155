import { actionsOf, storeState } from '@/framework/core/store/hooks';

/** Only a basket that the shop still holds filled shows that no order was placed. */
export const isStillUnpaid = async () =>
  (await actionsOf('basket').refreshBasket()) && Boolean(storeState().basket.basket.totalQuantity);
