import { recorderOf } from '@/plugins/analytics/outsideCalls';

const record = recorderOf('webinstats');

export const webinstatsSdk: typeof import('./sdk').webinstatsSdk = {
  execute: record('execute'),
  addItem: record('addItem'),
  saveTestParameters: record('saveTestParameters'),
  setPushClickCallback: record('setPushClickCallback'),
  setInlineCallback: record('setInlineCallback'),
  // In the browser a push click is the window's event "app-push": see `incomingLinks`.
  onPushClicked() {},
};
