import { texts } from '@/framework/core/locale/language';
import { Text } from '@/framework/ui/components';
import { IconButton, type IconButtonProps, spoken, View } from '@/framework/ui/kit';

interface Props {
  stock?: number;
  quantity: number;
  onPress: (quantity: number) => void;
}

const SHEET = 'productDetail.quantityButtons';

const Step = (button: IconButtonProps) => (
  <IconButton
    {...button}
    className={[`${SHEET}.button`, button.disabled && `${SHEET}.buttonDisabled`]}
    iconClassName={[`${SHEET}.buttonIcon`, button.disabled && `${SHEET}.buttonIconDisabled`]}
  />
);

/** From one piece to all that the shop has; there is nothing to choose until it is known to have two. */
export const QuantityButtons = ({ stock = 0, quantity, onPress }: Props) => {
  if (stock <= 1) return null;

  const { QUANTITY_TITLE, QUANTITY_BUTTON_TEXT } = texts().product;
  return (
    <View className={`${SHEET}.container`}>
      {spoken(QUANTITY_TITLE) ? <Text className={`${SHEET}.title`}>{QUANTITY_TITLE}</Text> : null}
      <View className={`${SHEET}.buttonsContainer`}>
        <Step
          testID="quantityRemoveButton"
          icon="remove"
          label="−"
          disabled={quantity <= 1}
          onPress={() => onPress(quantity - 1)}
        />
        <View className={`${SHEET}.quantityTextContainer`}>
          <Text className={`${SHEET}.quantityTextContent`} aria-live="polite" textParams={{ quantity }}>
            {QUANTITY_BUTTON_TEXT}
          </Text>
        </View>
        <Step
          testID="quantityAddButton"
          icon="add"
          label="+"
          disabled={quantity >= stock}
          onPress={() => onPress(quantity + 1)}
        />
      </View>
    </View>
  );
};
