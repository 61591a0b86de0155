import { memo } from 'react';
import type { Product } from '@/framework/containers/productDetail/records';
import { texts } from '@/framework/core/locale/language';
import { DiscountBadge, Text } from '@/framework/ui/components';
import { View } from '@/framework/ui/kit';
import { ProductOpportunity } from './ProductOpportunity';
import { Offers } from './prices/Offers';
import { ProductPrice, ProductRetailPrice } from './prices/ProductPrice';

/** What stands under the pictures: name, prices, offers, and whether any is left. */
export const ProductSummary = memo(({ product }: { product: Product }) => (
  <View className="custom.spacing.pl10">
    <View className="custom.spacing.mv10">
      <View className="productDetail.productTitle.titleContainer">
        <Text className="productDetail.productTitle.titleContent">{product.name}</Text>
      </View>
    </View>
    <ProductRetailPrice product={product} />
    <View className="productDetail.productPrice.offersAndPriceContainer">
      <ProductPrice product={product} isUndercut={Boolean(product.brand?.length)} />
      <Offers product={product} />
    </View>
    <DiscountBadge product={product} />
    <ProductOpportunity />
    {product.inStock === false && (
      <View className="productDetail.noStockInfo.noStockContainer">
        <Text className="productDetail.noStockInfo.noStockContent">{texts().product.NO_STOCK}</Text>
      </View>
    )}
  </View>
));
