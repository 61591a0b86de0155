import type { Sheets } from '@/framework/ui/styles';
import { ApplicationStyles, Colors, Fonts, Metrics } from '@/framework/ui/tokens';
import { centred, glyph, row, text } from '@/src/themes/looks';

const EDGE = Metrics.doubleBaseMargin;
const line = { ...row, marginTop: Metrics.baseMargin };
const lineText = { ...text('medium', Colors.textDark), flexShrink: 1, marginLeft: Metrics.baseMargin };

export const stores = {
  $rules_gridElements: {
    container: { flex: 1, backgroundColor: Colors.background },
    inputContainer: { ...row, marginHorizontal: EDGE, marginTop: Metrics.semiMargin },
    inputButton: { flex: 1, height: 30, justifyContent: 'center', borderBottomWidth: 1, borderBottomColor: Colors.primary },
    text: text(Fonts.size.regular - 1, Colors.textDark),
    placeholderColor: { color: Colors.darkGray },
    icon: { ...glyph(Metrics.icons.normal, Colors.textDark), marginLeft: -3, marginRight: Metrics.baseMargin },
    closeIcon: glyph(Metrics.icons.tiny, Colors.textDark),
    stickyArea: {
      position: 'absolute',
      right: 0,
      bottom: 0,
      left: 0,
      padding: EDGE,
      borderTopWidth: 1,
      borderTopColor: Colors.border,
      backgroundColor: Colors.background,
    },
    button: ApplicationStyles.button,
    buttonText: ApplicationStyles.buttonText,
    listByLocationButton: { ...centred, flexDirection: 'row-reverse', marginTop: EDGE },
    listByLocationButtonText: { ...text('h6', Colors.textDark), textDecorationLine: 'underline' },
    mapContainer: { height: Metrics.screenWidth, marginBottom: Metrics.smallMargin, backgroundColor: Colors.backgroundGray },
    store: { marginHorizontal: EDGE, paddingTop: Metrics.semiMargin },
    storeAddressWrapper: line,
    storeAddress: lineText,
    storePhoneWrapper: { ...line, paddingBottom: Metrics.semiMargin, borderBottomWidth: 1, borderBottomColor: '#ccc' },
    storePhone: { ...lineText, textDecorationLine: 'underline' },
    noStore: { ...text(16), margin: Metrics.tripleBaseMargin, textAlign: 'center' },
  },
} satisfies Sheets;
