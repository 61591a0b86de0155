import { useFields } from '@/framework/core/store/hooks';
import { shopperOf } from '@/framework/core/store/shopper';

/** The `pk` of the signed-in user; `undefined` for a guest. */
export const useShopper = () => useFields((state) => ({ shopper: shopperOf(state) })).shopper;
