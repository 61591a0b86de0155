import { type ComponentType, lazy, Suspense } from 'react';
import { AnalyticsService } from '@/framework/core/analytics/AnalyticsService';
import { DeepLink } from '@/framework/core/navigation/deepLink';
import { objectSelector } from '@/plugins/analytics/values';
import { webinstatsEvents } from './handler';
import { requestNotificationPermission } from './notificationPermission';
import type { WisBannerProps } from './WisBanner';
import { WisBridge, wisConfig } from './WisBridge';

const hasAccount = () => Boolean(wisConfig().domain && wisConfig().companyId);

const handleNotification = (payload: unknown) => {
  const paths = wisConfig().notification.deepLink.integrationMaps;
  return { url: objectSelector(payload, paths.url), foreground: objectSelector(payload, paths.foreground) === 'true' };
};

const notificationCallback = (payload: unknown) => {
  const notification = handleNotification(payload);
  const { url } = notification;
  if (url && typeof url === 'string') DeepLink.publishNotificationOpen({ ...notification, url });
};

/** The web view's code stays off the way to the first picture. A banner whose code can't be fetched stays hidden. */
const WisBanner = lazy<ComponentType<WisBannerProps>>(async () => ({
  default: await import('./WisBanner').then(
    (loaded) => loaded.WisBanner,
    () => () => null,
  ),
}));

const wisBanner = (props: WisBannerProps) => <Suspense>{hasAccount() && <WisBanner {...props} />}</Suspense>;

/** Web analytics, push clicks and the service's inline banner. */
export const VoreltWebinstats = {
  get config() {
    return wisConfig();
  },
  init() {
    if (!hasAccount()) return;
    WisBridge.setClickCallback(wisConfig().companyId, notificationCallback);
    DeepLink.subscribe('deeplink-wis', { init: () => requestNotificationPermission() });
    AnalyticsService.subscribe('analytics-wis', { loadEvents: () => webinstatsEvents });
  },
  banner: () => ({ wisBanner }),
  /** The service offers the app no recommendations. */
  recommendation: () => ({ fetch: async (_query?: unknown) => {} }),
};
