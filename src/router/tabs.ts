import type { ComponentType } from 'react';
import type { Routes, TabParams } from '@/framework/core/navigation/routes';
import { routeTable } from './routeTable';

interface Tab {
  name: string;
  params: TabParams;
  /** What opens inside the tab, under the bar; the first is its root. */
  stack: { name: string; screen: () => ComponentType<never>; params: Routes['ProductList'] }[];
}

/** The five tabs. Each has a product list state of its own, so that it stays where the shopper left it. */
export const tabs: Tab[] = [
  {
    name: 'Home',
    params: { label: { tr: 'Anasayfa', en: 'HomeTab' }, icon: 'home' },
    stack: [
      { name: 'Home', screen: routeTable.HomePage, params: { backButtonVisible: false } },
      { name: 'ProductList', screen: routeTable.ProductList, params: { routeName: 'HomeProductList' } },
    ],
  },
  {
    name: 'Category',
    params: { routeName: 'CategoryPageProductList', label: { tr: 'Kategoriler', en: 'CategoriesTab' }, icon: 'category' },
    stack: [
      {
        name: 'Category',
        screen: routeTable.Category,
        params: { backButtonVisible: false, title: { tr: 'Kategori', en: 'Category' } },
      },
      { name: 'ProductList', screen: routeTable.ProductList, params: { routeName: 'CategoryPageProductList' } },
    ],
  },
  {
    name: 'FavouriteTab',
    params: { label: { tr: 'Favoriler', en: 'Favorites' }, authRequired: true, icon: 'favourite-empty' },
    stack: [
      {
        name: 'Favourite',
        screen: routeTable.Favourite,
        params: { backButtonVisible: false, title: { tr: 'Favorilerim', en: 'Favorites' } },
      },
    ],
  },
  {
    name: 'MenuTab',
    params: { label: { tr: 'Menü', en: 'Menu' }, icon: 'm' },
    stack: [{ name: 'Menu', screen: routeTable.Menu, params: { backButtonVisible: true, title: { tr: '', en: '' } } }],
  },
  {
    name: 'AccountTab',
    params: { label: { tr: 'Profil', en: 'Profile' }, icon: 'user', authRequired: true, redirect: { route: 'SignIn' } },
    stack: [
      {
        name: 'Account',
        screen: routeTable.Account,
        params: { backButtonVisible: false, title: { tr: 'Hesabım', en: 'Account' } },
      },
    ],
  },
];
