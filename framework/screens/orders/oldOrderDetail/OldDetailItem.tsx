import type { OldOrderItem } from '@/framework/containers/oldOrders/records';
import { Price, Text } from '@/framework/ui/components';
import { Image, View } from '@/framework/ui/kit';

const sheet = 'orders.views.oldDetailItem';

/** An old line names no currency, so its price takes the one that the shopper has selected. */
export const OldDetailItem = ({ item, isLast }: { item: OldOrderItem; isLast: boolean }) => {
  const price = item.getPrice();
  return (
    <>
      <View className={`${sheet}.container`}>
        <View className={`${sheet}.itemImageWrapper`}>
          {!!item.image && <Image source={{ uri: item.image }} className={`${sheet}.itemImage`} />}
        </View>
        <View className={`${sheet}.infoContainer`}>
          {!!item.name && (
            <Text numberOfLines={2} className={`${sheet}.nameContent`}>
              {item.name}
            </Text>
          )}
          {!!price && <Price price={price} />}
        </View>
      </View>
      {!isLast && <View className={`${sheet}.orderSeparator`} />}
    </>
  );
};
