import { use } from 'react';
import type { Product } from '@/framework/containers/favouriteList/records';
import { Price, Text } from '@/framework/ui/components';
import { Icon, View } from '@/framework/ui/kit';
import { ShownFavourite } from './contexts';

const TILE = 'favouriteList.views.productItem';
const FLAG = 'favouriteList.views.discountFlag';

const DiscountFlag = ({ product: { offers, currency } }: { product: Product }) =>
  offers?.map(({ label, listing_kwargs }, place) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: the rows are reused for the next product
    <View key={place} className={`${FLAG}.container`}>
      <View className={`${FLAG}.labelRow`}>
        <Icon name="basket" className={`${FLAG}.basketIcon`} />
        <Text className={`${FLAG}.discountText`}>{label}</Text>
      </View>
      {listing_kwargs?.discounted_total_price ? (
        <Price
          className={[`${FLAG}.discountText`, `${FLAG}.biggerText`]}
          price={listing_kwargs.discounted_total_price}
          currency={currency}
          format={2}
        />
      ) : null}
    </View>
  ));

/** Name, prices and basket offers. A set has no price of its own to show. */
export const ProductWords = () => {
  const product = use(ShownFavourite);
  if (!product) return null;
  return (
    <>
      <Text className={`${TILE}.name`} numberOfLines={1}>
        {product.name}
      </Text>
      {!product.isCombine && (
        <View className={`${TILE}.priceRow`}>
          {product.hasDiscountOnPrice && <Price className={`${TILE}.retailPrice`} price={product.getRetailPrice()} />}
          {product.price ? <Price className={`${TILE}.price`} price={product.getPrice()} /> : null}
          <DiscountFlag product={product} />
        </View>
      )}
    </>
  );
};
