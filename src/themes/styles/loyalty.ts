import type { Sheets } from '@/framework/ui/styles';
import { Colors, Fonts, Metrics, startWindow } from '@/framework/ui/tokens';
import { boldText, centred, spacedTitle, text } from '@/src/themes/looks';

const { baseMargin, semiMargin, doubleBaseMargin, tripleBaseMargin } = Metrics;

const tierTitle = (color: string) => ({ ...boldText('h4', color), marginVertical: baseMargin, textAlign: 'center' }) as const;

export const loyalty = {
  $rules_gridElements: {
    container: { backgroundColor: Colors.background },
    bannerImg: {
      width: startWindow.width,
      aspectRatio: 375 / 512,
      alignItems: 'center',
      justifyContent: 'flex-end',
      paddingBottom: Metrics.doubleSemiMargin,
    },
    bannerText: { ...text('h5', Colors.white), ...spacedTitle(4), marginHorizontal: doubleBaseMargin },
    bannerButtonText: { ...text('small', Colors.white), paddingTop: 3 },
    bannerButtonWrapper: {
      height: 25,
      marginTop: semiMargin,
      paddingHorizontal: doubleBaseMargin,
      borderWidth: 1,
      borderColor: Colors.white,
    },
    signUpButton: { ...centred, marginTop: tripleBaseMargin, padding: baseMargin, backgroundColor: Colors.primary },
    signUpText: { ...text('h5', Colors.white), textAlign: 'center' },
    contentWrapper: { paddingHorizontal: doubleBaseMargin, paddingTop: baseMargin, borderColor: Colors.red },
    loyaltyImg: { width: '100%', aspectRatio: 335 / 223, marginVertical: baseMargin },
    loyaltyTitle: { ...boldText(Fonts.size.input, Colors.textDark), marginVertical: baseMargin },
    loyaltyText: { ...text('normalSmallerVariant'), lineHeight: 22 },
    bottomLoyaltyWrapper: { paddingHorizontal: doubleBaseMargin, paddingBottom: tripleBaseMargin },
    roseTitle: tierTitle('rgb(236, 197, 187)'),
    silverTitle: tierTitle('rgb(169, 169, 168)'),
    goldTitle: tierTitle('rgb(162, 132, 75)'),
  },
} satisfies Sheets;
