export const home = {
  RECOMMENDATION_WIDGET_TITLE: { tr: '#FavoriÜrünlerinizi bulun:', en: 'Find your @FavouriteProducts' },
  RECOMMENDATION_WIDGET_NAVIGATION_TITLE: { tr: 'Tüm beyaz koleksiyonu gör', en: 'See All White Collection' },
  RECOMMENDATION_WIDGET_LIST_TITLE: { tr: 'Liste', en: 'List' },
  EMAIL_BUTTON_TEXT: { tr: 'GÖNDER', en: 'Send' },
  POPULAR_CATEGORIES: { tr: 'POPÜLER KATEGORİLER', en: 'POPULAR CATEGORIES' },
  SEE_ALL: { tr: 'Tümünü Gör', en: 'See All' },
} as const;
