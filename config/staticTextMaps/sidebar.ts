export const sidebar = {
  BASKET: { tr: '', en: '' },
  FAVOURITE: { tr: 'FAVORİLER', en: 'FAVOURITES' },
  ACCOUNT: { tr: 'HESABIM', en: 'MY ACCOUNT' },
  CONTACT: { tr: 'BİZE ULAŞIN', en: 'CONTACT' },
  HOME: { tr: 'ANA SAYFA', en: 'HOME' },
  BACK: { tr: 'Geri', en: 'BACK' },
  SEE_ALL: { tr: 'TÜMÜNÜ GÖR', en: 'SEE ALL' },
  LOGIN_REGISTER: { tr: 'GİRİŞ YAP / ÜYE OL', en: 'LOGIN / REGISTER' },
  USER_NAME: { tr: '{%firstName%} {%lastName%}', en: '{%firstName%} {%lastName%}' },
} as const;
