import { recorded } from '@/plugins/analytics/outsideCalls';

export const firebaseSdk = recorded<typeof import('./sdk').firebaseSdk>('firebase', { getToken: async () => 'demo-push-token' });
