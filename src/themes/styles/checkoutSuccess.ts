import type { Sheets, Style } from '@/framework/ui/styles';
import { Colors, Fonts, Metrics } from '@/framework/ui/tokens';
import { boldText, centred, ends, filledButton, glyph, row, square, text, veil } from '@/src/themes/looks';

const { smallMargin, baseMargin, semiMargin, doubleBaseMargin, doubleSection, screenWidth } = Metrics;

const RULE = '#c6ced6';
const INK = '#242424';

const imageWidthSize = 0.2 * screenWidth;
const imageHeightSize = Math.round(imageWidthSize / (1500 / 1979));

const ruled = { borderBottomWidth: 1, borderBottomColor: RULE } satisfies Style;
const padded = { padding: doubleBaseMargin } satisfies Style;
const bold = { fontFamily: Fonts.type.bold } satisfies Style;
const body = (lineHeight: number, color?: string) => ({ ...text('normalSmallerVariant', color), lineHeight });
const spaced = (color?: string) => ({ ...body(Fonts.lineHeight.regular, color), letterSpacing: 0.4 });
/** On the narrowest phones both ways out only fit beside each other in smaller letters. */
const footerText = (color?: string) => ({ ...spaced(color), ...(Metrics.isNarrow && { fontSize: 13 }) });
const sectionTitle = { ...body(Fonts.lineHeight.regular), ...bold };
const note = { ...text('small', Colors.textDark), letterSpacing: 0.3 };

export const checkoutSuccess = {
  $rules_gridElements: {
    mainContainer: { backgroundColor: Colors.white },
    header: { ...row, ...centred, height: doubleBaseMargin, marginVertical: semiMargin },
    backIconContainer: { position: 'absolute', left: doubleBaseMargin, top: 0 },
    backIcon: glyph(Metrics.icons.small),
    headerTitle: { ...text(Fonts.size.input), lineHeight: Fonts.lineHeight.regular },
    body: { flex: 1 },
    container: { ...ruled, ...padded, alignItems: 'center', paddingTop: baseMargin, paddingBottom: Metrics.tripleBaseMargin },
    successTitleContainer: { marginTop: doubleSection * 3 - baseMargin },
    successTitleText: { ...text('h5'), textAlign: 'center' },
    successInfoContainer: { marginTop: doubleBaseMargin },
    successInfoText: { ...body(Fonts.lineHeight.h6 - 1), textAlign: 'center' },
    boldText: bold,
    sectionContainer: ruled,
    sectionContentContainer: padded,
    stickyFooter: {
      ...ends,
      width: screenWidth,
      zIndex: 1,
      paddingHorizontal: doubleBaseMargin,
      paddingVertical: baseMargin,
      borderTopWidth: 1,
      borderTopColor: Colors.borderDark,
    },
    goToOrdersButton: { ...filledButton, paddingHorizontal: semiMargin, borderWidth: 0.3, borderColor: 'transparent' },
    goToOrdersText: footerText(Colors.white),
    goToHomeButton: { ...row, flex: 1, justifyContent: 'flex-end', height: filledButton.height },
    goToHomeText: { ...footerText(), width: 120, flexShrink: 1, textAlign: 'right', paddingTop: Metrics.platformIsIos ? 2 : 0 },
    goToHomeIcon: { ...glyph(Metrics.icons.tiny - 3), marginLeft: baseMargin },
  },
  views: {
    $rules_anonymousPurchaseModal: {
      modal: { ...veil(), backgroundColor: 'rgba(50, 62, 72, 0.78)' },
      container: {
        position: 'absolute',
        right: 0,
        bottom: 0,
        left: 0,
        paddingVertical: doubleSection,
        paddingHorizontal: Metrics.isNarrow ? doubleBaseMargin : Metrics.tripleSemiMargin,
        borderTopLeftRadius: baseMargin,
        borderTopRightRadius: baseMargin,
        backgroundColor: Colors.white,
      },
      closeIconContainer: { position: 'absolute', right: doubleBaseMargin, top: semiMargin },
      closeIcon: glyph(Fonts.size.regular, Colors.textDark),
      title: { ...text('h5'), letterSpacing: 0.5, textAlign: 'center' },
      descriptionContainer: { marginTop: baseMargin, marginBottom: Metrics.doubleSemiMargin },
      description: { ...spaced(), lineHeight: Fonts.lineHeight.h5, textAlign: 'center' },
      button: { ...filledButton, borderWidth: 1, borderColor: 'transparent' },
      buttonText: { ...spaced(Colors.white), textAlign: 'center' },
    },
    $rules_dashedSeparator: {
      container: { flexDirection: 'row', overflow: 'hidden', marginVertical: semiMargin },
      dash: { width: smallMargin, height: 1, marginTop: 1, marginRight: smallMargin, backgroundColor: RULE },
    },
    $rules_orderItems: {
      sectionTitle,
      itemsContainer: { marginVertical: semiMargin },
      itemContainer: { flexDirection: 'row' },
      itemInfoContainer: { flexShrink: 1, justifyContent: 'space-between', marginLeft: baseMargin },
      productImage: { width: imageWidthSize, height: imageHeightSize, backgroundColor: Colors.backgroundGray },
      productName: text('medium', Colors.black),
      quantity: text('medium', Colors.black),
      attributeLContainer: {},
      attribute: text('medium', Colors.grayDarkVariant),
      price: body(Fonts.lineHeight.regular, Colors.textGinger),
    },
    $rules_orderSummary: {
      container: padded,
      itemContainer: { ...ends, alignItems: 'flex-start', marginVertical: smallMargin },
      sectionFirstItem: { marginTop: 0 },
      sectionLastItem: { marginBottom: 0 },
      text: spaced(),
      gingerText: { color: Colors.textGinger },
      greenText: { color: Colors.green },
      boldText: bold,
      totalText: { letterSpacing: 0.45 },
      discountName: { flex: 1, marginRight: baseMargin },
      priceTagWithIconContainer: row,
      priceTagIcon: { ...glyph(Metrics.icons.tiny, Colors.textGinger), marginRight: smallMargin },
      freeShippingContainer: { ...row, marginVertical: smallMargin },
      freeShippingIcon: { ...glyph(Metrics.icons.small), marginRight: baseMargin },
    },
    $rules_paymentInfo: {
      title: { ...sectionTitle, marginBottom: smallMargin },
      text: body(Fonts.lineHeight.h4, INK),
    },
    $rules_progressBar: {
      container: row,
      circle: {
        ...square(doubleBaseMargin),
        padding: 3,
        borderWidth: 1,
        borderColor: Colors.primary,
        borderRadius: Metrics.radiusFull,
      },
      dot: { width: '100%', height: '100%', borderRadius: Metrics.radiusFull, backgroundColor: Colors.primary },
      line: { width: doubleBaseMargin, height: 1, marginHorizontal: 3, backgroundColor: Colors.primary },
    },
    $rules_shippingInfo: {
      text: body(Fonts.lineHeight.h6 - 1, INK),
    },
  },
  widgets: {
    $rules_orderCompleteStatic: {
      container: { ...padded, paddingBottom: baseMargin },
      title: { ...boldText(Fonts.size.regular + 1), textAlign: 'left' },
      listItemContainer: { flexDirection: 'row', marginBottom: baseMargin },
      iconContainer: { ...centred, alignSelf: 'flex-start', width: 35, height: 40, marginRight: semiMargin * 0.5 },
      listItemText: { ...note, flexShrink: 1, alignSelf: 'center' },
      listItemTextBold: { ...note, ...bold, textDecorationLine: 'underline' },
    },
  },
} satisfies Sheets;
