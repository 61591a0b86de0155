import { thumbnailImageUrl } from '@/framework/core/formatting';
import { Image, View } from '@/framework/ui/kit';
import type { ClassName } from '@/framework/ui/styles';

interface Props {
  image?: string;
  /** The size at which it is asked of the shop. */
  crop: { width: number; height: number };
  className: ClassName;
  /** Shows the whole picture, where others fill the frame. */
  resizeMode?: 'contain';
  testID?: string;
}

const frame = { overflow: 'hidden' } as const;
const fill = { width: '100%', height: '100%' } as const;

/** The classes go to a frame, so that the stand-in for a missing picture has the same size and shape. */
export const Thumbnail = ({ image, crop, className, resizeMode, testID }: Props) => (
  <View className={className} defaultStyle={frame}>
    <Image
      testID={testID}
      source={{ uri: thumbnailImageUrl(image, crop.width, crop.height) }}
      resizeMode={resizeMode}
      defaultStyle={fill}
    />
  </View>
);
