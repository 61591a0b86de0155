import { memo, useCallback } from 'react';
import type { Product } from '@/framework/containers/productList/records';
import { hasArModel } from '@/framework/ui/components';
import { useLatest, View } from '@/framework/ui/kit';
import type { Columns } from './columns';
import { ShownProduct } from './contexts';
import { FavouriteAndBasketButtons } from './FavouriteAndBasketButtons';
import { ProductScrollView } from './ProductScrollView';
import { ProductWords } from './ProductWords';

interface Props {
  item: Product;
  index: number;
  numberOfColumns: Columns;
  onOpen: (product: Product, index: number) => void;
  onFavouriteClick: (product: Product) => void;
  onBasketClick: (product: Product) => void;
  onArClick: (product: Product) => void;
}

/** Two cells share the width evenly, so the gap between their tiles comes from each keeping to its own edge. */
const RIGHT_COLUMN = { alignSelf: 'flex-end', marginRight: 0 } as const;

/** One product of a list. The list reuses it for other products, so it keeps nothing that isn't tied to `item`. */
export const ProductItem = memo(function ProductItem(props: Props) {
  const { item, index, numberOfColumns } = props;
  // With handlers that stay the same, buttons and press areas needn't render again for the next product.
  const latest = useLatest(props);
  const onFavouriteClick = useCallback(() => latest().onFavouriteClick(latest().item), [latest]);
  const onBasketClick = useCallback(() => latest().onBasketClick(latest().item), [latest]);
  const onArClick = useCallback(() => latest().onArClick(latest().item), [latest]);
  const open = useCallback(() => latest().onOpen(latest().item, latest().index), [latest]);
  return (
    <View
      role="group"
      aria-label={item.name}
      className={`productList.views.productItem.container${numberOfColumns}`}
      defaultStyle={index % numberOfColumns ? RIGHT_COLUMN : undefined}
    >
      <ShownProduct value={item}>
        <ProductScrollView
          product={item}
          numberOfColumns={numberOfColumns}
          navigateToDetail={open}
          onArClick={hasArModel(item) ? onArClick : undefined}
        />
        <ProductWords numberOfColumns={numberOfColumns} onPress={open} />
      </ShownProduct>
      <FavouriteAndBasketButtons
        isFavourite={Boolean(item.favourite)}
        numberOfColumns={numberOfColumns}
        onFavouriteClick={onFavouriteClick}
        onBasketClick={onBasketClick}
      />
    </View>
  );
});
