import type { SliderProps } from '@miblanchard/react-native-slider';
import { type ComponentType, lazy, Suspense } from 'react';

type Props = Partial<SliderProps>;

// The package's own types don't fit today's React.
const RangeSlider = lazy(async () => ({
  default: (await import('@miblanchard/react-native-slider')).Slider as unknown as ComponentType<Props>,
}));

/** A slider with a thumb for each of its values. */
export const VoreltSlider = {
  Slider: (props: Props) => (
    <Suspense>
      <RangeSlider {...props} />
    </Suspense>
  ),
  init() {},
};
