// The functions are worklets: the sheet calls them on the UI thread.

export interface Stops {
  /** In percent of the greatest height, ascending; the first is 0, closed. */
  snapPointsWithClose: readonly number[];
  maxBottomSheetHeight: number;
}

/** Points a second. A fling goes to the last stop in its direction, a flick to the next. */
const FLING = 4000;
const FLICK = 500;

export const clamp = (value: number, min: number, max: number) => {
  'worklet';
  return Math.min(max, Math.max(value, min));
};

export const getSnapPointPixelWithIndex = ({
  snapIndex,
  snapPointsWithClose,
  maxBottomSheetHeight,
}: Stops & { snapIndex: number }) => {
  'worklet';
  return ((snapPointsWithClose[snapIndex] ?? 0) / 100) * maxBottomSheetHeight;
};

interface Release extends Stops {
  /** The sheet's offset. */
  value: number;
  currentIndex: number;
  /** Positive downwards. */
  velocityY: number;
}

export const findClosestSnapPointIndex = ({
  value,
  snapPointsWithClose,
  maxBottomSheetHeight,
  currentIndex,
  velocityY,
}: Release) => {
  'worklet';
  const last = snapPointsWithClose.length - 1;
  if (Math.abs(velocityY) > FLING) return velocityY > 0 ? 0 : last;

  const position = (Math.abs(value) / maxBottomSheetHeight) * 100;
  const distances = snapPointsWithClose.map((stop) => Math.abs(stop - position));
  const nearest = distances.indexOf(Math.min(...distances));
  return nearest === currentIndex && Math.abs(velocityY) > FLICK ? clamp(nearest - Math.sign(velocityY), 0, last) : nearest;
};
