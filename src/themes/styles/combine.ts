import type { Sheets } from '@/framework/ui/styles';

export const combine = {
  $rules_gridElements: {
    container: {},
    content: {},
    infoContainer: {},
    combineName: {},
    priceContainer: {},
    startingPrice: {},
    startingPriceLabel: {},
    productsHeader: {},
    productsHeaderTitle: {},
  },
  $rules_imageViewer: {
    swiperImageWrapper: {},
    swiperImage: {},
  },
  views: {
    $rules_combineItem: {
      container: {},
      imageWrapper: {},
      image: {},
      infoContainer: {},
      brand: {},
      name: {},
      price: {},
      retailPrice: {},
    },
  },
} satisfies Sheets;
