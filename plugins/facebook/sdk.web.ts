import { recorded } from '@/plugins/analytics/outsideCalls';

export const facebookSdk = recorded<typeof import('./sdk').facebookSdk>('facebook', {
  logInWithPermissions: async () => ({ isCancelled: true }),
  getCurrentAccessToken: async () => null,
});
