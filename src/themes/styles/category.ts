import type { Sheets } from '@/framework/ui/styles';
import { Colors, Fonts, Metrics } from '@/framework/ui/tokens';
import { centred, ends, glyph, hairlineBelow, row, searchBar, text } from '@/src/themes/looks';

const availableWidth = Metrics.screenWidth - Metrics.tripleBaseMargin;
const menusWidth = Math.round(availableWidth / 5);
const treeIcon = glyph(Metrics.icons.tiny);
const rowText = { ...text(Fonts.size.regular - 1), lineHeight: Fonts.lineHeight.regular };

export const category = {
  $rules_gridElements: {
    container: { backgroundColor: Colors.background },
    contentContainer: { flex: 1, flexDirection: 'row', paddingHorizontal: Metrics.doubleBaseMargin },
    ...searchBar,
    searchBar: { ...searchBar.searchBar, marginTop: Metrics.baseMargin, marginBottom: Metrics.doubleBaseMargin },
    menus: { width: menusWidth },
    subMenus: { width: availableWidth - menusWidth, paddingLeft: Metrics.doubleBaseMargin },
    categoryItem: {
      ...centred,
      minHeight: 44,
      marginBottom: Metrics.baseMargin,
      paddingVertical: Metrics.baseMargin,
      borderWidth: 1,
      borderRadius: 13,
      borderColor: Colors.white,
    },
    categoryItemActive: { borderColor: Colors.primary },
    imageWrapper: { width: Metrics.images.medium, marginBottom: Metrics.smallMargin, borderRadius: Metrics.radius },
    categoryItemTitle: { ...text(10, Colors.grayDarkVariant), lineHeight: 15, textAlign: 'center' },
    categoryItemTitleActive: { color: Colors.primary },
    menuItemWrapper: { alignSelf: 'stretch' },
    menuItem: { ...ends, ...hairlineBelow, minHeight: 50 },
    seeAllWrapper: { ...row, height: 50 },
    seeAllText: { ...text('medium'), textDecorationLine: 'underline' },
    subMenuItem: { ...ends, minHeight: 44, paddingLeft: Metrics.semiMargin },
    menuItemTitle: { ...rowText, flex: 1, paddingRight: Metrics.baseMargin },
    menuItemIcon: treeIcon,
    menuItemBackIcon: treeIcon,
    sceneWidth: { width: '100%' },
    listItemContainer: { ...ends, ...hairlineBelow, minHeight: 50 },
    listDropItemWithImage: row,
    imageMargin: { marginRight: Metrics.baseMargin },
    rowContent: { ...row, flex: 1 },
    listNavigationIcons: treeIcon,
    staticTexts: rowText,
    navigationIcons: { ...treeIcon, marginRight: Metrics.smallMargin },
    // The row that closes an opened block.
    listDropItemWrapper: { ...hairlineBelow, paddingLeft: Metrics.semiMargin, paddingBottom: 6 },
    fullWidth: { width: '100%' },
    listItemTexts: rowText,
    itemIcon: treeIcon,
  },
} satisfies Sheets;
