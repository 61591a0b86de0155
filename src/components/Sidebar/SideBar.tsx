import { CommonActions, useNavigation } from '@react-navigation/core';
import type { ComponentType } from 'react';
import type { User } from '@/framework/containers/auth/records';
import type { Category } from '@/framework/containers/menu/records';
import type { Translation } from '@/framework/core/locale/Translation';
import type { RouteName } from '@/framework/core/navigation/routes';
import { useFields } from '@/framework/core/store/hooks';

type CustomPageLink = { routeName: RouteName; params?: object } | { url: string; title: Translation };

export interface SideBarFields {
  categories: readonly Category[];
  pending: boolean;
  isLogin: User | false;
  getItems: typeof getItems;
  customPageRedirect: (link: CustomPageLink) => void;
}

/** The children of a category on one level; without a category, the top entries. */
const getItems = (categories: readonly Category[], level: number, parentPk?: number) =>
  categories.filter((category) => (parentPk ? category.level === level && category.parentPk === parentPk : !category.level));

/** Feeds a side menu's view from the store. */
export const SideBar = ({ view: View }: { view: ComponentType<SideBarFields> }) => {
  const navigation = useNavigation();
  const fields = useFields(({ menu, auth }) => ({ categories: menu.categories, pending: menu.pending, isLogin: auth.auth.user }));

  const customPageRedirect = (link: CustomPageLink) =>
    'routeName' in link
      ? navigation.dispatch(CommonActions.navigate(link.routeName, link.params))
      : navigation.navigate('WebViewPages', { title: link.title, webViewUrl: link.url });

  return <View {...fields} getItems={getItems} customPageRedirect={customPageRedirect} />;
};
