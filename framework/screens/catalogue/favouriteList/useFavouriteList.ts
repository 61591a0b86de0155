import { useCallback, useEffect } from 'react';
import type { Product } from '@/framework/containers/favouriteList/records';
import { productListToDetailParams } from '@/framework/core/navigation/helpers';
import { actionsOf, storeState, useFields } from '@/framework/core/store/hooks';
import { addedToBasket } from '@/framework/screens/catalogue/shared/snackBars';
import { useBasketErrorAlert } from '@/framework/screens/catalogue/shared/useBasketErrorAlert';
import { useHeartPress } from '@/framework/screens/catalogue/shared/useHeartPress';
import { productPageParams } from '@/framework/screens/shared/productPageParams';
import type { ScreenProps } from '@/framework/screens/shared/ScreenFactory';
import { usePages } from '@/framework/screens/shared/usePages';
import { useShopper } from '@/framework/screens/shared/useShopper';

/** Reads the store itself: the second of two quick presses comes before the spinner has rendered. */
const remove = async (favouritePk: number, product: Product) =>
  storeState().favouriteList.pending || actionsOf('favouriteList').removeFromFavourite(favouritePk, product);

export const useFavouriteList = ({ navigation }: ScreenProps<'Favourite'>) => {
  const { refreshFavorites, renewFavourites, getInfiniteFavourites } = actionsOf('favouriteList');
  const { favourites, loadsOnReturn, basketPending } = useFields(({ favouriteList, basket }) => ({
    favourites: favouriteList.favourites,
    // Behind a further page the shopper would lose their place. A removal under way loads the list itself.
    loadsOnReturn: !favouriteList.previous && !favouriteList.pending,
    basketPending: basket.pending,
  }));
  useBasketErrorAlert('favourite');

  const shopper = useShopper();
  // A guest has none to load, and sees the empty list.
  const isGuest = shopper === undefined;
  const load = useCallback(() => void (shopper !== undefined && refreshFavorites()), [shopper, refreshFavorites]);
  const pages = usePages({
    name: 'favourites',
    slice: ({ favouriteList }) => favouriteList,
    loadsOnReturn,
    load: () => shopper !== undefined && renewFavourites(),
  });
  // The tab stays mounted while shoppers come and go, and is loaded for each of them.
  useEffect(load, [load]);

  const openProduct = useCallback(
    ({ name, isCombine }: Product, url: string) =>
      navigation.navigate(productListToDetailParams(isCombine), productPageParams({ url, name })),
    [navigation],
  );

  return {
    shopper,
    favourites,
    isKnown: pages.hasPages || isGuest,
    failed: pages.failed && !isGuest,
    pending: pages.pending && !isGuest,
    infinitePending: pages.infinitePending,
    basketPending,
    handleEndReached: getInfiniteFavourites,
    handleRemoveProduct: useHeartPress(remove),
    onRefresh: load,
    openProduct,
    handleAddToCart: (product: { pk: number }) => actionsOf('basket').addToCart(product, 1, { snackbar: addedToBasket() }),
  };
};

export type FavouriteListScreen = ReturnType<typeof useFavouriteList>;
