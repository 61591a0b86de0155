import type { Sheets } from '@/framework/ui/styles';
import { ApplicationStyles, Colors, Fonts, Metrics } from '@/framework/ui/tokens';

const centredText = {
  textAlign: 'center',
  color: Colors.textDark,
  marginHorizontal: Metrics.doubleSemiMargin + Metrics.smallMargin,
} as const;

export const redirectorPage = {
  $rules_gridElements: {
    container: { backgroundColor: Colors.background },
    top: { flex: 1, alignItems: 'center', justifyContent: 'center' },
    // On a short window the text takes more, so that the button stays in reach.
    bottom: { minHeight: '55.56%', paddingHorizontal: Metrics.smallMargin, paddingBottom: Metrics.doubleBaseMargin },
    icon: { fontSize: Metrics.icons.xxl, color: Colors.primary },
    title: {
      ...centredText,
      fontFamily: Fonts.type.bold,
      fontSize: Fonts.size.h5 + 2,
      lineHeight: Fonts.lineHeight.h5,
      marginBottom: Metrics.doubleBaseMargin,
    },
    description: {
      ...centredText,
      fontFamily: Fonts.type.base,
      fontSize: Fonts.size.input,
      lineHeight: Fonts.lineHeight.input,
      marginBottom: Metrics.doubleSection,
    },
    button: { ...ApplicationStyles.button, marginHorizontal: Metrics.semiMargin },
    buttonText: ApplicationStyles.buttonText,
  },
} satisfies Sheets;
