import type { AppEvent, AppEventParam } from 'react-native-fbsdk-next';
import { device } from '@/framework/core/platform/device';

/** Events and parameters go by their keys in the SDK's tables, which hold the names that it sends. */
export type SocialEvent = keyof AppEvent;
export type SocialParams = Partial<Record<keyof AppEventParam, string | number>>;

// Without its account the package isn't linked and throws at import, so it is required only when an operation is called.
const sdk = (): typeof import('react-native-fbsdk-next') => require('react-native-fbsdk-next');

/** Android takes every number for a fraction, and product "5173.0" is in no catalogue. */
const asSent = (value: string | number) => (device.name === 'android' ? String(value) : value);

const named = (params: SocialParams) =>
  Object.fromEntries(
    Object.entries(params).map(([key, value]) => [
      sdk().AppEventsLogger.AppEventParams[key as keyof AppEventParam],
      asSent(value),
    ]),
  );

export const facebookSdk = {
  initializeSDK: () => sdk().Settings.initializeSDK(),
  setAutoLogAppEventsEnabled: (isEnabled: boolean) => sdk().Settings.setAutoLogAppEventsEnabled(isEnabled),
  setGraphAPIVersion: (version: string) => sdk().Settings.setGraphAPIVersion(version),
  setAdvertiserTrackingEnabled: (isEnabled: boolean): Promise<unknown> => sdk().Settings.setAdvertiserTrackingEnabled(isEnabled),

  logEvent(event: SocialEvent, ...args: [valueToSum: number, params: SocialParams] | [params: SocialParams]) {
    const { AppEventsLogger } = sdk();
    AppEventsLogger.logEvent(
      AppEventsLogger.AppEvents[event],
      ...args.map((arg) => (typeof arg === 'number' ? arg : named(arg))),
    );
  },
  logPurchase: (amount: number, currency: string, params: SocialParams) =>
    sdk().AppEventsLogger.logPurchase(amount, currency, named(params)),

  logInWithPermissions: (permissions: string[]): Promise<{ isCancelled: boolean }> =>
    sdk().LoginManager.logInWithPermissions(permissions),
  getCurrentAccessToken: (): Promise<{ accessToken: string } | null> => sdk().AccessToken.getCurrentAccessToken(),
};
