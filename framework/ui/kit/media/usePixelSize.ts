import { useEffect, useState } from 'react';
import { Image, type ImageSize } from 'react-native';

/** A picture that comes back into a list takes its room at once, and nothing jumps. */
const known = new Map<string, ImageSize>();

/** The size of the picture at an address. Without an address nothing is asked. */
export const usePixelSize = (uri: string | undefined) => {
  const [answer, setAnswer] = useState<{ uri: string; failed: boolean }>();

  useEffect(() => {
    if (!uri) return;
    if (known.has(uri)) return setAnswer({ uri, failed: false });

    let wanted = true;
    const settle = (width: number, height: number) => {
      if (width && height) known.set(uri, { width, height });
      if (wanted) setAnswer({ uri, failed: !known.has(uri) });
    };
    Image.getSize(uri, settle, () => settle(0, 0));
    return () => {
      wanted = false;
    };
  }, [uri]);

  const size = uri ? known.get(uri) : undefined;
  return { size, failed: answer?.uri === uri && answer?.failed, loading: Boolean(uri) && !size && !answer };
};
