import type { State } from '@/framework/core/store/types';
import type { Events } from '@/plugins/analytics/events';
import { currencyOf } from '@/plugins/analytics/product';
import { chosenSortLabel, searchFilter, searchOfRoute, shownList } from '@/plugins/analytics/state';
import { filtersMapper } from '@/plugins/analytics/values';
import { childSku, itemAt, listFields, positionInList } from '@/plugins/firebase/items';
import { firebaseMaps, logEvent, screenPair } from '@/plugins/firebase/logEvent';
import { MainCategory, Product, Search, SubCategory } from '@/plugins/firebase/payloads';
import { getUserData, userPair } from '@/plugins/firebase/user';

const searchEvent = (state: State, query: string | undefined, kind: 'text' | 'barcode') =>
  query && logEvent('SEARCH', Search({ query, userId: getUserData(state).userId, searchType: firebaseMaps().search[kind] }));

/** Product lists, search and categories. */
export const listEvents = {
  productsImpressions(after) {
    const { products, category } = shownList(after);
    return logEvent('VIEW_ITEM_LIST', {
      ...screenPair(after),
      items: products.map((product, index) => itemAt(product, index + 1)).filter(({ price }) => price),
      item_list_id: category?.pk,
      item_list_name: category?.name,
    });
  },
  selectItemImpression: (after, _before, data) =>
    logEvent(searchFilter(after) ? 'SELECT_SEARCHED' : 'SELECT_ITEM', {
      currency: currencyOf(data.product),
      ...screenPair(after),
      ...listFields(after, data),
      items: [itemAt(data.product, positionInList(after, data.product))],
      ...childSku(data.product),
    }),
  setSorter(after, _before, sorters) {
    const label = chosenSortLabel(after, sorters);
    return (
      label && logEvent('ITEMS_ORDERED', { ...userPair(after), ...screenPair(after), sorting_type: label, order_name: label })
    );
  },
  setFilter(after, before) {
    const { currentFilters, url } = shownList(after);
    const { filters, attributions } = filtersMapper(currentFilters);
    if (!filters.length && !filtersMapper(shownList(before).currentFilters).filters.length) return;
    return logEvent('FILTER_ITEMS', {
      ...userPair(after),
      filter_type: filters.at(-1),
      filter_type_attribution: attributions.at(-1),
      page_category: url,
      ...screenPair(after),
    });
  },
  viewedProductsOnPl(after, _before, data) {
    const { kind, term } = searchOfRoute(data);
    const searchType = kind && firebaseMaps().search[kind];
    if (!searchType) return;
    const common = { ...userPair(after), search_term: term, search_type: searchType, ...screenPair(after) };
    const items = data.visibleItems?.map(({ item }) => Product(item)) ?? [];
    return Promise.all(items.map((item) => logEvent('VIEW_SEARCH_RESULTS', { ...common, items: [item], ...childSku(item) })));
  },

  searched: (after, _before, { searchText = '' }) =>
    searchText.length >= (firebaseMaps().search.searchTextTriggerLength || 1) && searchEvent(after, searchText, 'text'),
  barcodeSearched: (after, _before, { searchText }) => searchEvent(after, searchText, 'barcode'),
  barcodeButton: (after) => logEvent('BARCODE_BUTTON', { ...userPair(after), ...screenPair(after) }),

  categoryImpression(after, _before, category) {
    const { userId } = getUserData(after);
    if (category.type === 'mainCategory') return logEvent('SELECT_MAIN_CATEGORY', MainCategory(category, userId));
    if (category.type === 'subCategory') return logEvent('SELECT_SUB_CATEGORY', SubCategory(category, userId));
  },
  selectHomePageCategory: (after, _before, { categoryId, categoryName }) =>
    logEvent('SELECT_HOMEPAGE_CATEGORY', {
      ...userPair(after),
      category_id: categoryId,
      category_name: categoryName,
      ...screenPair(after),
    }),
} satisfies Events;
