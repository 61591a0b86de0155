import type { Product } from '@/framework/containers/productDetail/records';
import { Price } from '@/framework/ui/components';
import { View } from '@/framework/ui/kit';

const SHEET = 'productDetail.productPrice';
const PLAIN = { box: `${SHEET}.priceContainer`, text: `${SHEET}.priceContent` } as const;
// These two classes bear each other's names.
const UNDERCUT = { box: `${SHEET}.priceContentWithOffers`, text: `${SHEET}.priceContainerWithOffers` } as const;

/** The selling price; struck through where an offer beside it undercuts it. */
export const ProductPrice = ({ product, isUndercut }: { product: Product; isUndercut?: boolean }) => {
  if (!product.price) return null;

  const { box, text } = isUndercut ? UNDERCUT : PLAIN;
  return (
    <View className={box}>
      <Price className={text} price={product.getPrice()} currency={product.currency} />
    </View>
  );
};

export const ProductRetailPrice = ({ product }: { product: Product }) =>
  product.hasDiscountOnPrice && (
    <View className="productDetail.productRetailPrice.priceContainer">
      <Price
        className="productDetail.productRetailPrice.priceContent"
        price={product.getRetailPrice()}
        currency={product.currency}
      />
    </View>
  );
