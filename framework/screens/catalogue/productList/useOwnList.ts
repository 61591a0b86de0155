import { useIsFocused } from '@react-navigation/core';
import { useEffect, useState } from 'react';
import { freshList, listOf, type ProductListRouteState } from '@/framework/containers/productList/routeState';
import { actionsOf, useFields } from '@/framework/core/store/hooks';
import { useOwnLoad } from '@/framework/screens/catalogue/shared/useOwnLoad';
import type { ScreenProps } from '@/framework/screens/shared/ScreenFactory';

/** The list that a route names: loaded when the screen comes to the front or gets another address, dropped when it closes. */
export const useOwnList = ({ key: routeKey, params = {} }: ScreenProps<'ProductList'>['route']) => {
  const { setActiveRoute, getInitialProducts, clearProducts } = actionsOf('productList');
  const { routeName, url, filters } = params;
  const key = JSON.stringify([routeKey, url, filters]);

  // All actions work on the active list, so this comes before any load.
  const inFront = useIsFocused();
  useEffect(() => {
    if (inFront) setActiveRoute(routeName);
  }, [inFront, routeName, setActiveRoute]);
  useEffect(() => () => void clearProducts(key), [key, clearProducts]);

  const load = (shown?: ProductListRouteState) => getInitialProducts(params, key, shown);
  const { stored } = useFields(({ productList }) => ({ stored: listOf(productList, routeName) }));
  const { own, mayAct } = useOwnLoad({ key, loadedFor: stored.screenKey, value: stored, load: (own) => load(own?.shown && own) });

  // After a press on a chip the last list stays in view until the new one is there.
  const [list, show] = useState(freshList);
  if (own && own !== list) show(own);

  const pending = stored.startedBy === key ? stored.pending : !own;
  return {
    list,
    page: {
      pending,
      // A failure that the edition has a message for is told in a dialog.
      failed: !pending && !list.initialSuccess && !list.error?.apiError?.message,
    },
    mayAct,
    clear: () => load(),
  };
};
