import type { Sheets, Style } from '@/framework/ui/styles';
import { Colors, Metrics } from '@/framework/ui/tokens';
import { addShadowtoBottom, centred, ends, glyph, row, text } from '@/src/themes/looks';
import { card, EDGE, pageContent, whitePage } from './orderLooks';

const emptyContainer = { ...centred, flex: 1, padding: EDGE } satisfies Style;
const filterButton = (border: number) => ({
  paddingVertical: 7 - border,
  paddingHorizontal: (Metrics.isNarrow ? 7 : 11) - border,
  borderRadius: 4,
});

export const list = {
  container: { backgroundColor: '#FFF' },
  content: pageContent,
  orderSearchContainer: { ...row, height: 37, borderBottomWidth: 1, borderBottomColor: Colors.primary },
  searchIcon: glyph(Metrics.icons.small),
  searchInput: { ...text('medium', Colors.textDark), height: 36, marginLeft: Metrics.baseMargin, padding: 0 },
  orderSearchButton: { width: '40%', alignSelf: 'flex-end' },
  emptyOrderContainer: emptyContainer,
  emptyOrderText: text(16, '#808080'),
  loadOrdersButton: addShadowtoBottom({ ...card, ...centred, padding: Metrics.semiMargin, shadow: true }),
  loadOrdersText: text('medium'),
  statusFilterWrapper: { ...ends, marginTop: Metrics.semiMargin, marginBottom: EDGE },
  statusFilterActiveBtn: { ...filterButton(1), borderWidth: 1, borderColor: Colors.primary, backgroundColor: Colors.white },
  statusFilterBtnText: { ...text('small'), ...(Metrics.isNarrow && { fontSize: 11 }) },
  statusFilterPassiveBtn: { ...filterButton(0), backgroundColor: '#e8e8e8' },
} satisfies Record<string, Style>;

const content = { ...whitePage, ...pageContent };
const cards = { marginTop: Metrics.baseMargin };
const emptyText = { ...text(16, 'gray'), textAlign: 'center' } satisfies Style;
const loadMore = { padding: Metrics.semiMargin };
const loadMoreText = { ...text('medium'), textAlign: 'center', textDecorationLine: 'underline' } satisfies Style;

export const oldOrders = {
  $rules_gridElements: {
    container: whitePage,
    content,
    orderCardsWraper: cards,
    emptyOrder: emptyText,
    loadOrdersContainer: loadMore,
    allOrdersText: loadMoreText,
    emptyOrderContainer: emptyContainer,
  },
} satisfies Sheets;

export const refunds = {
  $rules_gridElements: {
    container: whitePage,
    content,
    refundsCardsWraper: cards,
    emptyRefunds: emptyText,
    loadRefundsContainer: loadMore,
    allRefundsText: loadMoreText,
    emptyContainer,
  },
} satisfies Sheets;
