import type { State } from '@/framework/core/store/types';
import { Category, mappedProduct, Products, Promotion, Search } from '@/plugins/adjust/payloads';
import { _trackEvent, adjustMaps, tokenOf } from '@/plugins/adjust/trackEvent';
import { _getUserInfo, _getUserProperties, userPair } from '@/plugins/adjust/user';
import type { Events } from '@/plugins/analytics/events';
import { takeNewPromotions } from '@/plugins/analytics/promotions';
import { chosenSortLabel, pageOf, searchFilter, searchOfRoute, shownList } from '@/plugins/analytics/state';
import { filtersMapper } from '@/plugins/analytics/values';

const searchEvent = (state: State, searchText: string | undefined, kind: 'text' | 'barcode') =>
  searchText &&
  _trackEvent('search', { search_term: searchText, search_type: adjustMaps().search[kind], ..._getUserProperties(state) });

/** Product lists, search, categories and the home page's promotions. */
export const listEvents = {
  searched: (after, _before, { searchText }) => searchEvent(after, searchText, 'text'),
  barcodeSearched: (after, _before, { searchText }) => searchEvent(after, searchText, 'barcode'),
  barcodeButton: (after) => _trackEvent('barcodeButton', userPair(after)),

  productsImpressions(after) {
    const search = searchFilter(after);
    const payload = search ? Search(search.search_text, shownList(after)) : Products(shownList(after));
    _trackEvent('productsImpressions', { ...payload, ..._getUserInfo(after) });
  },
  setSorter(after, _before, sorters) {
    const label = chosenSortLabel(after, sorters);
    if (label) _trackEvent('setSorter', { screen_type: pageOf(after), sorting_type: label, order_name: label });
  },
  setFilter(after, before) {
    const { currentFilters, url } = shownList(after);
    const { filters, attributions } = filtersMapper(currentFilters);
    if (!filters.length && !filtersMapper(shownList(before).currentFilters).filters.length) return;
    _trackEvent('productListFilter', {
      filter_type: filters,
      filter_type_attribution: attributions,
      page_category: url,
      ..._getUserProperties(after),
    });
  },
  /** Only for a search that no other filter narrows. */
  viewedProductsOnPl(after, _before, data) {
    const { kind, term } = searchOfRoute(data);
    const searchType = kind && adjustMaps().search[kind];
    if (!searchType || filtersMapper(shownList(after).currentFilters).attributions.some((value) => value !== term)) return;
    const search = { ..._getUserProperties(after), search_term: term, search_type: searchType };
    for (const { item } of data.visibleItems ?? []) _trackEvent('viewSearchResults', { ...mappedProduct(item), ...search });
  },
  selectItemImpression: (after, _before, { product, index }) =>
    _trackEvent(searchFilter(after) && tokenOf('selectSearched') ? 'selectSearched' : 'selectItem', {
      page_type: pageOf(after),
      ...mappedProduct(product),
      ..._getUserProperties(after),
      index: index || 0,
    }),

  categoryImpression(after, _before, category) {
    const params = { ...Category(category), ..._getUserProperties(after) };
    if (category.type === 'mainCategory') _trackEvent('selectMainCategory', params);
    if (category.type === 'subCategory') _trackEvent('selectSubCategory', params);
  },
  selectHomePageCategory: (after, _before, { categoryId, categoryName }) =>
    _trackEvent('selectHomePageCategory', { ...userPair(after), category_id: categoryId, category_name: categoryName }),
  selectStoryImpression: (after, _before, { index, title }) =>
    _trackEvent('selectStoryImpression', {
      story_id: index,
      story_name: title,
      story_index: index,
      ..._getUserProperties(after),
    }),
  promotionView(after, _before, data) {
    const common = { user_id: _getUserInfo(after).userId, screen_type: pageOf(after) };
    const promotions = takeNewPromotions(data);
    if (!promotions) return _trackEvent('promotionView', { ...common, page_type: pageOf(after), ...Promotion(data) });
    for (const promotion of promotions) _trackEvent('promotionView', { ...common, ...Promotion(promotion) });
  },
  promotionImpression: (after, _before, data) =>
    data && _trackEvent('selectPromotion', { ...Promotion(data), page_type: pageOf(after), ..._getUserProperties(after) }),
} satisfies Events;
