import { ServiceContainer } from '@/framework/core/serviceContainer';
import { Menu } from '@/framework/screens/account/shared/Menu';
import { Page } from '@/framework/screens/shared/Page';

export const UserInfoGrid = () => (
  <Page className="account.help.gridElements.container">
    <Menu groups={ServiceContainer.get('menus').userInfo} />
  </Page>
);
