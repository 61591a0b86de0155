import { basketOnly } from '@/framework/screens/shared/basketOnly';
import { Page } from '@/framework/screens/shared/Page';
import { Header } from '@/framework/ui/kit';
import { MenuList } from './MenuList';
import type { MenuScreen } from './useMenu';

export const SubMenuGrid = (menu: MenuScreen) => (
  <Page className="menu.gridElements.container" header={<Header rightContent={basketOnly} />}>
    <MenuList {...menu} />
  </Page>
);
