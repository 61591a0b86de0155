export const favourite = {
  PAGE_TITLE: { tr: 'Favorilerim', en: 'My Favourites' },
  REMOVE: { tr: 'Sil', en: 'Remove' },
  ADDED_TO_FAVOURITE: { tr: 'Ürün Favorilere Eklendi', en: 'Add to Favourite' },
  EMPTY_FAVOURITE_TEXT_TITLE: { tr: 'Favorilerinizi Bulun', en: 'Find Your Favourites' },
  EMPTY_FAVOURITE_TEXT_DESC: {
    tr: 'Beğendiğiniz bir şey mi gördünüz?\nKalp ikonuna tıklayarak favori öğelerinizi ve ilhamınızı takip edin.',
    en: 'See something you like?\nFollow your favorite items and inspiration by clicking the heart icon.',
  },
  EMPTY_FAVOURITE_BUTTON_TEXT: { tr: 'ANASAYFAYA DÖN', en: 'Back to Homepage' },
  NOT_FOUND: { tr: 'Ürün Bulunamadı', en: 'Not Found' },
  CLEAR_SEARCH: { tr: 'Aramayı Temizle', en: 'Clear Search' },
  CONTINUE_SHOPPING: { tr: 'Alışverişe devam et', en: 'Continue Shopping' },
  BASKET_ERROR_MODAL_TITLE: { tr: 'Uyarı', en: 'Eror' },
  BASKET_ERROR_MODAL_BUTTON: { tr: 'Kapat', en: 'Close' },
  SEARCH_TEXT: { tr: 'Yapılan Arama {% searchKey %}', en: 'Search {% searchKey %} ' },
  SPECIAL_PRICE_TEXT: { tr: 'Özel Fiyat', en: 'Special Price' },
  DISCOUNT_TEXT: { tr: 'İNDİRİMLİ ÜRÜN', en: 'Discount Product' },
} as const;
