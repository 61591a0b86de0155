import { type ReactNode, useEffect } from 'react';
import { Animated, Keyboard, StyleSheet, View } from 'react-native';
import type { Translation } from '@/framework/core/locale/Translation';
import { spoken } from '@/framework/ui/kit/text/spoken';
import { type ClassName, getStyle } from '@/framework/ui/styles';
import type { sheetMotion } from './sheetMotion';
import { useDialog } from './useDialog';

export interface SheetLook {
  /** What the sheet is about, for screen readers. */
  label?: Translation | string;
  barHeight?: number;
  contentPadding?: number;
  backdropClassName?: ClassName;
  containerClassName?: ClassName;
  barContainerClassName?: ClassName;
  barContentContainerClassName?: ClassName;
  barDotClassName?: ClassName;
  barClassName?: ClassName;
  contentContainerClassName?: ClassName;
  children?: ReactNode;
}

interface Props extends SheetLook {
  motion: ReturnType<typeof sheetMotion>;
  maxHeight: number;
  bottomInset: number;
}

const defaultStyles = StyleSheet.create({
  layer: { flex: 1, overflow: 'hidden' },
  container: { position: 'absolute', width: '100%', height: '100%', backgroundColor: 'rgba(0, 0, 0, 0.2)' },
  bottomSheetContainer: {
    position: 'absolute',
    top: '100%',
    width: '100%',
    height: '100%',
    backgroundColor: '#fffdfd',
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
  },
  barContainer: { width: '100%', alignItems: 'center', justifyContent: 'center' },
  barContentContainer: { width: '100%', flexDirection: 'row', justifyContent: 'center', gap: 1 },
  barDot: { width: 4, height: 4, borderRadius: 4, backgroundColor: '#26397c' },
  bar: { width: '15%', height: 4, borderRadius: 3, backgroundColor: '#26397c' },
  contentContainer: { width: '100%', flex: 1 },
});

/** What a bottom sheet puts into the modal layer. */
export const SheetPanel = ({ motion, maxHeight, bottomInset, label, barHeight = 20, contentPadding = 10, ...look }: Props) => {
  const { offset, backdropOpacity, panHandlers, dismiss, followKeyboard } = motion;
  const dialog = useDialog(dismiss);

  useEffect(() => {
    const shown = Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) => followKeyboard(endCoordinates.height));
    const hidden = Keyboard.addListener('keyboardDidHide', () => followKeyboard(0));
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, [followKeyboard]);

  const contentHeight = offset.interpolate({
    inputRange: [-maxHeight, -barHeight],
    outputRange: [maxHeight - barHeight, 0],
    extrapolate: 'clamp',
  });
  return (
    <View style={defaultStyles.layer}>
      <Animated.View
        testID="backdrop"
        style={[defaultStyles.container, { padding: contentPadding, opacity: backdropOpacity }, getStyle(look.backdropClassName)]}
        onStartShouldSetResponder={() => true}
        onResponderGrant={dismiss}
      />
      <Animated.View
        {...dialog}
        {...panHandlers}
        testID="bottomSheet"
        aria-label={label && spoken(label)}
        style={[
          defaultStyles.bottomSheetContainer,
          { maxHeight, padding: contentPadding, transform: [{ translateY: offset }] },
          getStyle(look.containerClassName),
        ]}
        onTouchStart={Keyboard.dismiss}
      >
        <View style={[defaultStyles.barContainer, { height: barHeight }, getStyle(look.barContainerClassName)]}>
          <View style={[defaultStyles.barContentContainer, getStyle(look.barContentContainerClassName)]}>
            <View style={[defaultStyles.barDot, getStyle(look.barDotClassName)]} />
            <View style={[defaultStyles.bar, getStyle(look.barClassName)]} />
          </View>
        </View>
        <Animated.View
          style={[
            defaultStyles.contentContainer,
            { maxHeight: contentHeight, paddingBottom: bottomInset + contentPadding },
            getStyle(look.contentContainerClassName),
          ]}
        >
          {look.children}
        </Animated.View>
      </Animated.View>
    </View>
  );
};
