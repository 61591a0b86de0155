import { memo } from 'react';
import type { ProductListScreen } from '@/framework/screens/catalogue/productList/useProductList';
import { View } from '@/framework/ui/kit';
import { CategoryMenu } from './CategoryMenu';
import { Filter } from './Filter';
import { ProductSort } from './ProductSort';

/** The three ways to narrow or order a list. */
export const RefineBar = memo(function RefineBar({
  sorts,
  onSort,
  activeUrl,
  openCategory,
  ...filter
}: ProductListScreen['refine']) {
  return (
    <>
      <View className="productList.gridElements.tabContainer">
        <ProductSort sorts={sorts} productCount={filter.productCount} onSort={onSort} />
        <View className="productList.gridElements.tabDivider" />
        <Filter {...filter} />
      </View>
      <View className="productList.gridElements.categoryMenu">
        <CategoryMenu menus={filter.facets} activeUrl={activeUrl} onOpen={openCategory} />
      </View>
    </>
  );
});
