import { map as createMap, type LatLngBoundsLiteral, type Map as Leaflet, tileLayer } from 'leaflet';
import { createContext, useEffect, useEffectEvent, useRef, useState } from 'react';
import { View } from 'react-native';
import { configOf } from '@/plugins/configOf';
import type { MapProps, Region } from '@/plugins/maps/props';
import { leafletCss } from './leafletCss';
import { UserLocation } from './UserLocation';

export const ParentMap = createContext<Leaflet | undefined>(undefined);

const MAX_ZOOM = 19;
const WORLD: Region = { latitude: 0, longitude: 0, latitudeDelta: 140, longitudeDelta: 360 };

const boundsOf = ({ latitude, longitude, latitudeDelta, longitudeDelta }: Region): LatLngBoundsLiteral => [
  [latitude - latitudeDelta / 2, longitude - longitudeDelta / 2],
  [latitude + latitudeDelta / 2, longitude + longitudeDelta / 2],
];

const show = (map: Leaflet, region: Region) =>
  map.setView([region.latitude, region.longitude], map.getBoundsZoom(boundsOf(region)), { animate: false });

export const LeafletMap = ({ region, initialRegion, style, onLayout, onMapReady, children, ...props }: MapProps) => {
  const container = useRef<HTMLDivElement>(null);
  const [map, setMap] = useState<Leaflet>();

  const start = useEffectEvent((created: Leaflet) => {
    setMap(show(created, region ?? initialRegion ?? WORLD));
    onMapReady?.();
  });
  useEffect(() => {
    if (!container.current) return;
    const { tileUrl } = configOf('vorelt-maps-service');
    const created = createMap(container.current, {
      layers: [tileLayer(tileUrl, { maxZoom: MAX_ZOOM })],
      zoomControl: false,
      attributionControl: false,
      fadeAnimation: false,
      // A zoom animation that ends after the map was removed throws.
      zoomAnimation: false,
    });
    start(created);
    return () => void created.remove();
  }, []);

  const regionValues = JSON.stringify(region);
  useEffect(() => {
    if (map && regionValues) show(map, JSON.parse(regionValues));
  }, [map, regionValues]);

  return (
    <View
      style={[{ backgroundColor: props.loadingBackgroundColor }, style]}
      onLayout={() => {
        map?.invalidateSize();
        onLayout?.();
      }}
    >
      <style href="leaflet" precedence="default">
        {leafletCss}
      </style>
      <div ref={container} />
      <ParentMap value={map}>{children}</ParentMap>
      {map && props.showsUserLocation && <UserLocation map={map} hasButton={props.showsMyLocationButton} />}
    </View>
  );
};
