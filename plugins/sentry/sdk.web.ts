import { recorded } from '@/plugins/analytics/outsideCalls';

export const sentrySdk = recorded<typeof import('./sdk').sentrySdk>('sentry', {
  withScope: (report) => report(recorded('sentry')),
});
