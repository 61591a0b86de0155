import type { Sheets } from '@/framework/ui/styles';
import { Colors, Metrics } from '@/framework/ui/tokens';
import { text } from '@/src/themes/looks';

const { baseMargin, semiMargin, doubleBaseMargin, screenWidth } = Metrics;

const caption = { ...text('normal', Colors.textDark), textAlign: 'center' } as const;
const chip = {
  justifyContent: 'center',
  borderRadius: 4,
  paddingVertical: baseMargin - 2,
  paddingHorizontal: semiMargin,
} as const;

export const specialPages = {
  $rules_gridElements: {
    container: { backgroundColor: Colors.background },
    bannerTopWrapper: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: semiMargin },
    bannerItemWrapper: { alignItems: 'center' },
    bannerTopImg: { width: screenWidth / 2 - baseMargin, height: 212 },
    bannerText: { ...caption, padding: baseMargin },
    bannerBottomImg: { width: screenWidth, height: 246 },
    bannerBottomText: { ...caption, marginVertical: semiMargin },
    marginTopSemi: { marginTop: semiMargin },
  },
  views: {
    $rules_titlesSlider: {
      container: { marginTop: baseMargin, marginBottom: semiMargin },
      btnWrapper: { ...chip, borderWidth: 1, borderColor: Colors.transparent },
      btnText: text('medium'),
      marginRight: { marginRight: baseMargin },
      marginLeft20: { marginLeft: doubleBaseMargin },
      marginRight20: { marginRight: doubleBaseMargin },
      marginLeft12: { marginLeft: Metrics.section / 2 },
      marginRight12: { marginRight: Metrics.section / 2 },
      subScrollWrapper: { marginVertical: baseMargin },
      selectedCategory: { borderWidth: 1, borderColor: Colors.primary },
      subBtnWrapper: { ...chip, backgroundColor: '#e8e8e8' },
      subBtnText: text('small'),
    },
  },
} satisfies Sheets;
