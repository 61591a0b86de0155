import type { CompletedOrder as Order } from '@/framework/containers/checkout/records';
import type { State } from '@/framework/core/store/types';
import { removedLine } from '@/plugins/analytics/basket';
import type { Events } from '@/plugins/analytics/events';
import type { ReportedProduct } from '@/plugins/analytics/product';
import {
  baseUrl,
  completedOrder,
  pageOf,
  pageUrl,
  searchFilter,
  shownList,
  shownProduct,
  userOf,
} from '@/plugins/analytics/state';
import { objectSelector, stringifySafely } from '@/plugins/analytics/values';
import { withoutSecrets } from '@/plugins/analytics/withoutSecrets';
import { CompletedOrder, Product, Products, Search } from './payloads';
import { callbackUrl, WisBridge, wisConfig } from './WisBridge';

/** These have events of their own. */
const UNREPORTED_PAGES = ['ProductDetail', 'ProductList', 'CheckoutSuccess'];

const getUserInfo = (state: State) => {
  const user = userOf(state);
  return { cuid: objectSelector(user, wisConfig().analytics.integrationMaps.userId) || '', usrnl: user ? '1' : '0' };
};

const prepareEventItems = (fields: object) =>
  Object.fromEntries(Object.entries(fields).map(([key, value]) => [key, String(value ?? '')]));

const triggerEvent = (state: State, fields: object) => {
  const { companyId, analytics } = wisConfig();
  WisBridge._execute(
    prepareEventItems({ _cburl: callbackUrl(), s: companyId, ...analytics.defaults, ...fields, ...getUserInfo(state) }),
  );
};

const productEvent = (state: State, p: string, product?: ReportedProduct) => triggerEvent(state, { ...Product(product), p });

/** Each line of an order stands for one piece. */
const addOrderItems = ({ items }: Order) => {
  for (const item of items) {
    const category = objectSelector(item, 'attributes.categoryName');
    WisBridge.addItem(wisConfig().companyId, callbackUrl(), stringifySafely(item.id), '1', item.price, category, item.name);
  }
};

export const webinstatsEvents = {
  navigationChange(after, before) {
    const page = pageOf(after);
    if (page && page !== pageOf(before) && !UNREPORTED_PAGES.includes(page)) triggerEvent(after, { p: page, ur: pageUrl(page) });
  },
  handleUrlParams: (_after, _before, { url, query }) =>
    WisBridge.saveTestParameters([query.companyid].flat()[0], withoutSecrets(baseUrl() + url)),
  userLogin: (after) => triggerEvent(after, { p: 'LoginSuccess' }),
  userRegister: (after) => triggerEvent(after, { p: 'RegisterSuccess' }),

  productsImpressions(after) {
    const search = searchFilter(after);
    triggerEvent(after, search ? Search(search.search_text, shownList(after)) : Products(shownList(after)));
  },

  productImpression: (after) => triggerEvent(after, Product(shownProduct(after))),
  addToFav: (after, _before, { screenName, currentProduct }) =>
    screenName === 'ProductList' && productEvent(after, 'AddFavorite', currentProduct),
  addToFavOnPd: (after) => productEvent(after, 'AddFavorite', shownProduct(after)),
  addToFavOnBasket: (after, _before, { currentProduct }) => productEvent(after, 'AddFavorite', currentProduct),
  removeFromFavOnPl: (after, _before, { screenName, product }) =>
    screenName === 'ProductList' && productEvent(after, 'RemoveFavorite', product),
  removeFromFavOnPd: (after) => productEvent(after, 'RemoveFavorite', shownProduct(after)),
  removeFromFavOnFl: (after, _before, { product }) => productEvent(after, 'RemoveFavorite', product),

  addedToCart: (after, _before, { product }) => productEvent(after, 'AddCart', product),
  cartChanges(after, before) {
    const line = removedLine(after, before);
    if (line) productEvent(after, 'RemoveCart', line);
  },
  measuringPurchases(after) {
    const order = completedOrder(after);
    if (!order) return;
    triggerEvent(after, CompletedOrder(order));
    addOrderItems(order);
  },
} satisfies Events;
