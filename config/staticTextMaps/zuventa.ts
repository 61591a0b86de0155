export const zuventa = {
  ZUVENTA_LOGIN_BUTTON: { tr: 'HIZLI GİRİŞ', en: 'FAST LOGIN' },
  ZUVENTA_PAYMENT_BUTTON: { tr: 'HIZLI ÖDE', en: 'PAY WITH ZUVENTA' },
  ZUVENTA_PAYMENT_PAGE_TITLE: { tr: 'HIZLI ÖDE', en: 'PAY WITH ZUVENTA' },
} as const;
