import { useRef, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { startWindow } from '@/framework/ui/tokens';

/** Beside a wider side a centred title would be cut after a letter or two: it is better read than centred. */
const WIDEST_SIDE = startWindow.width / 2 - 55;

/**
 * The padding that puts a header's body in the middle of the screen although its sides differ in width.
 * It is settled once, so a title never moves.
 */
export const useCentredBody = (wanted: boolean) => {
  const widths = useRef<{ left?: number; right?: number }>({});
  const [padder, setPadder] = useState<number>();

  const measure =
    (side: 'left' | 'right') =>
    ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
      // In the browser a hidden screen has no size yet.
      if (layout.height === 0) return;
      widths.current[side] = layout.width;
      const { left, right } = widths.current;
      if (left === undefined || right === undefined) return;
      setPadder((settled) => settled ?? (Math.max(left, right) < WIDEST_SIDE ? right - left : 0));
    };

  return { padder: wanted ? padder : 0, onLeftLayout: measure('left'), onRightLayout: measure('right') };
};
