import type { Product, Variant } from '@/framework/containers/productDetail/records';
import { texts } from '@/framework/core/locale/language';
import { productDetailComponentOptions } from '@/framework/screens/catalogue/productDetail/pageOptions';
import { Thumbnail } from '@/framework/screens/catalogue/productDetail/Thumbnail';
import type { OnSelect } from '@/framework/screens/catalogue/productDetail/variants/selector';
import { Variants } from '@/framework/screens/catalogue/productDetail/variants/Variants';
import { SnackBar } from '@/framework/screens/shared/SnackBar';
import { Price, Text } from '@/framework/ui/components';
import { Modal, SafeAreaInsets, spoken, TouchableOpacity, View } from '@/framework/ui/kit';

interface Props {
  product: Product;
  group: Variant;
  onVariantSelection: OnSelect;
  onClose: () => void;
}

const SHEET = 'productDetail.modals.quickAddToCart';

const ProductRow = ({ product }: { product: Product }) => (
  <View className={`${SHEET}.product`}>
    <Thumbnail
      testID="quick-add-to-cart-product-image"
      image={product.images[0]?.image}
      crop={productDetailComponentOptions.quickAddToCart.productImage}
      className={`${SHEET}.productImage`}
    />
    <View className={`${SHEET}.productInfo`}>
      <View className={`${SHEET}.productName`}>
        <Text className={`${SHEET}.productNameText`} numberOfLines={1}>
          {product.name}
        </Text>
      </View>
      {product.hasDiscountOnPrice && (
        <View testID="quick-add-to-cart-product-retail-price" className={`${SHEET}.productRetailPrice`}>
          <Price className={`${SHEET}.productRetailPriceContent`} price={product.getRetailPrice()} currency={product.currency} />
        </View>
      )}
      <View testID="quick-add-to-cart-product-price" className={`${SHEET}.productPrice`}>
        <Price className={`${SHEET}.productDetailPriceContent`} price={product.getPrice()} currency={product.currency} />
      </View>
    </View>
  </View>
);

/** Asks for one group that lacks a choice. There is nothing to confirm: the last choice itself adds the product. */
export const QuickAddToCart = ({ product, group, onVariantSelection, onClose }: Props) => {
  const { bottom } = SafeAreaInsets();
  return (
    <Modal transparent aria-label={product.name} onRequestClose={onClose}>
      <View className={`${SHEET}.modalContainer`}>
        <TouchableOpacity
          testID="quick-add-to-cart-modal-bg"
          aria-label={spoken(texts().currency.CLOSE)}
          className={`${SHEET}.backdrop`}
          onPress={onClose}
        />
        <View className={`${SHEET}.modalContentWrapper`}>
          <View className={`${SHEET}.modalContent`} defaultStyle={{ paddingBottom: bottom }}>
            <ProductRow product={product} />
            <View className={`${SHEET}.variants`}>
              <Variants variants={[group]} status="modal" onSelect={onVariantSelection} />
            </View>
          </View>
        </View>
      </View>
      <SnackBar />
    </Modal>
  );
};
