import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { Coordinates } from '@/framework/containers/markers/records';

/** A centre, and the degrees that must be in view around it. */
export interface Region extends Coordinates {
  latitudeDelta: number;
  longitudeDelta: number;
}

export interface MapProps {
  /** The map moves there whenever its values change. In between, the shopper moves it freely. */
  region?: Region;
  initialRegion?: Region;
  /** Only where the location permission is granted already. */
  showsUserLocation?: boolean;
  showsMyLocationButton?: boolean;
  loadingEnabled?: boolean;
  loadingIndicatorColor?: string;
  loadingBackgroundColor?: string;
  style?: StyleProp<ViewStyle>;
  onLayout?: () => void;
  onMapReady?: () => void;
  children?: ReactNode;
}

export interface MarkerProps {
  coordinate: Coordinates;
  /** An imported picture whose bottom centre points at the place. */
  image: number;
  /** Names the marker for screen readers. */
  label: string;
  tracksViewChanges?: boolean;
  /** A `Callout`. */
  children?: ReactNode;
}

export interface CalloutProps {
  /** The children are the whole callout, without the platform's bubble. */
  tooltip?: boolean;
  onPress?: () => void;
  children: ReactNode;
}
