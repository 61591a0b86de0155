export const stores = {
  CONTENT_TITLE: { tr: 'Mağazalar', en: 'Malls' },
  PICK_COUNTRY: { tr: 'Ülke Seçiniz', en: 'Select Country' },
  PICK_CITY: { tr: 'İl Seçiniz', en: 'PICK CITY' },
  PICK_DISTRICT: { tr: 'İlçe Seçiniz', en: 'PICK DISTRICT' },
  LIST_STORES: { tr: 'Mağazaları Listele', en: 'LIST STORES' },
  LIST_BY_LOCATION: { tr: 'Konumuma Göre Listele', en: 'List by My Location' },
  NO_STORES: { tr: 'Mağaza Bulunamadı', en: 'No Stores Found' },
} as const;
