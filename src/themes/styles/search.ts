import type { Sheets } from '@/framework/ui/styles';
import { Colors, Fonts, Metrics } from '@/framework/ui/tokens';
import { boldText, glyph, hairlineBelow, row, searchBar, text } from '@/src/themes/looks';

const cardWidth = Metrics.screenWidth / 1.5;

export const search = {
  $rules_gridElements: {
    container: { backgroundColor: Colors.background },
    content: { paddingBottom: Metrics.doubleBaseMargin },
    searchContainer: searchBar.searchBar,
    inputContainer: { flex: 1 },
    searchInput: {
      ...Fonts.style.medium,
      color: Colors.primary,
      height: 40,
      paddingVertical: 0,
      paddingHorizontal: Metrics.baseMargin,
      backgroundColor: Colors.background,
      // The line under the row is the field's frame, and the caret shows the focus.
      outlineStyle: 'solid',
      outlineWidth: 0,
    },
    searchButton: { position: 'absolute', top: 5, right: 10, backgroundColor: 'transparent' },
    searchIcon: glyph(Metrics.icons.small),
  },
  views: {
    $rules_categoryMenu: {
      container: { ...row, flexWrap: 'nowrap' },
      menuItem: {
        marginRight: Metrics.baseMargin,
        paddingVertical: Metrics.baseMargin,
        paddingHorizontal: Metrics.semiMargin,
        borderRadius: 5,
        borderWidth: 1,
        borderColor: '#b1b5c3',
        backgroundColor: '#ffffff',
      },
      categoryMenuContent: boldText(15, '#798093'),
    },
    $rules_categoryResults: {
      categoriesResultContainer: { marginHorizontal: Metrics.doubleBaseMargin },
      categoryResultItemContainer: { ...row, ...hairlineBelow, minHeight: 50, backgroundColor: 'transparent' },
      categoryResultItemContent: { ...text(15, '#000'), flex: 1 },
      icon: { ...glyph(Metrics.icons.tiny), marginRight: -4 },
    },
    $rules_productResults: {
      productsResultContainer: { flexGrow: 0 },
      resultTitle: {
        ...boldText('medium'),
        marginTop: Metrics.section,
        marginBottom: Metrics.baseMargin,
        marginHorizontal: Metrics.doubleBaseMargin,
      },
      resultItemContainer: { flexWrap: 'wrap' },
      resultItemText: { ...text(Fonts.size.regular - 1, Colors.black), lineHeight: Fonts.lineHeight.regular },
      imageWrapper: {
        width: cardWidth,
        height: cardWidth * 1.25,
        marginRight: Metrics.section,
        marginBottom: Metrics.baseMargin,
        backgroundColor: Colors.backgroundGray,
      },
      image: { width: '100%', height: '100%' },
      productInfoWrapper: { width: cardWidth, marginRight: Metrics.section },
      price: { ...boldText('medium', Colors.textDark), lineHeight: 18, marginTop: Metrics.smallMargin },
      retailPrice: { ...Fonts.style.small, textDecorationLine: 'line-through' },
    },
  },
} satisfies Sheets;
