import { recorderOf } from '@/plugins/analytics/outsideCalls';

const record = recorderOf('adjust');

export const adjustSdk: typeof import('./sdk').adjustSdk = {
  AdjustConfig: record('AdjustConfig'),
  setAttConsentWaitingInterval: record('setAttConsentWaitingInterval'),
  setEventBufferingEnabled: record('setEventBufferingEnabled'),
  setSendInBackground: record('setSendInBackground'),
  setShouldLaunchDeeplink: record('setShouldLaunchDeeplink'),
  setDeferredDeeplinkCallbackListener: record('setDeferredDeeplinkCallbackListener'),
  setDefaultTracker: record('setDefaultTracker'),
  setSessionTrackingSucceededCallbackListener: record('setSessionTrackingSucceededCallbackListener'),
  setSessionTrackingFailedCallbackListener: record('setSessionTrackingFailedCallbackListener'),
  setEventTrackingSucceededCallbackListener: record('setEventTrackingSucceededCallbackListener'),
  setEventTrackingFailedCallbackListener: record('setEventTrackingFailedCallbackListener'),
  create: record('create'),
  trackThirdPartySharing: record('trackThirdPartySharing'),
  trackEvent: record('trackEvent'),
  setPushToken: record('setPushToken'),
  appWillOpenUrl: record('appWillOpenUrl'),
  componentWillUnmount: record('componentWillUnmount'),
};
