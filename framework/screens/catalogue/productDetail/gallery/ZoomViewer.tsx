import { type ComponentType, lazy, Suspense, useCallback, useEffect, useState } from 'react';
import { texts } from '@/framework/core/locale/language';
import { watchArrowKeys } from '@/framework/core/platform/arrowKeys';
import { IconButton, Modal, SafeAreaView, View } from '@/framework/ui/kit';
import type { ZoomGalleryProps } from '@/framework/ui/platform/ZoomGallery';
import { PlainPictures } from './PlainPictures';
import { ZoomPicture } from './ZoomPicture';

/** The gesture and animation libraries are big, so they come with the first look at a picture. */
const ZoomGallery = lazy<ComponentType<ZoomGalleryProps>>(async () => ({
  default: await import('@/framework/ui/platform/gestures').then(
    (loaded) => loaded.ZoomGallery,
    () => PlainPictures,
  ),
}));

interface Props {
  /** Of what is pictured. */
  name: string;
  pictures: string[];
  /** Their width over their height. */
  ratio: number;
  startIndex: number;
  onClose: () => void;
}

/** The pictures over the whole screen. A tap, the close button and the back key all close it. */
export const ZoomViewer = ({ name, pictures, ratio, startIndex, onClose }: Props) => {
  const [index, setIndex] = useState(startIndex);
  const count = pictures.length;
  useEffect(() => watchArrowKeys((step) => setIndex((shown) => Math.max(0, Math.min(shown + step, count - 1)))), [count]);

  const renderPicture = useCallback((uri: string) => <ZoomPicture uri={uri} ratio={ratio} />, [ratio]);
  const gallery = { pictures, renderPicture, index, onIndexChange: setIndex, onTap: onClose };
  return (
    <Modal transparent aria-label={name} onRequestClose={onClose}>
      <SafeAreaView className="components.imageViewer.zoomViewer">
        {/* Button and dots are placed from the edges of this view, which keeps clear of the notch. */}
        <View className="components.imageViewer.zoomViewer">
          <IconButton
            icon="close"
            label={texts().currency.CLOSE}
            className="components.imageViewer.zoomViewerCloseIconWrapper"
            iconClassName="components.imageViewer.zoomViewerCloseIcon"
            onPress={onClose}
          />
          <Suspense fallback={<PlainPictures {...gallery} />}>
            <ZoomGallery {...gallery} />
          </Suspense>
          {count > 1 && (
            <View
              accessible
              role="img"
              aria-label={`${index + 1}/${count}`}
              className="components.imageViewer.zoomIndicatorsContainer"
            >
              {pictures.map((_picture, place) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: a dot is nothing but its place
                <View key={place} className={`components.imageViewer.${place === index ? 'dotActive' : 'dot'}`} />
              ))}
            </View>
          )}
        </View>
      </SafeAreaView>
    </Modal>
  );
};
