import type { Sheets } from '@/framework/ui/styles';
import { Colors, Metrics } from '@/framework/ui/tokens';
import { centred, outlinedButton, outlinedButtonText, text } from '@/src/themes/looks';

export const webCheckout = {
  $rules_gridElements: {
    container: { flex: 1, backgroundColor: Colors.background },
    // Over the web view, not beside it: a sibling would leave the first page no height to load in.
    webView: { ...centred, position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, backgroundColor: Colors.background },
    warning: { ...text('medium'), textAlign: 'center', padding: Metrics.baseMargin },
  },
  $rules_tryAgain: {
    container: {
      flexGrow: 1,
      justifyContent: 'center',
      paddingVertical: Metrics.doubleBaseMargin,
      paddingHorizontal: Metrics.tripleBaseMargin,
    },
    message: { ...text('medium'), textAlign: 'center', marginBottom: Metrics.doubleBaseMargin },
    button: outlinedButton,
    buttonText: outlinedButtonText,
  },
} satisfies Sheets;
