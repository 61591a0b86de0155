import { createContext, use, useEffect, useState } from 'react';
import { Platform } from 'react-native';
import { hasPosition } from '@/framework/containers/markers/records';
import { configOf } from '@/plugins/configOf';
import type { CalloutProps, MapProps, MarkerProps, Region } from './props';

export type { Region };

type MapKit = typeof import('./mapKit');

const LoadedKit = createContext<MapKit | undefined>(undefined);

/** Android crashes when it renders a map without an API key. */
const isAvailable = () => Platform.OS !== 'android' || configOf('vorelt-maps-service').hasGoogleApiKey;

/** The native maps crash on a coordinate that is no number. */
const checked = (region?: Region) => (region && Object.values(region).every(Number.isFinite) ? region : undefined);

const MapView = ({ region, initialRegion, ...props }: MapProps) => {
  const [kit, setKit] = useState<MapKit>();
  useEffect(() => {
    // A browser that is offline can't fetch the bundle. The page goes on without a map, and the next one tries again.
    if (isAvailable()) import('./mapKit').then(setKit, () => {});
  }, []);

  return (
    kit && (
      <LoadedKit value={kit}>
        <kit.MapView {...props} region={checked(region)} initialRegion={checked(initialRegion)} />
      </LoadedKit>
    )
  );
};

const Marker = (props: MarkerProps) => {
  const kit = use(LoadedKit);
  return kit && hasPosition(props.coordinate) && <kit.Marker {...props} />;
};

const Callout = (props: CalloutProps) => {
  const kit = use(LoadedKit);
  return kit && <kit.Callout {...props} />;
};

/** The map view. Its code is loaded when a map is first shown. */
export const VoreltMaps = Object.assign(MapView, { Marker, Callout, isAvailable });
