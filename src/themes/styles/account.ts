import type { Sheets } from '@/framework/ui/styles';
import { Colors, Fonts, Metrics, startWindow } from '@/framework/ui/tokens';
import { boldText, centred, circle, ends, glyph, questionSheet, row, text } from '@/src/themes/looks';

const { baseMargin, semiMargin, doubleBaseMargin } = Metrics;

const page = { backgroundColor: Colors.background };
const rowPadding = { paddingHorizontal: doubleBaseMargin, paddingVertical: semiMargin };
const rowText = (color: string) => ({ ...text(18, color), lineHeight: 22 });
const lineBelow = { borderBottomWidth: 1, borderBottomColor: Colors.borderLight };
const BODY_SIZE = Fonts.size.regular - 1;

export const account = {
  $rules_gridElements: {
    container: page,
    content: { paddingBottom: doubleBaseMargin },
    firstNameWrapper: { ...centred, padding: doubleBaseMargin, backgroundColor: '#eeeff3' },
    firstNameText: { ...text('h5'), textAlign: 'center' },
    logoutWrapper: rowPadding,
    logoutText: rowText(Colors.grayVariant),
    ...questionSheet,
  },
  corporate: {
    $rules_gridElements: {
      container: page,
      content: { paddingBottom: doubleBaseMargin },
      htmlWrapper: { paddingHorizontal: doubleBaseMargin, marginBottom: semiMargin },
      htmlContentStyle: { ...text(BODY_SIZE), lineHeight: 22 },
      htmlContentBold: text('h4'),
      image: { ...centred, width: Metrics.screenWidth, height: Metrics.screenWidth / 2.85, marginBottom: semiMargin },
      imageTitle: text(BODY_SIZE, Colors.white),
      circle: { ...circle(50), position: 'absolute', left: 20, backgroundColor: '#FFFAF6' },
      statsContainer: { ...row, flexWrap: 'wrap', justifyContent: 'space-around', marginRight: doubleBaseMargin },
      statsItem: { ...row, padding: semiMargin },
      icon: glyph(Metrics.icons.medium),
      statsInfoWrapper: { marginLeft: semiMargin },
      count: boldText('h4'),
      statsText: text(BODY_SIZE, '#b49d8f'),
    },
  },
  help: {
    $rules_gridElements: {
      container: page,
      content: { ...page, padding: doubleBaseMargin },
      arrowIcon: glyph(10),
      removeAddIcon: glyph(Metrics.icons.tiny),
      generalItem: { ...ends, ...lineBelow, padding: semiMargin },
      generalTitle: { ...boldText(BODY_SIZE), lineHeight: 22, flexShrink: 1 },
      itemContainer: { ...page, ...lineBelow, ...rowPadding },
      questionContainer: { ...ends, borderLeftWidth: 2, borderLeftColor: Colors.primary },
      question: { ...text('medium'), flexShrink: 1, marginHorizontal: baseMargin },
      answerContainer: { marginHorizontal: baseMargin + 2, marginTop: baseMargin },
      htmlContent: text('medium'),
      htmlContentBold: boldText('medium'),
    },
  },
  views: {
    $rules_banner: {
      container: { ...centred, height: startWindow.height / 3 },
      nameContainer: { ...centred, ...circle(100), borderWidth: 1, borderColor: '#d0d0d0', backgroundColor: '#FFF' },
      nameTitle: { fontSize: 30, lineHeight: 40 },
      greetingText: { position: 'absolute', bottom: 10, fontSize: 19, lineHeight: 20 },
    },
    $rules_menu: {
      itemWrapper: { ...ends, ...rowPadding, ...lineBelow, borderBottomWidth: 0.5 },
      colorfulBackground: { backgroundColor: '#fffaf7' },
      itemText: { ...rowText(Colors.primary), flexShrink: 1 },
      icon: { ...glyph(Metrics.icons.tiny), marginRight: -4 },
    },
  },
} satisfies Sheets;
