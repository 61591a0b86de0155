import type { Sheets } from '@/framework/ui/styles';
import { Colors, Metrics } from '@/framework/ui/tokens';
import { centred, outlinedButton, outlinedButtonText, text } from '@/src/themes/looks';

export const webCheckout = {
  $rules_gridElements: {
    container: { flex: 1, backgroundColor: Colors.background },
    webView: { ...centred, height: '100%' },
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
