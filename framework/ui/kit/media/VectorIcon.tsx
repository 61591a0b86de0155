import { Pressable, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import type { Glyph } from './glyphs';

interface Props {
  icon: NonNullable<Glyph['icon']>;
  style: StyleProp<TextStyle>;
  onPress?: () => void;
  testID?: string;
}

const GRID = 1024;

/** A glyph of several colours, which a font can't hold. */
export const VectorIcon = ({ icon, style, onPress, testID }: Props) => {
  const { fontSize = 0, color, ...box } = StyleSheet.flatten(style);
  const { width = GRID, paths, attrs } = icon;
  const Frame = onPress ? Pressable : View;
  return (
    <Frame aria-hidden tabIndex={-1} testID={testID} style={box} {...(onPress && { onPress })}>
      <Svg width={(fontSize * width) / GRID} height={fontSize} viewBox={`0 0 ${width} ${GRID}`}>
        {paths.map((path, index) => (
          <Path key={path} d={path} fill={color} {...attrs?.[index]} />
        ))}
      </Svg>
    </Frame>
  );
};
