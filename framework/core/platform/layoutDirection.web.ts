/** Kept with the page's place in the history, since the app starts anew after a turn and would else ask for it again and again. */
let rightToLeft = globalThis.history?.state?.rightToLeft === true;
if (rightToLeft) document.dir = 'rtl';

export const layoutDirection: typeof import('./layoutDirection').layoutDirection = {
  isRTL: () => rightToLeft,
  force(isRTL) {
    rightToLeft = isRTL;
    document.dir = isRTL ? 'rtl' : 'ltr';
    globalThis.history?.replaceState({ rightToLeft }, '');
  },
};
