import type { Coordinates } from '@/framework/containers/markers/records';
import { startWindow } from '@/framework/ui/tokens';
import type { Region } from '@/plugins/maps';

/** Zoom 0 shows the whole world, and each level half of the one before. */
export const regionAround = ({ latitude, longitude }: Coordinates, zoom: number): Region => {
  const latitudeDelta = 360 / 2 ** zoom;
  return { latitude, longitude, latitudeDelta, longitudeDelta: latitudeDelta * (startWindow.width / startWindow.height) };
};
