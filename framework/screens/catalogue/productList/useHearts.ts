import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import type { Product } from '@/framework/containers/productList/records';
import type { ProductListRouteState } from '@/framework/containers/productList/routeState';
import { openSnackBar } from '@/framework/core/actions/snackBar';
import { texts } from '@/framework/core/locale/language';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { actionsOf, dispatch, useFields } from '@/framework/core/store/hooks';
import { addedToFavourites } from '@/framework/screens/catalogue/shared/snackBars';

/** Keeps the hearts of a list true, and gives what a press on one does. */
export const useHearts = ({ products, pending, favouriteError }: ProductListRouteState, mayAct: boolean) => {
  const navigation = useNavigation();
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

  return useCallback(
    (product: Product) => {
      const { addToFavourite, removeFromFavourite } = actionsOf('productList');
      if (!isLogin) navigation.navigate('SignIn', { title: texts().login.PAGE_TITLE });
      else if (product.favourite) void removeFromFavourite(product.favourite.pk, product);
      else void addToFavourite(product.pk, product, { snackbar: addedToFavourites() });
    },
    [isLogin, navigation],
  );
};
