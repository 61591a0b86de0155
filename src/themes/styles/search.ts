import type { Sheets } from '@/framework/ui/styles';

export const search = {
  $rules_gridElements: {
    container: {},
    content: {},
    searchContainer: {},
    inputContainer: {},
    searchInput: {},
    searchButton: {},
    searchIcon: {},
  },
  views: {
    $rules_categoryMenu: {
      container: {},
      menuItem: {},
      categoryMenuContent: {},
    },
    $rules_categoryResults: {
      categoriesResultContainer: {},
      categoryResultItemContainer: {},
      categoryResultItemContent: {},
      icon: {},
    },
    $rules_productResults: {
      productsResultContainer: {},
      resultTitle: {},
      resultItemContainer: {},
      resultItemText: {},
      imageWrapper: {},
      image: {},
      productInfoWrapper: {},
      price: {},
      retailPrice: {},
    },
  },
} satisfies Sheets;
