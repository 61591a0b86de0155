import type { ComponentType } from 'react';
import { tabs as texts } from '@/config/staticTextMaps/tabs';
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
    params: { label: texts.HOME, icon: 'home' },
    stack: [
      { name: 'Home', screen: routeTable.HomePage, params: { backButtonVisible: false } },
      { name: 'ProductList', screen: routeTable.ProductList, params: { routeName: 'HomeProductList' } },
    ],
  },
  {
    name: 'Category',
    params: { routeName: 'CategoryPageProductList', label: texts.CATEGORIES, icon: 'category' },
    stack: [
      {
        name: 'Category',
        screen: routeTable.Category,
        params: { backButtonVisible: false, title: texts.CATEGORIES_TITLE },
      },
      { name: 'ProductList', screen: routeTable.ProductList, params: { routeName: 'CategoryPageProductList' } },
    ],
  },
  {
    name: 'FavouriteTab',
    params: { label: texts.FAVOURITES, authRequired: true, icon: 'favourite-empty' },
    stack: [
      {
        name: 'Favourite',
        screen: routeTable.Favourite,
        params: { backButtonVisible: false, title: texts.FAVOURITES_TITLE },
      },
    ],
  },
  {
    name: 'MenuTab',
    params: { label: texts.MENU, icon: 'm' },
    stack: [{ name: 'Menu', screen: routeTable.Menu, params: { backButtonVisible: true, title: texts.MENU_TITLE } }],
  },
  {
    name: 'AccountTab',
    params: { label: texts.ACCOUNT, icon: 'user', authRequired: true, redirect: { route: 'SignIn' } },
    stack: [
      {
        name: 'Account',
        screen: routeTable.Account,
        params: { backButtonVisible: false, title: texts.ACCOUNT_TITLE },
      },
    ],
  },
];
