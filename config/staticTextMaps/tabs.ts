/** The labels of the bottom bar, and the titles of the screens that a tab opens with. */
export const tabs = {
  HOME: { tr: 'Anasayfa', en: 'HomeTab' },
  CATEGORIES: { tr: 'Kategoriler', en: 'CategoriesTab' },
  CATEGORIES_TITLE: { tr: 'Kategori', en: 'Category' },
  FAVOURITES: { tr: 'Favoriler', en: 'Favorites' },
  FAVOURITES_TITLE: { tr: 'Favorilerim', en: 'Favorites' },
  MENU: { tr: 'Menü', en: 'Menu' },
  MENU_TITLE: { tr: '', en: '' },
  ACCOUNT: { tr: 'Profil', en: 'Profile' },
  ACCOUNT_TITLE: { tr: 'Hesabım', en: 'Account' },
} as const;
