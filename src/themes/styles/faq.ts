import type { Sheets } from '@/framework/ui/styles';
import { Colors, Fonts, Metrics } from '@/framework/ui/tokens';
import { boldText, centred, ends, glyph, row, square, text } from '@/src/themes/looks';

const { baseMargin, semiMargin, doubleBaseMargin, icons } = Metrics;

const BODY_SIZE = Fonts.size.regular - 1;
const ACCENT_BAR = 2;
const listRow = { paddingVertical: semiMargin, borderBottomWidth: 1, borderBottomColor: Colors.borderLight };

export const faq = {
  $rules_gridElements: {
    container: { backgroundColor: Colors.background },
    content: { padding: doubleBaseMargin },
    iconsContainer: { ...row, justifyContent: 'space-around' },
    iconButton: { ...centred, ...square(64), borderRadius: 15, backgroundColor: '#eeeff3' },
    iconMedium: glyph(icons.medium),
    iconNormal: glyph(27),
    iconSmall: glyph(icons.small),
    arrowIcon: glyph(10),
    iconTiny: glyph(icons.tiny),
    faqContainer: { borderTopWidth: 1, borderTopColor: Colors.borderLight },
    categoryItem: { ...ends, ...listRow, gap: baseMargin, minHeight: 50 },
    categoryTitle: { ...boldText(BODY_SIZE), lineHeight: 22, flexShrink: 1 },
    itemContainer: listRow,
    questionContainer: {
      ...ends,
      gap: baseMargin,
      paddingLeft: baseMargin,
      borderLeftWidth: ACCENT_BAR,
      borderLeftColor: Colors.primary,
    },
    question: { ...text('medium'), flexShrink: 1 },
    iconContainer: {
      alignSelf: 'flex-start',
      padding: baseMargin,
      borderRadius: Metrics.radiusFull,
      backgroundColor: Colors.white,
    },
    answerContainer: { marginTop: baseMargin, marginLeft: baseMargin + ACCENT_BAR },
    searchContainer: { ...row, gap: baseMargin, marginVertical: Metrics.doubleSemiMargin },
    searchInput: {
      flex: 1,
      minWidth: 0,
      height: 36,
      padding: 0,
      borderBottomWidth: 0.5,
      borderBottomColor: Colors.primary,
      fontFamily: Fonts.type.base,
      fontSize: BODY_SIZE,
      color: Colors.primary,
    },
    notFoundText: { ...text(BODY_SIZE), lineHeight: Fonts.lineHeight.regular, textAlign: 'center', marginTop: doubleBaseMargin },
  },
} satisfies Sheets;
