import { Children, type ReactNode, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, View } from 'react-native';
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

/** Pages side by side, each as wide as the swiper. It stops at the first and at the last. */
export const Swiper = ({ children, height, onIndexChanged, dot, activeDot, paginationStyle, renderPagination }: Props) => {
  const [width, setWidth] = useState<number>(Metrics.screenWidth);
  const [reached, setReached] = useState(0);
  const pages = Children.toArray(children);
  const within = (place: number) => Math.max(0, Math.min(place, pages.length - 1));
  const index = within(reached);

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const nearest = within(Math.round(Math.abs(nativeEvent.contentOffset.x) / width));
    if (nearest === index) return;
    setReached(nearest);
    onIndexChanged?.(nearest);
  };

  return (
    // A covered screen may be measured as 0 wide.
    <View style={{ height }} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width || width)}>
      <ScrollView
        horizontal
        pagingEnabled
        nestedScrollEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={follow}
      >
        {Children.map(pages, (page) => (
          <View style={{ width, height }}>{page}</View>
        ))}
      </ScrollView>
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
