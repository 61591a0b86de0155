import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { CustomWidget } from '@/framework/containers/widgets/records';
import { actionsOf } from '@/framework/core/store/hooks';
import type { FlatListProps } from '@/framework/ui/kit';

/** The end is near when less than this many heights of the list are still below. */
const END_THRESHOLD = 0.7;

/** The handlers with which a list asks for its next widgets. `rendered` is how many of them it shows. */
export const useMoreWidgets = (groupKey: string, rendered: number) => {
  const list = useRef({ height: 0, contentHeight: Number.POSITIVE_INFINITY, offset: 0 }).current;
  const loads = useRef({
    running: false,
    /** This scroll has had its load. */
    latched: false,
    /** The last load got no further: only the shopper's next scroll tries again. */
    exhausted: false,
  }).current;
  const [lastStep, setLastStep] = useState<{ renderedBefore: number }>();

  const load = async () => {
    if (loads.running) return;
    loads.running = true;
    loads.exhausted = !(await actionsOf('widgets').fetchInfinityWidgets(groupKey));
    loads.running = false;
    if (!loads.exhausted) setLastStep({ renderedBefore: rendered });
  };

  // A step of failed and unknown widgets leaves nothing new to scroll to.
  const passEmptyStep = useEffectEvent((renderedBefore: number) => renderedBefore === rendered && load());
  useEffect(() => {
    if (lastStep) void passEmptyStep(lastStep.renderedBefore);
  }, [lastStep]);

  const measured = (sizes: Partial<typeof list>) => {
    Object.assign(list, sizes);
    if (list.height > 0 && list.contentHeight <= list.height && !loads.exhausted) void load();
  };

  const scrolledTo = (offset: number) => {
    list.offset = offset;
    if (loads.latched || list.contentHeight - list.height - offset >= END_THRESHOLD * list.height) return;
    loads.latched = true;
    void load();
  };

  return {
    onLayout: ({ nativeEvent }) => measured({ height: nativeEvent.layout.height }),
    onContentSizeChange: (_width, contentHeight) => measured({ contentHeight }),
    onScroll: ({ nativeEvent: { contentOffset } }) => {
      // The browser repeats its last event a moment after the list has come to rest.
      if (contentOffset.y !== list.offset) scrolledTo(contentOffset.y);
    },
    // On a phone a slow drag ends without an event of rest, and a pull at the very end scrolls nothing.
    onScrollBeginDrag: () => {
      loads.latched = false;
      scrolledTo(list.offset);
    },
    onScrollEnd: ({ y }) => {
      // One long fling can run through all that its own load has brought.
      loads.latched &&= loads.exhausted;
      scrolledTo(y);
      loads.latched = false;
    },
  } satisfies Partial<FlatListProps<CustomWidget>>;
};
