import type { Sheets } from '@/framework/ui/styles';
import { Colors, Fonts, Metrics } from '@/framework/ui/tokens';
import { boldText, ends, glyph, text } from '@/src/themes/looks';
import { agreementViewer } from '@/src/themes/signInLooks';

const { smallMargin, semiMargin, doubleBaseMargin } = Metrics;

const CREAM = '#FEFAF7';
const lineBelow = { borderBottomWidth: 1, borderBottomColor: Colors.borderLight };
const rowLayout = { ...ends, paddingHorizontal: doubleBaseMargin, paddingVertical: semiMargin };
const rowText = { ...text('normalSmallerVariant'), lineHeight: Fonts.lineHeight.regular, flexShrink: 1 };

export const menu = {
  $rules_gridElements: {
    container: { backgroundColor: Colors.background },
    content: { paddingBottom: doubleBaseMargin },
    mainContainer: { flexDirection: 'row', alignItems: 'flex-start', height: '100%' },
    labelContainer: { marginRight: smallMargin, paddingVertical: smallMargin, marginTop: semiMargin },
    labelBarLine: { width: 1, height: 20, marginTop: doubleBaseMargin, marginRight: smallMargin, backgroundColor: '#000' },
    selectedLanguageLabel: { ...boldText(18), lineHeight: 20 },
    languageLabel: { ...text(16), lineHeight: 20 },
  },
  agreements: {
    $rules_agreementItem: {
      ...agreementViewer({ grows: false }),
      modal: { flex: 1, backgroundColor: Metrics.platformIsIos ? 'rgba(0, 0, 0, 0.7)' : 'rgba(0, 0, 0, 0.5)' },
      safeArea: { backgroundColor: Colors.transparent },
    },
  },
  views: {
    $rules_menuList: {
      menuTitleWrapper: { ...rowLayout, ...lineBelow, backgroundColor: CREAM },
      menuTitle: rowText,
      menuTitleIcon: glyph(Metrics.icons.tiny - 7),
      itemWrapper: { ...lineBelow, flexDirection: 'row' },
      colorfulBackground: { backgroundColor: CREAM },
      item: { ...rowLayout, flex: 1, minHeight: 50 },
      itemText: rowText,
      icon: { ...glyph(Metrics.icons.tiny), marginRight: -4 },
    },
  },
} satisfies Sheets;
