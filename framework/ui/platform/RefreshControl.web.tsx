import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, type RefreshControlProps, View } from 'react-native';

const PULL = 80;

/** The browser's own does nothing. Here a finger that pulls the list down from its top refreshes it. */
export const RefreshControl = ({ refreshing, onRefresh, children }: RefreshControlProps) => {
  const wrapper = useRef<HTMLDivElement>(null);
  const [pulled, setPulled] = useState(0);
  const refresh = useEffectEvent(() => refreshing || onRefresh?.());

  useEffect(() => {
    const list = wrapper.current?.lastElementChild;
    if (!(list instanceof HTMLElement)) return;
    let start: Touch | undefined;
    let distance = 0;

    const begin = ({ touches }: TouchEvent) => {
      start = list.scrollTop <= 0 && touches.length === 1 ? touches[0] : undefined;
    };
    const move = (event: TouchEvent) => {
      const finger = event.touches[0];
      if (!start || !finger) return;
      const down = finger.clientY - start.clientY;
      // What doesn't set out downwards is a scroll or a swipe.
      if (distance === 0 && down <= Math.abs(finger.clientX - start.clientX)) start = undefined;
      else if (event.cancelable) event.preventDefault();
      distance = start ? Math.max(down, 0) : 0;
      setPulled(Math.min(distance, PULL));
    };
    const end = ({ type }: TouchEvent) => {
      if (type === 'touchend' && distance > PULL) refresh();
      distance = 0;
      setPulled(0);
    };

    const listening = new AbortController();
    const { signal } = listening;
    list.addEventListener('touchstart', begin, { signal, passive: true });
    list.addEventListener('touchmove', move, { signal, passive: false });
    list.addEventListener('touchend', end, { signal });
    list.addEventListener('touchcancel', end, { signal });
    return () => listening.abort();
  }, []);

  const shown = refreshing ? PULL : pulled;
  return (
    <div ref={wrapper} style={{ display: 'contents' }}>
      {shown > 0 && (
        <View style={{ height: 0, zIndex: 1, top: shown / 2, opacity: shown / PULL }}>
          <ActivityIndicator color="black" />
        </View>
      )}
      {children}
    </div>
  );
};
