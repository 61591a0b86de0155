import { type ComponentType, lazy, Suspense, useEffect, useState } from 'react';
import { Modal } from 'react-native';
import { texts } from '@/framework/core/language';
import { watchArrowKeys } from '@/framework/core/platform/arrowKeys';
import { IconButton, SafeAreaView, View } from '@/framework/ui/kit';
import { type PicturesProps, PlainPictures } from './PlainPictures';

/** The gesture and animation libraries are big, so they come with the first look at a picture. */
const ZoomablePictures = lazy<ComponentType<PicturesProps>>(async () => ({
  default: await import('./ZoomablePictures').then(
    (loaded) => loaded.ZoomablePictures,
    () => PlainPictures,
  ),
}));

interface Props extends Pick<PicturesProps, 'pictures' | 'ratio' | 'onClose'> {
  /** Of what is pictured. */
  name: string;
  startIndex: number;
}

/** The pictures over the whole screen. A tap, the close button and the back key all close it. */
export const ZoomViewer = ({ name, pictures, ratio, startIndex, onClose }: Props) => {
  const [index, setIndex] = useState(startIndex);
  const count = pictures.length;
  useEffect(() => watchArrowKeys((step) => setIndex((shown) => Math.max(0, Math.min(shown + step, count - 1)))), [count]);

  const shown = { pictures, ratio, index, onIndexChange: setIndex, onClose };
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
          <Suspense fallback={<PlainPictures {...shown} />}>
            <ZoomablePictures {...shown} />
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
