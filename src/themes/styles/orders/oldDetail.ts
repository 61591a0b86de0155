import type { Sheets } from '@/framework/ui/styles';
import { Fonts, Metrics } from '@/framework/ui/tokens';
import { boldText, ends, text } from '@/src/themes/looks';
import { besidePicture, card, cardRow, linePicture, pageContent, whitePage } from './orderLooks';

const label = { fontFamily: Fonts.type.bold };

export const oldOrderDetail = {
  $rules_gridElements: {
    container: whitePage,
    content: pageContent,
    infoContainer: { ...card, gap: Metrics.baseMargin, padding: Metrics.semiMargin },
    numberLabel: label,
    dateLabel: label,
    shippingAddressLabel: label,
    statusLabel: label,
    itemsContainer: card,
    itemsHeader: cardRow,
    detailItemsContainer: cardRow,
    summaryItem: { ...ends, ...cardRow },
    summaryTitle: boldText(15, '#000'),
    totalAmountLabel: boldText(15, '#000'),
  },
} satisfies Sheets;

export const oldDetailViews = {
  $rules_oldDetailItem: {
    container: { flexDirection: 'row' },
    ...linePicture,
    infoContainer: besidePicture,
    nameContent: text(14),
    orderSeparator: { width: '100%', height: 1, marginVertical: 15, backgroundColor: '#ddd' },
  },
} satisfies Sheets;
