import { texts } from '@/framework/core/locale/language';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { IconButton, Image, View } from '@/framework/ui/kit';

/** The logo and a cross, for the top of a side menu. */
export const DrawerHeader = ({ navigation }: { navigation: { closeDrawer: () => void } }) => (
  <View className="components.sidebar.drawerHeader.headerTopContainer">
    <View className="components.sidebar.drawerHeader.headerLogoContainer">
      <Image source={ServiceContainer.get('themeConfig').images.LOGO} className="components.sidebar.drawerHeader.headerLogo" />
    </View>
    <IconButton
      icon="close"
      label={texts().currency.CLOSE}
      className="components.sidebar.drawerHeader.headerCloseBtnContainer"
      iconClassName="components.sidebar.drawerHeader.headerCloseBtnIcon"
      onPress={() => navigation.closeDrawer()}
    />
  </View>
);
