import type { Json } from '@/framework/core/http/request';
import { isShopPage } from '@/framework/core/http/shopUrl';
import { actionsOf } from '@/framework/core/store/hooks';
import { isJson } from '@/framework/screens/shared/isJson';
import type { PageMessage } from '@/framework/ui/kit';

interface WebPageMessage {
  type?: unknown;
  /** The handler's arguments. Their position counts, not their names. */
  payload?: unknown;
}

const ADD_TO_BASKET = 'addToBasket';

/** The page confirms the add itself, so the app shows nothing. */
const addToBasket = (pk: Json, quantity: Json) => actionsOf('basket').addToCart({ pk }, quantity, { modal: false });

const EVENTS = new Map<unknown, (...values: Json[]) => unknown>([[ADD_TO_BASKET, addToBasket]]);

/** What a posted message asks the app to do, if anything. Only the shop's own pages are heard. */
export const getEventAction = ({ nativeEvent: { data, url: sender } }: PageMessage) => {
  if (!isShopPage(sender) || !isJson(data)) return undefined;

  const { type, payload }: WebPageMessage = JSON.parse(data);
  const handler = EVENTS.get(type);
  const values = typeof payload === 'object' && payload ? Object.values(payload) : [];
  return handler && values[0] !== undefined && values[0] !== null ? () => handler(...values) : undefined;
};
