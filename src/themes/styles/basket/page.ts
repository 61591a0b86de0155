import type { Sheets } from '@/framework/ui/styles';
import { Colors, Metrics, startWindow } from '@/framework/ui/tokens';
import {
  addShadowtoBottom,
  boldText,
  centred,
  circle,
  ends,
  filledButton,
  glyph,
  grabHandle,
  row,
  text,
  veil,
} from '@/src/themes/looks';

const { width, height } = startWindow;
const { smallMargin, baseMargin, semiMargin, doubleBaseMargin } = Metrics;

const HEADER_HEIGHT = 55;
const STRIP_HEIGHT = 60;
const SHEET_RADIUS = 8;
/** On the narrowest phones the title leaves the middle, or it would run into the clear button. */
const TITLE_SHIFT = width < 360 ? 70 : 0;

const headerButton = { ...centred, position: 'absolute', top: doubleBaseMargin, height: Metrics.icons.tiny } as const;
const { backgroundColor: dim } = veil();

export const page = {
  $rules_gridElements: {
    container: { backgroundColor: Colors.background },
    content: { paddingBottom: Metrics.doubleSemiMargin },
    contentScrollTopContainer: {
      position: 'absolute',
      right: baseMargin,
      bottom: baseMargin,
      zIndex: 999,
      padding: baseMargin,
      borderRadius: 40,
      backgroundColor: '#000',
    },
    contentScrollTopIcon: glyph(12, '#fff'),
    amountsContainer: addShadowtoBottom({
      margin: baseMargin,
      padding: baseMargin,
      borderWidth: 1,
      borderColor: '#ddd',
      backgroundColor: '#fff',
      shadow: true,
    }),
    couponCode: { padding: doubleBaseMargin },
    checkoutButtonsContainer: { backgroundColor: Colors.background },

    basketItemContainer: {
      flexDirection: 'row',
      marginHorizontal: doubleBaseMargin,
      paddingVertical: doubleBaseMargin,
      borderBottomWidth: 1,
      borderBottomColor: Colors.backgroundGrayVariant,
    },
    basketItemImg: { width: 100, height: 130, marginRight: semiMargin, backgroundColor: Colors.backgroundGray },
    basketItemAttributes: { flex: 1, justifyContent: 'space-between' },

    customHeaderWrapper: { ...row, ...centred, position: 'relative', height: HEADER_HEIGHT, paddingRight: TITLE_SHIFT },
    closeButtonWrapper: { ...headerButton, left: doubleBaseMargin },
    closeButtonIcon: { ...glyph(Metrics.icons.tiny), marginLeft: -3 },
    // A row, since in a column a phone would cut the text to the button's height.
    clearBasketWrapper: { ...headerButton, ...row, right: doubleBaseMargin },
    clearBasketText: { ...text('medium'), height: 20, textDecorationLine: 'underline' },
    clearBasketDisabled: { opacity: 0.5 },
    customHeaderTitleWrapper: { flexDirection: 'row', alignItems: 'baseline' },
    customHeaderTitleLight: text('normal'),
    customHeaderTitleBold: { ...boldText('medium'), marginLeft: smallMargin },

    // As high as the messaging button floats.
    basketSummaryMainWrapper: {
      flexDirection: 'row',
      minHeight: 85,
      paddingLeft: doubleBaseMargin,
      borderTopWidth: 1,
      borderTopColor: Colors.primary,
    },
    /** Two buttons fill the bar's corner; a single one keeps the page's margin. */
    basketSummaryInset: { paddingRight: doubleBaseMargin },
    amountsWrapper: { flex: 1, minWidth: 125, justifyContent: 'center' },
    amountsTitleWrapper: row,
    amountsTitle: text('h5', Colors.textDark),
    upArrow: { ...glyph(Metrics.icons.tiny / 2), marginLeft: smallMargin },
    totalPrice: boldText('h5', Colors.textGinger),
    checkoutButtonMainWrapper: { flex: 2, justifyContent: 'center' },
    checkoutButtonWrapper: filledButton,
    checkoutButtonText: text('normal', Colors.white),

    summaryModalWrapper: { ...veil('flex-end'), width, height, maxHeight: '100%' },
    summaryModalContentWrapper: { width: '100%', borderRadius: SHEET_RADIUS, backgroundColor: Colors.white },
    summaryModalCloseBtnWrapper: { paddingTop: semiMargin, paddingHorizontal: doubleBaseMargin, paddingBottom: smallMargin },
    summaryModalCloseBtn: { ...grabHandle, marginBottom: doubleBaseMargin, borderRadius: 3, backgroundColor: Colors.borderLight },
    summaryModalRowWrapper: { ...ends, width: '100%', marginBottom: semiMargin },
    summaryModalRowTextWrapper: { flex: 1, marginRight: baseMargin },
    summaryModalRowText: text('normal'),
    summaryModalRowTextGreen: text('normal', Colors.green),
    summaryModalRowIcon: glyph(Metrics.icons.tiny, Colors.textGinger),
    summaryModalBasketPrice: boldText('normal', Colors.textGinger),
    summaryModalTotalPrice: boldText('normal'),
    summaryModalRowTextColored: text('normal', Colors.textGinger),
    summaryModalDiveder: {
      width: '100%',
      height: 1,
      marginTop: smallMargin,
      marginBottom: doubleBaseMargin,
      backgroundColor: Colors.primary,
    },
    // It reaches under the sheet's round corners.
    summaryModalOutSide: { flex: 1, marginBottom: -SHEET_RADIUS, backgroundColor: dim },
  },
  $rules_campaigns: {
    campaignContainer: { width, height: STRIP_HEIGHT, backgroundColor: '#DEDEDE' },
    upsellContainer: { ...centred, width, height: STRIP_HEIGHT, paddingHorizontal: baseMargin },
    // Two lines of it end above the dots.
    basketCampaignText: { ...text(16, '#000000'), lineHeight: 18, textAlign: 'center' },
    campaignDotsContainer: { ...row, ...centred, position: 'absolute', right: 0, bottom: 3, left: 0, pointerEvents: 'box-none' },
    campaignDotWrapper: { ...centred, width: 20, height: 12 },
    campaignDefaultDot: { ...circle(8), backgroundColor: '#ccc' },
    campaignActDot: { ...circle(8), backgroundColor: 'black' },
  },
  $rules_couponCode: {
    container: { ...ends, alignItems: 'flex-start' },
    couponInputWrapper: { position: 'relative', flex: 1, flexDirection: 'row' },
    couponInput: {
      ...text(15, Colors.black),
      height: 50,
      marginBottom: smallMargin,
      paddingHorizontal: semiMargin,
      borderWidth: 1,
      borderColor: '#848484',
    },
    couponInputLabelWrapper: {
      position: 'absolute',
      top: -8,
      left: semiMargin,
      zIndex: 1,
      paddingHorizontal: smallMargin,
      backgroundColor: Colors.white,
    },
    couponInputLabelText: text('small'),
    couponBtnWrapper: {
      ...centred,
      height: 50,
      marginLeft: baseMargin,
      paddingHorizontal: doubleBaseMargin,
      borderWidth: 1,
      borderColor: Colors.primary,
    },
    couponBtnText: text('normal'),
  },
} satisfies Sheets;
