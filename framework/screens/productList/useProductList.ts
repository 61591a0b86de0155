import { useCallback } from 'react';
import { chosenFilters } from '@/framework/containers/productList/filters';
import type { FacetChoice, Product } from '@/framework/containers/productList/records';
import { NavigationService } from '@/framework/core/navigation/service';
import { actionsOf, useFields } from '@/framework/core/store/hooks';
import type { ScreenProps } from '@/framework/screens/shared/ScreenFactory';
import { useBasketErrorAlert } from '@/framework/screens/shared/useBasketErrorAlert';
import type { PriceRange } from './refine/priceRange';
import { addedToBasket } from './snackBars';
import { useHearts } from './useHearts';
import { useListErrorAlert } from './useListErrorAlert';
import { useOwnList } from './useOwnList';

export const useProductList = ({ navigation, route }: ScreenProps<'ProductList'>) => {
  const actions = actionsOf('productList');
  const { list, pending, mayAct, load } = useOwnList(route);
  const { basketPending } = useFields(({ basket }) => ({ basketPending: basket.pending }));
  const toggleFavourite = useHearts(list, mayAct);
  useListErrorAlert(mayAct ? list.error?.apiError?.message : undefined);
  useBasketErrorAlert();

  const openProduct = useCallback(
    (product: Product, index: number) => {
      const params = { url: product.url, title: product.name, safelyTranslation: true };
      navigation.navigate(product.isCombine ? 'CombineDetail' : 'ProductDetail', params);
      actionsOf('app').selectItemImpression({ product, index });
    },
    [navigation],
  );

  return {
    params: route.params ?? {},
    list,
    pending,
    basketPending,
    currentFilters: chosenFilters(list.currentFilters),

    handleEndReached: actions.getInfiniteProducts,
    refreshData: actions.refreshProduct,
    selectedSortOption: actions.setSorter,
    handleSelectFilter: (searchKey: string, value: FacetChoice['value']) => actions.selectFilter(list.facets, searchKey, value),
    handleSelectPrices: (searchKey: string, range: PriceRange) => actions.selectPriceFilter(list.facets, searchKey, range),
    handleApllySelectedFilters: () => actions.setFilter(list.facets),
    handleRemoveFilter: actions.removeFilter,
    initialProducts: load,

    openProduct,
    toggleFavourite,
    addToCart: (product: { pk: number }) => actionsOf('basket').addToCart(product, 1, { snackbar: addedToBasket() }),
    openCategory: ({ url, label }: FacetChoice) =>
      navigation.navigate('ProductList', { url, title: label, safelyTranslation: true }),
    returnHome: () => NavigationService.navigationReset([{ name: 'App' }]),
  };
};

export type ProductListScreen = ReturnType<typeof useProductList>;
