import { Children, type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import { ScrollView, type ScrollViewProps, View } from 'react-native';
import { clamp } from '@/framework/ui/platform/snapPoints';
import { useScrollEnd } from '@/framework/ui/platform/useScrollEnd';
import { getStyle, type Styled } from '@/framework/ui/styles';
import { Metrics } from '@/framework/ui/tokens';

export interface PagerProps extends Styled, Pick<ScrollViewProps, 'onTouchStart' | 'onScroll' | 'tabIndex'> {
  /** The page on show. When it changes, the pager goes there. */
  index: number;
  /** The shopper has swiped to another page. */
  onIndexChange: (index: number) => void;
  /** False jumps to a new `index`, as a reused cell of a list must. */
  animated?: boolean;
  /** The pager's width, where it isn't the screen's: pages are this wide until it has been measured. */
  estimatedWidth?: number;
  /** Each page has the estimated width and the pager starts at the first, so nothing is measured: for the cells of a list. */
  fixed?: boolean;
  bounces?: boolean;
  testID?: string;
  children: ReactNode;
}

/** Its children side by side, each as wide as the pager, one at a time. Dots are the owner's to render. */
export const Pager = ({
  index,
  onIndexChange,
  animated = true,
  estimatedWidth = Metrics.screenWidth,
  fixed = false,
  className,
  defaultStyle,
  children,
  ...props
}: PagerProps) => {
  const scroller = useRef<ScrollView>(null);
  const [width, setWidth] = useState(estimatedWidth);
  const resting = useRef(index);

  const scrollEnd = useScrollEnd(scroller, ({ x }) => {
    const reached = clamp(Math.round(x / width), 0, Children.count(children) - 1);
    resting.current = reached;
    if (reached !== index) onIndexChange(reached);
  });

  useLayoutEffect(() => {
    if (resting.current === index) return;
    resting.current = index;
    scroller.current?.scrollTo({ x: index * width, animated });
  });

  // At the start, and when the pages have got another width. A page that only grows higher must not end a swipe.
  const contentWidth = useRef(0);
  const keepPlace = (wide: number) => {
    if (wide !== contentWidth.current) scroller.current?.scrollTo({ x: index * width, animated: false });
    contentWidth.current = wide;
  };

  return (
    <ScrollView
      {...props}
      {...scrollEnd}
      ref={scroller}
      horizontal
      pagingEnabled
      scrollEventThrottle={16}
      nestedScrollEnabled
      decelerationRate="fast"
      showsHorizontalScrollIndicator={false}
      style={[{ flexGrow: 0 }, getStyle(className, defaultStyle)]}
      // In the browser a covered screen has no width for a while.
      onLayout={fixed ? undefined : ({ nativeEvent }) => setWidth(nativeEvent.layout.width || width)}
      onContentSizeChange={fixed ? undefined : keepPlace}
    >
      {fixed
        ? children
        : Children.map(children, (page) => page && <View style={{ width, flexGrow: 1, flexShrink: 1 }}>{page}</View>)}
    </ScrollView>
  );
};
