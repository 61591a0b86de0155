import { useEffect, useEffectEvent, useState } from 'react';
import type { Coordinates } from '@/framework/containers/markers/records';
import { texts } from '@/framework/core/locale/language';
import type { Translation } from '@/framework/core/locale/Translation';
import { pluginRegistry } from '@/plugins';
import { huaweiMap } from './huaweiMap';

interface Options {
  /** The permission is asked for once the shopper sees the map that wants it. */
  isMapReady: boolean;
  watchPosition?: boolean;
  geolocationOptions?: object;
  onPosition: (coords: Coordinates) => void;
}

/** Asks for the location and, with `watchPosition`, follows it until unmount. Returns the message of what stopped it. */
export const useLocationFlow = ({ isMapReady, watchPosition, geolocationOptions = {}, onPosition }: Options) => {
  const [errorMessage, setErrorMessage] = useState<Translation | string>();

  const report = useEffectEvent(onPosition);
  const run = useEffectEvent(async (onWatched: (coords: Coordinates) => void) => {
    const { VoreltLocation } = pluginRegistry;
    const { LOCATION_SERVICES_PERMISSION, LOCATION_SERVICES_REQUIRED } = texts().mapView;

    const { status } = await VoreltLocation.requestPermissionsAsync();
    if (status !== 'granted') return setErrorMessage(LOCATION_SERVICES_PERMISSION);
    if (huaweiMap()) return;

    const { locationServicesEnabled } = await VoreltLocation.getProviderStatusAsync();
    if (!locationServicesEnabled) return setErrorMessage(LOCATION_SERVICES_REQUIRED);
    if (watchPosition) return VoreltLocation.watchPositionAsync(geolocationOptions, ({ coords }) => onWatched(coords));
  });

  useEffect(() => {
    if (!isMapReady) return;
    let isMounted = true;
    const watching = run((coords) => isMounted && report(coords)).catch((error: Error) => setErrorMessage(error.message));
    return () => {
      isMounted = false;
      // The watch may still be starting.
      void watching.then((watch) => watch?.remove());
    };
  }, [isMapReady]);

  return errorMessage;
};
