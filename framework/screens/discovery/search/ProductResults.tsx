import { memo } from 'react';
import type { Product } from '@/framework/containers/search/records';
import { texts } from '@/framework/core/locale/language';
import { Price, Text } from '@/framework/ui/components';
import { FlatList, Image, TouchableOpacity, View } from '@/framework/ui/kit';

interface Props {
  entries: Product[];
  onPress: (product: Product) => void;
}

const Card = ({ product, onPress }: { product: Product } & Pick<Props, 'onPress'>) => (
  <TouchableOpacity className="search.views.productResults.resultItemContainer" onPress={() => onPress(product)}>
    {!!product.image && (
      <View className="search.views.productResults.imageWrapper">
        <Image source={{ uri: product.image }} className="search.views.productResults.image" />
      </View>
    )}
    <View className="search.views.productResults.productInfoWrapper">
      <Text className="search.views.productResults.resultItemText" numberOfLines={2}>
        {product.label}
      </Text>
      <Price className="search.views.productResults.price" price={product.price} format={2} />
    </View>
  </TouchableOpacity>
);

export const ProductResults = memo(function ProductResults({ entries, onPress }: Props) {
  return (
    <View className="search.views.productResults.productsResultContainer">
      <Text role="heading" className="search.views.productResults.resultTitle">
        {texts().search.PRODUCTS}
      </Text>
      <FlatList
        horizontal
        className="search.views.productResults.productsResultContainer"
        contentContainerClassName="custom.spacing.pl20"
        data={entries}
        renderItem={({ item }) => <Card product={item} onPress={onPress} />}
        // Most answers are replaced by the next before anybody swipes: only the nearest pictures are fetched.
        initialNumToRender={2}
        windowSize={3}
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
      />
    </View>
  );
});
