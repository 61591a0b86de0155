import { useNavigation } from '@react-navigation/core';
import type { OrderItem } from '@/framework/containers/orders/records';
import { texts } from '@/framework/core/locale/language';
import { productPageParams } from '@/framework/screens/shared/productPageParams';
import { Price, Text } from '@/framework/ui/components';
import { Image, TouchableOpacity, View } from '@/framework/ui/kit';

const sheet = 'orders.views.detailItem';

export const DetailItem = ({ item }: { item: OrderItem }) => {
  const navigation = useNavigation();
  const { url, name, image, variants, currency } = item;
  const price = item.getPrice();
  return (
    <TouchableOpacity
      className={`${sheet}.container`}
      disabled={!url}
      onPress={() => url && navigation.navigate('ProductDetail', productPageParams({ url, name }))}
    >
      {/* The stand-in for a missing picture fills its parent. */}
      <View className={`${sheet}.itemImage`}>
        <Image source={{ uri: image }} className={`${sheet}.itemImage`} />
      </View>
      <View className={`${sheet}.infoContainer`}>
        {!!name && (
          <Text numberOfLines={2} className={`${sheet}.nameContent`}>
            {name}
          </Text>
        )}
        <View className={`${sheet}.variantContainer`}>
          {variants
            .filter(({ label }) => label)
            .map(({ staticTextKey, label }) => (
              <Text key={staticTextKey} className={`${sheet}.itemVariantText`} textParams={{ label }}>
                {texts().orderDetail[staticTextKey]}
              </Text>
            ))}
        </View>
        {!!price && <Price price={price} currency={currency.label} className={`${sheet}.price`} />}
      </View>
    </TouchableOpacity>
  );
};
