import { Container, View } from '@/framework/ui/kit';
import { Menu } from './Menu';
import type { SideBarFields } from './SideBar';

/** What the drawer holds. It is empty while the menu is being fetched. */
export const Sidebar = ({ pending, ...menu }: SideBarFields) => (
  <Container className="sidebar.gridElements.container">
    {!pending && (
      <View className="sidebar.gridElements.menuContainer">
        <Menu {...menu} />
      </View>
    )}
  </Container>
);
