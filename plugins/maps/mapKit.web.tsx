import { LeafletMap } from './leaflet/LeafletMap';
import { LeafletCallout, LeafletMarker } from './leaflet/LeafletMarker';

type Port = typeof import('./mapKit');

export const MapView: Port['MapView'] = LeafletMap;
export const Marker: Port['Marker'] = LeafletMarker;
export const Callout: Port['Callout'] = LeafletCallout;
