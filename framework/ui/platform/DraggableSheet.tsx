import { type ReactNode, useEffect, useRef } from 'react';
import { type StyleProp, StyleSheet, type ViewProps, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector, GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { clamp, findClosestSnapPointIndex, getSnapPointPixelWithIndex, type Stops } from './snapPoints';

interface Props extends ViewProps {
  stops: Stops;
  /** The stop at which the sheet rests; 0 is closed. */
  index: number;
  /** Lifts the sheet, and stops it from being dragged. */
  keyboardHeight: number;
  /** The stop that a drag has ended at. */
  onRelease: (index: number) => void;
  onSlideEnd: () => void;
  backdrop: ReactNode;
  bar: ReactNode;
  barHeight: number;
  contentStyle: StyleProp<ViewStyle>;
}

const STEADY_FINGER = 5;
const { layer } = StyleSheet.create({ layer: { flex: 1, overflow: 'hidden' } });

/** A sheet that follows the finger on the UI thread; only the release reaches JavaScript. Load it through `gestures`. */
export const DraggableSheet = (props: Props) => {
  const {
    stops,
    index,
    keyboardHeight,
    onRelease,
    onSlideEnd,
    backdrop,
    bar,
    barHeight,
    contentStyle,
    style,
    children,
    ...view
  } = props;
  /** 0 at the bottom of the screen, negative above it. */
  const offset = useSharedValue(0);
  const offsetOf = (snapIndex: number) => {
    'worklet';
    return -getSnapPointPixelWithIndex({ ...stops, snapIndex });
  };
  const resting = offsetOf(index);
  const highest = offsetOf(stops.snapPointsWithClose.length - 1);
  const lifted = clamp(resting - keyboardHeight, -stops.maxBottomSheetHeight, 0);

  const lastIndex = useRef<number>(undefined);
  useEffect(() => {
    // Another stop is a slide; the keyboard moves the sheet at once.
    offset.set(index === lastIndex.current ? lifted : withTiming(lifted, {}, () => scheduleOnRN(onSlideEnd)));
    lastIndex.current = index;
  }, [index, lifted, offset, onSlideEnd]);

  const pan = Gesture.Pan()
    .enabled(index > 0 && keyboardHeight === 0)
    .activeOffsetY([-STEADY_FINGER, STEADY_FINGER])
    .onUpdate(({ translationY }) => offset.set(clamp(resting + translationY, highest, 0)))
    .onEnd(({ translationY, velocityY }) => {
      // Below the bottom edge the distance would count as a height again.
      const value = Math.min(0, resting + translationY);
      const stop = findClosestSnapPointIndex({ ...stops, value, currentIndex: index, velocityY });
      offset.set(withTiming(offsetOf(stop)));
      scheduleOnRN(onRelease, stop);
    });

  const shift = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));
  const contentHeight = useAnimatedStyle(() => ({ maxHeight: Math.max(0, -offset.get() - barHeight) }));
  return (
    <GestureHandlerRootView style={layer}>
      {backdrop}
      <GestureDetector gesture={pan}>
        <Animated.View {...view} style={[style, shift]}>
          {bar}
          <Animated.View style={[contentStyle, contentHeight]}>{children}</Animated.View>
        </Animated.View>
      </GestureDetector>
    </GestureHandlerRootView>
  );
};
