import { Image, usePixelSize, View } from '@/framework/ui/kit';
import type { ClassName } from '@/framework/ui/styles';
import { Colors } from '@/framework/ui/tokens';

interface Props {
  uri: string | undefined;
  /** Width to height of the pictures that are usual here: this much room is kept until the picture's own is known. */
  expectedRatio: number;
  className?: ClassName;
  onLoadEnd?: () => void;
}

const fill = { width: '100%', height: '100%' } as const;
const ground = { backgroundColor: Colors.backgroundGray, overflow: 'hidden' } as const;

/** A picture as wide as its place and as high as its proportions give. */
export const FittedImage = ({ uri, expectedRatio, className, onLoadEnd }: Props) => {
  const { size } = usePixelSize(uri);
  return (
    <View className={className} defaultStyle={{ ...ground, aspectRatio: size ? size.width / size.height : expectedRatio }}>
      <Image source={{ uri }} defaultStyle={fill} onLoadEnd={onLoadEnd} />
    </View>
  );
};
