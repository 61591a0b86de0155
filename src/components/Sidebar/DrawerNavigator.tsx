import {
  createNavigatorFactory,
  type DrawerActionHelpers,
  type DrawerNavigationState,
  DrawerRouter,
  type DrawerRouterOptions,
  type ParamListBase,
  useNavigationBuilder,
} from '@react-navigation/core';
import type { ComponentType, ReactNode } from 'react';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { Drawer } from './Drawer';
import { SideBar } from './SideBar';
import { Sidebar } from './SidebarView';

type State = DrawerNavigationState<ParamListBase>;
type Nothing = Record<string, never>;

/** The navigation library keeps whether the drawer is open, so screens have `openDrawer` and going back shuts it. */
const WithDrawer = ({ children }: { children: ReactNode }) => {
  const { state, descriptors, navigation, NavigationContent } = useNavigationBuilder<
    State,
    DrawerRouterOptions,
    DrawerActionHelpers<ParamListBase>,
    Nothing,
    Nothing
  >(DrawerRouter, { children });

  return (
    <NavigationContent>
      <Drawer
        open={state.history.some(({ type }) => type === 'drawer')}
        width={ServiceContainer.get('themeConfig').sidebar.WIDTH}
        panel={<SideBar view={Sidebar} />}
        onClose={() => navigation.closeDrawer()}
      >
        {descriptors[state.routes[state.index]?.key ?? '']?.render()}
      </Drawer>
    </NavigationContent>
  );
};

const { Navigator, Screen } = createNavigatorFactory(WithDrawer)();

/** The home page with the side menu beside it: for an edition that has no tabs. It is a screen of the main stack. */
export const DrawerNavigator = ({ home }: { home: ComponentType }) => (
  <Navigator>
    <Screen name="Home" component={home} initialParams={{ isDrawerScreen: true }} />
  </Navigator>
);
