import type { Sheets } from '@/framework/ui/styles';
import { Colors, Fonts, Metrics } from '@/framework/ui/tokens';

const success = { color: '#5cb85c', textAlign: 'center' } as const;
const successText = { ...success, fontFamily: Fonts.type.base, marginTop: Metrics.baseMargin };

export const forgotPassword = {
  $rules_gridElements: {
    mainContainer: { backgroundColor: Colors.background },
    mainContent: { padding: Metrics.doubleBaseMargin },
    content: {
      padding: Metrics.semiMargin,
      backgroundColor: Colors.white,
      borderWidth: 0.5,
      borderColor: '#ddd',
      borderRadius: 2,
    },
    description: {
      fontFamily: Fonts.type.base,
      fontSize: 15,
      lineHeight: 20,
      color: '#000',
      textAlign: 'left',
      marginBottom: Metrics.baseMargin,
    },
    buttonContainer: { marginTop: Metrics.semiMargin },
    succesViewContainer: { paddingVertical: Metrics.baseMargin },
    successIcon: { ...success, fontSize: 40, fontWeight: '700' },
    boxTitle: { ...successText, fontSize: 18, lineHeight: 23 },
    boxContent: { ...successText, fontSize: 12, lineHeight: 16 },
    successButtonContainer: { marginTop: Metrics.semiMargin },
  },
  $rules_navigation: {
    navigationContainer: {},
  },
} satisfies Sheets;
