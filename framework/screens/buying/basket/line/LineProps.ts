import type { BasketItem, Product } from '@/framework/containers/basket/records';

export interface LineProps {
  product: Product;
  /** The line goes along for its gift note. Quantity 0 removes it. */
  handleChangeQuantity: (pk: number, quantity: number, basketItem: BasketItem) => Promise<unknown>;
  /** For an edition whose lines have a gift-note control; they take the line's `basketItem.id`. */
  handleSubmitGiftNote?: (id: number, note: string) => unknown;
  handleRemoveGiftNote?: (id: number) => unknown;
}
