import { useCallback, useState } from 'react';
import type { ListedFavourite, Product } from '@/framework/containers/favouriteList/records';
import { type ItemTemplate, NEXT_PAGE_SPINNER, ProductGrid } from '@/framework/screens/catalogue/shared/ProductGrid';
import type { ChosenOptions } from '@/framework/screens/catalogue/shared/useVariantChooser';
import { LoadFailure } from '@/framework/screens/shared/LoadFailure';
import { Page } from '@/framework/screens/shared/Page';
import { SearchBar } from '@/framework/screens/shared/SearchBar';
import { BasketBadge } from '@/framework/ui/components';
import { Header } from '@/framework/ui/kit';
import { EmptyList } from './EmptyList';
import { ProductItem } from './tile/ProductItem';
import type { FavouriteListScreen } from './useFavouriteList';
import { VariantModal } from './VariantModal';

const SHEET = 'favouriteList.gridElements';
const EMPTY_LIST = <EmptyList />;
const LOAD_FAILURE = <LoadFailure />;
const HEADER = (
  <>
    <Header rightContent={() => <BasketBadge />} />
    <SearchBar sheet={SHEET} />
  </>
);

const Favourites = ({ favourites, openProduct, handleRemoveProduct, ...screen }: FavouriteListScreen) => {
  // Tiles are recycled, so the chooser, and what was chosen for each product, belong to the screen.
  const [choosing, setChoosing] = useState<{ url: string; chosenOptions: ChosenOptions }>();
  const [choicesByProduct] = useState(() => new Map<number, ChosenOptions>());
  const openChooser = useCallback(
    ({ pk, url }: Product) => {
      const chosenOptions = choicesByProduct.get(pk) ?? new Map();
      choicesByProduct.set(pk, chosenOptions);
      setChoosing({ url, chosenOptions });
    },
    [choicesByProduct],
  );

  const tile = useCallback<ItemTemplate<ListedFavourite>>(
    ({ item, goToTop }) => (
      <ProductItem
        item={item}
        goToTop={goToTop}
        onOpen={openProduct}
        onRemoveProduct={handleRemoveProduct}
        onBasketClick={openChooser}
      />
    ),
    [openProduct, handleRemoveProduct, openChooser],
  );

  return (
    <>
      <ProductGrid
        items={favourites}
        itemTemplate={tile}
        numberOfColumns={2}
        handleEndReached={screen.handleEndReached}
        onRefresh={screen.onRefresh}
        containerClassName={`${SHEET}.${favourites.length ? 'productList' : 'productListEmpty'}`}
        contentContainerClassName={`${SHEET}.productListContentContainer`}
        scrollToTop
        scrollToTopButtonClassName={`${SHEET}.contentScrollTopContainer`}
        scrollToTopIconClassName={`${SHEET}.contentScrollTopIcon`}
        ListFooterComponent={screen.infinitePending ? NEXT_PAGE_SPINNER : null}
        ListEmptyComponent={screen.failed ? LOAD_FAILURE : screen.isKnown ? EMPTY_LIST : null}
      />
      {choosing && (
        <VariantModal
          key={choosing.url}
          {...choosing}
          addToCart={screen.handleAddToCart}
          onClose={() => setChoosing(undefined)}
        />
      )}
    </>
  );
};

export const FavouriteListGrid = (screen: FavouriteListScreen) => (
  <Page className={`${SHEET}.container`} header={HEADER} pending={screen.pending || screen.basketPending}>
    {/* The key drops one shopper's open chooser and choices when that shopper leaves. */}
    <Favourites key={screen.shopper} {...screen} />
  </Page>
);
