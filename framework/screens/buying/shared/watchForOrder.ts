import { hideAlert, showAlert } from '@/framework/core/actions/alert';
import { Language, texts } from '@/framework/core/locale/language';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { actionsOf, dispatch, storeState } from '@/framework/core/store/hooks';
import { sameShopper } from '@/framework/core/store/shopper';

/** The shop may still be placing an order when the shopper has left its payment page. */
const LATE_ORDER_MS = 10_000;

const isBasketFilled = () => Boolean(storeState().basket.basket.totalQuantity);

/** Resolves sooner if another request finds the basket empty, before the shopper fills it again. */
const lateOrder = () =>
  new Promise<void>((resolve) => {
    const end = () => {
      clearTimeout(timer);
      unsubscribe();
      resolve();
    };
    const timer = setTimeout(end, LATE_ORDER_MS);
    const unsubscribe = ServiceContainer.get('store').subscribe(() => isBasketFilled() || end());
  });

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
 * For a payment page that closed without a completed order. Only an order empties the basket behind the shopper's back,
 * and they would fill it again to buy the same once more.
 */
export const watchForOrder = async () => {
  const wasFilled = isBasketFilled();
  const { refreshBasket, watchChanges } = actionsOf('basket');
  const { url: lastOrder } = storeState().webCheckout;
  const checks = [watchChanges(), sameShopper(), () => storeState().webCheckout.url === lastOrder];
  const isUnexplained = () => checks.every((holds) => holds());

  await refreshBasket();
  if (wasFilled && isBasketFilled()) {
    await lateOrder();
    if (isBasketFilled() && isUnexplained()) await refreshBasket();
  }
  if (wasFilled && !isBasketFilled() && isUnexplained()) warnOfOrder();
};
