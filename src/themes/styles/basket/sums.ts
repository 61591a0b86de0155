import type { Sheets } from '@/framework/ui/styles';
import { Metrics } from '@/framework/ui/tokens';
import { boldText, centred, row, text } from '@/src/themes/looks';

const sumRow = { ...row, paddingVertical: Metrics.smallMargin };
const fill = { flex: 1 };
const plain = text(14);
const red = text(14, '#D0021B');

/** For layouts that list the sums under the lines. */
export const sums = {
  $rules_campaignTotalAmount: { container: sumRow, labelWrapper: fill, totalAmountPrice: red, totalAmountText: plain },
  $rules_discounts: {
    container: sumRow,
    labelWrapper: fill,
    discountText: red,
    priceContainer: { ...row, justifyContent: 'flex-end' },
    discountPriceText: red,
  },
  $rules_orderSummaryTitle: { titleContainer: sumRow, titleWrapper: fill, summaryText: red },
  $rules_totalAmount: { container: sumRow, labelWrapper: fill, totalText: plain, priceText: plain, basketTotalPriceText: plain },
  $rules_totalCount: { container: { ...row, ...centred }, text: text(14, 'black') },
  $rules_totalDiscountAmount: {
    container: {},
    contentContainer: sumRow,
    labelWrapper: fill,
    totalDiscountAmountText: plain,
    priceText: red,
  },
  $rules_totalPayable: { container: sumRow, labelWrapper: fill, basketTotalText: plain, basketTotalPriceText: plain },
  $rules_checkoutButton: { buttonWrapper: fill },
  $rules_checkoutButtonPrice: { container: sumRow, priceWrapper: fill, totalAmountText: text(15, '#000000') },
  $rules_continueShoppingButton: {
    continueShoppingButton: { ...centred, padding: Metrics.baseMargin },
    continueShoppingText: { ...boldText(14), textDecorationLine: 'underline' },
  },
} satisfies Sheets;
