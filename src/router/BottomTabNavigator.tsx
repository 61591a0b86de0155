import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { ComponentType } from 'react';
import { retryLanguage } from '@/framework/core/actions/languageActions';
import { actionsOf, dispatch } from '@/framework/core/store/hooks';
import { useOnReconnect } from '@/framework/screens/shared/useOnReconnect';
import { Colors } from '@/framework/ui/tokens';
import { BottomTabBarContainer } from './BottomTabBarContainer';
import { createStack, stackProps } from './createStack';
import { tabs } from './tabs';

const Tabs = createBottomTabNavigator();
const Stack = createStack();

const screenOptions = { headerShown: false, tabBarActiveTintColor: Colors.primary, tabBarInactiveTintColor: Colors.grayVariant };

/** What a bad start has missed. Until the shop has said who is signed in, a shopper would be treated as a guest. */
const catchUp = () => {
  actionsOf('auth').retryCurrentUser();
  void dispatch(retryLanguage());
};
const screenListeners = { focus: catchUp };

export const BottomTabNavigator = () => {
  useOnReconnect(catchUp);
  return (
    <Tabs.Navigator
      screenListeners={screenListeners}
      screenOptions={screenOptions}
      screenLayout={stackProps.screenLayout}
      tabBar={(bar) => <BottomTabBarContainer {...bar} />}
    >
      {tabs.map(({ name, params, stack }) => (
        <Tabs.Screen key={name} name={name} initialParams={params}>
          {() => (
            <Stack.Navigator {...stackProps}>
              {stack.map(({ name, screen, params }) => (
                <Stack.Screen key={name} name={name} getComponent={screen as () => ComponentType} initialParams={params} />
              ))}
            </Stack.Navigator>
          )}
        </Tabs.Screen>
      ))}
    </Tabs.Navigator>
  );
};
