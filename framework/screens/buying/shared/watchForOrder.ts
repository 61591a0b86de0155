import { hideAlert, showAlert } from '@/framework/core/actions/alert';
import { Language, texts } from '@/framework/core/locale/language';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { actionsOf, dispatch, storeState } from '@/framework/core/store/hooks';
import { sameShopper } from '@/framework/core/store/shopper';
import { hasSessionEnded } from '@/framework/screens/shared/hasSessionEnded';

/** The shop may still be placing an order when the shopper has left its payment page. */
const LATE_ORDER_MS = 10_000;

const lineIds = () => storeState().basket.basket.products?.map(({ basketItem }) => basketItem.id) ?? [];

const warnOfOrder = async () => {
  // The shop gives a member whose session has ended the empty basket of a new guest.
  if (await hasSessionEnded()) return;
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
 * and they would fill it again to buy the same once more. `isLatest` turns false when another payment page takes over the
 * watch. `onUnpaid` is called once the shop has answered that it still holds the basket.
 */
export const watchForOrder = async (isLatest: () => boolean, onUnpaid?: () => void) => {
  let held = lineIds();
  if (!held.length) return;
  const { refreshBasket, watchClearings } = actionsOf('basket');
  const { url: lastOrder } = storeState().webCheckout;
  const checks = [watchClearings(), sameShopper(), () => storeState().webCheckout.url === lastOrder];
  const isUnexplained = () => checks.every((holds) => holds());

  let isEmptied = false;
  // Any request may be the one that shows it, also an add: after an order it opens a new line, even for the same product.
  const stop = ServiceContainer.get('store').subscribe(() => {
    const lines = lineIds();
    isEmptied = !lines.some((id) => held.includes(id));
    held = lines;
    if (!isEmptied) return;
    stop();
    if (isUnexplained()) void warnOfOrder();
  });
  const isAnswered = await refreshBasket();
  if (isAnswered && !isEmptied) onUnpaid?.();
  // A basket that is found empty later may have been ordered on the payment page that took over.
  checks.push(isLatest);
  // The connection that lost the response to a payment may stay away for longer.
  do await new Promise((resolve) => setTimeout(resolve, LATE_ORDER_MS));
  while (!isEmptied && isUnexplained() && !(await refreshBasket()));
  stop();
  if (!isAnswered && !isEmptied && isUnexplained()) onUnpaid?.();
};
