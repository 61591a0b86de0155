import { useEffect } from 'react';
import type { Product } from '@/framework/containers/basket/records';
import { tellFailedReload } from '@/framework/core/actions/snackBar';
import { texts } from '@/framework/core/locale/language';
import { NavigationService } from '@/framework/core/navigation/service';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { actionsOf, dispatch, useFields } from '@/framework/core/store/hooks';
import type { State } from '@/framework/core/store/types';
import { productPageParams } from '@/framework/screens/shared/productPageParams';
import type { ScreenProps } from '@/framework/screens/shared/ScreenFactory';
import { useLoadAgain } from '@/framework/screens/shared/useLoadAgain';
import { useOwnRoute } from '@/framework/screens/shared/useOwnRoute';
import { useFastCheckout } from '@/framework/screens/shared/zuventa/useFastCheckout';
import { useBasketChanges } from './useBasketChanges';
import { useConfirmBasket } from './useConfirmBasket';

/** A basket without a list of products has been emptied, or has never arrived: only the first is an empty one. */
const isKnownEmpty = ({ basket: { products }, initialSuccess, pending, error }: State['basket']) =>
  products ? initialSuccess && products.length === 0 : initialSuccess && !pending && !error.apiError;

const pickFields = ({ basket, checkout, auth }: State) => ({
  basket: basket.basket,
  isEmpty: isKnownEmpty(basket),
  hasFailed: basket.error.apiError !== undefined,
  isLoading: basket.pending,
  // The checkout's flag stays up once its page has come, so from then on this follows the basket's.
  isBusy: checkout.pending && basket.pending,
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

const load = async () => {
  const isLoaded = await actionsOf('basket').fetchBasket();
  if (!isLoaded) dispatch(tellFailedReload(({ basket }) => basket.basket.products !== undefined));
};

/** The basket as the shop holds it, and the gate to the checkout. */
export const useBasket = ({ navigation }: ScreenProps<'Basket'>) => {
  const { fetchFavouriteStatus } = actionsOf('basket');
  const { HAS_FAVOURITE } = ServiceContainer.get('themeConfig').appSettings;
  const { isLogin, isBusy, hasFailed, isLoading, ...fields } = useFields(pickFields);
  const { close, replace } = useOwnRoute();
  const { products } = fields.basket;
  const isFavouriteActive = HAS_FAVOURITE && isLogin;

  useEffect(() => void load(), []);
  const hasBasket = products !== undefined || fields.isEmpty;
  const page = useLoadAgain({ hasData: hasBasket, hasFailed, isLoading, load });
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
    hasBasket,
    failed: page.failed,
    pending: hasBasket ? isBusy || isConfirming || isLocked : page.pending,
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
