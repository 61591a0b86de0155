import type { Sheets, Style } from '@/framework/ui/styles';
import { Colors, Metrics, startWindow } from '@/framework/ui/tokens';
import { centred, glyph, overlay, row, square, text } from '@/src/themes/looks';

const TAUPE = '#B09E91';
const RED = '#d02c2f';

/** Phones narrower than this have no room for the English words at their full size beside a total. */
const FULL_SIZE_WIDTH = 390;

const bar = { ...row, ...centred, height: 44 } satisfies Style;

/** What both of the provider's buttons wear: its lettering, and its mark at the left edge. */
const branding = {
  buttonText: {
    ...text(Metrics.isNarrow ? 14 : 17, Colors.white),
    lineHeight: Metrics.isNarrow ? 16 : 20,
    flexShrink: 1,
    textAlign: 'center',
  },
  whiteBox: {
    ...square(22),
    ...centred,
    position: 'absolute',
    left: 0,
    borderTopRightRadius: 20,
    borderBottomRightRadius: 20,
    backgroundColor: Colors.white,
  },
  redDot: { ...square(11), borderRadius: 10, backgroundColor: RED },
  disabled: { backgroundColor: '#D7CFC8', opacity: 0.5 },
} satisfies Record<string, Style>;

export const zuventa = {
  $rules_checkout: {
    container: { flex: 1 },
    webView: { ...overlay, ...centred, flex: 1, width: '100%', height: '100%' },
    headerBodyContainer: { flex: 1, paddingVertical: Metrics.baseMargin },
    logo: { width: '100%', height: 30 },
  },
  $rules_paymentButton: {
    ...branding,
    buttonWrapper: { ...bar, backgroundColor: TAUPE },
    buttonTextInSheet: { fontSize: Math.min(branding.buttonText.fontSize, startWindow.width < FULL_SIZE_WIDTH ? 15 : 17) },
    // The padding keeps a long label clear of the mark and the question mark.
    button: { ...bar, flex: 1, paddingHorizontal: Metrics.section },
    validationText: { ...text(13, RED), margin: Metrics.baseMargin },
    infoIconButton: { position: 'absolute', right: Metrics.baseMargin, top: Metrics.smallMargin },
    infoIcon: glyph(Metrics.icons.tiny, Colors.white),
    modalContainer: { flex: 1, alignItems: 'flex-end', justifyContent: 'flex-end', paddingHorizontal: Metrics.baseMargin },
    modalContent: {
      ...centred,
      width: '80%',
      padding: Metrics.doubleBaseMargin,
      borderWidth: 2,
      borderColor: '#939393',
      borderRadius: 10,
      backgroundColor: Colors.white,
    },
    closeIcon: { position: 'absolute', right: Metrics.baseMargin, top: Metrics.baseMargin },
    modalText: { marginTop: Metrics.baseMargin },
  },
  $rules_signInButton: {
    ...branding,
    button: { ...bar, marginVertical: Metrics.smallMargin, backgroundColor: TAUPE },
  },
} satisfies Sheets;
