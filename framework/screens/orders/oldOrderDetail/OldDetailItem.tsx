import type { OldOrderItem } from '@/framework/containers/oldOrders/records';
import { Price, Text } from '@/framework/ui/components';
import { Image, View } from '@/framework/ui/kit';

const SHEET = 'orders.views.oldDetailItem';

/** An old line names no currency, so its price takes the one that the shopper has selected. */
export const OldDetailItem = ({ item, isLast }: { item: OldOrderItem; isLast: boolean }) => {
  const price = item.getPrice();
  return (
    <>
      <View className={`${SHEET}.container`}>
        <View className={`${SHEET}.itemImageWrapper`}>
          {!!item.image && <Image source={{ uri: item.image }} className={`${SHEET}.itemImage`} />}
        </View>
        <View className={`${SHEET}.infoContainer`}>
          {!!item.name && (
            <Text numberOfLines={2} className={`${SHEET}.nameContent`}>
              {item.name}
            </Text>
          )}
          {!!price && <Price price={price} />}
        </View>
      </View>
      {!isLast && <View className={`${SHEET}.orderSeparator`} />}
    </>
  );
};
