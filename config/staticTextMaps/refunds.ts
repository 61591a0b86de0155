export const refunds = {
  PAGE_TITLE: { tr: 'İadelerim', en: 'My Returns' },
  ALL: { tr: 'Yükle', en: 'Load' },
  EMPTY: { tr: 'İade bulunamadı', en: 'Refund not found' },
} as const;
