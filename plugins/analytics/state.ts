import { activeList } from '@/framework/containers/productList/routeState';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import type { State } from '@/framework/core/store/types';
import type { EventData } from './events';
import type { ReportedProduct } from './product';
import { withoutEmails } from './withoutSecrets';

export const pageOf = ({ app }: State) => app.currentPage;
export const userOf = ({ auth }: State) => auth.auth.user || undefined;
export const shownList = ({ productList }: State) => {
  const list = activeList(productList);
  return { ...list, currentFilters: withoutEmails(list.currentFilters) };
};
export const shownProduct = ({ productDetail }: State): ReportedProduct => productDetail.product;
export const completedOrder = ({ webCheckout }: State) => webCheckout.sucess.order.order;

export const userStatus = (userId: unknown) => (userId ? 'Member' : 'Guest');

/** Ends with "/". */
export const baseUrl = (): string => ServiceContainer.get('integrationMaps').urls.BASE_URL;

/** The shop's address for a route; "" when no link leads there. */
export const pageUrl = (page?: string) => {
  const entry = ServiceContainer.get('integrationMaps').deepLink.find((link) => link.page === page);
  return entry ? baseUrl() + entry.viewname : '';
};

/** Not encoded: reports group by the text as it was typed. */
export const searchUrl = (searchText: unknown) => `${baseUrl()}list/?search_text=${searchText ?? ''}`;

/** The filter that makes the active list a search result, if it is one. */
export const searchFilter = (state: State) => shownList(state).currentFilters.find((filter) => 'search_text' in filter);

/** The label of the sort order that the shopper has chosen. */
export const chosenSortLabel = (state: State, [chosen]: EventData['setSorter']) => {
  const { currentSorters, sorts } = shownList(state);
  return currentSorters.length ? sorts.find(({ value }) => value === chosen?.sorter)?.label : undefined;
};

/** What a list was searched by, going by its route; no `kind` for any other list. */
export const searchOfRoute = ({ route }: EventData['viewedProductsOnPl']) => {
  const { searchKey, filters } = route?.params ?? {};
  const kind = searchKey ? ('barcode' as const) : filters && ('text' as const);
  return { kind, term: searchKey || withoutEmails(filters ?? [])[0]?.search_text || '' };
};

/** The product whose photo the shopper looks at: the page's own, or the one that the event names. */
export const photographedProduct = (state: State, named: ReportedProduct = {}) =>
  pageOf(state) === 'ProductDetail' ? shownProduct(state) : named;
