import { useEffect, useEffectEvent, useState } from 'react';
import { type ImageSize, Image as NativeImage, type ImageProps as NativeImageProps, StyleSheet, View } from 'react-native';
import { imageResize } from '@/framework/core/formatting';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { getStyle, type Styled } from '@/framework/ui/styles';
import { Spinner } from './Spinner';
import { usePixelSize } from './usePixelSize';

export interface ImageProps extends Omit<NativeImageProps, 'style' | 'source' | 'onError'>, Styled {
  /** An address, or a picture of the app's own. */
  source: { uri?: string | null } | number;
  /** The length of the side that `resizeType` names; the other side follows the picture. */
  containerSize?: number;
  resizeType?: 'w' | 'h';
}

const styles = StyleSheet.create({
  loading: { position: 'absolute', width: '100%', height: '100%', backgroundColor: '#fff', justifyContent: 'center' },
  noUriImage: { width: '100%', height: '100%' },
});

const fitInto = (size: ImageSize, containerSize: number, resizeType: 'w' | 'h') => {
  const { width, height } = imageResize(size.width, size.height, containerSize, resizeType);
  return { width: Math.trunc(width), height: Math.trunc(height) };
};

/** A picture, or the theme's stand-in where there is none. Screen readers skip it unless it has an `alt`. */
export const Image = ({ source, className, defaultStyle, containerSize, resizeType, alt, ...props }: ImageProps) => {
  const uri = typeof source === 'object' ? (source.uri ?? '') : undefined;
  const { size, failed, loading } = usePixelSize(containerSize || resizeType ? uri : undefined);

  const [broken, setBroken] = useState<{ uri?: string }>();
  if (broken && broken.uri !== uri) setBroken(undefined);

  // Whoever waits for the picture must also hear that it was never asked for. Of one that fails, Android reports only the error.
  const isReplaced = Boolean(uri === '' || failed || broken);
  const reportEnd = useEffectEvent(() => props.onLoadEnd?.());
  useEffect(() => {
    if (isReplaced) reportEnd();
  }, [isReplaced]);

  const name = alt ? { accessible: true, 'aria-label': alt } : undefined;
  if (loading) {
    return (
      <View style={styles.loading}>
        <Spinner />
      </View>
    );
  }
  if (isReplaced) {
    const { NO_IMAGE } = ServiceContainer.get('themeConfig').images;
    return <NativeImage {...name} testID="errorImage" source={NO_IMAGE} resizeMode="cover" style={styles.noUriImage} />;
  }
  const fitted = size && containerSize && resizeType ? fitInto(size, containerSize, resizeType) : undefined;
  return (
    <NativeImage
      {...name}
      {...props}
      source={typeof source === 'object' ? { ...source, uri } : source}
      style={[fitted, getStyle(className, defaultStyle)]}
      onError={() => setBroken({ uri })}
    />
  );
};
