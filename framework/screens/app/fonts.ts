import { loadFont } from '@/framework/core/platform/font';
import { ServiceContainer } from '@/framework/core/serviceContainer';

/** The font families that styles name, and the theme's file behind each. */
const fontFaces = {
  primaryRegular: 'PRIMARY_FONT_FAMILY',
  primaryBold: 'PRIMARY_FONT_FAMILY_BOLD',
  secondaryRegular: 'SECONDARY_FONT_FAMILY_BOLD',
  secondaryBold: 'SECONDARY_FONT_FAMILY_BOLD',
  icomoon: 'ICOMOON',
} as const;

export const loadFonts = async () => {
  const { fonts } = ServiceContainer.get('themeConfig');
  for (const [family, file] of Object.entries(fontFaces)) await loadFont(family, fonts[file]);
};
