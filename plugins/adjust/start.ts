import { AnalyticsService } from '@/framework/core/analytics/AnalyticsService';
import { Tracking } from '@/framework/core/analytics/tracking';
import { reportFault } from '@/framework/core/faults';
import { device } from '@/framework/core/platform/device';
import type { TrackingStatus } from '@/framework/core/platform/trackingPermission';
import { withoutSecrets } from '@/plugins/analytics/withoutSecrets';
import { configOf } from '@/plugins/configOf';
import { hasFirebase } from '@/plugins/firebase';
import { firebaseSdk } from '@/plugins/firebase/sdk';
import { adjustSdk, type TrackingListener } from './sdk';

const CONSENT_WAIT_SECONDS = 25;

/** Greece is "EL" in the EU's own lists and "GR" on phones. */
const EEA_COUNTRIES = 'AT BE BG HR CY CZ DK EE FI FR DE EL GR HU IE IT LV LT LU MT NL PL PT RO SK SI ES SE NO IS LI'.split(' ');

export const getEeaValueByCountry = (locale: string) =>
  EEA_COUNTRIES.includes(locale.split('_')[1]?.toUpperCase() ?? '') ? '1' : '0';

const _pushToken = async () => {
  try {
    await firebaseSdk.registerDeviceForRemoteMessages();
    adjustSdk.setPushToken(await firebaseSdk.getToken());
  } catch {
    // A phone that is offline or has no push service has no token, and attribution works without it.
  }
};

const createSdk = (status: TrackingStatus) => {
  const { buffering, backgroundTracking, preInstallTracking, analytics } = configOf('vorelt-adjust-service');
  const consent = status === 'authorized' || status === 'unavailable' ? '1' : '0';
  adjustSdk.setEventBufferingEnabled(buffering);
  adjustSdk.setSendInBackground(backgroundTracking);
  adjustSdk.trackThirdPartySharing({
    isEnabled: true,
    granularOptions: [
      ['google_dma', 'eea', getEeaValueByCountry(device.locale())],
      ['google_dma', 'ad_personalization', consent],
      ['google_dma', 'ad_user_data', consent],
    ],
  });
  adjustSdk.setShouldLaunchDeeplink(true);
  adjustSdk.setDeferredDeeplinkCallbackListener((link) => console.log(`Deferred deep link URL content: ${withoutSecrets(link)}`));
  if (preInstallTracking.enabled) adjustSdk.setDefaultTracker(preInstallTracking.token);
  if (analytics.setPushToken && hasFirebase()) AnalyticsService.afterStartUp(_pushToken);
  adjustSdk.create();
};

/** The shopper's answer to the tracking question decides when the SDK is created and what it may share, not whether. */
export const startAdjust = () => {
  adjustSdk.AdjustConfig(configOf('vorelt-adjust-service').appToken, 'production');
  adjustSdk.setAttConsentWaitingInterval(CONSENT_WAIT_SECONDS);
  Tracking.setStatusCallback((status) => {
    // The callback runs inside the tracking check, whose failure would cost every service the event at hand.
    try {
      createSdk(status);
    } catch (fault) {
      reportFault(fault);
    }
  });
};

const log =
  (label: string): TrackingListener =>
  ({ message, timestamp, adid, jsonResponse }) =>
    console.log(label, { message, timestamp, adid, jsonResponse });

/** @edition For debugging: call it before the SDK is created to see what the service says to each session and event. */
export const _subscribeToEventLogs = () => {
  adjustSdk.setSessionTrackingSucceededCallbackListener(log('Session tracking succeeded!'));
  adjustSdk.setSessionTrackingFailedCallbackListener(log('Session tracking failed!'));
  adjustSdk.setEventTrackingSucceededCallbackListener(log('Event tracking succeeded!'));
  adjustSdk.setEventTrackingFailedCallbackListener(log('Event tracking failed!'));
};
