export const app = {
  CURRENCY_SYMBOL: { tr: 'TL', en: 'TL' },
  UPDATE_MODAL_TITLE: { tr: 'Yeni Güncelleme Mevcut', en: 'New Update Available' },
  UPDATE_MODAL_DESCRIPTION: {
    tr: 'Bir güncelleme mevcut yüklemek ister misiniz ?',
    en: 'Would you like to install an available update?',
  },
  UPDATE_MODAL_INSTALL_BUTTON: { tr: 'Yükle', en: 'Download' },
  UPDATE_MODAL_IGNORE_BUTTON: { tr: 'İptal', en: 'Cancel' },
} as const;
