import type { Sheets, Style } from '@/framework/ui/styles';
import { Fonts, Metrics } from '@/framework/ui/tokens';
import { addShadowtoBottom, boldText, CLEAR_OF_MESSAGING, centred, row, text } from '@/src/themes/looks';

const INK = '#31363a';
const content = { ...text(12, INK), textAlign: 'center' } satisfies Style;

export const contact = {
  $rules_gridElements: {
    container: { backgroundColor: '#FFF' },
    content: { paddingHorizontal: Metrics.doubleBaseMargin, paddingTop: Metrics.baseMargin, paddingBottom: CLEAR_OF_MESSAGING },
    contactFormContainer: { padding: Metrics.semiMargin, borderWidth: 1, borderColor: '#ddd' },
    defaultTextStyle: { ...text(14, '#000'), flex: 1 },
    boldTextStyle: { fontFamily: Fonts.type.bold, textDecorationLine: 'underline' },
  },
  $rules_navigation: {
    navigationContainer: {},
  },
  $rules_static: {
    box: addShadowtoBottom({
      marginBottom: 15,
      padding: 15,
      paddingVertical: 25,
      borderWidth: 1,
      borderColor: '#D6D6D6',
      borderRadius: 2,
      backgroundColor: '#fff',
      shadow: true,
    }),
    title: { ...boldText(24, INK), lineHeight: 30, textAlign: 'center' },
    content,
    mail: { ...content, marginBottom: 10 },
    contanctButtonContainer: {
      ...row,
      ...centred,
      width: 245,
      height: 50,
      marginBottom: Metrics.semiMargin,
      padding: Metrics.baseMargin,
      borderWidth: 1,
      borderRadius: 8,
    },
    contactButtonText: { ...text(20, INK), flex: 1, lineHeight: 30, textAlign: 'center' },
  },
} satisfies Sheets;
