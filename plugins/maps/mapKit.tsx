import { Image } from 'react-native';
import NativeMap, { Callout as NativeCallout, Marker as NativeMarker } from 'react-native-maps';
import type { CalloutProps, MapProps, MarkerProps } from './props';

// Android prefers the initial region to a region that is given from the start.
export const MapView = (props: MapProps) => (
  <NativeMap {...props} initialRegion={props.region ?? props.initialRegion} userInterfaceStyle="light" />
);

// iOS centres the picture on the place. Android puts its bottom edge there and ignores the offset.
export const Marker = ({ label, ...props }: MarkerProps) => (
  <NativeMarker
    {...props}
    accessibilityLabel={label}
    centerOffset={{ x: 0, y: -(Image.resolveAssetSource(props.image)?.height ?? 0) / 2 }}
  />
);

export const Callout = (props: CalloutProps) => <NativeCallout {...props} />;
