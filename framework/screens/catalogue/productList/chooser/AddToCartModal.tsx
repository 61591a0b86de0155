import { useEffect, useEffectEvent } from 'react';
import type { Product } from '@/framework/containers/productList/records';
import { texts } from '@/framework/core/locale/language';
import { useVariantChooser } from '@/framework/screens/catalogue/shared/useVariantChooser';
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
import { VariantOptions } from './VariantOptions';

interface Props {
  product: Pick<Product, 'url' | 'name' | 'inStock'>;
  addToCart: (product: { pk: number }) => void;
  onClose: () => void;
}

const AROUND_BUTTON = hitSlopFor({ height: 40 });

/** The sheet that puts a listed product into the basket. Each opening starts without choices. */
export const AddToCartModal = ({ product: { url, name, inStock }, addToCart, onClose }: Props) => {
  const { groups, loading, load, choose, add } = useVariantChooser({ addToCart, onClose });
  const open = useEffectEvent(() => void load(url));
  useEffect(() => open(), []);

  const storesOnly = inStock === null;
  const buttonText = storesOnly ? texts().product.NO_STOCK : texts().product.ADD_TO_CART;
  return (
    <Modal transparent animationType="none" aria-label={name} onRequestClose={() => {}}>
      <View className="productList.views.addToCartModal.container">
        <TouchableOpacity
          aria-hidden
          focusable={false}
          className="productList.views.addToCartModal.closeModalButton"
          onPress={onClose}
        />
        <SafeArea edges={['bottom']} className="productList.views.addToCartModal.modalWrapper">
          <IconButton
            icon="close"
            label={texts().currency.CLOSE}
            className="productList.views.addToCartModal.closeIconWrapper"
            iconClassName="productList.views.addToCartModal.closeIcon"
            onPress={onClose}
          />
          <View className="productList.views.addToCartModal.content">
            <ScrollView>
              {groups.map((group) => (
                <VariantOptions
                  key={group.attribute_key}
                  group={group}
                  onChoose={({ value, product }) => choose(group.attribute_key, value, product.absolute_url)}
                />
              ))}
            </ScrollView>
            <TouchableOpacity
              aria-label={spoken(buttonText)}
              disabled={loading || storesOnly}
              hitSlop={AROUND_BUTTON}
              className="productList.views.addToCartModal.addToCartButton"
              onPress={add}
            >
              {loading ? (
                <Spinner color="#fff" />
              ) : (
                <>
                  <Icon name="add-to-cart" className="productList.views.addToCartModal.addToCartIcon" />
                  <Text className="productList.views.addToCartModal.addToCartButtonText">{buttonText}</Text>
                </>
              )}
            </TouchableOpacity>
            <Text className="productList.views.addToCartModal.productName">{name}</Text>
          </View>
        </SafeArea>
      </View>
    </Modal>
  );
};
