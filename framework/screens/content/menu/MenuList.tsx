import { MenuTitle } from '@/framework/screens/content/shared/MenuTitle';
import { Text } from '@/framework/ui/components';
import { Icon, spoken, TouchableOpacity, View } from '@/framework/ui/kit';
import type { MenuScreen } from './useMenu';

export const MenuList = ({ groups, openRow }: MenuScreen) =>
  groups.map(({ menuTitle, items }) => (
    <View key={spoken(items[0]?.title)}>
      {[menuTitle].flat().some(Boolean) && <MenuTitle title={menuTitle} />}
      {items.map((row) => (
        <View
          key={spoken(row.title)}
          className={['menu.views.menuList.itemWrapper', row.isColorful && 'menu.views.menuList.colorfulBackground']}
        >
          <TouchableOpacity className="menu.views.menuList.item" onPress={() => openRow(row)}>
            <Text className="menu.views.menuList.itemText">{row.title}</Text>
            {row.showArrow && <Icon name="chevron-right" className="menu.views.menuList.icon" />}
          </TouchableOpacity>
        </View>
      ))}
    </View>
  ));
