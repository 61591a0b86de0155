import type { Sheets } from '@/framework/ui/styles';
import { centred, glyph, overlay } from '@/src/themes/looks';

export const webViewVideo = {
  $rules_gridElements: {
    webView: { marginLeft: 25, marginTop: 20, marginRight: 25, marginBottom: 50, backgroundColor: '#000' },
    spinner: { ...overlay, ...centred },
    prev: {
      position: 'absolute',
      bottom: 15,
      left: 25,
      right: 25,
      height: 35,
      alignItems: 'flex-start',
      justifyContent: 'center',
      backgroundColor: '#000',
    },
    icon: { ...glyph(25, '#fff'), marginLeft: 10 },
    container: { ...centred, flex: 1, backgroundColor: '#000', resizeMode: 'contain' },
  },
} satisfies Sheets;
