import type { Sheets } from '@/framework/ui/styles';
import { Colors, Fonts, Metrics, startWindow } from '@/framework/ui/tokens';
import { boldText, centred, glyph, row, text } from '@/src/themes/looks';
import { agreementViewer } from '@/src/themes/signInLooks';
import { besidePicture, EDGE, linePicture, pageContent, thinFrame, whitePage } from './orderLooks';

const REASON_SIZE = Metrics.isNarrow ? 'small' : 'medium';
const { width, height } = startWindow;
const box = { ...thinFrame, marginTop: Metrics.semiMargin, padding: Metrics.semiMargin };

export const cancelRefund = {
  $rules_agreementModal: agreementViewer({ grows: false }),
  $rules_gridElements: {
    container: { ...whitePage, flex: 1 },
    content: pageContent,
    addressLinesContainer: box,
    addressLine2Wrapper: { marginTop: Metrics.baseMargin },
    itemsContainer: { ...box, gap: EDGE },
    agreementCheckBoxContainer: box,
    confirmButtonContainer: {
      paddingHorizontal: Metrics.tripleBaseMargin,
      paddingVertical: Metrics.semiMargin,
      borderTopWidth: 1,
      borderTopColor: Colors.primary,
    },
  },
} satisfies Sheets;

export const cancelViews = {
  $rules_cancelItem: {
    container: { ...row, gap: Metrics.baseMargin },
    ...linePicture,
    itemContainer: { flex: 1, flexDirection: 'row' },
    itemInfoContainer: besidePicture,
    cancelledItemText: boldText('small', Colors.cherryRed),
    reasonButton: row,
    reasonLabel: { ...boldText(REASON_SIZE), flexShrink: 1 },
    selectReasonLabel: { ...boldText(REASON_SIZE, Colors.blue), flexShrink: 1 },
    selectReasonIcon: { ...glyph(10), marginLeft: Metrics.smallMargin },
  },
  $rules_cancelSuccessBox: {
    boxContainer: { ...centred, flex: 1 },
    icon: glyph(Metrics.icons.xxl),
    successMessage: {
      ...text('normal', Colors.black),
      lineHeight: Fonts.lineHeight.h6,
      textAlign: 'center',
      marginHorizontal: Metrics.tripleSemiMargin,
      marginVertical: Metrics.doubleSemiMargin,
    },
  },
  $rules_reasonsModal: {
    reasonsModalOuterButton: { width, height },
    reasonsScrollViewWrapper: {
      position: 'absolute',
      bottom: 0,
      width,
      height: 200,
      backgroundColor: '#fff',
      borderTopWidth: 0.5,
      borderTopColor: '#333',
    },
    reasonScrollView: { width },
    reasonWrapper: { justifyContent: 'center', width: '100%', minHeight: 44, padding: 10 },
    reasonText: { ...text(14), textAlign: 'center' },
  },
  $rules_refundSuccessBox: {
    refundDescriptionContainer: box,
    refundDetailContainer: box,
    refundTitle: { ...boldText('normal'), textAlign: 'center' },
    refundContent: { ...text('medium'), marginTop: Metrics.smallMargin, textAlign: 'center' },
  },
} satisfies Sheets;
