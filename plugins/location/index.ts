import {
  getProviderStatusAsync,
  type Position,
  requestPermissionsAsync,
  type WatchOptions,
  watchPositionAsync,
} from './positions';

/** Where the shopper is. The functions are wrapped so that the package runs at their first call, not with the registry. */
export const VoreltLocation = {
  requestPermissionsAsync: () => requestPermissionsAsync(),
  getProviderStatusAsync: () => getProviderStatusAsync(),
  watchPositionAsync: (options: WatchOptions, onPosition: (position: Position) => void) =>
    watchPositionAsync(options, onPosition),
};
