import { useImperativeHandle, useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useScrollEnd } from './useScrollEnd';

const THRESHOLD = 50;

/** The browser scrolls the row aside: with the phones' gesture packages every start would load a megabyte more. */
export const SwipeRow: typeof import('./SwipeRow').SwipeRow = ({ ref, action, onOpen, children }) => {
  const scroller = useRef<ScrollView>(null);
  const isOpen = useRef(false);
  const [width, setWidth] = useState<number>();

  const close = () => scroller.current?.scrollTo({ x: 0, animated: false });
  useImperativeHandle(ref, () => ({ close }));
  useScrollEnd(scroller, ({ x }) => {
    const wasOpen = isOpen.current;
    isOpen.current = Math.abs(x) >= THRESHOLD;
    if (!isOpen.current) close();
    else if (!wasOpen) onOpen();
  });

  return (
    <ScrollView
      ref={scroller}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={{ flexGrow: 0 }}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width || width)}
    >
      <View style={{ width }}>{children}</View>
      {action}
    </ScrollView>
  );
};
