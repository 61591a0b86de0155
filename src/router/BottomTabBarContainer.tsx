import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { texts } from '@/framework/core/locale/language';
import type { TabParams } from '@/framework/core/navigation/routes';
import { NavigationService } from '@/framework/core/navigation/service';
import { useFields } from '@/framework/core/store/hooks';
import { BottomTabBar, type TabRoute } from '@/src/components/BottomTabBar';

const useKeyboardShown = () => {
  const [isShown, setShown] = useState(false);
  useEffect(() => {
    // iOS can report a keyboard that has no height.
    const shows = Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) => setShown(endCoordinates.height > 0));
    const hides = Keyboard.addListener('keyboardDidHide', () => setShown(false));
    return () => {
      shows.remove();
      hides.remove();
    };
  }, []);
  return isShown;
};

/** What the tab bar does: a guest's press on a personal tab leads to sign-in, and the keyboard gets the bar's room. */
export const BottomTabBarContainer = ({ state, descriptors, navigation }: BottomTabBarProps) => {
  const { isGuest } = useFields(({ auth }) => ({ isGuest: !auth.auth.user }));

  const onPress = (tab: TabRoute, _current: unknown, focused: boolean) => {
    const params: TabParams = tab.params ?? {};
    const { defaultPrevented } = navigation.emit({ type: 'tabPress', target: tab.key, canPreventDefault: true });
    if (isGuest && params.authRequired) {
      const { route = 'SignIn', params: given } = params.redirect ?? {};
      NavigationService.navigate({ name: route, params: given ?? { ...params, title: texts().signIn.PAGE_TITLE } });
    } else if (!focused && !defaultPrevented) {
      // The tab's stack is as the shopper left it.
      navigation.navigate(tab.name);
    }
  };

  return (
    <BottomTabBar
      state={state}
      descriptors={descriptors}
      getLabel={({ label, title }) => label ?? title}
      getCurrentRoute={() => state.routes[state.index]}
      onPress={onPress}
      isVisible={!useKeyboardShown()}
    />
  );
};
