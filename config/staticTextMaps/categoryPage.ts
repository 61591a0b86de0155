export const categoryPage = {
  HOME: { tr: 'EN BAŞA DÖN', en: 'Home' },
  BACK: { tr: 'Geri', en: 'BACK' },
  SEE_ALL: { tr: 'TÜMÜ', en: 'See All' },
  HOME_PAGE: { tr: '', en: 'Home Page' },
} as const;
