export type Consent = Record<'ad_personalization' | 'analytics_storage' | 'ad_storage' | 'ad_user_data', boolean>;

// Without the service files the packages aren't linked, so they are required only when an operation is called.
const analytics = (): typeof import('@react-native-firebase/analytics') => require('@react-native-firebase/analytics');
const messaging = (): typeof import('@react-native-firebase/messaging') => require('@react-native-firebase/messaging');
const app = (): typeof import('@react-native-firebase/app') => require('@react-native-firebase/app');

export const firebaseSdk = {
  getApp: async (): Promise<unknown> => app().getApp(),

  logEvent: async (name: string, params: Record<string, unknown>) =>
    analytics().logEvent(analytics().getAnalytics(), name, params),
  setUserId: (id: string) => analytics().setUserId(analytics().getAnalytics(), id),
  setUserProperties: (properties: Record<string, string>) =>
    analytics().setUserProperties(analytics().getAnalytics(), properties),
  setConsent: (consent: Consent) => analytics().setConsent(analytics().getAnalytics(), consent),

  /** The SDK usually registers by itself, and warns when it is asked again. */
  async registerDeviceForRemoteMessages() {
    const { getMessaging, isDeviceRegisteredForRemoteMessages, registerDeviceForRemoteMessages } = messaging();
    if (!isDeviceRegisteredForRemoteMessages(getMessaging())) await registerDeviceForRemoteMessages(getMessaging());
  },
  getToken: () => messaging().getToken(messaging().getMessaging()),
  requestPermission: async (): Promise<unknown> => messaging().requestPermission(messaging().getMessaging()),
};
