export const login = {
  PAGE_TITLE: { tr: 'GİRİŞ YAP', en: 'LOGIN' },
} as const;
