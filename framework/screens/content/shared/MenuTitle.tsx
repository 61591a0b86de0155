import type { MenuGroup } from '@/framework/screens/shared/menuRecords';
import { Text } from '@/framework/ui/components';
import { Icon, View } from '@/framework/ui/kit';

/** The heading over a group of menu rows. The group is always open. */
export const MenuTitle = ({ title }: { title: MenuGroup['menuTitle'] }) => (
  <View className="menu.views.menuList.menuTitleWrapper">
    <Text role="heading" className="menu.views.menuList.menuTitle">
      {title}
    </Text>
    <Icon name="down-arrow" className="menu.views.menuList.menuTitleIcon" />
  </View>
);
