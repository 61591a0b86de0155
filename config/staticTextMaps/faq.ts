export const faq = {
  SEARCH: { tr: 'Sıkça sorulan Sorularda Ara', en: 'Frequently Asked Questions' },
  NOT_FOUND: { tr: 'Aramanıza uygun sonuç bulunamamıştır.', en: 'Not Found' },
} as const;
