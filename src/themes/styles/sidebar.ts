import type { Sheets } from '@/framework/ui/styles';
import { Fonts, Metrics } from '@/framework/ui/tokens';
import { themeConfigs } from '@/src/themes/themeConfigs';

const row = { flex: 1, flexDirection: 'row', alignItems: 'center' } as const;
const entry = { padding: Metrics.semiMargin, backgroundColor: '#fff', borderBottomWidth: 1, borderBottomColor: '#9c9c9c' };
const leadingIcon = { fontSize: 17, color: '#000', marginRight: Metrics.smallMargin };

export const sidebar = {
  $rules_gridElements: {
    container: { width: themeConfigs.sidebar.WIDTH, backgroundColor: '#fff' },
    menuContainer: { flex: 1, justifyContent: 'space-between' },
    headerContainer: { ...entry, flexDirection: 'row', backgroundColor: '#fcfcfc' },
    rowContent: row,
    userIcon: { fontSize: 23, color: '#000', marginRight: Metrics.baseMargin },
    loginArea: row,
    loginRegister: { fontFamily: Fonts.type.bold, fontSize: 14, color: '#000' },
    userInfo: row,
    account: row,
    headerUserName: { fontSize: 13 },
    accountText: { fontFamily: Fonts.type.bold, fontSize: 13 },
    accountIconContainer: { marginLeft: 'auto' },
    accountIcon: { fontSize: 20, color: '#000' },
    sceneWidth: { width: '100%' },
    sidebarListItem: { ...entry, flexDirection: 'row', margin: 0, borderRadius: 0 },
    listItemText: { fontFamily: Fonts.type.base, fontSize: 14, color: '#000' },
    goToHomeContainer: row,
    goHomeIcon: leadingIcon,
    listItemContainer: row,
    goBackContainer: row,
    goBackIcon: leadingIcon,
    backTextContainer: row,
    seeAllTextContainer: row,
    sidebarListItemRow: { ...entry, flexDirection: 'row', borderBottomColor: '#333333' },
  },
} satisfies Sheets;
