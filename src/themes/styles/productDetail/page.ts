import type { Sheets } from '@/framework/ui/styles';

export const page = {
  $rules_addToCartButton: {
    buttonContainer: {},
  },
  $rules_favouriteButton: {
    buttonContainer: {},
    buttonContainerActive: {},
    buttonContent: {},
    buttonContentActive: {},
  },
  $rules_gridElements: {
    container: {},
    content: {},
    contentScrollTopContainer: {},
    contentScrollTopIcon: {},
    favouriteAndShareContainer: {},
    pricesContainer: {},
    pricesContainerRow: {},
    stickyBottomArea: {},
    stickyProductPrice: {},
    stickyDiscountPrice: {},
  },
  $rules_navigation: {
    navigationContainer: {},
  },
  $rules_noStockInfo: {
    noStockContainer: {},
    noStockContent: {},
  },
  $rules_opportunity: {
    container: {},
    text: {},
    image: {},
    textContainer: {},
  },
  $rules_productBrand: {
    brandContainer: {},
    brandContent: {},
  },
  $rules_productSku: {
    skuContainer: {},
    skuLabelWrapper: {},
    skuLabelContent: {},
    skuContent: {},
  },
  $rules_productTitle: {
    titleContainer: {},
    titleContent: {},
  },
  $rules_quantityButtons: {
    button: {},
    buttonDisabled: {},
    buttonIcon: {},
    buttonIconDisabled: {},
    buttonsContainer: {},
    container: {},
    quantityTextContainer: {},
    quantityTextContent: {},
    title: {},
  },
  $rules_shareButton: {
    buttonContainer: {},
    buttonContent: {},
  },
} satisfies Sheets;

export const pageViews = {
  $rules_addToCartButton: {
    buttonContainer: {},
    button: {},
    buttonText: {},
    buttonDisable: {},
    icon: {},
  },
  $rules_favouriteButton: {
    buttonContainer: {},
    buttonContent: {},
    buttonContentActive: {},
  },
} satisfies Sheets;
