import type { Scroller } from './useScrollEnd';

/** Lets a keyboard scroll a view that holds no control. The phones do that by themselves. */
export const useKeyboardScroll = (_scroller: Scroller) => {};
