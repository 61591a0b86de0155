import { AnalyticsService } from '@/framework/core/analytics/AnalyticsService';
import { DeepLink } from '@/framework/core/navigation/deepLink';
import { configOf } from '@/plugins/configOf';
import { adjustEvents } from './handler';
import { Notification } from './reattribution';
import { adjustSdk } from './sdk';
import { startAdjust } from './start';

/** Attribution: which campaign an install, a sign-in or a purchase comes from. */
export const VoreltAdjustService = {
  get config() {
    return configOf('vorelt-adjust-service');
  },
  init() {
    if (!this.config.appToken) return;
    console.log('[Adjust] analytics initialized.');
    DeepLink.subscribe('adjust-deepLink', { init: () => Notification.init(), remove: () => Notification.remove() });
    AnalyticsService.subscribe('adjust-analytics', {
      init: startAdjust,
      remove: () => adjustSdk.componentWillUnmount(),
      loadEvents: () => adjustEvents,
    });
  },
};
