import type { CompletedOrder, OrderItem } from '@/framework/containers/checkout/records';
import { thumbnailImageUrl } from '@/framework/core/formatting';
import { texts } from '@/framework/core/locale/language';
import type { Translation } from '@/framework/core/locale/Translation';
import { Price, Text } from '@/framework/ui/components';
import { Image, View } from '@/framework/ui/kit';

const sheet = 'checkoutSuccess.views.orderItems';

const Attribute = ({ name, label }: { name: Translation; label?: string }) =>
  label ? <Text className={`${sheet}.attribute`}>{[name, ': ', label]}</Text> : null;

interface Props {
  orderItems: OrderItem[];
  currency?: CompletedOrder['currency'];
}

export const OrderItems = ({ orderItems, currency }: Props) => {
  const { PRODUCTS, ITEM_QUANTITY, COLOR, SIZE } = texts().checkout;
  return (
    <>
      <Text role="heading" className={`${sheet}.sectionTitle`}>
        {PRODUCTS}
      </Text>
      <View role="list" className={`${sheet}.itemsContainer`}>
        {orderItems.map(({ id, image, name, quantity, attributes, price }, place) => (
          <View
            key={id}
            role="listitem"
            className={[`${sheet}.itemContainer`, place < orderItems.length - 1 && 'custom.spacing.mb20']}
          >
            <View className={`${sheet}.productImage`}>
              <Image className={`${sheet}.productImage`} source={{ uri: thumbnailImageUrl(image, 400, 400) }} />
            </View>
            <View className={`${sheet}.itemInfoContainer`}>
              <Text className={`${sheet}.productName`} numberOfLines={2}>
                {name}
              </Text>
              <Text className={`${sheet}.quantity`} textParams={{ quantity }}>
                {ITEM_QUANTITY}
              </Text>
              <Attribute name={COLOR} label={attributes.color?.label} />
              <Attribute name={SIZE} label={attributes.size?.label} />
              <Price className={`${sheet}.price`} price={price} currency={currency?.label} />
            </View>
          </View>
        ))}
      </View>
    </>
  );
};
