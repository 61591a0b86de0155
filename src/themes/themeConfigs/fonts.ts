import regular from '@/src/assets/fonts/AlbertSans_400Regular.ttf';
import bold from '@/src/assets/fonts/AlbertSans_700Bold.ttf';
import type { GlyphName } from '@/src/assets/fonts/icomoon/glyphNames';
import glyphs from '@/src/assets/fonts/icomoon/glyphs.json';
import icomoon from '@/src/assets/fonts/icomoon/icomoon.ttf';

export const fonts = {
  PRIMARY_FONT_FAMILY_BOLD: bold,
  PRIMARY_FONT_FAMILY: regular,
  PERSIAN_FONT_FAMILY: '',
  PERSIAN_FONT_FAMILY_BOLD: '',
  SECONDARY_FONT_FAMILY: '',
  SECONDARY_FONT_FAMILY_BOLD: bold,
  RTL_ICOMOON: '',
  RTL_ICOMOON_JSON: '',
  ICOMOON: icomoon,
  ICOMOON_JSON: glyphs as { icons: { properties: { name: GlyphName; code: number } }[] },
};
