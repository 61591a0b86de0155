let rightToLeft = false;

/** A page turns at once, without a new start. */
export const layoutDirection: typeof import('./layoutDirection').layoutDirection = {
  isRTL: () => rightToLeft,
  force(isRTL) {
    rightToLeft = isRTL;
    document.dir = isRTL ? 'rtl' : 'ltr';
  },
};
