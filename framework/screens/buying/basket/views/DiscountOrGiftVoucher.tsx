import { texts } from '@/framework/core/locale/language';
import { type CodeFormProps, useCodeField } from '@/framework/screens/buying/basket/useCodeField';
import { Text } from '@/framework/ui/components';
import { Button, Input, spoken, View } from '@/framework/ui/kit';

/** The plainer form for a discount code. */
export const DiscountOrGiftVoucher = (props: CodeFormProps) => {
  const { DISCOUNT_TEXT: title, DISCOUNT_BUTTON: buttonText } = texts().basket;
  const { field, apply } = useCodeField(props);
  return (
    <View className="basket.views.discountOrGiftVoucher.container">
      <View className="basket.views.discountOrGiftVoucher.form">
        <Text className="basket.views.discountOrGiftVoucher.title">{title}</Text>
        <View className="basket.views.discountOrGiftVoucher.formContainer">
          <Input {...field} aria-label={spoken(title)} className="basket.views.discountOrGiftVoucher.input" />
          <Button
            text={buttonText}
            className="basket.views.discountOrGiftVoucher.button"
            textClassName="basket.views.discountOrGiftVoucher.buttonText"
            onPress={apply}
          />
        </View>
      </View>
    </View>
  );
};
