import { useNavigation } from '@react-navigation/core';
import type { OrderItem } from '@/framework/containers/orders/records';
import { texts } from '@/framework/core/locale/language';
import { productPageParams } from '@/framework/screens/shared/productPageParams';
import { Price, Text } from '@/framework/ui/components';
import { Image, TouchableOpacity, View } from '@/framework/ui/kit';

const SHEET = 'orders.views.detailItem';

export const DetailItem = ({ item }: { item: OrderItem }) => {
  const navigation = useNavigation();
  const { url, name, image, variants, currency } = item;
  const price = item.getPrice();
  return (
    <TouchableOpacity
      className={`${SHEET}.container`}
      disabled={!url}
      onPress={() => url && navigation.navigate('ProductDetail', productPageParams({ url, name }))}
    >
      {/* The stand-in for a missing picture fills its parent. */}
      <View className={`${SHEET}.itemImage`}>
        <Image source={{ uri: image }} className={`${SHEET}.itemImage`} />
      </View>
      <View className={`${SHEET}.infoContainer`}>
        {!!name && (
          <Text numberOfLines={2} className={`${SHEET}.nameContent`}>
            {name}
          </Text>
        )}
        <View className={`${SHEET}.variantContainer`}>
          {variants
            .filter(({ label }) => label)
            .map(({ staticTextKey, label }) => (
              <Text key={staticTextKey} className={`${SHEET}.itemVariantText`} textParams={{ label }}>
                {texts().orderDetail[staticTextKey]}
              </Text>
            ))}
        </View>
        {!!price && <Price price={price} currency={currency.label} className={`${SHEET}.price`} />}
      </View>
    </TouchableOpacity>
  );
};
