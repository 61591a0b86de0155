import type { ComponentType, ReactNode } from 'react';
import type { ScrollViewProps } from 'react-native';
import { KeyboardAwareScrollView, KeyboardProvider } from 'react-native-keyboard-controller';

/** Lies round the whole app, and follows the keyboard for the scroll views in it. */
export const KeyboardRoot: ComponentType<{ children: ReactNode }> = KeyboardProvider;

const ROOM_ABOVE_KEYBOARD = 30;

export const KeyboardAwareScroll = (props: ScrollViewProps) => (
  <KeyboardAwareScrollView bottomOffset={ROOM_ABOVE_KEYBOARD} {...props} />
);
