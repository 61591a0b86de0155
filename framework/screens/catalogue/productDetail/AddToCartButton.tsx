import type { Product } from '@/framework/containers/productDetail/records';
import { texts } from '@/framework/core/locale/language';
import { Button, Spinner, View } from '@/framework/ui/kit';

interface Props {
  inStock: Product['inStock'];
  pending: boolean;
  onPress: () => void;
}

const SHEET = 'productDetail.views.addToCartButton';

export const AddToCartButton = ({ inStock, pending, onPress }: Props) => {
  const isStoresOnly = inStock === null;
  if (inStock !== true && !isStoresOnly) return null;

  const { ADD_TO_CART, ADD_TO_CART_DISABLED } = texts().product;
  return (
    <View className={`${SHEET}.buttonContainer`}>
      <Button
        text={isStoresOnly ? ADD_TO_CART_DISABLED : ADD_TO_CART}
        iconName="add-to-cart"
        className={`${SHEET}.button`}
        textClassName={`${SHEET}.buttonText`}
        iconClassName={`${SHEET}.icon`}
        disabledClassName={`${SHEET}.buttonDisable`}
        activeOpacity={0.95}
        disabled={pending || isStoresOnly}
        onPress={onPress}
      />
      {pending && <Spinner transparent color="black" />}
    </View>
  );
};
