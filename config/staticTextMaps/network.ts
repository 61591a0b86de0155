export const network = {
  TITLE: { tr: 'İnternet Bağlantısı', en: 'Network Communications' },
  DESCRIPTION: { tr: 'İnternet bağlantısı yok', en: 'No Internet Connection' },
  BUTTON: { tr: 'Tekrar Dene', en: 'Try Again' },
} as const;
