import { openFailureSnackBar } from '@/framework/core/actions/snackBar';
import type { Json } from '@/framework/core/http/request';
import { isShopPage } from '@/framework/core/http/shopUrl';
import { actionsOf, dispatch, storeState } from '@/framework/core/store/hooks';
import { isJson } from '@/framework/screens/shared/isJson';
import type { PageMessage } from '@/framework/ui/kit';

interface WebPageMessage {
  type?: unknown;
  /** The handler's arguments. Their position counts, not their names. */
  payload?: unknown;
}

const ADD_TO_BASKET = 'addToBasket';

/** The page says at once that the product was added, and never hears of a failure: only that is told here. */
const addToBasket = async (pk: Json, quantity: Json) => {
  const { addToCart, clearError } = actionsOf('basket');
  if (await addToCart({ pk }, quantity, { modal: false, errorModal: false })) return;
  dispatch(openFailureSnackBar(storeState().basket.error.apiError?.nonFieldMessage));
  clearError();
};

const EVENTS = new Map<unknown, (...values: Json[]) => unknown>([[ADD_TO_BASKET, addToBasket]]);

/** What a posted message asks the app to do, if anything. Only the shop's own pages are heard. */
export const getEventAction = ({ nativeEvent: { data, url: sender } }: PageMessage) => {
  if (!isShopPage(sender) || !isJson(data)) return undefined;

  const { type, payload }: WebPageMessage = JSON.parse(data);
  const handler = EVENTS.get(type);
  const values = typeof payload === 'object' && payload ? Object.values(payload) : [];
  return handler && values[0] !== undefined && values[0] !== null ? () => handler(...values) : undefined;
};
