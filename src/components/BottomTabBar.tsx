import type { BottomTabBarProps as NavigatorProps } from '@react-navigation/bottom-tabs';
import { StyleSheet } from 'react-native';
import type { Translation } from '@/framework/core/locale/Translation';
import type { TabParams } from '@/framework/core/navigation/routes';
import { asGlyphName, Icon, SafeAreaInsets, spoken, Text, TouchableOpacity, View } from '@/framework/ui/kit';
import { Colors, Metrics } from '@/framework/ui/tokens';
import { centred } from '@/src/themes/looks';

export type TabRoute = NavigatorProps['state']['routes'][number];

export interface BottomTabBarProps extends Pick<NavigatorProps, 'state' | 'descriptors'> {
  activeTintColor?: string;
  inactiveTintColor?: string;
  getLabel: (params: TabParams) => Translation | string | undefined;
  getCurrentRoute: () => TabRoute | undefined;
  onPress: (route: TabRoute, currentRoute: TabRoute | undefined, focused: boolean) => void;
  /** False while the keyboard is shown. */
  isVisible: boolean;
}

const HEIGHT = 53;

const bottomTabBarStyles = StyleSheet.create({
  tabBarContainer: {
    flexDirection: 'row',
    elevation: 2,
    borderTopWidth: 1,
    borderColor: Colors.gray,
    backgroundColor: Colors.background,
    paddingBottom: Metrics.baseMargin + 2,
  },
  withSafe: { paddingTop: Metrics.smallMargin },
  bottomTabBarItem: { flex: 1, ...centred },
  tabBarIcon: { fontSize: 24 },
  tabBarLabel: { fontSize: Metrics.isNarrow ? 9 : 10, lineHeight: 13 },
});

export const BottomTabBar = ({
  state,
  descriptors,
  activeTintColor,
  inactiveTintColor,
  getLabel,
  getCurrentRoute,
  onPress,
  isVisible,
}: BottomTabBarProps) => {
  const { bottom } = SafeAreaInsets();
  if (!isVisible) return null;

  const { tabBarContainer, withSafe, bottomTabBarItem, tabBarIcon, tabBarLabel } = bottomTabBarStyles;
  // Android's inset holds the system's buttons, so the tabs stay clear of all of it.
  const padding = (bottom === 0 || Metrics.platformIsAndroid) && { ...withSafe, paddingBottom: bottom };
  return (
    <View role="tablist" defaultStyle={{ ...tabBarContainer, height: HEIGHT + bottom, ...padding }}>
      {state.routes.map((route, place) => {
        const params: TabParams = route.params ?? {};
        const options = descriptors[route.key]?.options;
        const focused = place === state.index;
        const color = focused
          ? (options?.tabBarActiveTintColor ?? activeTintColor)
          : (options?.tabBarInactiveTintColor ?? inactiveTintColor);
        const label = spoken(getLabel(params) ?? '');
        return (
          <TouchableOpacity
            key={route.key}
            role="tab"
            aria-selected={focused}
            activeOpacity={1}
            defaultStyle={bottomTabBarItem}
            onPress={() => onPress(route, getCurrentRoute(), focused)}
          >
            <Icon name={asGlyphName(params.icon)} color={color} defaultStyle={tabBarIcon} />
            {label ? (
              <Text hexColor={color} defaultStyle={tabBarLabel} numberOfLines={1} safelyTranslation>
                {label}
              </Text>
            ) : null}
          </TouchableOpacity>
        );
      })}
    </View>
  );
};
