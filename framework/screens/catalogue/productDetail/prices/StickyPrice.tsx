import type { Product } from '@/framework/containers/productDetail/records';
import { roundToNearestTen } from '@/framework/core/formatting';
import { Price } from '@/framework/ui/components';
import { View } from '@/framework/ui/kit';
import { ProductPrice } from './ProductPrice';

/** What the product will cost, beside the button that buys it. Only the first offer counts here. */
export const StickyPrice = ({ product }: { product: Product }) => {
  const total = product.brand?.[0]?.listing_kwargs?.discounted_total_price;
  return (
    <View className="productDetail.gridElements.pricesContainerRow">
      {total ? (
        <>
          <Price
            className="productDetail.gridElements.stickyProductPrice"
            price={product.price}
            format={1}
            currency={product.currency}
          />
          <Price className="productDetail.gridElements.stickyDiscountPrice" price={roundToNearestTen(total)} format={1} />
        </>
      ) : (
        <ProductPrice product={product} />
      )}
    </View>
  );
};
