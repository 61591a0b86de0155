import { memo, type Ref, useImperativeHandle, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLatest } from '@/framework/ui/kit/useLatest';
import { startWindow } from '@/framework/ui/tokens';
import { ModalView } from './ModalView';
import { type SheetLook, SheetPanel } from './SheetPanel';
import { type SheetSettings, sheetMotion } from './sheetMotion';

export interface BottomSheetHandle {
  present: () => void;
  dismiss: () => void;
}

interface Props extends SheetLook, Pick<SheetSettings, 'onChange' | 'onDismiss'> {
  ref: Ref<BottomSheetHandle>;
  /** Where it rests, in percent of the height under the status bar, ascending. */
  snapPoints?: readonly number[];
  initialSnapIndex?: number;
}

const WINDOW_HEIGHT = startWindow.height;

/** A panel that slides up over all of the app and follows the finger. Its content is taken when it opens. */
export const BottomSheet = memo(function BottomSheet({
  ref,
  snapPoints = [50, 100],
  initialSnapIndex = 0,
  onChange,
  onDismiss,
  ...look
}: Props) {
  const { top, bottom } = useSafeAreaInsets();
  const [isDrawn, setDrawn] = useState(false);
  const maxBottomSheetHeight = WINDOW_HEIGHT - top;
  const settings = useLatest({ snapPointsWithClose: [0, ...snapPoints], maxBottomSheetHeight, onChange, onDismiss, setDrawn });
  const [motion] = useState(() => sheetMotion(settings));

  useImperativeHandle(ref, () => ({ present: () => motion.snapTo(initialSnapIndex + 1), dismiss: motion.dismiss }));

  return (
    isDrawn && (
      <ModalView>
        <SheetPanel {...look} motion={motion} maxHeight={maxBottomSheetHeight} bottomInset={bottom} />
      </ModalView>
    )
  );
});
