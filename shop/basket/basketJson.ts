/*
 * Builds the JSON of the whole basket from the bill, which supplies the lines, discounts and
 * totals. Nothing is priced here; amounts are just formatted and summed. The basket itself is
 * asked only for its key.
 */
import type { Product } from '@/shop/catalogue/product';
import { listedProduct } from '@/shop/catalogue/productJson';
import type { Context } from '@/shop/http/context';
import { amount } from '@/shop/values/money';
import { basketOf } from './baskets';
import { billOf } from './bill';
import { type Discount, sum, sumOf } from './pricing';
import { upsellMessages } from './upsell';

const discountJson = (discount: Discount) => ({ description: discount.label, discount: amount(discount.amount) });

/**
 * The size goes under the key that the product names, and the spread has to come last to replace
 * the null: with sizeKey "beden" and label "M", beden is "M" and boyut stays null.
 */
const choicesJson = ({ colour, size, sizeKey }: Product) => ({
  renk: colour?.label ?? null,
  beden: null,
  boyut: null,
  ...(sizeKey && size && { [sizeKey]: size.label }),
});

export const basketJson = ({ run, session }: Context) => {
  // `quantity` counts lines and `total_quantity` pieces: lines of 1 and 3 give 2 and 4. A line
  // without discounts has a discount_amount of null, not zero.
  const bill = billOf(run, session);
  return {
    basket: {
      pk: basketOf(run, session).pk,
      quantity: bill.lines.length,
      total_quantity: sum(bill.lines.map(({ quantity }) => quantity)),
      total_product_amount: amount(bill.full),
      total_discount_amount: amount(sumOf(bill.discounts)),
      total_amount: amount(bill.total),
      voucher_code: bill.voucher?.code ?? null,
      discounts: bill.discounts.map(discountJson),
      upsell_details: upsellMessages(bill).map((message) => ({ message })),
      basketitem_set: bill.lines.map(({ id, product, quantity, giftNote, full, discounts }) => ({
        id,
        quantity,
        total_amount: amount(full),
        discount_amount: discounts.length > 0 ? amount(sumOf(discounts)) : null,
        attributes: giftNote ? { gift_note: giftNote } : {},
        offer_badges: discounts.map(discountJson),
        product: {
          ...listedProduct(run, product),
          attributes: choicesJson(product),
          attributes_kwargs: { integration_brand: product.brand },
        },
      })),
    },
  };
};
