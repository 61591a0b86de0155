import { Image, type ImageStyle, type StyleProp } from 'react-native';

interface Props {
  uri: string;
  /** Size, margins, ground and radius, each side by its own name. */
  style: StyleProp<ImageStyle>;
  resizeMethod?: 'resize';
  onError: () => void;
}

/** A picture that covers its box and says nothing to screen readers. */
export const PlainPicture = ({ uri, ...props }: Props) => <Image {...props} source={{ uri }} />;
