import type { Sheets } from '@/framework/ui/styles';
import { Colors, Fonts, Metrics } from '@/framework/ui/tokens';
import { centred, glyph, row, square, text } from '@/src/themes/looks';
import { EDGE, oldPrice } from './common';

const amount = (color: string, fontFamily = 'secondaryBold') => ({
  fontSize: Fonts.size.h5 + 2,
  lineHeight: 22,
  fontFamily,
  color,
});
const offerIcon = glyph(Metrics.icons.small, Colors.textGinger);
const percentage = { ...text(12, 'white'), lineHeight: 14, textAlign: 'center' } as const;

export const prices = {
  $rules_discountFlag: {
    container: { ...row, borderLeftWidth: 0.5, borderLeftColor: Colors.textDark },
    basketOfferText: text(Fonts.size.regular - 1, Colors.textGinger),
    discountedPriceText: amount(Colors.textGinger, Fonts.type.bold),
    icon: offerIcon,
  },
  $rules_productPrice: {
    priceContent: amount(Colors.textDark),
    priceContainerWithOffers: {
      ...amount(Colors.textDark),
      textDecorationLine: 'line-through',
      marginRight: 5,
      paddingRight: 10,
    },
    priceContentWithOffers: {
      height: 42,
      justifyContent: 'center',
      marginRight: Metrics.baseMargin,
      borderRightWidth: Metrics.isNarrow ? 0 : 1,
      borderRightColor: '#ddd',
    },
    priceContainer: { paddingVertical: Metrics.baseMargin },
    offersAndPriceContainer: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'flex-start',
      marginLeft: Metrics.baseMargin,
      marginRight: EDGE,
    },
  },
  $rules_productRetailPrice: {
    priceContainer: { marginLeft: Metrics.baseMargin, marginBottom: Metrics.smallMargin },
    priceContent: oldPrice,
  },
} satisfies Sheets;

export const pricesViews = {
  $rules_offers: {
    // With less room than that beside the price, the offers go under it; on the narrowest phones always.
    container: { flexGrow: 1, flexBasis: Metrics.isNarrow ? '100%' : 140 },
    offerWrapper: { minHeight: 42, justifyContent: 'center' },
    row: { flexDirection: 'row' },
    column: { flex: 1 },
    basketOfferText: text('normal', Colors.textGinger),
    discountedPriceText: { ...amount(Colors.textGinger), letterSpacing: 1, marginBottom: 20 },
    icon: { ...offerIcon, marginRight: Metrics.smallMargin },
  },
  $rules_productDiscountPercentage: {
    container: { ...square(45), ...centred, backgroundColor: '#e95151' },
    discountPercentage: percentage,
    discountPercentageTitle: percentage,
  },
} satisfies Sheets;
