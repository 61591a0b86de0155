import { useEffect } from 'react';
import type { Product } from '@/framework/containers/basket/records';
import { texts } from '@/framework/core/locale/language';
import { NavigationService } from '@/framework/core/navigation/service';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { actionsOf, useFields } from '@/framework/core/store/hooks';
import type { State } from '@/framework/core/store/types';
import { productPageParams } from '@/framework/screens/shared/productPageParams';
import type { ScreenProps } from '@/framework/screens/shared/ScreenFactory';
import { useOwnRoute } from '@/framework/screens/shared/useOwnRoute';
import { useFastCheckout } from '@/framework/screens/shared/zuventa/useFastCheckout';
import { useBasketChanges } from './useBasketChanges';
import { useConfirmBasket } from './useConfirmBasket';

/** A basket without a list of products has been emptied, or has never arrived: only the first is an empty one. */
const isKnownEmpty = ({ basket: { products }, initialSuccess, pending, error }: State['basket']) =>
  products ? initialSuccess && products.length === 0 : initialSuccess && !pending && !error.apiError;

const pickFields = ({ basket, checkout, auth }: State) => ({
  basket: basket.basket,
  initialSuccess: basket.initialSuccess,
  isEmpty: isKnownEmpty(basket),
  // The checkout's flag stays up once its page has come, so from then on this follows the basket's.
  pending: checkout.pending && basket.pending,
  validation: basket.error.validation,
  favourites: basket.favourites,
  isLogin: Boolean(auth.auth.user),
});

const handleAddToFavourite = (pk: number, product: Product) => {
  const { ADDED_FAVOURITE_MESSAGE, ADDED_FAVOURITE_MESSAGE_BUTTON, ADDED_FAVOURITE_MESSAGE_NAVIGATION_TITLE } = texts().basket;
  return actionsOf('basket').addToFavourite(pk, product, {
    snackbar: {
      text: ADDED_FAVOURITE_MESSAGE,
      type: 'success',
      buttonText: ADDED_FAVOURITE_MESSAGE_BUTTON,
      // The snack bar may outlive this screen.
      onClick: () => NavigationService.navigate('Favourite', { title: ADDED_FAVOURITE_MESSAGE_NAVIGATION_TITLE }),
    },
  });
};

/** The basket as the shop holds it, and the gate to the checkout. */
export const useBasket = ({ navigation }: ScreenProps<'Basket'>) => {
  const { fetchBasket, fetchFavouriteStatus } = actionsOf('basket');
  const { HAS_FAVOURITE } = ServiceContainer.get('themeConfig').appSettings;
  const { isLogin, pending, ...fields } = useFields(pickFields);
  const { close, replace } = useOwnRoute();
  const { products } = fields.basket;
  const isFavouriteActive = HAS_FAVOURITE && isLogin;

  useEffect(() => void fetchBasket(), [fetchBasket]);
  const { confirmBasket, isConfirming } = useConfirmBasket();
  const fastCheckout = useFastCheckout();
  // The payment page that is on its way bills the basket as it is.
  const isLocked = fastCheckout.isBusy;
  const changes = useBasketChanges(isLocked);

  useEffect(() => {
    if (isFavouriteActive && products?.length) fetchFavouriteStatus();
  }, [isFavouriteActive, products, fetchFavouriteStatus]);

  return {
    ...fields,
    ...changes,
    pending: pending || isConfirming || isLocked,
    isLocked,
    fastCheckout,
    isFavouriteActive,
    handleAddToFavourite,
    confirmBasket,
    close,
    startShopping: () => navigation.isFocused() && navigation.replace('App'),
    openProduct: ({ url, name }: Product) => replace({ name: 'ProductDetail', params: productPageParams({ url, name }) }),
  };
};

export type BasketScreen = ReturnType<typeof useBasket>;
