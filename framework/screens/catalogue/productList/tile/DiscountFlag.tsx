import type { Product } from '@/framework/containers/productList/records';
import { Price, Text } from '@/framework/ui/components';
import { Icon, View } from '@/framework/ui/kit';
import type { Columns } from './columns';

interface Props {
  product: Pick<Product, 'brand' | 'currency'>;
  numberOfColumns: Columns;
}

/** The offers that lower a product's price in the basket. Their amounts are shown as the shop writes them. */
export const DiscountFlag = ({ product: { brand: offers, currency }, numberOfColumns }: Props) =>
  offers?.length ? (
    <View className="productList.views.discountFlag.container">
      {offers.map(({ label, listing_kwargs }, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the rows are reused for the next product
        <View key={place} className="productList.views.discountFlag.offerWrapper">
          <View className="productList.views.discountFlag.row">
            <Icon name="basket" className={`productList.views.discountFlag.icon${numberOfColumns}`} />
            <Text className={`productList.views.discountFlag.basketOfferText${numberOfColumns}`}>{label}</Text>
          </View>
          {listing_kwargs?.discounted_total_price ? (
            <Price
              className={`productList.views.discountFlag.discountedPriceText${numberOfColumns}`}
              price={listing_kwargs.discounted_total_price}
              currency={currency}
            />
          ) : null}
        </View>
      ))}
    </View>
  ) : null;
