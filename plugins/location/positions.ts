import * as Location from 'expo-location';

export type WatchOptions = Location.LocationOptions;

export interface Position {
  coords: { latitude: number; longitude: number };
}

export const requestPermissionsAsync: () => Promise<{ status: string }> = Location.requestForegroundPermissionsAsync;

export const getProviderStatusAsync: () => Promise<{ locationServicesEnabled: boolean }> = Location.getProviderStatusAsync;

export const watchPositionAsync: (
  options: WatchOptions,
  onPosition: (position: Position) => void,
) => Promise<{ remove: () => void }> = Location.watchPositionAsync;
