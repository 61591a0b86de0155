import type { Amounts } from '@/framework/containers/basket/records';
import { texts } from '@/framework/core/language';
import { Price, Text } from '@/framework/ui/components';
import { View } from '@/framework/ui/kit';

export const SubTotalPrice = ({ amounts, quantity }: { amounts: Amounts; quantity: number }) => {
  const { BASKET_TOTAL, SUB_TOTAL_PRICE_PLURAL, SUB_TOTAL_PRICE_SINGULAR } = texts().basket;
  return (
    <View className="basket.totalAmount.container">
      <View className="basket.totalAmount.labelWrapper">
        <Text className="basket.totalAmount.totalText">{BASKET_TOTAL}</Text>
        <Text className="basket.totalAmount.totalText" textParams={{ quantity: String(quantity) }}>
          {quantity > 1 ? SUB_TOTAL_PRICE_PLURAL : SUB_TOTAL_PRICE_SINGULAR}
        </Text>
      </View>
      <Price price={amounts.getTotalProductAmount()} className="basket.totalAmount.priceText" />
    </View>
  );
};

export const SummaryTotalCount = ({ totalQuantity }: { totalQuantity: number }) => {
  const { SUMMARY_TOTAL_COUNT_LABEL, SUMMARY_TOTAL_COUNT_PLURAL, SUMMARY_TOTAL_COUNT_SINGULAR } = texts().basket;
  return (
    <View className="basket.views.summaryTotalCount.container">
      <Text className="basket.views.summaryTotalCount.label">{SUMMARY_TOTAL_COUNT_LABEL}</Text>
      <Text className="basket.views.summaryTotalCount.value" textParams={{ totalQuantity: String(totalQuantity) }}>
        {totalQuantity > 1 ? SUMMARY_TOTAL_COUNT_PLURAL : SUMMARY_TOTAL_COUNT_SINGULAR}
      </Text>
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
