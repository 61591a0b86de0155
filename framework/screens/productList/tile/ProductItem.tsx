import { memo, useCallback } from 'react';
import type { Product } from '@/framework/containers/productList/records';
import { Price, Text } from '@/framework/ui/components';
import { TouchableOpacity, useLatest, View } from '@/framework/ui/kit';
import { ColorVariants } from './ColorVariants';
import type { Columns } from './columns';
import { DiscountFlag } from './DiscountFlag';
import { FavouriteAndBasketButtons } from './FavouriteAndBasketButtons';
import { ProductScrollView } from './ProductScrollView';

interface Props {
  item: Product;
  index: number;
  numberOfColumns: Columns;
  favouritePending: boolean;
  onOpen: (product: Product, index: number) => void;
  onFavouriteClick: (product: Product) => void;
  onBasketClick: (product: Product) => void;
}

/** Two cells share the width evenly, so the gap between their tiles comes from each keeping to its own edge. */
const RIGHT_COLUMN = { alignSelf: 'flex-end', marginRight: 0 } as const;

/** One product of a list. The list reuses it for other products, so it keeps nothing that isn't tied to `item`. */
export const ProductItem = memo(function ProductItem(props: Props) {
  const { item, index, numberOfColumns, favouritePending, onOpen } = props;
  // With handlers that stay the same, the buttons needn't be drawn again for the next product.
  const latest = useLatest(props);
  const onFavouriteClick = useCallback(() => latest().onFavouriteClick(latest().item), [latest]);
  const onBasketClick = useCallback(() => latest().onBasketClick(latest().item), [latest]);
  const open = () => onOpen(item, index);
  const { price, retailPrice, currency } = item;
  return (
    <View
      role="group"
      aria-label={item.name}
      className={`productList.views.productItem.container${numberOfColumns}`}
      defaultStyle={index % numberOfColumns ? RIGHT_COLUMN : undefined}
    >
      <ProductScrollView product={item} numberOfColumns={numberOfColumns} navigateToDetail={open} />
      <TouchableOpacity activeOpacity={1} onPress={open}>
        <Text className={`productList.views.productItem.name${numberOfColumns}`} numberOfLines={1}>
          {item.name}
        </Text>
        {(!item.isCombine || item.priceShow) && (
          <View className="productList.views.productItem.pricesContainer">
            {retailPrice && retailPrice !== price ? (
              <Price className="productList.views.productItem.retailPrice" price={item.getRetailPrice()} currency={currency} />
            ) : null}
            {price ? (
              <Price
                className={`productList.views.productItem.price${numberOfColumns}`}
                price={item.getPrice()}
                currency={currency}
              />
            ) : null}
          </View>
        )}
        <DiscountFlag product={item} numberOfColumns={numberOfColumns} />
        <ColorVariants variants={item.attributes.variants} numberOfColumns={numberOfColumns} />
      </TouchableOpacity>
      <FavouriteAndBasketButtons
        isFavourite={Boolean(item.favourite)}
        favouritePending={favouritePending}
        numberOfColumns={numberOfColumns}
        onFavouriteClick={onFavouriteClick}
        onBasketClick={onBasketClick}
      />
    </View>
  );
});
