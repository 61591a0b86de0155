import { recorderOf } from '@/plugins/analytics/outsideCalls';

const record = recorderOf('facebook');

export const facebookSdk: typeof import('./sdk').facebookSdk = {
  initializeSDK: record('initializeSDK'),
  setAutoLogAppEventsEnabled: record('setAutoLogAppEventsEnabled'),
  setGraphAPIVersion: record('setGraphAPIVersion'),
  setAdvertiserTrackingEnabled: record('setAdvertiserTrackingEnabled'),
  logEvent: record('logEvent'),
  logPurchase: record('logPurchase'),
  logInWithPermissions: record('logInWithPermissions', { isCancelled: true }),
  getCurrentAccessToken: record('getCurrentAccessToken', null),
};
