import { lazy, Suspense } from 'react';
import { StyleSheet, Text } from 'react-native';
import { getStyle, type Styled } from '@/framework/ui/styles';
import { Colors } from '@/framework/ui/tokens';
import { findGlyph, type GlyphName } from './glyphs';

export interface IconProps extends Styled {
  name: GlyphName | undefined;
  size?: number;
  color?: string;
  /** For the hand alone. What everybody must be able to press is an `IconButton`. */
  onPress?: () => void;
  testID?: string;
}

export const DEFAULT_ICON_SIZE = 12;

const VectorIcon = lazy(async () => ({ default: (await import('./VectorIcon')).VectorIcon }));

/** Comes last: the font has no other face, and Android would render an empty box for a bold one. */
const { font } = StyleSheet.create({ font: { fontFamily: 'icomoon', fontWeight: 'normal', fontStyle: 'normal' } });

/** A character of the icon font, so assistive technology must not read it out. */
export const Icon = ({
  name,
  size = DEFAULT_ICON_SIZE,
  color = Colors.primary,
  className,
  defaultStyle,
  ...props
}: IconProps) => {
  const glyph = findGlyph(name);
  if (!glyph) return null;

  const style = [{ fontSize: size, color }, getStyle(className, defaultStyle)];
  return glyph.icon?.isMulticolor ? (
    <Suspense>
      <VectorIcon {...props} icon={glyph.icon} style={style} />
    </Suspense>
  ) : (
    <Text {...props} aria-hidden allowFontScaling={false} selectable={false} style={[style, font]}>
      {String.fromCodePoint(glyph.properties.code)}
    </Text>
  );
};
