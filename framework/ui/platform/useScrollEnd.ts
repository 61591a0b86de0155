import type { RefObject } from 'react';
import type { ScrollViewProps } from 'react-native';

export type Scroller = RefObject<{ getScrollableNode(): unknown } | null>;
export type OnScrollEnd = (offset: { x: number; y: number }) => void;

/** Tells where a scroll view or list has come to rest. Give it the props that come back. */
export const useScrollEnd = (
  _scroller: Scroller,
  onEnd: OnScrollEnd | undefined,
): Pick<ScrollViewProps, 'onMomentumScrollEnd'> => ({
  onMomentumScrollEnd: onEnd && (({ nativeEvent }) => onEnd(nativeEvent.contentOffset)),
});
