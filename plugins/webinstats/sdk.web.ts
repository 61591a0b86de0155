import { recorded } from '@/plugins/analytics/outsideCalls';

export const webinstatsSdk = recorded<typeof import('./sdk').webinstatsSdk>('webinstats', {
  /** A push click is the window's event "app-push" with the link as `detail`. */
  onPushClicked: (listener) =>
    globalThis.window?.addEventListener('app-push', (event) => event instanceof CustomEvent && listener({ l: event.detail })),
});
