import { texts } from '@/framework/core/locale/language';
import { Text } from '@/framework/ui/components';
import { IconButton, type IconButtonProps, View } from '@/framework/ui/kit';
import type { LineProps } from './LineProps';

const Step = (props: Pick<IconButtonProps, 'icon' | 'label' | 'disabled' | 'onPress'>) => (
  <IconButton
    {...props}
    className={['basket.itemQuantityButtons.button', props.disabled && 'basket.itemQuantityButtons.disableButton']}
    iconClassName="basket.itemQuantityButtons.icon"
  />
);

/** Each press sends the quantity that is wanted, not a step: two presses before the response ask for the same. */
export const ItemQuantityButtons = ({ product: { pk, quantity, stock, basketItem }, handleChangeQuantity }: LineProps) => (
  <View className="basket.itemQuantityButtons.buttonsContainer">
    <Step icon="remove" label="−" disabled={quantity <= 1} onPress={() => handleChangeQuantity(pk, quantity - 1, basketItem)} />
    <View className="basket.itemQuantityButtons.textContainer">
      <Text aria-live="polite" className="basket.itemQuantityButtons.text" textParams={{ quantity }}>
        {texts().basket.QUANTITY_BUTTON_TEXT}
      </Text>
    </View>
    <Step
      icon="add"
      label="+"
      disabled={quantity === stock}
      // The stock may have fallen below what the basket holds.
      onPress={() => quantity < stock && handleChangeQuantity(pk, quantity + 1, basketItem)}
    />
  </View>
);
