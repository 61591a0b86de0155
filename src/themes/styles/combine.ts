import type { Sheets } from '@/framework/ui/styles';
import { Colors, Metrics, startWindow } from '@/framework/ui/tokens';
import { boldText, centred, square, text } from '@/src/themes/looks';

export const combine = {
  $rules_gridElements: {
    container: { backgroundColor: Colors.background },
    content: { paddingBottom: Metrics.doubleBaseMargin },
    infoContainer: { paddingHorizontal: Metrics.baseMargin, paddingVertical: Metrics.semiMargin },
    combineName: text(14, Colors.textDark),
    priceContainer: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', marginTop: 5 },
    startingPrice: { ...boldText(20, Colors.textDark), lineHeight: 22, marginRight: Metrics.smallMargin },
    startingPriceLabel: text(14, Colors.grayDarkVariant),
    productsHeader: {
      ...centred,
      marginBottom: 10,
      paddingVertical: 20,
      borderTopWidth: 1,
      borderBottomWidth: 1,
      borderColor: '#ddd',
    },
    productsHeaderTitle: { ...boldText(18, Colors.textDark), lineHeight: 22, textAlign: 'center' },
  },
  $rules_imageViewer: {
    swiperImageWrapper: { backgroundColor: '#fff' },
    swiperImage: { width: '100%', aspectRatio: 1 },
  },
  views: {
    $rules_combineItem: {
      container: { flexDirection: 'row', margin: 10 },
      imageWrapper: {
        ...square(startWindow.width / 2 - 15),
        marginRight: Metrics.smallMargin,
        backgroundColor: Colors.backgroundGray,
      },
      image: { aspectRatio: 1 },
      infoContainer: { flex: 1, justifyContent: 'space-between', paddingHorizontal: 5 },
      brand: boldText(14, Colors.textDark),
      name: text(14, Colors.textDark),
      price: { ...boldText(14, Colors.textDark), marginTop: Metrics.smallMargin },
      retailPrice: { ...text(12, '#898C94'), textDecorationLine: 'line-through' },
    },
  },
} satisfies Sheets;
