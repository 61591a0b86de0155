import { useCallback, useEffect, useEffectEvent } from 'react';
import type { Product } from '@/framework/containers/favouriteList/records';
import { productListToDetailParams } from '@/framework/core/navigation/helpers';
import { actionsOf, storeState, useFields } from '@/framework/core/store/hooks';
import { addedToBasket } from '@/framework/screens/catalogue/shared/snackBars';
import { useBasketErrorAlert } from '@/framework/screens/catalogue/shared/useBasketErrorAlert';
import { useHeartPress } from '@/framework/screens/catalogue/shared/useHeartPress';
import { productPageParams } from '@/framework/screens/shared/productPageParams';
import type { ScreenProps } from '@/framework/screens/shared/ScreenFactory';
import { useShopper } from '@/framework/screens/shared/useShopper';
import { useLatest } from '@/framework/ui/kit';

/** Reads the store itself: the second of two quick presses comes before the spinner has rendered. */
const remove = async (favouritePk: number, product: Product) =>
  storeState().favouriteList.pending || actionsOf('favouriteList').removeFromFavourite(favouritePk, product);

export const useFavouriteList = ({ navigation }: ScreenProps<'Favourite'>) => {
  const actions = actionsOf('favouriteList');
  const list = useFields(({ favouriteList }) => ({
    favourites: favouriteList.favourites,
    initialSuccess: favouriteList.initialSuccess,
    next: favouriteList.next,
    pending: favouriteList.pending,
    infinitePending: favouriteList.infinitePending,
    infiniteFetchError: favouriteList.infiniteFetchError,
  }));
  const { basketPending } = useFields(({ basket }) => ({ basketPending: basket.pending }));
  useBasketErrorAlert('favourite');

  // The tab stays mounted while shoppers come and go, and each departure resets the slice to `pending`.
  const shopper = useShopper();
  const isGuest = shopper === undefined;
  useEffect(() => {
    if (shopper !== undefined) void actions.getInitialFavourites();
  }, [shopper, actions]);

  const retryFailedLoad = useEffectEvent(() => {
    if (list.infiniteFetchError && !list.favourites.length && !isGuest) void actions.refreshFavorites();
  });
  useEffect(() => navigation.addListener('focus', () => retryFailedLoad()), [navigation]);

  // A new handler would render every tile again.
  const latest = useLatest(list);
  const handleEndReached = useCallback(() => {
    const { next, pending, infinitePending, infiniteFetchError } = latest();
    if (next && !pending && !infinitePending && !infiniteFetchError) void actions.getInfiniteFavourites();
  }, [latest, actions]);

  const openProduct = useCallback(
    ({ name, isCombine }: Product, url: string) =>
      navigation.navigate(productListToDetailParams(isCombine), productPageParams({ url, name })),
    [navigation],
  );

  return {
    shopper,
    favourites: list.favourites,
    // Nothing is loaded for a guest, who sees the empty list.
    initialSuccess: list.initialSuccess || isGuest,
    pending: list.pending && !isGuest,
    infinitePending: list.infinitePending,
    basketPending,
    handleEndReached,
    handleRemoveProduct: useHeartPress(remove),
    onRefresh: actions.refreshFavorites,
    openProduct,
    handleAddToCart: (product: { pk: number }) => actionsOf('basket').addToCart(product, 1, { snackbar: addedToBasket() }),
  };
};

export type FavouriteListScreen = ReturnType<typeof useFavouriteList>;
