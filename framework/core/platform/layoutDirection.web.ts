/** Stored in the history state: the app reloads after a change of direction, and would otherwise reload in a loop. */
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
