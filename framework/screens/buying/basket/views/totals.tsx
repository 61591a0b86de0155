import type { Amounts } from '@/framework/containers/basket/records';
import { texts } from '@/framework/core/locale/language';
import { ItemCount } from '@/framework/screens/buying/basket/ItemCount';
import { Price, Text } from '@/framework/ui/components';
import { View } from '@/framework/ui/kit';

export const SubTotalPrice = ({ amounts, quantity }: { amounts: Amounts; quantity: number }) => {
  const { BASKET_TOTAL } = texts().basket;
  return (
    <View className="basket.totalAmount.container">
      <View className="basket.totalAmount.labelWrapper">
        <Text className="basket.totalAmount.totalText">{BASKET_TOTAL}</Text>
        <ItemCount totalQuantity={quantity} className="basket.totalAmount.totalText" />
      </View>
      <Price price={amounts.getTotalProductAmount()} className="basket.totalAmount.priceText" />
    </View>
  );
};

export const SummaryTotalCount = ({ totalQuantity }: { totalQuantity: number }) => {
  const { BASKET_SUMMARY } = texts().basket;
  return (
    <View className="basket.views.summaryTotalCount.container">
      <Text className="basket.views.summaryTotalCount.label">{BASKET_SUMMARY}</Text>
      <ItemCount totalQuantity={totalQuantity} className="basket.views.summaryTotalCount.value" />
    </View>
  );
};

export const TotalPrice = ({ amounts }: { amounts: Amounts }) => (
  <View className="basket.views.totalPrice.container">
    <View className="basket.views.totalPrice.textContainer">
      <Text className="basket.views.totalPrice.label">{texts().basket.TOTAL}</Text>
      <Price price={amounts.getTotalAmount()} className="basket.views.totalPrice.value" />
    </View>
  </View>
);
