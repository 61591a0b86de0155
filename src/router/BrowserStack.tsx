import {
  type EventArg,
  type ParamListBase,
  type StackActionHelpers,
  StackActions,
  type StackNavigationState,
  StackRouter,
  type StackRouterOptions,
  useNavigationBuilder,
  useTheme,
} from '@react-navigation/core';
import type {
  NativeStackNavigationEventMap,
  NativeStackNavigationOptions,
  NativeStackNavigatorProps,
} from '@react-navigation/native-stack';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

/**
 * Lays each screen over the one before. Neither of the library's stacks suits a browser: the phones' gives covered lists no
 * size, so they forget their place, and the other renders all its cards in every frame in which the snack bar pushes it up.
 */
export const BrowserStack = (props: NativeStackNavigatorProps) => {
  const { colors } = useTheme();
  const { state, descriptors, navigation, render } = useNavigationBuilder<
    StackNavigationState<ParamListBase>,
    StackRouterOptions,
    StackActionHelpers<ParamListBase>,
    NativeStackNavigationOptions,
    NativeStackNavigationEventMap
  >(StackRouter, props);

  // A press on the selected tab returns its stack to the first screen, as on a phone.
  useEffect(
    () =>
      // @ts-expect-error: only a stack inside a tab has this event
      navigation.addListener?.('tabPress', ({ defaultPrevented }: EventArg<'tabPress', true>) => {
        const { index, key } = navigation.getState();
        if (navigation.isFocused() && index > 0 && !defaultPrevented)
          navigation.dispatch({ ...StackActions.popToTop(), target: key });
      }),
    [navigation],
  );

  return render(
    <View style={styles.stack}>
      {state.routes.map(({ key }, index) => (
        <View key={key} aria-hidden={index !== state.index} style={[styles.screen, { backgroundColor: colors.background }]}>
          {descriptors[key]?.render()}
        </View>
      ))}
    </View>,
  );
};

const styles = StyleSheet.create({
  stack: { flex: 1 },
  screen: { position: 'absolute', inset: 0, overflow: 'hidden' },
});
