import type { ReactNode, Ref } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import Swipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';
import { layoutDirection } from '@/framework/core/platform/layoutDirection';

export type SwipeRowHandle = SwipeableMethods;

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
export const SwipeRow = ({ action, onOpen, ...row }: Props) => (
  <GestureHandlerRootView style={asHighAsContent}>
    <Swipeable
      {...row}
      {...(layoutDirection.isRTL()
        ? { renderLeftActions: () => action, leftThreshold: THRESHOLD, overshootLeft: false }
        : { renderRightActions: () => action, rightThreshold: THRESHOLD, overshootRight: false })}
      friction={3}
      onSwipeableOpen={onOpen}
    />
  </GestureHandlerRootView>
);
