import type { ProductListScreen } from '@/framework/screens/productList/useProductList';
import { View } from '@/framework/ui/kit';
import { CategoryMenu } from './CategoryMenu';
import { Filter } from './Filter';
import { ProductSort } from './ProductSort';

/** The three ways to narrow or order a list. */
export const RefineBar = ({ params, list: { facets, sorts, pagination }, ...screen }: ProductListScreen) => (
  <>
    <View className="productList.gridElements.tabContainer">
      <ProductSort sorts={sorts} productCount={pagination.totalCount} onSort={screen.selectedSortOption} />
      <View className="productList.gridElements.tabDivider" />
      <Filter
        facets={facets}
        filterCount={screen.currentFilters.length}
        productCount={pagination.totalCount}
        pending={screen.pending}
        selectFilter={screen.handleSelectFilter}
        selectPrices={screen.handleSelectPrices}
        applyFilters={screen.handleApllySelectedFilters}
        clearFilters={screen.initialProducts}
      />
    </View>
    <View className="productList.gridElements.categoryMenu">
      <CategoryMenu menus={facets} activeUrl={params.url} onOpen={screen.openCategory} />
    </View>
  </>
);
