import { useEffect } from 'react';

/** The browser knows no momentum events, but says "scrollend". */
export const useScrollEnd: typeof import('./useScrollEnd').useScrollEnd = (scroller, onEnd) => {
  // After every drawing: a list may have exchanged its element.
  useEffect(() => {
    const node = onEnd && scroller.current?.getScrollableNode();
    if (!(node instanceof HTMLElement)) return;
    const report = () => onEnd?.({ x: node.scrollLeft, y: node.scrollTop });
    node.addEventListener('scrollend', report);
    return () => node.removeEventListener('scrollend', report);
  });
  return {};
};
