import { recorderOf } from '@/plugins/analytics/outsideCalls';

const record = recorderOf('sentry');

export const sentrySdk: typeof import('./sdk').sentrySdk = {
  init: record('init'),
  setTags: record('setTags'),
  setTag: record('setTag'),
  withScope(report) {
    void record('withScope')();
    report({ setExtras: record('setExtras') });
  },
  captureException: record('captureException'),
  captureMessage: record('captureMessage'),
};
