import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { ComponentType } from 'react';
import { Colors } from '@/framework/ui/tokens';
import { BottomTabBarContainer } from './BottomTabBarContainer';
import { createStack, stackProps } from './createStack';
import { tabs } from './tabs';

const Tabs = createBottomTabNavigator();
const Stack = createStack();

const screenOptions = { headerShown: false, tabBarActiveTintColor: Colors.primary, tabBarInactiveTintColor: Colors.grayVariant };

export const BottomTabNavigator = () => (
  <Tabs.Navigator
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
