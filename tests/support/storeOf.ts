import type { Page } from '@playwright/test';
import type { Json } from '@/framework/core/http/request';
import type { RouteName } from '@/framework/core/navigation/routes';

/** The app has no test hooks, so store and navigation are found among the props in React's fiber tree. */
const firstProp = (page: Page, name: string) =>
  page.evaluateHandle((name) => {
    const propIn = (node: Json): Json => node && (node.memoizedProps?.[name] ?? propIn(node.child) ?? propIn(node.sibling));
    const [, root] =
      Object.entries(document.getElementById('root') ?? {}).find(([key]) => key.startsWith('__reactContainer')) ?? [];
    return propIn((root as Json).stateNode.current);
  }, name);

/** The running app's store. */
export const storeOf = (page: Page) => firstProp(page, 'store');

/** Opens a route over the tabs, for screens that no row or link leads to. */
export const openRoute = async (page: Page, screen: RouteName, params?: object) =>
  (await firstProp(page, 'navigation')).evaluate((root, target) => root.navigate('App', target), { screen, params });
