import { texts } from '@/framework/core/locale/language';
import { capitalize } from '@/framework/core/locale/letterCase';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { Menu } from '@/framework/screens/account/shared/Menu';
import { basketOnly } from '@/framework/screens/shared/basketOnly';
import { Page } from '@/framework/screens/shared/Page';
import { Text } from '@/framework/ui/components';
import { Content, Header, Spinner, spoken, View } from '@/framework/ui/kit';
import { LogoutLink } from './LogoutLink';
import type { AccountScreen } from './useAccount';

const HEADER = <Header rightContent={basketOnly} />;

export const AccountGrid = ({ firstName, pending, handleLogout }: AccountScreen) => (
  <Page className="account.gridElements.container" header={HEADER}>
    {pending ? (
      <Spinner />
    ) : (
      <Content className="account.gridElements.content">
        {!!firstName && (
          <View className="account.gridElements.firstNameWrapper">
            <Text className="account.gridElements.firstNameText" textParams={{ firstName: capitalize(spoken(firstName)) }}>
              {texts().account.HELLO}
            </Text>
          </View>
        )}
        <Menu groups={ServiceContainer.get('menus').account} />
        <LogoutLink onLogout={handleLogout} />
      </Content>
    )}
  </Page>
);
