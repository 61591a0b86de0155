export const upgradeRequireApp = {
  TITLE: { tr: 'Yeni Güncelleme Mevcut', en: 'New Update Available' },
  DESCRIPTION: {
    tr: "Uygulamamız artık daha güncel bir sürümde destek veriyor. Güncelleme ekranına gitmek için güncelle'ye basın",
    en: 'Our application now supports a more current version. Press update to go to the update screen',
  },
  NEGATIVE: { tr: 'İptal', en: 'Cancel' },
  POSITIVE: { tr: 'Güncelle', en: 'Update' },
  BTX_APP_STORE: { tr: "App Store'a Git", en: 'Go to App Store' },
  BTX_PLAY_STORE: { tr: "Play Store'a Git", en: 'Go to Play Store' },
} as const;
