import type { Edition } from '@/framework/core/edition';
import { layoutDirection } from '@/framework/core/platform/layoutDirection';
import { ServiceContainer } from '@/framework/core/serviceContainer';

export type GlyphName = Edition['themeConfigs']['fonts']['ICOMOON_JSON']['icons'][number]['properties']['name'];

/** An entry of an IcoMoon selection file. */
export interface Glyph {
  properties: { name: string; code: number };
  icon?: { isMulticolor?: boolean; width?: number; paths: string[]; attrs?: { fill?: string; opacity?: number }[] };
}

const readTable = () => {
  const { ICOMOON_JSON, RTL_ICOMOON_JSON } = ServiceContainer.get('themeConfig').fonts;
  const table = layoutDirection.isRTL() ? RTL_ICOMOON_JSON : ICOMOON_JSON;
  const entries: Glyph[] = typeof table === 'string' ? [] : table.icons;
  // Reversed, so that of two entries with one name the first stays.
  return new Map(entries.map((glyph) => [glyph.properties.name, glyph] as const).reverse());
};

let glyphs: Map<string, Glyph> | undefined;

export const findGlyph = (name = '') => {
  glyphs ??= readTable();
  return glyphs.get(name);
};

/** For a name that the compiler can't check, such as one from the shop's content. */
export const asGlyphName = (name?: string) => (findGlyph(name) ? (name as GlyphName) : undefined);
