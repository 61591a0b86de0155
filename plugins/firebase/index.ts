import { AnalyticsService } from '@/framework/core/analytics/AnalyticsService';
import { configOf } from '@/plugins/configOf';
import { firebaseEvents } from './handler';
import { firebaseSdk } from './sdk';

export const hasFirebase = (): boolean => configOf('vorelt-firebase-app-service').hasServiceFiles;

/** App analytics. The SDK starts by itself, natively. */
export const VoreltFirebaseAnalyticsService = {
  get config() {
    return configOf('vorelt-firebase-analytics-service');
  },
  init() {
    if (hasFirebase()) AnalyticsService.subscribe('firebase-analytics', { loadEvents: () => firebaseEvents });
  },
};

export const VoreltFirebaseMessaging = {
  get config() {
    return configOf('vorelt-firebase-messaging-service');
  },
};

/** The base SDK's app object, which both of the above build on. */
export const VoreltFirebaseApp = { getApp: async () => (hasFirebase() ? firebaseSdk.getApp() : undefined) };
