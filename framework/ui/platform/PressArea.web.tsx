import type { KeyboardEvent } from 'react';
import { type GestureResponderEvent, type Insets, type Role, TouchableOpacity } from 'react-native';

/** Keys that people expect of a role and that react-native-web leaves unanswered. */
const KEY_OF: Partial<Record<Role, string>> = { link: 'Enter', checkbox: ' ', radio: ' ', switch: ' ', tab: ' ', option: ' ' };

const around = (slop: number | Insets) => {
  const {
    top = 0,
    right = 0,
    bottom = 0,
    left = 0,
  } = typeof slop === 'number' ? { top: slop, right: slop, bottom: slop, left: slop } : slop;
  return { position: 'absolute', zIndex: -1, top: -top, right: -right, bottom: -bottom, left: -left } as const;
};

/** The browser ignores `hitSlop`: an unseen child that reaches over the edges takes those presses. */
export const PressArea: typeof import('./PressArea').PressArea = ({ hitSlop, children, ...props }) => {
  const key = props.role && KEY_OF[props.role];
  const onKeyDownCapture = (event: KeyboardEvent & GestureResponderEvent) => {
    if (event.key !== key || event.target !== event.currentTarget || props.disabled) return;
    event.preventDefault();
    if (!event.repeat) props.onPress?.(event);
  };
  return (
    <TouchableOpacity {...props} {...(key && { onKeyDownCapture })}>
      {children}
      {hitSlop && !props.disabled ? <span style={around(hitSlop)} /> : null}
    </TouchableOpacity>
  );
};
