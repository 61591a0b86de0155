export const search = {
  PAGE_TITLE: { tr: 'Arama', en: 'Search' },
  FAVOURITE_PAGE_TITLE: { tr: 'Favorilerde Arama', en: 'Search in Favourites' },
  CATEGORIES: { tr: 'KATEGORİLER', en: 'CATEGORIES' },
  PRODUCTS: { tr: 'Ürünler:', en: 'PRODUCTS' },
  SEE_ALL: { tr: 'Tümünü Gör', en: 'SEE ALL' },
  SEARCH_MENU_CATEGORIES: { tr: 'Kategoriler', en: 'CATEGORIES' },
  SEARCH_TITLE_LIST: { tr: 'Arama: {%searchKey%}', en: 'Search: {%searchKey%}' },
  SEARCH_TITLE_FAVOURITE: { tr: 'Favorilerde arama: {%searchKey%}', en: 'Search in Favourites' },
  CATEGORY_DIVIDER: { tr: ' > ', en: ' > ' },
  INPUT_PLACEHOLDER: { tr: 'Ürün veya özellik arayın', en: 'Search Product or Feature' },
  'SEE_ALL:': { tr: 'Tümünü Gör', en: 'See All' },
} as const;
