import type { Insets } from 'react-native';

const FINGER = 44;

const missing = (side: unknown) => (typeof side === 'number' ? Math.max(0, (FINGER - side) / 2) : 0);

/** The `hitSlop` that makes something shown at this size wide and high enough for a finger. */
export const hitSlopFor = ({ width, height }: { width?: unknown; height?: unknown }): Insets | undefined => {
  const [across, down] = [missing(width), missing(height)];
  return across || down ? { left: across, right: across, top: down, bottom: down } : undefined;
};
