import { hideAlert, showAlert } from '@/framework/core/actions/alert';
import { Language, texts } from '@/framework/core/locale/language';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { actionsOf, dispatch, storeState } from '@/framework/core/store/hooks';
import { shopperOf } from '@/framework/core/store/shopper';
import { hasSessionEnded } from '@/framework/screens/shared/hasSessionEnded';
import { cancelFastCheckout } from '@/framework/screens/shared/zuventa/useFastCheckout';

/** The shop may still be placing an order when the shopper has left its payment page, or be out of reach. */
const LOOK_AGAIN_MS = 10_000;
const pause = () => new Promise((resolve) => setTimeout(resolve, LOOK_AGAIN_MS));

const isEmpty = () => !storeState().basket.basket.products?.length;
const isPaying = () => ['Checkout', 'ZuventaCheckout'].includes(storeState().app.currentPage ?? '');

const warnOfOrder = () => {
  const { BASKET_ERROR_MODAL_TITLE, BASKET_ERROR_MODAL_BUTTON } = texts().product;
  dispatch(
    showAlert({
      title: Language.translate(BASKET_ERROR_MODAL_TITLE),
      description: Language.translate(texts().checkout.ORDER_NOT_FOUND),
      buttons: [{ text: Language.translate(BASKET_ERROR_MODAL_BUTTON), onPress: () => dispatch(hideAlert()) }],
    }),
  );
};

/**
 * For a payment page that has closed; `lastOrder` is the order that had been confirmed last when it opened. Only an order
 * empties the basket behind the shopper's back, and they would fill it again to buy the same once more. A fast checkout that is
 * still unpaid is cancelled.
 */
export const watchForOrder = async (lastOrder: string | null, isFast: boolean) => {
  const isConfirmed = () => storeState().webCheckout.url !== lastOrder;
  if (isConfirmed() || isEmpty()) return;
  const { refreshBasket, watchClearings } = actionsOf('basket');
  const isUncleared = watchClearings();
  const shopper = shopperOf(storeState());

  // Any request may be the one that shows it.
  const stop = ServiceContainer.get('store').subscribe(async () => {
    if (!isEmpty()) return;
    stop();
    // The shop gives a member whose session has ended the empty basket of a new guest.
    if (isUncleared() && !isConfirmed() && !(await hasSessionEnded(shopper))) warnOfOrder();
  });
  while (!(await refreshBasket())) await pause();
  if (isFast && !isEmpty()) cancelFastCheckout();
  await pause();
  // A payment page that is in front by now tells of its own order.
  while (!isPaying() && !(await refreshBasket())) await pause();
  stop();
};
