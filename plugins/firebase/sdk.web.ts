import { recorderOf } from '@/plugins/analytics/outsideCalls';

const record = recorderOf('firebase');

export const firebaseSdk: typeof import('./sdk').firebaseSdk = {
  getApp: record('getApp'),
  logEvent: record('logEvent'),
  setUserId: record('setUserId'),
  setUserProperties: record('setUserProperties'),
  setConsent: record('setConsent'),
  registerDeviceForRemoteMessages: record('registerDeviceForRemoteMessages'),
  getToken: record('getToken', 'demo-push-token'),
  requestPermission: record('requestPermission'),
};
