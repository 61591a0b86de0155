import type { GlyphName } from '@/framework/ui/kit';

export interface BasketItemOptions {
  /** Swiping a line aside removes it. */
  swipeToDelete: boolean;
  /** A swipe asks first, and offers to move the product to the favourites. */
  openModalForDelete: boolean;
  swipeToDeleteOptions?: { iconName?: GlyphName };
}

export const basketItemOptions: BasketItemOptions = { swipeToDelete: false, openModalForDelete: false };
