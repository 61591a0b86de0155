import { texts } from '@/framework/core/locale/language';
import { Text } from '@/framework/ui/components';
import { Button, Input, spoken, View } from '@/framework/ui/kit';
import { Colors } from '@/framework/ui/tokens';
import { type CodeFormProps, useCodeField } from './useCodeField';

const OPTIONS = { placeholderColor: Colors.primary };

export const CouponCode = (props: CodeFormProps) => {
  const { DISCOUNT_TEXT, APPLY } = texts().basket;
  const { field, apply } = useCodeField(props);

  return (
    <View className="basket.couponCode.container">
      <View className="basket.couponCode.couponInputWrapper">
        {!!field.value && (
          <View aria-hidden className="basket.couponCode.couponInputLabelWrapper">
            <Text className="basket.couponCode.couponInputLabelText">{DISCOUNT_TEXT}</Text>
          </View>
        )}
        <Input
          {...field}
          aria-label={spoken(DISCOUNT_TEXT)}
          placeholder={field.value ? '' : DISCOUNT_TEXT}
          className="basket.couponCode.couponInput"
          options={OPTIONS}
          onSubmitEditing={apply}
        />
      </View>
      <Button
        text={APPLY}
        className="basket.couponCode.couponBtnWrapper"
        textClassName="basket.couponCode.couponBtnText"
        onPress={apply}
      />
    </View>
  );
};
