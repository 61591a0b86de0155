import { useEffect, useRef } from 'react';

const STILLNESS = 150;

/** The browser knows no momentum events. Most say "scrollend"; in the others a pause stands for it. */
export const useScrollEnd: typeof import('./useScrollEnd').useScrollEnd = (scroller, onEnd) => {
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(pause.current), []);

  // After every render: a list may have exchanged its element.
  useEffect(() => {
    const node = onEnd && scroller.current?.getScrollableNode();
    if (!(node instanceof HTMLElement)) return;
    // The browser would follow a spinner that comes and goes at the end, and each time report another scroll.
    node.style.overflowAnchor = 'none';

    const report = () => onEnd?.({ x: node.scrollLeft, y: node.scrollTop });
    const reportAfterPause = () => {
      clearTimeout(pause.current);
      pause.current = setTimeout(report, STILLNESS);
    };
    const [event, listener] = 'onscrollend' in window ? ['scrollend', report] : ['scroll', reportAfterPause];
    node.addEventListener(event, listener);
    return () => node.removeEventListener(event, listener);
  });
  return {};
};
