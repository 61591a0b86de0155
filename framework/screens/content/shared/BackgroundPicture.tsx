import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Image, View } from '@/framework/ui/kit';
import type { ClassName } from '@/framework/ui/styles';

interface Props {
  uri: string | undefined;
  /** Gives the size, which the stand-in for a missing picture keeps too. */
  className: ClassName;
  children?: ReactNode;
}

const fill = { flex: 1 };

/** A picture that covers a box, under the box's children. */
export const BackgroundPicture = ({ uri, className, children }: Props) => (
  <View className={className}>
    <View defaultStyle={StyleSheet.absoluteFill}>
      <Image source={{ uri }} defaultStyle={fill} />
    </View>
    {children}
  </View>
);
