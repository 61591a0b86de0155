import { memo, useState } from 'react';
import type { ImageSize } from 'react-native';
import { thumbnailImageUrl } from '@/framework/core/formatting';
import { Swiper } from '@/framework/ui/components';
import { Image, TouchableOpacity, View } from '@/framework/ui/kit';
import { Dot } from './Dot';
import { defaultImageViewerOptions, type ImageViewerOptions, imageViewerOptions } from './options';
import { ZoomViewer } from './ZoomViewer';

interface Props {
  product: { name: string; images: readonly { image: string }[] };
  options?: Partial<ImageViewerOptions>;
}

const Pictures = ({ product: { name, images }, options: given = imageViewerOptions }: Props) => {
  const options = { ...defaultImageViewerOptions, ...given };
  const { swiperOptions, swiperImageCropSizes, zoomImageCropSizes, swiperImageWrapperClassName, swiperImageClassName } = options;
  const [openIndex, setOpenIndex] = useState<number>();

  const crops = ({ width, height }: ImageSize) => images.map(({ image }) => thumbnailImageUrl(image, width, height));
  const picture = (uri: string) => (
    <View className={swiperImageWrapperClassName}>
      <Image source={{ uri }} className={swiperImageClassName} />
    </View>
  );

  return (
    <View className={options.containerClassName}>
      <Swiper
        {...swiperOptions}
        dot={<Dot testID="dot" options={options} />}
        activeDot={<Dot testID="dot" options={options} isActive />}
      >
        {images.length === 0 && picture('')}
        {crops(swiperImageCropSizes).map((uri, index) => (
          <TouchableOpacity
            // biome-ignore lint/suspicious/noArrayIndexKey: a picture may come twice, and another list starts the gallery anew
            key={index}
            aria-label={`${name} ${index + 1}/${images.length}`}
            activeOpacity={1}
            defaultStyle={{ height: swiperOptions.height, overflow: 'hidden' }}
            onPress={() => setOpenIndex(index)}
          >
            {picture(uri)}
          </TouchableOpacity>
        ))}
      </Swiper>
      {openIndex !== undefined && (
        <ZoomViewer
          name={name}
          options={options}
          pictures={crops(zoomImageCropSizes)}
          previews={crops(swiperImageCropSizes)}
          ratio={zoomImageCropSizes.width / zoomImageCropSizes.height}
          startIndex={openIndex}
          onClose={() => setOpenIndex(undefined)}
        />
      )}
    </View>
  );
};

/** A product's pictures to swipe through and to zoom into. Another colour begins at its first; another size stays in place. */
export const ImageViewer = memo(function ImageViewer(props: Props) {
  return <Pictures key={props.product.images.map(({ image }) => image).join()} {...props} />;
});
