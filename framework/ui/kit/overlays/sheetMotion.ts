import { Animated, Keyboard, PanResponder, type PanResponderGestureState } from 'react-native';
import { clamp, findClosestSnapPointIndex, getSnapPointPixelWithIndex } from './snapPoints';

export interface SheetSettings {
  snapPointsWithClose: readonly number[];
  maxBottomSheetHeight: number;
  onChange?: (snapIndex: number) => void;
  onDismiss?: () => void;
  setDrawn: (isDrawn: boolean) => void;
}

const CLOSED = 0;
const DURATION = 300;
const STEADY_FINGER = 5;

/** Where a sheet stands and how it gets there. It moves by animated values alone, so nothing is drawn anew on the way. */
export const sheetMotion = (settings: () => SheetSettings) => {
  /** 0 at the bottom of the screen, negative above it. */
  const offset = new Animated.Value(0);
  const backdropOpacity = new Animated.Value(0);
  let currentIndex = CLOSED;
  let keyboardHeight = 0;

  const offsetOf = (snapIndex: number) => -getSnapPointPixelWithIndex({ ...settings(), snapIndex });

  const slideTo = (index: number) => {
    currentIndex = index;
    backdropOpacity.setValue(index === CLOSED ? 0 : 1);
    // Not by the native driver: the content's height follows the offset.
    Animated.timing(offset, { toValue: offsetOf(index), duration: DURATION, useNativeDriver: false }).start(() => {
      if (currentIndex === CLOSED && index === CLOSED) settings().setDrawn(false);
    });
  };

  const snapTo = (index: number) => {
    settings().setDrawn(true);
    slideTo(index);
    settings().onChange?.(index - 1);
  };

  const dismiss = () => {
    if (currentIndex === CLOSED) return;
    keyboardHeight = 0;
    Keyboard.dismiss();
    slideTo(CLOSED);
    settings().onDismiss?.();
  };

  const followKeyboard = (height: number) => {
    if (currentIndex === CLOSED) return;
    keyboardHeight = height;
    offset.setValue(clamp(offsetOf(currentIndex) - height, -settings().maxBottomSheetHeight, 0));
  };

  const canDrag = () => currentIndex !== CLOSED && keyboardHeight === 0;

  const release = (_: unknown, { dy, vy }: PanResponderGestureState) => {
    if (!canDrag()) return;
    const value = offsetOf(currentIndex) + dy;
    const index = findClosestSnapPointIndex({ ...settings(), value, currentIndex, velocityY: vy * 1000 });
    if (index === CLOSED) dismiss();
    else snapTo(index);
  };

  const { panHandlers } = PanResponder.create({
    onMoveShouldSetPanResponder: (_, { dx, dy }) => canDrag() && Math.abs(dy) > Math.max(STEADY_FINGER, Math.abs(dx)),
    onPanResponderMove: (_, { dy }) => {
      const highest = offsetOf(settings().snapPointsWithClose.length - 1);
      if (canDrag()) offset.setValue(clamp(offsetOf(currentIndex) + dy, highest, 0));
    },
    onPanResponderTerminationRequest: () => false,
    onPanResponderRelease: release,
    onPanResponderTerminate: release,
  });

  return { offset, backdropOpacity, panHandlers, snapTo, dismiss, followKeyboard };
};
