import { Page } from '@/framework/screens/shared/Page';
import { Header, type HeaderProps, View } from '@/framework/ui/kit';
import { MenuList } from './MenuList';
import { SelectLanguage } from './SelectLanguage';
import type { MenuScreen } from './useMenu';

const languagesAndBasket: HeaderProps['rightContent'] = (renderButton) => (
  <View className="menu.gridElements.mainContainer">
    <SelectLanguage />
    {renderButton('basket')}
  </View>
);

export const MenuGrid = (menu: MenuScreen) => (
  <Page
    className="menu.gridElements.container"
    header={<Header excludeLeft rightContent={languagesAndBasket} />}
    contentClassName="menu.gridElements.content"
  >
    <MenuList {...menu} />
  </Page>
);
