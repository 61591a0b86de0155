import { useIsFocused } from '@react-navigation/core';
import { useEffect } from 'react';
import type { Product } from '@/framework/containers/productDetail/records';
import { texts } from '@/framework/core/locale/language';
import { NavigationService } from '@/framework/core/navigation/service';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import type { SnackBarData } from '@/framework/core/store/appSlices';
import { actionsOf, useFields } from '@/framework/core/store/hooks';
import { useHeartPress } from '@/framework/screens/catalogue/shared/useHeartPress';
import type { ScreenProps } from '@/framework/screens/shared/ScreenFactory';

type Navigation = ScreenProps<'ProductDetail'>['navigation'];

const favouriteSnackBar = (navigation: Navigation): SnackBarData => {
  const { ADDED_TO_FAVOURITE, PAGE_TITLE: title } = texts().favourite;
  return {
    text: ADDED_TO_FAVOURITE,
    type: 'success',
    buttonText: title,
    // The snack bar outlives the page, and must not replace whatever is in front by then.
    onClick: () =>
      navigation.isFocused() ? navigation.replace('Favourite', { title }) : NavigationService.navigate('Favourite', { title }),
  };
};

/** The heart in the header. Without a `product` it can't be pressed; unless `isMine`, the slice holds another page's heart. */
export const useFavourite = (product: Product | undefined, isMine: boolean, navigation: Navigation) => {
  const { HAS_FAVOURITE } = ServiceContainer.get('themeConfig').appSettings;
  const { fetchFavouriteStatus, addToFavourite, removeFromFavourite, clearFavouriteError } = actionsOf('productDetail');
  const inFront = useIsFocused();
  const { isLogin, favourite, favouritePending, isRefused, reason } = useFields(({ auth, productDetail }) => ({
    isLogin: Boolean(auth.auth.user),
    favourite: productDetail.favourite,
    favouritePending: productDetail.favouritePending,
    isRefused: productDetail.errorModalFavourite,
    reason: productDetail.favouriteError.apiError?.nonFieldErrors,
  }));

  // After every load, and on coming back: the shopper may have signed in, or changed the favourites elsewhere.
  const pk = product?.pk;
  useEffect(() => {
    if (HAS_FAVOURITE && isLogin && pk) void fetchFavouriteStatus(pk);
  }, [HAS_FAVOURITE, isLogin, pk, fetchFavouriteStatus]);

  const toggle = useHeartPress((shown: Product) =>
    favourite
      ? removeFromFavourite(favourite.pk, shown)
      : addToFavourite(shown.pk, shown, { snackbar: favouriteSnackBar(navigation) }),
  );

  return {
    heart: HAS_FAVOURITE && {
      isFavourite: isMine && Boolean(favourite),
      disabled: !product || favouritePending,
      onPress: () => product && toggle(product),
    },
    favouriteError: inFront && isRefused ? { reason } : undefined,
    handleFavouriteError: clearFavouriteError,
  };
};
