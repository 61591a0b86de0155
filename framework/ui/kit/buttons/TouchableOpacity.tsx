import { useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { PressArea, type PressAreaProps } from '@/framework/ui/platform/PressArea';
import { getStyle, type Styled } from '@/framework/ui/styles';

export interface TouchableOpacityProps extends Omit<PressAreaProps, 'style'>, Styled {
  /** Drops a press whose finger has moved: for what lies in something that is swiped. */
  preventPressOnDrag?: boolean;
}

const STEADY_FINGER = 2;

const placeOf = ({ nativeEvent }: GestureResponderEvent) => ({ x: nativeEvent.pageX ?? 0, y: nativeEvent.pageY ?? 0 });

/** A button for the hand, the keyboard and the screen reader. */
export const TouchableOpacity = ({
  className,
  defaultStyle,
  activeOpacity,
  preventPressOnDrag,
  role = 'button',
  ...props
}: TouchableOpacityProps) => {
  const pressedAt = useRef<{ x: number; y: number }>(undefined);
  const dragGuard = preventPressOnDrag && {
    onPressIn(event: GestureResponderEvent) {
      pressedAt.current = placeOf(event);
      props.onPressIn?.(event);
    },
    onPress(event: GestureResponderEvent) {
      const end = placeOf(event);
      // A screen reader presses without putting a finger down.
      const start = pressedAt.current ?? end;
      pressedAt.current = undefined;
      if (Math.max(Math.abs(end.x - start.x), Math.abs(end.y - start.y)) <= STEADY_FINGER) props.onPress?.(event);
    },
  };
  return (
    <PressArea
      // A phone's screen reader would read a group as one thing, and never reach the buttons in it.
      accessible={role !== 'group'}
      {...props}
      {...dragGuard}
      role={role}
      activeOpacity={activeOpacity || ServiceContainer.get('themeConfig').touchableOpacity.ACTIVE_OPACITY}
      style={getStyle(className, defaultStyle)}
    />
  );
};
