import { useEffect, useEffectEvent, useState } from 'react';
import type { Coordinates } from '@/framework/containers/markers/records';
import { openOutside } from '@/framework/core/platform/openOutside';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { actionsOf, storeState, useFields } from '@/framework/core/store/hooks';
import type { ScreenProps } from '@/framework/screens/shared/ScreenFactory';
import { useFailureNotice } from '@/framework/screens/shared/useFailureNotice';
import { useLoadStatus } from '@/framework/screens/shared/useLoadStatus';
import type { Region } from '@/plugins/maps';
import { regionAround } from './regionAround';
import { useLocationFlow } from './useLocationFlow';

const DEFAULT_ZOOM = 15;

const markersSlice = () => storeState().markers;

/** Loads the stores around a position, and the nearest ones if the response has none. */
const loadMarkers = async ({ latitude, longitude }: Coordinates, nearest?: boolean) => {
  const { fetchMarkers } = actionsOf('markers');
  const hasLoaded = await fetchMarkers(latitude, longitude, nearest);
  const isEnough = !hasLoaded || nearest || markersSlice().markers.length > 0;
  return isEnough ? hasLoaded : fetchMarkers(latitude, longitude, true);
};

/** The shop writes 0 for a coordinate that it doesn't know. */
const isKnown = ({ latitude, longitude }: Coordinates) => Boolean(latitude && longitude);

const openDirections = (coords: Coordinates) => {
  const { GOOGLE_MAP_URL } = ServiceContainer.get('integrationMaps').urls;
  if (isKnown(coords)) void openOutside(`${GOOGLE_MAP_URL}${coords.latitude},${coords.longitude}`);
};

export const useMapView = ({ route }: ScreenProps<'MapView'>) => {
  const { title, watchPosition, initialLatLong, zoom = DEFAULT_ZOOM, stock, geolocationOptions } = route.params ?? {};
  const start = watchPosition ? undefined : initialLatLong;

  const [region, setRegion] = useState<Region>();
  const { status, follow } = useLoadStatus();
  const moveTo = (coords: Coordinates, nearest?: boolean) => {
    void follow(() => loadMarkers(coords, nearest));
    setRegion(regionAround(coords, zoom));
  };
  const moveToStart = useEffectEvent(moveTo);
  useEffect(() => {
    if (start) moveToStart(start);
  }, [start]);

  const [isLaidOut, setLaidOut] = useState(false);
  const [isMapReady, setMapReady] = useState(false);
  const errorMessage = useLocationFlow({
    isMapReady,
    watchPosition,
    geolocationOptions,
    onPosition: (coords) => moveTo(coords, markersSlice().nearest),
  });

  const { markers } = useFields(({ markers }) => ({ markers: markers.markers }));
  const openedStore =
    markers.find(({ coords }) => coords.latitude === initialLatLong?.latitude && coords.longitude === initialLatLong.longitude) ??
    markers.find((marker) => title && marker.title === title);

  const hasFailed = status === 'failed';
  useFailureNotice(hasFailed && markers.length > 0);

  return {
    hasFailed: hasFailed && markers.length === 0,
    errorMessage,
    region,
    initialRegion: start && isKnown(start) ? regionAround(start, zoom) : undefined,
    markers: isLaidOut && region ? markers : [],
    /** The only store whose stock is known. */
    openedStore,
    stock,
    onLayout: () => setLaidOut(true),
    onMapReady: () => setMapReady(true),
    openDirections,
  };
};

export type MapViewScreen = ReturnType<typeof useMapView>;
