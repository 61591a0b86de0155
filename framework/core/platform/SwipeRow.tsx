import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import Swipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';
import { layoutDirection } from './layoutDirection';

export type SwipeRowHandle = Pick<SwipeableMethods, 'close'>;

interface Props {
  ref: Ref<SwipeRowHandle>;
  /** What a swipe uncovers at the row's end. */
  action: ReactNode;
  onOpen: () => void;
  children: ReactNode;
}

const THRESHOLD = 50;
/** Without a style of its own the root would fill its parent. */
const asHighAsContent = {};

/** A row that can be swiped aside. Load it through `gestures`. */
export const SwipeRow = ({ ref, action, onOpen, children }: Props) => {
  const row = useRef<SwipeableMethods>(null);
  useImperativeHandle(ref, () => ({ close: () => row.current?.close() }));
  return (
    <GestureHandlerRootView style={asHighAsContent}>
      <Swipeable
        ref={row}
        {...(layoutDirection.isRTL()
          ? { renderLeftActions: () => action, leftThreshold: THRESHOLD, overshootLeft: false }
          : { renderRightActions: () => action, rightThreshold: THRESHOLD, overshootRight: false })}
        friction={3}
        onSwipeableOpen={onOpen}
      >
        {children}
      </Swipeable>
    </GestureHandlerRootView>
  );
};
