import type { Product } from '@/framework/containers/productList/records';
import { texts } from '@/framework/core/locale/language';
import { useVariantChooser } from '@/framework/screens/catalogue/shared/useVariantChooser';
import { VariantOptions } from '@/framework/screens/catalogue/shared/VariantOptions';
import { LoadFailure } from '@/framework/screens/shared/LoadFailure';
import { Text } from '@/framework/ui/components';
import {
  hitSlopFor,
  Icon,
  IconButton,
  Modal,
  SafeArea,
  ScrollView,
  Spinner,
  spoken,
  TouchableOpacity,
  View,
} from '@/framework/ui/kit';

interface Props {
  product: Pick<Product, 'url' | 'name' | 'inStock'>;
  addToCart: (product: { pk: number }) => Promise<unknown>;
  onClose: () => void;
}

const SHEET = 'productList.views.addToCartModal';
const OPTION_CLASSES = {
  title: `${SHEET}.variantText`,
  row: `${SHEET}.variantWrapper`,
  option: `${SHEET}.variantItem`,
  selectedOption: `${SHEET}.selectedVariantItem`,
  disabledOption: `${SHEET}.variantItemDisabled`,
  label: `${SHEET}.variantText`,
  selectedLabel: `${SHEET}.selectedVariantText`,
} as const;
const AROUND_BUTTON = hitSlopFor({ height: 40 });

/** The sheet that puts a listed product into the basket. Each opening starts without choices. */
export const AddToCartModal = ({ product: { url, name, inStock }, addToCart, onClose }: Props) => {
  const { groups, loading, hasFailed, choose, add } = useVariantChooser({ url, addToCart, onClose });

  const storesOnly = inStock === null;
  const buttonText = storesOnly ? texts().product.NO_STOCK : texts().product.ADD_TO_CART;
  return (
    <Modal transparent animationType="none" aria-label={name} onRequestClose={() => {}}>
      <View className={`${SHEET}.container`}>
        <TouchableOpacity aria-hidden focusable={false} className={`${SHEET}.closeModalButton`} onPress={onClose} />
        <SafeArea edges={['bottom']} className={`${SHEET}.modalWrapper`}>
          <IconButton
            icon="close"
            label={texts().currency.CLOSE}
            className={`${SHEET}.closeIconWrapper`}
            iconClassName={`${SHEET}.closeIcon`}
            onPress={onClose}
          />
          <View className={`${SHEET}.content`}>
            <ScrollView>
              {groups.map((group) => (
                <VariantOptions
                  key={group.key}
                  group={group}
                  classes={OPTION_CLASSES}
                  onChoose={(option) => choose(group.key, option.value, option.url)}
                />
              ))}
            </ScrollView>
            {hasFailed && <LoadFailure />}
            <TouchableOpacity
              aria-label={spoken(buttonText)}
              disabled={loading || storesOnly}
              hitSlop={AROUND_BUTTON}
              className={`${SHEET}.addToCartButton`}
              onPress={add}
            >
              {loading ? (
                <Spinner color="#fff" />
              ) : (
                <>
                  <Icon name="add-to-cart" className={`${SHEET}.addToCartIcon`} />
                  <Text className={`${SHEET}.addToCartButtonText`}>{buttonText}</Text>
                </>
              )}
            </TouchableOpacity>
            <Text className={`${SHEET}.productName`}>{name}</Text>
          </View>
        </SafeArea>
      </View>
    </Modal>
  );
};
