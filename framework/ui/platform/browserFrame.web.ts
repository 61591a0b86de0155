import { followBackButton } from './browser/backButton';
import { scrollByMouseDrag } from './browser/mouseDrag';

type Port = typeof import('./browserFrame');

/** A phone's scroll bars take no room. A desktop's would eat the gutter of the lists. */
const NO_SCROLL_BARS = '* { scrollbar-width: none }';

export const behaveLikePhone: Port['behaveLikePhone'] = (navigation) => {
  const listening = new AbortController();
  const style = Object.assign(document.createElement('style'), { textContent: NO_SCROLL_BARS });
  document.head.append(style);
  followBackButton(navigation, listening.signal);
  scrollByMouseDrag(listening.signal);
  return () => {
    listening.abort();
    style.remove();
  };
};

export const declareLanguage: Port['declareLanguage'] = (languageKey) => {
  document.documentElement.lang = languageKey;
};
