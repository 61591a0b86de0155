import { Children, type ReactNode, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, View } from 'react-native';
import { Pager } from '@/framework/ui/kit';
import type { Style } from '@/framework/ui/styles';
import { Metrics } from '@/framework/ui/tokens';

interface Props {
  /** One for each page. */
  children: ReactNode;
  height?: number;
  onIndexChanged?: (index: number) => void;
  dot?: ReactNode;
  activeDot?: ReactNode;
  /** Moves the row of dots. */
  paginationStyle?: Style;
  /** Takes the place of the dots. */
  renderPagination?: (index: number, total: number) => ReactNode;
}

const dotRow = {
  position: 'absolute',
  right: 0,
  bottom: Metrics.section,
  left: 0,
  flexDirection: 'row',
  justifyContent: 'center',
  pointerEvents: 'none',
} as const;

/** A pager that keeps its own place and renders its dots. It stops at the first and at the last. */
export const Swiper = ({ children, height, onIndexChanged, dot, activeDot, paginationStyle, renderPagination }: Props) => {
  const [resting, setResting] = useState(0);
  const [nearest, setNearest] = useState(0);
  const pages = Children.toArray(children);
  const within = (place: number) => Math.max(0, Math.min(place, pages.length - 1));
  const index = within(nearest);

  // The dots don't wait for the pager to rest. A covered screen may be measured as 0 wide.
  const follow = ({ nativeEvent: { contentOffset, layoutMeasurement } }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const place = layoutMeasurement.width ? within(Math.round(Math.abs(contentOffset.x) / layoutMeasurement.width)) : index;
    if (place === index) return;
    setNearest(place);
    onIndexChanged?.(place);
  };

  return (
    <View style={{ height }}>
      <Pager index={within(resting)} onIndexChange={setResting} onScroll={follow} defaultStyle={{ height }}>
        {pages}
      </Pager>
      {renderPagination
        ? renderPagination(index, pages.length)
        : pages.length > 1 && (
            <View aria-hidden style={[dotRow, paginationStyle]}>
              {Children.map(pages, (_page, place) => (place === index ? activeDot : dot))}
            </View>
          )}
    </View>
  );
};
