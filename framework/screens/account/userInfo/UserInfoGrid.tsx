import { Menu } from '@/framework/screens/account/shared/Menu';
import { Page } from '@/framework/screens/shared/Page';
import { UserInfoMenuItems } from './UserInfoMenuItems';

export const UserInfoGrid = () => (
  <Page className="account.help.gridElements.container">
    <Menu groups={UserInfoMenuItems} />
  </Page>
);
