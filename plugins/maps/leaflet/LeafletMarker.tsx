import { marker as createMarker, divIcon, type Marker } from 'leaflet';
import { createContext, use, useEffect, useState } from 'react';
import { createPortal } from 'react-dom';
import { Image } from 'react-native';
import { TouchableOpacity } from '@/framework/ui/kit';
import type { CalloutProps, MarkerProps } from '@/plugins/maps/props';
import { ParentMap } from './LeafletMap';

const ParentMarker = createContext<Marker | undefined>(undefined);

const PIN = { width: 36, height: 46 };
const CALLOUT_GAP = 5;

/** An element that Leaflet places and React fills. */
const useElement = () => useState(() => document.createElement('div'))[0];

export const LeafletMarker = ({ coordinate: { latitude, longitude }, image, label, children }: MarkerProps) => {
  const map = use(ParentMap);
  const element = useElement();
  const [marker, setMarker] = useState<Marker>();

  useEffect(() => {
    if (!map) return;
    const icon = divIcon({ html: element, iconSize: [PIN.width, PIN.height], iconAnchor: [PIN.width / 2, PIN.height] });
    const created = createMarker([latitude, longitude], { icon }).addTo(map);
    created.getElement()?.setAttribute('aria-label', label);
    setMarker(created);
    return () => void created.remove();
  }, [map, element, latitude, longitude, label]);

  return (
    <ParentMarker value={marker}>
      {createPortal(<Image source={image} style={PIN} resizeMode="contain" />, element)}
      {children}
    </ParentMarker>
  );
};

export const LeafletCallout = ({ onPress, children }: CalloutProps) => {
  const marker = use(ParentMarker);
  const element = useElement();

  useEffect(() => {
    marker?.bindPopup(element, { closeButton: false, maxWidth: innerWidth, offset: [0, -PIN.height - CALLOUT_GAP] });
    return () => void marker?.closePopup().unbindPopup();
  }, [marker, element]);

  return createPortal(
    <TouchableOpacity role="link" onPress={onPress}>
      {children}
    </TouchableOpacity>,
    element,
  );
};
