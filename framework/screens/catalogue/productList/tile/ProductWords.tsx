import { memo, use } from 'react';
import { Price, Text } from '@/framework/ui/components';
import { TouchableOpacity, View } from '@/framework/ui/kit';
import { ColorVariants } from './ColorVariants';
import type { Columns } from './columns';
import { ShownProduct } from './contexts';
import { DiscountFlag } from './DiscountFlag';

const Words = ({ numberOfColumns }: { numberOfColumns: Columns }) => {
  const item = use(ShownProduct);
  if (!item) return null;
  const { price, retailPrice, currency } = item;
  return (
    <>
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
      <ColorVariants swatches={item.swatches} numberOfColumns={numberOfColumns} />
    </>
  );
};

/** All that stands under the picture. */
export const ProductWords = memo(function ProductWords({
  numberOfColumns,
  onPress,
}: {
  numberOfColumns: Columns;
  onPress: () => void;
}) {
  return (
    <TouchableOpacity activeOpacity={1} onPress={onPress}>
      <Words numberOfColumns={numberOfColumns} />
    </TouchableOpacity>
  );
});
