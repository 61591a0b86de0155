import type { Sheets } from '@/framework/ui/styles';
import { Colors, Fonts, startWindow } from '@/framework/ui/tokens';
import { centred, overlay, square, text } from '@/src/themes/looks';

export const elements = {
  $rules_htmlContent: {
    bold: { fontFamily: Fonts.type.bold },
    strong: { fontFamily: Fonts.type.bold },
    td: { padding: 2 },
    th: { paddingVertical: 4, paddingHorizontal: 2, backgroundColor: '#CCCCCC' },
    baseFont: { ...text('medium', Colors.textDark), letterSpacing: 1 },
  },
  $rules_spinner: {
    center: { flex: 1, ...centred },
    centerPadding: { flex: 1, padding: 10, ...centred },
    centerAbsoluteTransparent: { ...overlay, ...centred, zIndex: 999, elevation: 5, backgroundColor: 'rgba(255, 255, 255, .8)' },
    centerFullHeight: { height: startWindow.height, ...centred },
    image: square(30),
  },
} satisfies Sheets;
