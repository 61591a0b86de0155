/** Both are NaN for a store without a position. */
export interface Coordinates {
  latitude: number;
  longitude: number;
}

export const hasPosition = ({ latitude, longitude }: Coordinates) => Number.isFinite(latitude) && Number.isFinite(longitude);

/** One of the chain's stores. */
export interface MapMarker {
  title: string;
  /** Its street address. */
  description: string;
  phoneNumber?: string | null;
  township?: string;
  coords: Coordinates;
  storeHours?: string | null;
  extraData: object;
}
