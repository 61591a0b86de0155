import type { Product } from '@/framework/containers/basket/records';
import { Language, texts } from '@/framework/core/locale/language';
import { Text } from '@/framework/ui/components';
import { Image, TouchableOpacity, View } from '@/framework/ui/kit';
import { ItemPrice } from './ItemPrice';
import { ItemQuantityButtons } from './ItemQuantityButtons';
import { ItemRemoveButton } from './ItemRemoveButton';
import type { LineProps } from './LineProps';

const NAME_SLOP = { top: 12, bottom: 12 };

const ItemName = ({ name, onPress }: { name: string; onPress: () => void }) => (
  <View className="basket.itemName.container">
    <TouchableOpacity role="link" hitSlop={NAME_SLOP} onPress={onPress}>
      <Text className="basket.itemName.text" numberOfLines={2}>
        {name}
      </Text>
    </TouchableOpacity>
  </View>
);

const ItemVariants = ({ variants }: Pick<Product, 'variants'>) => (
  <View className="basket.itemVariants.variantsContainer">
    {variants.map(({ staticTextKey, label }) => (
      <View key={staticTextKey} className="basket.itemVariants.variantContainer">
        {/* Some of these texts end in a blank, which would widen the gap that the class makes. */}
        <Text className="basket.itemVariants.variantText">{Language.translate(texts().basket[staticTextKey]).trimEnd()}</Text>
        <Text className="basket.itemVariants.variantText">{label}</Text>
      </View>
    ))}
  </View>
);

export const LineContent = ({ openProduct, ...line }: LineProps & { openProduct: (product: Product) => void }) => {
  const { product } = line;
  return (
    <View role="group" aria-label={product.name} className="basket.gridElements.basketItemContainer">
      {/* The stand-in for a missing picture fills its parent, so that one has the size. */}
      <View className="basket.gridElements.basketItemImg">
        <Image source={{ uri: product.image }} className="basket.itemImage.image" />
      </View>
      <View className="basket.gridElements.basketItemAttributes">
        <ItemName name={product.name} onPress={() => openProduct(product)} />
        {product.variants.length > 0 && <ItemVariants variants={product.variants} />}
        <ItemQuantityButtons {...line} />
        <ItemPrice product={product} />
      </View>
      <ItemRemoveButton {...line} />
    </View>
  );
};
