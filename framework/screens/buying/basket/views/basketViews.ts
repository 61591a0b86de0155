import { ItemRemoveButton } from '@/framework/screens/buying/basket/line/ItemRemoveButton';
import { DiscountOrGiftVoucher } from './DiscountOrGiftVoucher';
import { EmptyBasketView } from './EmptyBasketView';
import { ItemQuantitySelector } from './ItemQuantitySelector';
import { SubTotalPrice, SummaryTotalCount, TotalPrice } from './totals';

/** Ready-made parts for an edition that lays its basket out in another way. */
export const basketViews = {
  DiscountOrGiftVoucher,
  EmptyBasketView,
  ItemQuantitySelector,
  ItemRemoveButton,
  SubTotalPrice,
  SummaryTotalCount,
  TotalPrice,
};
