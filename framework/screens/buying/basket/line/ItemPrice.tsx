import type { Product } from '@/framework/containers/basket/records';
import type { Amount } from '@/framework/core/formatting';
import { Price } from '@/framework/ui/components';
import { View } from '@/framework/ui/kit';

const getTotalAmount = (total: Amount, discount: Amount) => (Number(total) - Number(discount)).toFixed(2);

/** What all pieces of the line cost; with a discount that is struck through, beside what is left of it. */
export const ItemPrice = ({ product: { retailPrice, totalAmount, currency, basketItem } }: { product: Product }) => {
  const { discountAmount } = basketItem;
  return (
    <View className="basket.itemPrice.priceContainer">
      {!!retailPrice && (
        <Price
          price={totalAmount}
          format={2}
          currency={currency}
          className={discountAmount ? 'basket.itemPrice.text' : 'basket.itemPrice.defaultText'}
        />
      )}
      {!!discountAmount && !!totalAmount && (
        <Price
          price={getTotalAmount(totalAmount, discountAmount)}
          format={2}
          currency={currency}
          className="basket.itemRetailPrice.retailPriceText"
        />
      )}
    </View>
  );
};
