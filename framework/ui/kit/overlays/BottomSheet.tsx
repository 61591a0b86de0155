import { memo, type Ref, Suspense, useImperativeHandle, useState } from 'react';
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLatest } from '@/framework/ui/kit/useLatest';
import { ModalView } from './ModalView';
import { type SheetLook, SheetPanel } from './SheetPanel';
import { type SheetSettings, sheetState } from './sheetState';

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

/** @edition A panel that slides up over all of the app and follows the finger. Its content is taken when it opens. */
export const BottomSheet = memo(function BottomSheet({
  ref,
  snapPoints = [50, 100],
  initialSnapIndex = 0,
  onChange,
  onDismiss,
  ...look
}: Props) {
  // Up to Android 14 the window's own height leaves out the system's bars.
  const { height } = useSafeAreaFrame();
  const { top, bottom } = useSafeAreaInsets();
  const [isMounted, setMounted] = useState(false);
  const settings = useLatest({ onChange, onDismiss, setMounted });
  const [sheet] = useState(() => sheetState(settings));
  useImperativeHandle(ref, () => ({ present: () => sheet.snapTo(initialSnapIndex + 1), dismiss: sheet.dismiss }));

  const stops = { snapPointsWithClose: [0, ...snapPoints], maxBottomSheetHeight: height - top };
  return (
    isMounted && (
      <ModalView>
        <Suspense>
          <SheetPanel {...look} sheet={sheet} stops={stops} bottomInset={bottom} />
        </Suspense>
      </ModalView>
    )
  );
});
