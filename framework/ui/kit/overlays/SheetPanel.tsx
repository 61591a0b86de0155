import { lazy, type ReactNode, useEffect, useSyncExternalStore } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import type { Translation } from '@/framework/core/locale/Translation';
import { spoken } from '@/framework/ui/kit/text/spoken';
import type { Stops } from '@/framework/ui/platform/snapPoints';
import { type ClassName, getStyle } from '@/framework/ui/styles';
import { CLOSED, type sheetState } from './sheetState';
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
  sheet: ReturnType<typeof sheetState>;
  stops: Stops;
  bottomInset: number;
}

const DraggableSheet = lazy(async () => ({ default: (await import('@/framework/ui/platform/gestures')).DraggableSheet }));

const defaultStyles = StyleSheet.create({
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
export const SheetPanel = ({ sheet, stops, bottomInset, label, barHeight = 20, contentPadding = 10, ...look }: Props) => {
  const { dismiss, followKeyboard } = sheet;
  const position = useSyncExternalStore(sheet.subscribe, sheet.getPosition);
  const dialog = useDialog(dismiss);

  useEffect(() => {
    const shown = Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) => followKeyboard(endCoordinates.height));
    const hidden = Keyboard.addListener('keyboardDidHide', () => followKeyboard(0));
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, [followKeyboard]);

  const backdrop = position.index !== CLOSED && (
    <View
      testID="backdrop"
      style={[defaultStyles.container, { padding: contentPadding }, getStyle(look.backdropClassName)]}
      onStartShouldSetResponder={() => true}
      onResponderGrant={dismiss}
    />
  );
  const bar = (
    <View style={[defaultStyles.barContainer, { height: barHeight }, getStyle(look.barContainerClassName)]}>
      <View style={[defaultStyles.barContentContainer, getStyle(look.barContentContainerClassName)]}>
        <View style={[defaultStyles.barDot, getStyle(look.barDotClassName)]} />
        <View style={[defaultStyles.bar, getStyle(look.barClassName)]} />
      </View>
    </View>
  );
  return (
    <DraggableSheet
      {...dialog}
      {...position}
      stops={stops}
      onRelease={sheet.snapTo}
      onSlideEnd={sheet.endSlide}
      backdrop={backdrop}
      bar={bar}
      barHeight={barHeight}
      testID="bottomSheet"
      aria-label={label && spoken(label)}
      style={[
        defaultStyles.bottomSheetContainer,
        { maxHeight: stops.maxBottomSheetHeight, padding: contentPadding },
        getStyle(look.containerClassName),
      ]}
      contentStyle={[
        defaultStyles.contentContainer,
        { paddingBottom: bottomInset + contentPadding },
        getStyle(look.contentContainerClassName),
      ]}
      onTouchStart={Keyboard.dismiss}
    >
      {look.children}
    </DraggableSheet>
  );
};
