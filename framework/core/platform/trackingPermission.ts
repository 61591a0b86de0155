import {
  getTrackingPermissionsAsync,
  isAvailable,
  type PermissionResponse,
  requestTrackingPermissionsAsync,
} from 'expo-tracking-transparency';

export type TrackingStatus = 'not-determined' | 'denied' | 'authorized' | 'restricted' | 'unavailable';

const statuses = { undetermined: 'not-determined', denied: 'denied', granted: 'authorized' } as const;
const statusBy = (ask: () => Promise<PermissionResponse>) => async (): Promise<TrackingStatus> =>
  isAvailable() ? statuses[(await ask()).status] : 'unavailable';

export const trackingPermission = {
  get: statusBy(getTrackingPermissionsAsync),
  /** The phone asks the shopper only while they haven't decided. */
  request: statusBy(requestTrackingPermissionsAsync),
};
