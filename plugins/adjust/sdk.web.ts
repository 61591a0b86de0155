import { recorded } from '@/plugins/analytics/outsideCalls';

export const adjustSdk = recorded<typeof import('./sdk').adjustSdk>('adjust');
