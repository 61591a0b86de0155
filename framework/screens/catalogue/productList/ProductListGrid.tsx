import { useCallback, useState } from 'react';
import type { Product } from '@/framework/containers/productList/records';
import { type ItemTemplate, NEXT_PAGE_SPINNER, ProductGrid } from '@/framework/screens/catalogue/shared/ProductGrid';
import { Page } from '@/framework/screens/shared/Page';
import { ArSheet } from '@/framework/ui/components';
import { AddToCartModal } from './AddToCartModal';
import { CategoryBanner } from './CategoryBanner';
import { EmptyList } from './EmptyList';
import { ListHeader } from './ListHeader';
import { RefineBar } from './refine/RefineBar';
import type { Columns } from './tile/columns';
import { HeartsBusy } from './tile/contexts';
import { ProductItem } from './tile/ProductItem';
import type { ProductListScreen } from './useProductList';

export const ProductListGrid = (screen: ProductListScreen) => {
  const { params, list, page, openProduct, toggleFavourite } = screen;
  const { products, pendingFavouriteStatus } = list;
  const [columns, setColumns] = useState<Columns>(2);
  // One chooser and one AR sheet for the whole list: in a tile they would pass to the next product that the cell shows.
  const [choosingFor, chooseFor] = useState<Product>();
  const [shownInAr, showInAr] = useState<Product>();

  const tile = useCallback<ItemTemplate<Product>>(
    ({ item, index }) => (
      <ProductItem
        item={item}
        index={index}
        numberOfColumns={columns}
        onOpen={openProduct}
        onFavouriteClick={toggleFavourite}
        onBasketClick={chooseFor}
        onArClick={showInAr}
      />
    ),
    [columns, openProduct, toggleFavourite],
  );

  return (
    <Page
      className="productList.gridElements.container"
      failed={page.failed}
      pending={page.pending || screen.basketPending}
      header={
        <ListHeader
          title={params.title}
          count={page.failed ? undefined : list.pagination.totalCount}
          columns={columns}
          onColumnsChange={setColumns}
        />
      }
    >
      {list.initialSuccess && (
        <HeartsBusy value={pendingFavouriteStatus}>
          {params.banner && <CategoryBanner banner={params.banner} />}
          {products.length > 0 && list.facets.length > 0 && <RefineBar {...screen.refine} />}
          <ProductGrid
            key={`${columns}-${params.key}`}
            items={products}
            loadNumber={list.loadNumber}
            itemTemplate={tile}
            numberOfColumns={columns}
            handleEndReached={screen.handleEndReached}
            onRefresh={screen.refreshData}
            containerClassName={`productList.gridElements.${products.length ? 'productList' : 'productListEmpty'}`}
            contentContainerClassName="productList.gridElements.productListContentContainer"
            scrollToTop
            scrollToTopButtonClassName="productList.gridElements.contentScrollTopContainer"
            scrollToTopIconClassName="productList.gridElements.contentScrollTopIcon"
            scrollToTopIconName="yukari-ck"
            ListFooterComponent={list.infinitePending ? NEXT_PAGE_SPINNER : null}
            ListEmptyComponent={page.pending || products.length ? null : <EmptyList {...screen} />}
          />
        </HeartsBusy>
      )}
      {choosingFor && <AddToCartModal product={choosingFor} addToCart={screen.addToCart} onClose={() => chooseFor(undefined)} />}
      {shownInAr && <ArSheet product={shownInAr} onClose={() => showInAr(undefined)} />}
    </Page>
  );
};
