/** Kept for the tab, since the app starts anew after a turn and would else ask for it again and again. */
let rightToLeft = globalThis.sessionStorage?.getItem('direction') === 'rtl';
if (rightToLeft) document.dir = 'rtl';

export const layoutDirection: typeof import('./layoutDirection').layoutDirection = {
  isRTL: () => rightToLeft,
  force(isRTL) {
    rightToLeft = isRTL;
    document.dir = isRTL ? 'rtl' : 'ltr';
    globalThis.sessionStorage?.setItem('direction', document.dir);
  },
};
