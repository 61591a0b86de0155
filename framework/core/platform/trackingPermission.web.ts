const unavailable = async () => 'unavailable' as const;

export const trackingPermission: typeof import('./trackingPermission').trackingPermission = {
  get: unavailable,
  request: unavailable,
};
