import { type ComponentType, createContext, type ReactNode, type Ref, type RefObject, use, useRef, useState } from 'react';
import {
  type KeyboardAvoidingViewProps,
  type LayoutChangeEvent,
  type ScrollView,
  type ScrollViewProps,
  View,
} from 'react-native';
import {
  KeyboardAvoidingView,
  KeyboardAwareScrollView,
  type KeyboardAwareScrollViewRef,
  KeyboardProvider,
  useKeyboardState,
} from 'react-native-keyboard-controller';

/** Lies round the whole app, and follows the keyboard for the scroll views in it. */
export const KeyboardRoot: ComponentType<{ children: ReactNode }> = KeyboardProvider;

const useKeyboardHeight = () => useKeyboardState(({ isVisible, height }) => (isVisible ? height : 0));

/** As high as the keyboard. At the foot of a column that reaches the window's edge, it lifts what stands above it. */
export const KeyboardSpacer = (): ReactNode => <View testID="keyboardSpacer" style={{ height: useKeyboardHeight() }} />;

/** The part of the enclosing `KeyboardRoom` that the keyboard leaves free. */
const FreeArea = createContext<RefObject<View | null> | null>(null);

export type KeyboardRoomProps = Pick<
  KeyboardAvoidingViewProps,
  'enabled' | 'keyboardVerticalOffset' | 'style' | 'testID' | 'children'
>;

const fill = { flex: 1 };

/** Pads its foot by as much as the keyboard covers. Android's edge-to-edge window doesn't shrink, so both phones need it. */
export const KeyboardRoom = ({ children, ...props }: KeyboardRoomProps) => {
  const freeArea = useRef<View>(null);
  return (
    <KeyboardAvoidingView behavior="padding" {...props}>
      <View ref={freeArea} style={fill}>
        <FreeArea value={freeArea}>{children}</FreeArea>
      </View>
    </KeyboardAvoidingView>
  );
};

/** For a modal's content, which the `KeyboardRoom` of the screen under it doesn't lift. */
export const OutsideKeyboardRoom: ComponentType<{ children: ReactNode }> = ({ children }) => (
  <FreeArea value={null}>{children}</FreeArea>
);

const GAP_UNDER_FIELD = 30;

/** Scrolls its focused field into view: above the keyboard, and above a footer that the keyboard has lifted. */
export const KeyboardAwareScroll = ({ ref, onLayout, ...props }: ScrollViewProps & { ref?: Ref<ScrollView> }) => {
  const freeArea = use(FreeArea);
  const keyboardHeight = useKeyboardHeight();
  const [footerHeight, setFooterHeight] = useState(0);

  const measureFooter = (event: LayoutChangeEvent) => {
    onLayout?.(event);
    const scroller = event.currentTarget;
    freeArea?.current?.measureInWindow((_x, areaTop, _width, areaHeight) =>
      scroller.measureInWindow((_x, top, _width, height) =>
        setFooterHeight(Math.max(0, Math.round(areaTop + areaHeight - top - height))),
      ),
    );
  };

  return (
    <KeyboardAwareScrollView
      ref={ref as Ref<KeyboardAwareScrollViewRef>}
      bottomOffset={footerHeight + GAP_UNDER_FIELD}
      // The library lets the content scroll on by the keyboard's height. In a room, the view has shrunk by that already.
      extraKeyboardSpace={freeArea && keyboardHeight ? GAP_UNDER_FIELD - keyboardHeight : 0}
      {...props}
      onLayout={measureFooter}
    />
  );
};
