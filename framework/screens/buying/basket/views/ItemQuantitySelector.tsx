import { useState } from 'react';
import { texts } from '@/framework/core/locale/language';
import type { LineProps } from '@/framework/screens/buying/basket/line/LineProps';
import { Text } from '@/framework/ui/components';
import { Icon, TouchableOpacity, View } from '@/framework/ui/kit';
import { PickerModal } from './PickerModal';

const MOST_CHOICES = 15;

/** A line's quantity, picked from a list. */
export const ItemQuantitySelector = ({ product: { pk, quantity, stock, basketItem }, handleChangeQuantity }: LineProps) => {
  const { QUANTITY } = texts().basket;
  const [isOpen, setOpen] = useState(false);
  const choices = Array.from({ length: Math.min(stock, MOST_CHOICES) }, (_, place) => ({ value: place + 1 }));
  const disabled = choices.length <= 1;
  const disabledClass = disabled && 'basket.views.itemQuantitySelector.disabled';

  return (
    <View className="basket.views.itemQuantitySelector.container">
      <TouchableOpacity
        className="basket.views.itemQuantitySelector.pickerButtonContainer"
        aria-expanded={isOpen}
        disabled={disabled}
        onPress={() => setOpen(true)}
      >
        <Text className={['basket.views.itemQuantitySelector.pickerButtonText', disabledClass]}>
          {[QUANTITY, `: ${quantity}`]}
        </Text>
        <Icon name="down-arrow" className={['basket.views.itemQuantitySelector.pickerButtonIcon', disabledClass]} />
      </TouchableOpacity>
      <PickerModal
        visible={isOpen}
        title={QUANTITY}
        containerClassName="basket.views.itemQuantitySelector.pickerModalContainer"
        pickerItems={choices}
        handleModalVisibility={() => setOpen(false)}
        onItemPicked={({ value }) => {
          handleChangeQuantity(pk, value, basketItem);
          setOpen(false);
        }}
      />
    </View>
  );
};
