import { type ComponentType, lazy, Suspense, useCallback, useEffect, useState } from 'react';
import { texts } from '@/framework/core/locale/language';
import { watchArrowKeys } from '@/framework/core/platform/arrowKeys';
import { IconButton, Modal, SafeArea, View } from '@/framework/ui/kit';
import type { ZoomGalleryProps } from '@/framework/ui/platform/ZoomGallery';
import { Colors } from '@/framework/ui/tokens';
import { Dot } from './Dot';
import type { ZoomOptions } from './options';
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
  /** The same in the gallery's size. */
  previews: string[];
  /** Their width over their height. */
  ratio: number;
  startIndex: number;
  options: ZoomOptions;
  onClose: () => void;
}

const CloseButton = ({ options, onClose }: Pick<Props, 'options' | 'onClose'>) => (
  <IconButton
    icon="close"
    label={texts().currency.CLOSE}
    className={options.zoomViewerCloseIconWrapperClassName ?? 'components.imageViewer.zoomViewerCloseIconWrapper'}
    iconClassName={options.zoomViewerCloseIconClassName ?? 'components.imageViewer.zoomViewerCloseIcon'}
    onPress={onClose}
  />
);

const Dots = ({ index, count, options }: { index: number; count: number; options: ZoomOptions }) =>
  count > 1 && (
    <View
      accessible
      role="img"
      aria-label={`${index + 1}/${count}`}
      className={options.zoomViewerDotsContainerClassName ?? 'components.imageViewer.zoomIndicatorsContainer'}
    >
      {[...Array(count).keys()].map((place) => (
        <Dot key={place} options={options} isActive={place === index} />
      ))}
    </View>
  );

/** The pictures over the whole screen. A tap, the close button and the back key all close it. */
export const ZoomViewer = ({ name, pictures, previews, ratio, startIndex, options, onClose }: Props) => {
  const [index, setIndex] = useState(startIndex);
  const count = pictures.length;
  useEffect(() => watchArrowKeys((step) => setIndex((shown) => Math.max(0, Math.min(shown + step, count - 1)))), [count]);

  const { zoomViewerLoadingRender, zoomViewerRenderHeader, zoomViewerRenderIndicator, zoomViewerRenderFooter } = options;
  const { backgroundColor = Colors.white, enableSwipeDown, enablePreload } = options.zoomViewerOptions ?? {};
  const onlyLoaded = enablePreload ? undefined : index;
  const renderPicture = useCallback(
    (uri: string, place: number) =>
      place === (onlyLoaded ?? place) ? (
        <ZoomPicture uri={uri} preview={previews[place]} ratio={ratio} renderLoading={zoomViewerLoadingRender} />
      ) : (
        <View />
      ),
    [ratio, previews, onlyLoaded, zoomViewerLoadingRender],
  );
  const gallery = { pictures, renderPicture, index, onIndexChange: setIndex, onTap: onClose };
  return (
    <Modal transparent aria-label={name} onRequestClose={onClose}>
      <SafeArea className="components.imageViewer.zoomViewer" defaultStyle={{ backgroundColor }}>
        {/* Button and dots are placed from the edges of this view, which keeps clear of the notch. */}
        <View className="custom.layout.flexOne">
          {zoomViewerRenderHeader ? zoomViewerRenderHeader(onClose) : <CloseButton options={options} onClose={onClose} />}
          <Suspense fallback={<PlainPictures {...gallery} />}>
            <ZoomGallery {...gallery} onSwipeDown={enableSwipeDown ? onClose : undefined} />
          </Suspense>
          {zoomViewerRenderIndicator ? (
            zoomViewerRenderIndicator(index + 1, count)
          ) : (
            <Dots index={index} count={count} options={options} />
          )}
          {zoomViewerRenderFooter?.()}
        </View>
      </SafeArea>
    </Modal>
  );
};
