import type { Sheets } from '@/framework/ui/styles';

export const prices = {
  $rules_discountFlag: {
    container: {},
    basketOfferText: {},
    discountedPriceText: {},
    icon: {},
  },
  $rules_productPrice: {
    priceContent: {},
    priceContainerWithOffers: {},
    priceContentWithOffers: {},
    priceContainer: {},
    offersAndPriceContainer: {},
  },
  $rules_productRetailPrice: {
    priceContent: {},
  },
} satisfies Sheets;

export const pricesViews = {
  $rules_offers: {
    container: {},
    offerWrapper: {},
    row: {},
    basketOfferText: {},
    discountedPriceText: {},
    icon: {},
  },
  $rules_productDiscountPercentage: {
    container: {},
    discountPercentage: {},
    discountPercentageTitle: {},
  },
} satisfies Sheets;
