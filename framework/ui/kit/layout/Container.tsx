import { type NavigationProp, type ParamListBase, useIsFocused, useNavigation } from '@react-navigation/core';
import { type ReactNode, useMemo } from 'react';
import { ImageBackground, type ImageSourcePropType, StatusBar, type StatusBarStyle, StyleSheet, View } from 'react-native';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { KeyboardRoom } from '@/framework/ui/platform/KeyboardAware';
import { getStyle, type Styled } from '@/framework/ui/styles';
import { SafeArea } from './SafeArea';

export interface ContainerProps extends Styled {
  /** Takes the place of the classes. */
  bgImageSource?: ImageSourcePropType;
  topBg?: string;
  bottomBg?: string;
  excludeEdges?: readonly ('top' | 'bottom')[];
  barStyle?: StatusBarStyle;
  statusBarTransparent?: boolean;
  keyboardVerticalOffset?: number;
  children?: ReactNode;
}

const { fill } = StyleSheet.create({ fill: { flex: 1 } });

/** Inside the tabs it is their bar that keeps clear of the home indicator. */
const useIsOutsideTabs = () => {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  return useMemo(() => {
    const parent = navigation.getParent();
    return Boolean(parent) && [navigation, parent].every((navigator) => navigator?.getState()?.type !== 'tab');
  }, [navigation]);
};

/** The root of a screen: status bar, the strips at the phone's edges, and room for the keyboard. */
export const Container = ({
  className,
  defaultStyle,
  bgImageSource,
  topBg = ServiceContainer.get('themeConfig').elements.container.topBg,
  bottomBg = ServiceContainer.get('themeConfig').elements.container.bottomBg,
  excludeEdges,
  barStyle = 'dark-content',
  statusBarTransparent = false,
  keyboardVerticalOffset,
  children,
}: ContainerProps) => {
  const isFocused = useIsFocused();
  const isOutsideTabs = useIsOutsideTabs();
  return (
    <View testID="containerWrapper" style={fill}>
      {isFocused && <StatusBar barStyle={barStyle} translucent={statusBarTransparent} backgroundColor={topBg} />}
      {!excludeEdges?.includes('top') && (
        <SafeArea testID="containerTopEdge" edges={['top']} defaultStyle={{ backgroundColor: topBg }} />
      )}
      {/* The bottom strip stays outside, so that the keyboard covers it instead of lifting it. */}
      <KeyboardRoom testID="containerChildren" style={fill} enabled={isFocused} keyboardVerticalOffset={keyboardVerticalOffset}>
        {bgImageSource ? (
          <ImageBackground source={bgImageSource} resizeMode="cover" style={[fill, defaultStyle]}>
            {children}
          </ImageBackground>
        ) : (
          <View style={[getStyle(className), fill, defaultStyle]}>{children}</View>
        )}
      </KeyboardRoom>
      {isOutsideTabs && !excludeEdges?.includes('bottom') && (
        <SafeArea testID="containerBottomEdge" edges={['bottom']} defaultStyle={{ backgroundColor: bottomBg }} />
      )}
    </View>
  );
};
