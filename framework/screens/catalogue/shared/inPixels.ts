import { type ImageSize, PixelRatio } from 'react-native';

/** Beyond two pixels a point the eye sees no difference, and the file only grows. */
const MOST_PIXELS = 2;

/** The size at which to ask the shop for a picture that is shown at this many points, so that it is sharp. */
export const inPixels = ({ width, height }: ImageSize): ImageSize => {
  const density = Math.min(PixelRatio.get(), MOST_PIXELS);
  return { width: Math.trunc(width * density), height: Math.trunc(height * density) };
};
