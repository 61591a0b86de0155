import type { ComponentType, ReactNode, Ref } from 'react';
import type { KeyboardAvoidingViewProps, ScrollView, ScrollViewProps } from 'react-native';
import {
  KeyboardAvoidingView,
  KeyboardAwareScrollView,
  type KeyboardAwareScrollViewRef,
  KeyboardProvider,
} from 'react-native-keyboard-controller';

/** Lies round the whole app, and follows the keyboard for the scroll views in it. */
export const KeyboardRoot: ComponentType<{ children: ReactNode }> = KeyboardProvider;

export type KeyboardRoomProps = Pick<
  KeyboardAvoidingViewProps,
  'enabled' | 'keyboardVerticalOffset' | 'style' | 'testID' | 'children'
>;

/** Pads its foot by as much as the keyboard covers. Android's edge-to-edge window doesn't shrink, so both phones need it. */
export const KeyboardRoom = (props: KeyboardRoomProps) => <KeyboardAvoidingView behavior="padding" {...props} />;

const ROOM_ABOVE_KEYBOARD = 30;

/** Scrolls its focused field into view. */
export const KeyboardAwareScroll = ({ ref, ...props }: ScrollViewProps & { ref?: Ref<ScrollView> }) => (
  <KeyboardAwareScrollView ref={ref as Ref<KeyboardAwareScrollViewRef>} bottomOffset={ROOM_ABOVE_KEYBOARD} {...props} />
);
