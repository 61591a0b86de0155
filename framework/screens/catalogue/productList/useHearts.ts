import { useEffect } from 'react';
import type { Product } from '@/framework/containers/productList/records';
import type { ProductListRouteState } from '@/framework/containers/productList/routeState';
import { openSnackBar } from '@/framework/core/actions/snackBar';
import { texts } from '@/framework/core/locale/language';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { actionsOf, dispatch, useFields } from '@/framework/core/store/hooks';
import { addedToFavourites } from '@/framework/screens/catalogue/shared/snackBars';
import { useHeartPress } from '@/framework/screens/catalogue/shared/useHeartPress';

const toggle = (product: Product) => {
  const { addToFavourite, removeFromFavourite } = actionsOf('productList');
  return product.favourite
    ? removeFromFavourite(product.favourite.pk, product)
    : addToFavourite(product.pk, product, { snackbar: addedToFavourites() });
};

/** Keeps the hearts of a list true, and gives what a press on one does. */
export const useHearts = ({ products, pending, favouriteError }: ProductListRouteState, mayAct: boolean) => {
  const { isLogin } = useFields(({ auth }) => ({ isLogin: Boolean(auth.auth.user) }));

  const { HAS_FAVOURITE } = ServiceContainer.get('themeConfig').appSettings;
  const toMark = HAS_FAVOURITE && isLogin && mayAct && !pending ? products.length : 0;
  useEffect(() => {
    if (toMark) void actionsOf('productList').fetchFavouriteStatus();
  }, [toMark]);

  const refusal = mayAct ? favouriteError.apiError : undefined;
  useEffect(() => {
    if (!refusal) return;
    const text = [refusal.nonFieldErrors].flat().join('\n') || texts().product.STORE_ERROR;
    dispatch(openSnackBar({ text, type: 'failure', safelyTranslation: true }));
    actionsOf('productList').clearFavouriteError();
  }, [refusal]);

  return useHeartPress(toggle);
};
