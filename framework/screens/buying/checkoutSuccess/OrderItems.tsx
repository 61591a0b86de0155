import type { CompletedOrder, OrderItem } from '@/framework/containers/checkout/records';
import { thumbnailImageUrl } from '@/framework/core/formatting';
import { texts } from '@/framework/core/locale/language';
import type { Translation } from '@/framework/core/locale/Translation';
import { Price, Text } from '@/framework/ui/components';
import { Image, View } from '@/framework/ui/kit';

const SHEET = 'checkoutSuccess.views.orderItems';

const Attribute = ({ name, label }: { name: Translation; label?: string }) =>
  label ? <Text className={`${SHEET}.attribute`}>{[name, ': ', label]}</Text> : null;

interface Props {
  orderItems: OrderItem[];
  currency?: CompletedOrder['currency'];
}

export const OrderItems = ({ orderItems, currency }: Props) => {
  const { PRODUCTS, ITEM_QUANTITY, COLOR, SIZE } = texts().checkout;
  return (
    <>
      <Text role="heading" className={`${SHEET}.sectionTitle`}>
        {PRODUCTS}
      </Text>
      <View role="list" className={`${SHEET}.itemsContainer`}>
        {orderItems.map(({ id, image, name, quantity, attributes, price }, place) => (
          <View
            key={id}
            role="listitem"
            className={[`${SHEET}.itemContainer`, place < orderItems.length - 1 && 'custom.spacing.mb20']}
          >
            <View className={`${SHEET}.productImage`}>
              <Image className={`${SHEET}.productImage`} source={{ uri: thumbnailImageUrl(image, 400, 400) }} />
            </View>
            <View className={`${SHEET}.itemInfoContainer`}>
              <Text className={`${SHEET}.productName`} numberOfLines={2}>
                {name}
              </Text>
              <Text className={`${SHEET}.quantity`} textParams={{ quantity }}>
                {ITEM_QUANTITY}
              </Text>
              <Attribute name={COLOR} label={attributes.color?.label} />
              <Attribute name={SIZE} label={attributes.size?.label} />
              <Price className={`${SHEET}.price`} price={price} currency={currency?.label} />
            </View>
          </View>
        ))}
      </View>
    </>
  );
};
