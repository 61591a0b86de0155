import type { AdjustConfig } from 'react-native-adjust';

export interface AttributionEvent {
  token: string;
  partner: Record<string, string>;
  callback: Record<string, string>;
  revenue?: number;
  currency?: string;
  transactionId?: string;
}

export interface ThirdPartySharing {
  isEnabled: boolean;
  granularOptions: [partner: string, key: string, value: string][];
}

export type TrackingListener = (outcome: { message?: string; timestamp?: string; adid?: string; jsonResponse?: string }) => void;

// Without an app token the package isn't linked, so it is required only when an operation is called.
const sdk = (): typeof import('react-native-adjust') => require('react-native-adjust');

let config: AdjustConfig;

/** `AdjustConfig` makes the one configuration, the setters below change it, and `create` starts the SDK with it. */
export const adjustSdk = {
  AdjustConfig(appToken: string, environment: 'production') {
    config = new (sdk().AdjustConfig)(appToken, environment);
  },
  setAttConsentWaitingInterval: (seconds: number) => config.setAttConsentWaitingInterval(seconds),
  /** Version 5 of the SDK no longer buffers events. */
  setEventBufferingEnabled(_isEnabled: boolean) {},
  setSendInBackground(isEnabled: boolean) {
    if (isEnabled) config.enableSendingInBackground();
  },
  setShouldLaunchDeeplink(isEnabled: boolean) {
    if (!isEnabled) config.disableDeferredDeeplinkOpening();
  },
  setDeferredDeeplinkCallbackListener: (listener: (link: string) => void) =>
    config.setDeferredDeeplinkCallback(({ deeplink }) => listener(deeplink)),
  setDefaultTracker: (token: string) => config.setDefaultTracker(token),
  setSessionTrackingSucceededCallbackListener: (listener: TrackingListener) =>
    config.setSessionTrackingSucceededCallback(listener),
  setSessionTrackingFailedCallbackListener: (listener: TrackingListener) => config.setSessionTrackingFailedCallback(listener),
  setEventTrackingSucceededCallbackListener: (listener: TrackingListener) => config.setEventTrackingSucceededCallback(listener),
  setEventTrackingFailedCallbackListener: (listener: TrackingListener) => config.setEventTrackingFailedCallback(listener),
  create: () => sdk().Adjust.initSdk(config),

  trackThirdPartySharing({ isEnabled, granularOptions }: ThirdPartySharing) {
    const sharing = new (sdk().AdjustThirdPartySharing)(isEnabled);
    for (const option of granularOptions) sharing.addGranularOption(...option);
    sdk().Adjust.trackThirdPartySharing(sharing);
  },
  trackEvent({ token, partner, callback, revenue, currency, transactionId }: AttributionEvent) {
    const event = new (sdk().AdjustEvent)(token);
    for (const [key, value] of Object.entries(partner)) event.addPartnerParameter(key, value);
    for (const [key, value] of Object.entries(callback)) event.addCallbackParameter(key, value);
    if (revenue !== undefined && currency) event.setRevenue(revenue, currency);
    // Since version 5 this is the id by which a repeated purchase is dropped; `setTransactionId` is for App Store purchases.
    if (transactionId) event.setDeduplicationId(transactionId);
    sdk().Adjust.trackEvent(event);
  },
  setPushToken: (token: string) => sdk().Adjust.setPushToken(token),
  appWillOpenUrl: (link: string) => sdk().Adjust.processDeeplink(new (sdk().AdjustDeeplink)(link)),
  componentWillUnmount: () => sdk().Adjust.componentWillUnmount(),
};
