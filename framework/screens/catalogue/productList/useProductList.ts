import { useCallback, useMemo } from 'react';
import { chosenFilters, hasChosenCategory, openingFilters } from '@/framework/containers/productList/filters';
import type { FacetChoice, Product } from '@/framework/containers/productList/records';
import { productListToDetailParams } from '@/framework/core/navigation/helpers';
import { goHome } from '@/framework/core/navigation/service';
import { actionsOf, useFields } from '@/framework/core/store/hooks';
import { addedToBasket } from '@/framework/screens/catalogue/shared/snackBars';
import { useBasketErrorAlert } from '@/framework/screens/catalogue/shared/useBasketErrorAlert';
import { productPageParams } from '@/framework/screens/shared/productPageParams';
import type { ScreenProps } from '@/framework/screens/shared/ScreenFactory';
import { useLatest } from '@/framework/ui/kit';
import type { PriceRange } from './refine/priceRange';
import { useHearts } from './useHearts';
import { useListErrorAlert } from './useListErrorAlert';
import { useOwnList } from './useOwnList';

export const useProductList = ({ navigation, route }: ScreenProps<'ProductList'>) => {
  const actions = actionsOf('productList');
  const { list, page, mayAct, clear } = useOwnList(route);
  const { basketPending } = useFields(({ basket }) => ({ basketPending: basket.pending }));
  const toggleFavourite = useHearts(list, mayAct);
  useListErrorAlert(mayAct ? list.error?.apiError?.message : undefined);
  useBasketErrorAlert();

  const openProduct = useCallback(
    (product: Product, index: number) => {
      navigation.navigate(productListToDetailParams(product.isCombine), productPageParams(product));
      actionsOf('app').selectItemImpression({ product, index });
    },
    [navigation],
  );

  // A next page changes none of this, so it doesn't render the bar and its chips again.
  const { facets, sorts, pagination } = list;
  const currentFilters = chosenFilters(list.currentFilters);
  const latestClear = useLatest(clear);
  const refining = useMemo(
    () => ({
      onSort: actions.setSorter,
      selectFilter: (searchKey: string, value: FacetChoice['value']) => actions.selectFilter(facets, searchKey, value),
      selectPrices: (searchKey: string, range: PriceRange) => actions.selectPriceFilter(facets, searchKey, range),
      applyFilters: () => actions.setFilter(facets),
      clearFilters: () => latestClear()(),
      openCategory: ({ url, label }: FacetChoice) =>
        navigation.navigate('ProductList', { url, title: label, safelyTranslation: true }),
    }),
    [actions, facets, latestClear, navigation],
  );

  return {
    params: route.params ?? {},
    list,
    page,
    basketPending,
    currentFilters,
    refine: {
      ...refining,
      facets,
      sorts,
      pending: page.pending,
      productCount: pagination.totalCount,
      filterCount: currentFilters.length,
      canClear: currentFilters.length > 0 || hasChosenCategory(list.currentFilters, openingFilters(route.params ?? {})),
      activeUrl: route.params?.url,
    },

    handleEndReached: actions.getInfiniteProducts,
    refreshData: actions.refreshProduct,
    handleRemoveFilter: actions.removeFilter,

    openProduct,
    toggleFavourite,
    addToCart: (product: { pk: number }) => actionsOf('basket').addToCart(product, 1, { snackbar: addedToBasket() }),
    returnHome: goHome,
  };
};

export type ProductListScreen = ReturnType<typeof useProductList>;
