import type { FacebookResult } from '@/framework/containers/auth/records';
import { AnalyticsService } from '@/framework/core/analytics/AnalyticsService';
import { Tracking } from '@/framework/core/analytics/tracking';
import { configOf } from '@/plugins/configOf';
import { facebookEvents } from './handler';
import { facebookSdk } from './sdk';

const config = () => configOf('vorelt-fbsdk-service');
const hasAccount = () => Boolean(config().facebookAppId && config().hasClientToken);

const shareTrackingStatus = async () => {
  const isAllowed = await Tracking.getStatus().catch(() => false);
  await facebookSdk.setAdvertiserTrackingEnabled(isAllowed);
};

const startSdk = async () => {
  facebookSdk.initializeSDK();
  facebookSdk.setAutoLogAppEventsEnabled(true);
  facebookSdk.setGraphAPIVersion(config().graphApiVersion || 'v14.0');
  await shareTrackingStatus();
  await Tracking.decision;
  await shareTrackingStatus();
};

const resolveMessage = (fields: FacebookResult): FacebookResult => ({ error: false, isCancelled: false, ...fields });

/** The social network's app events and its sign-in. */
export const VoreltFbsdkService = {
  get config() {
    return config();
  },
  init() {
    if (!hasAccount()) return;
    console.log('[Facebook] analytics initialized.');
    AnalyticsService.subscribe('analytics', { init: startSdk, loadEvents: () => facebookEvents });
  },

  /** Never rejects. Its result is what `auth.facebookLogin` takes. */
  async facebookLogin() {
    try {
      if (!hasAccount()) throw new Error('This build has no Facebook account');
      const { isCancelled } = await facebookSdk.logInWithPermissions(['public_profile', 'email']);
      if (isCancelled) return resolveMessage({ isCancelled });
      const current = await facebookSdk.getCurrentAccessToken();
      if (!current) throw new Error('Facebook gave no access token');
      return current.accessToken ? resolveMessage({ token: current.accessToken }) : undefined;
    } catch (failure) {
      return resolveMessage({ error: true, errorMessage: failure instanceof Error ? failure.message : String(failure) });
    }
  },
};
