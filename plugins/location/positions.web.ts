// The package's own browser half mixes up its watch ids, and then never calls back.
type Port = typeof import('./positions');

/** With this a watch starts from the position that the permission request has just fetched, not from the next change. */
const RECENT = { maximumAge: 60_000 };

/** A browser asks for the permission with the first position. Any other failure means that it was granted. */
export const requestPermissionsAsync: Port['requestPermissionsAsync'] = () =>
  new Promise((resolve) =>
    navigator.geolocation.getCurrentPosition(
      () => resolve({ status: 'granted' }),
      (error) => resolve({ status: error.code === error.PERMISSION_DENIED ? 'denied' : 'granted' }),
      RECENT,
    ),
  );

export const getProviderStatusAsync: Port['getProviderStatusAsync'] = async () => ({
  locationServicesEnabled: 'geolocation' in navigator,
});

export const watchPositionAsync: Port['watchPositionAsync'] = async (_options, onPosition) => {
  const id = navigator.geolocation.watchPosition(onPosition, undefined, RECENT);
  return { remove: () => navigator.geolocation.clearWatch(id) };
};
