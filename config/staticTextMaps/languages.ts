export const languages = {
  PAGE_TITLE: { tr: 'DİLLER', en: 'LANGUAGES' },
  SELECT_LANGUAGE: { tr: 'DİL SEÇİNİZ', en: 'SELECT LANGUAGE' },
} as const;
