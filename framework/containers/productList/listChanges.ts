import type { Favourite } from '@/framework/containers/favourite/records';
import { copyRecord } from '@/framework/core/container/records';
import type { Json } from '@/framework/core/http/request';
import type { Product } from './records';
import { activeKey, listOf, type ProductListRouteState, type ProductListState, ROUTE_KEYS } from './routeState';

type Step<Data> = { data: Data; [field: string]: Json };
type Changes = Partial<ProductListRouteState>;
type Change<Data> = (step: Step<Data>, list: ProductListRouteState) => Changes;

/** Changes the list that the step names, else the active one. */
export const inList =
  <Data = Json>(change: Change<Data>) =>
  (step: Step<Data>, slice: ProductListState): Partial<ProductListState> => {
    const routeKey = step.routeKey ?? activeKey(slice);
    const list = listOf(slice, routeKey);
    return { [routeKey]: { ...list, ...change(step, list) } };
  };

/** The same for a response, which is skipped when its list has asked for a newer first page or was closed. */
export const inAskingList = <Data = Json>(change: Change<Data>) =>
  inList<Data>((step, list) => (step.loadNumber === undefined || step.loadNumber === list.loadNumber ? change(step, list) : {}));

export const everyList = (slice: ProductListState, change: (list: ProductListRouteState) => ProductListRouteState) =>
  Object.fromEntries(ROUTE_KEYS.flatMap((key) => (slice[key] ? [[key, change(slice[key])]] : []))) as Partial<ProductListState>;

type Mark = Product['favourite'];
const keyOf = (mark: Mark) => (mark ? mark.pk : mark);

/** Only the products whose heart changes become new records, so only their tiles and their lists render again. */
const markEverywhere = (slice: ProductListState, markOf: (product: Product) => Mark) => {
  const hasChanged = (product: Product) => keyOf(markOf(product)) !== keyOf(product.favourite);
  const mark = (product: Product) => (hasChanged(product) ? copyRecord(product, { favourite: markOf(product) }) : product);
  return everyList(slice, (list) => (list.products.some(hasChanged) ? { ...list, products: list.products.map(mark) } : list));
};

export const markAdded = ({ data }: Step<Favourite>, slice: ProductListState) =>
  markEverywhere(slice, ({ pk, favourite }) => (pk === data.product.pk ? data : favourite));

export const markRemoved = ({ data }: Step<{ favouritePk: number }>, slice: ProductListState) =>
  markEverywhere(slice, ({ favourite }) => (favourite && favourite.pk === data.favouritePk ? false : favourite));

/** What the shop says about the products that it was asked about holds in every list. */
export const markAsked = ({ data, asked }: Step<{ favourites: Favourite[] }>, slice: ProductListState) =>
  markEverywhere(slice, ({ pk, favourite }) =>
    asked.includes(pk) ? (data.favourites.find(({ product }) => product.pk === pk) ?? false) : favourite,
  );

/** Changes the marks in every list, then ends the favourite request of the list that the step names. */
export const settling =
  (mark: (step: Step<Json>, slice: ProductListState) => Partial<ProductListState>, changes: Changes) =>
  (step: Step<Json>, slice: ProductListState) => {
    const marked = mark(step, slice);
    return { ...marked, ...inList(() => ({ ...changes, pendingFavouriteStatus: false }))(step, { ...slice, ...marked }) };
  };

export const unmarkAll = (products: Product[]) => products.map((product) => copyRecord(product, { favourite: undefined }));
