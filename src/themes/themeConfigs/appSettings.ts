import type { RouteNotice } from '@/framework/core/navigation/routes';

export const appSettings = {
  UNIVERSAL_DEEPLINK: true,
  HAS_FAVOURITE: true,
  HAS_PARTIAL_CANCEL_REFUND: true,
  SPLASH_SCREEN: true,
  HAS_SMS_VERIFICATION_FOR_PROFILE: true,
  HAS_TAB_SWIPE_HOME: false,
  HAS_CHECKOUT_GUEST_LOGIN: true,
  HAS_SMS_VERIFICATION_FOR_REGISTER: true,
  HAS_RESEND_SMS: true,
  NOTIFY_MODAL: [] as RouteNotice[],
  BACKGROUND_FREEZE: false,
  USE_TRACKING_INITIAL: true,
};
