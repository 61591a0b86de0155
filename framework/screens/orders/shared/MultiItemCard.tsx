import { useNavigation } from '@react-navigation/core';
import { memo } from 'react';
import type { OldOrder } from '@/framework/containers/oldOrders/records';
import type { Order } from '@/framework/containers/orders/records';
import { joined } from '@/framework/core/formatting';
import { texts } from '@/framework/core/locale/language';
import { Text } from '@/framework/ui/components';
import { Button, Icon, Image, spoken, TouchableOpacity, View } from '@/framework/ui/kit';
import { Metrics } from '@/framework/ui/tokens';
import { dateInWords } from './dateInWords';
import { StatusMark } from './StatusMark';
import { trackingUrlOf } from './trackingUrlOf';

const SHEET = 'orders.views.multiItemCard';
const SHOWN_PICTURES = 2;

const Thumbnails = ({ items }: { items: { id: number; image?: string }[] }) => (
  <View className={`${SHEET}.imagesWrapper`}>
    {items.slice(0, SHOWN_PICTURES).map(({ id, image }, index) => (
      <View key={id} className={[`${SHEET}.itemImageWrapper`, index > 0 && `${SHEET}.mlMinus`]}>
        <Image source={{ uri: image }} className={`${SHEET}.itemImage`} />
      </View>
    ))}
    {items.length > SHOWN_PICTURES && (
      <View className={[`${SHEET}.itemImageWrapper`, `${SHEET}.mlMinus`, `${SHEET}.extraImg`]}>
        <Text className={`${SHEET}.extraImgText`} textParams={{ count: items.length - SHOWN_PICTURES }}>
          {texts().orders.EXTRA_IMAGE}
        </Text>
      </View>
    )}
  </View>
);

interface Props {
  order: Order | OldOrder;
  isOldOrder?: boolean;
}

/** One order of a list. Its header opens the detail. */
export const MultiItemCard = memo(({ order, isOldOrder = false }: Props) => {
  const navigation = useNavigation();
  const { NUMBER, ITEM_COUNT, CARGO, TRACKING } = texts().orders;
  const { id, number, status, items, createdDate, currency } = order;
  const name = `${spoken(NUMBER)} ${number}`;
  const amount = Number.parseFloat(String(order.amount));
  const webViewUrl = trackingUrlOf(order);

  const openDetail = () =>
    navigation.navigate(isOldOrder ? 'OldOrderDetail' : 'OrderDetail', { title: texts().orderDetail.PAGE_TITLE, orderId: id });

  return (
    <View role="group" aria-label={name} className={`${SHEET}.container`}>
      <TouchableOpacity className={`${SHEET}.orderHeader`} aria-label={joined(', ', status.label, name)} onPress={openDetail}>
        <View className={`${SHEET}.statusWrapper`}>
          <StatusMark code={status.value} className={`${SHEET}.statusLabelColor`} />
          <Text className={`${SHEET}.statusLabel`}>{status.label}</Text>
        </View>
        <Icon name="chevron-right" size={Metrics.icons.tiny} />
      </TouchableOpacity>
      <View className={`${SHEET}.contentWrapper`}>
        <View className={`${SHEET}.imgDateWrapper`}>
          <Thumbnails items={items} />
          <View className={`${SHEET}.dateWrapper`}>
            <Text className={`${SHEET}.dateText`}>{dateInWords(createdDate)}</Text>
            <Text className={`${SHEET}.dateText`} textParams={{ count: items.length }}>
              {ITEM_COUNT}
            </Text>
          </View>
        </View>
        {!Number.isNaN(amount) && <Text className={`${SHEET}.price`}>{`${amount.toFixed(2)} ${currency.label}`}</Text>}
      </View>
      {webViewUrl && (
        <View className={`${SHEET}.trackingButtonWrapper`}>
          <Button
            text={CARGO}
            iconName="Delivery-Truck"
            className={`${SHEET}.trackingButton`}
            textClassName={`${SHEET}.trackingButtonText`}
            iconClassName={`${SHEET}.trackingButtonIcon`}
            onPress={() => navigation.navigate('WebViewPages', { title: TRACKING, webViewUrl })}
          />
        </View>
      )}
    </View>
  );
});
