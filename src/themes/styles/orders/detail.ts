import type { Sheets, Style } from '@/framework/ui/styles';
import { Colors, Metrics } from '@/framework/ui/tokens';
import { addShadowtoBottom, boldText, centred, ends, glyph, hairlineBelow, row, text } from '@/src/themes/looks';
import { card, cardRow, EDGE, pageContent, whitePage } from './orderLooks';

const labelAndValue = { ...ends, alignItems: 'flex-start', gap: Metrics.baseMargin } satisfies Style;

export const orderDetail = {
  $rules_gridElements: {
    container: whitePage,
    content: { paddingBottom: pageContent.paddingBottom },
    infoContainer: addShadowtoBottom({ ...card, padding: Metrics.semiMargin, shadow: true }),
    itemsContainer: addShadowtoBottom({ ...card, shadow: true }),
    itemsHeader: { ...ends, ...cardRow },
    productsTextContainer: { flex: 1 },
    cancelText: text('medium', '#808080'),
    // The last line's hairline goes under the border of the next section.
    detailItemsContainer: { marginBottom: -1, paddingHorizontal: EDGE },
    summaryItem: { ...ends, ...cardRow },
    invoiceButton: { ...centred, padding: Metrics.semiMargin },
    orderInfoWrapper: { padding: EDGE, backgroundColor: '#eeeff3' },
    orderInfoRowWrapper: labelAndValue,
    orderInfoRowText: text('normal'),
    orderInfoRowGreen: text('normal', Colors.green),
    orderInfoRowTextBold: boldText('normal', Colors.textDark),
    orderInfoRowMargin: { marginTop: Metrics.baseMargin },
    orderExtraInfoSectionWrapper: { gap: Metrics.baseMargin, padding: EDGE, borderTopWidth: 1, borderTopColor: '#c6ced6' },
    orderExtraInfoSectionTitle: boldText('normal'),
    orderExtraInfoSectionTitleText: text('normal'),
    orderExtraInfoSectionText: text('normal'),
    orderExtraInfoSectionTextBold: boldText('normal'),
    sectionRow: labelAndValue,
    cancelledWrapper: {
      ...row,
      ...centred,
      marginTop: -Metrics.semiMargin,
      paddingHorizontal: EDGE,
      paddingVertical: Metrics.semiMargin,
      backgroundColor: Colors.pink,
    },
    cancelledMessage: { ...text('normal', Colors.cherryRed), flexShrink: 1, paddingTop: 3 },
    cancelledIcon: { ...glyph(Metrics.icons.small, Colors.cherryRed), marginLeft: Metrics.baseMargin },
  },
} satisfies Sheets;

export const detailViews = {
  $rules_detailItem: {
    container: { ...hairlineBelow, flexDirection: 'row', gap: Metrics.semiMargin, paddingVertical: EDGE },
    itemImage: { width: 62, height: 78 },
    infoContainer: { flex: 1, justifyContent: 'space-between' },
    nameContent: { ...text('medium', Colors.black), lineHeight: 18 },
    retailPrice: { ...text(14, Colors.grayDarkVariant), textDecorationLine: 'line-through' },
    variantContainer: { alignItems: 'flex-start' },
    itemVariantText: text('small'),
    price: text('normal', Colors.black),
  },
} satisfies Sheets;
