/**
 * The accounts at outside services. A service without its values stays off. These are public like all settings:
 * of the build-only keys (config/native/accounts.js) the bundle learns only whether they are set.
 */
export const accounts = {
  ADJUST_APP_TOKEN: process.env.EXPO_PUBLIC_ADJUST_APP_TOKEN ?? '',
  /** Pairs as in a query: "addToCart=abc123&search=def456". */
  ADJUST_EVENT_TOKENS: process.env.EXPO_PUBLIC_ADJUST_EVENT_TOKENS ?? '',
  FACEBOOK_APP_ID: process.env.EXPO_PUBLIC_FACEBOOK_APP_ID ?? '',
  SENTRY_DSN: process.env.EXPO_PUBLIC_SENTRY_DSN ?? '',
  WEBINSTATS_COMPANY_ID: process.env.EXPO_PUBLIC_WEBINSTATS_COMPANY_ID ?? '',
  WEBINSTATS_DOMAIN: process.env.EXPO_PUBLIC_WEBINSTATS_DOMAIN ?? '',
  /** The service's own host name. Its callback address is "//<domain>.<host>/". */
  WEBINSTATS_HOST: process.env.EXPO_PUBLIC_WEBINSTATS_HOST ?? 'stats.example',

  HAS_FACEBOOK_CLIENT_TOKEN: process.env.EXPO_PUBLIC_HAS_FACEBOOK_CLIENT_TOKEN === 'true',
  HAS_FIREBASE_FILES: process.env.EXPO_PUBLIC_HAS_FIREBASE_FILES === 'true',
  HAS_GOOGLE_API_KEY: process.env.EXPO_PUBLIC_HAS_GOOGLE_API_KEY === 'true',
};
