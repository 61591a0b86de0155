import type { Sheets, Style } from '@/framework/ui/styles';
import { Colors, Fonts, Metrics } from '@/framework/ui/tokens';
import { centred, ends, glyph, row, text } from '@/src/themes/looks';

const EDGE = Metrics.doubleBaseMargin;

// The store list's header repeats the accordion's row that opened it.
const itemHeader = {
  ...ends,
  paddingVertical: Metrics.section,
  borderBottomWidth: 1,
  borderBottomColor: Colors.backgroundGrayVariant,
} satisfies Style;
const itemTitle = {
  ...text(18, Colors.textDark),
  lineHeight: 22,
  flexShrink: 1,
  marginLeft: Metrics.smallMargin,
} satisfies Style;
const itemIcon = { ...glyph(22), width: 30 } satisfies Style;
const itemRow = { ...row, flexShrink: 1 } satisfies Style;
const smallIcon = glyph(Metrics.icons.tiny + 2);

const storeLine = { ...text('medium', Colors.textDark), lineHeight: 18 } satisfies Style;

export const info = {
  $rules_store: {
    spinner: { flex: 1, ...centred },
    toggleButton: { ...itemHeader, marginHorizontal: EDGE },
    toggleButtonTitle: itemTitle,
    toggleButtonIcon: itemIcon,
    searchInputContainer: { ...row, marginHorizontal: EDGE, marginTop: EDGE, marginBottom: Metrics.smallMargin },
    searchInput: {
      flex: 1,
      height: 30,
      padding: 0,
      fontSize: Fonts.size.regular - 1,
      fontFamily: Fonts.type.base,
      color: Colors.textDark,
      borderBottomWidth: 1,
      borderBottomColor: Colors.borderLight,
      outlineWidth: 0,
      outlineStyle: 'solid',
    },
    searchIcon: { ...glyph(Metrics.icons.small), marginRight: Metrics.baseMargin },
    storeItem: {
      gap: Metrics.baseMargin,
      marginHorizontal: EDGE,
      paddingVertical: Metrics.semiMargin,
      borderBottomWidth: 0.5,
      borderBottomColor: Colors.borderLight,
    },
    row: itemRow,
    name: storeLine,
    text: { ...storeLine, flexShrink: 1, marginLeft: Metrics.baseMargin },
    listEmptyText: { ...text(16), margin: EDGE, textAlign: 'center' },
    icon: smallIcon,
    green: { color: Colors.green },
    ginger: { color: Colors.textGinger },
  },
} satisfies Sheets;

const ROW_HEIGHT = 40;
/** A logo's box with the line above it. */
const HEAD_HEIGHT = 66;

const ruled = { ...centred, borderRightWidth: 1, borderBottomWidth: 1, borderColor: Colors.borderLight } satisfies Style;
const tableCell = { ...ruled, flex: 1, height: ROW_HEIGHT, paddingHorizontal: 3 } satisfies Style;
const tableText = { ...text('small', Colors.textDark), textAlign: 'center' } satisfies Style;
const gray = { backgroundColor: Colors.backgroundGrayVariant } satisfies Style;

export const infoViews = {
  $rules_paymentOptions: {
    // It runs out of the screen, which shows that there is more to the right.
    tableContainer: { flexDirection: 'row', marginRight: -EDGE },
    tableContainerLoading: { marginRight: 0, height: HEAD_HEIGHT + 5 * ROW_HEIGHT },
    bankNameWrapper: { ...ruled, height: HEAD_HEIGHT - 1 },
    tableColumnWidth: { width: 130, borderTopWidth: 1, borderColor: Colors.borderLight },
    tableColumnWide: { width: 164 },
    tableRow: { flexDirection: 'row' },
    tableCell,
    tableCellGrayBg: { ...tableCell, ...gray },
    tableText,
    tableTextGrayBg: { ...tableText, ...gray },
    tableLeftBlock: { minWidth: 60, paddingTop: HEAD_HEIGHT },
    tableLeftCell: { ...ruled, height: ROW_HEIGHT, paddingHorizontal: Metrics.smallMargin },
    tableLeftCellFirst: { height: ROW_HEIGHT + 1, marginTop: -1, borderTopWidth: 1 },
  },
  $rules_productAccordion: {
    container: { marginHorizontal: EDGE },
    itemHeader,
    elementTitle: itemTitle,
    elementContent: text('medium', Colors.textDark),
    row: itemRow,
    elementIcon: itemIcon,
    icon: smallIcon,
    content: { paddingTop: EDGE, paddingBottom: Metrics.semiMargin },
    contentLeaving: { position: 'absolute', top: '100%', left: 0, right: 0, pointerEvents: 'none' },
    // Takes back the room under the last paragraph.
    htmlBlocks: { marginBottom: -Metrics.baseMargin },
    htmlText: text('medium', Colors.textDark),
  },
} satisfies Sheets;
