import { useEffect } from 'react';

const CONTROLS = 'a[href], input:enabled, textarea:enabled, iframe, [tabindex="0"]';

/** Arrow keys scroll only the view that has the focus inside, so one without controls becomes a tab stop itself. */
export const useKeyboardScroll: typeof import('./useKeyboardScroll').useKeyboardScroll = (scroller) =>
  useEffect(() => {
    const node = scroller.current?.getScrollableNode();
    if (!(node instanceof HTMLElement)) return;
    if (node.querySelector(CONTROLS)) node.removeAttribute('tabindex');
    else node.tabIndex = 0;
  });
