import { I18nManager } from 'react-native';

export const layoutDirection = {
  isRTL: (): boolean => I18nManager.getConstants().isRTL,
  /** Takes effect when the bundle restarts. */
  force(isRTL: boolean) {
    // Forcing alone would leave a right-to-left phone as it is.
    I18nManager.allowRTL(isRTL);
    I18nManager.forceRTL(isRTL);
  },
};
