import { useNavigation } from '@react-navigation/core';
import { texts } from '@/framework/core/locale/language';
import { openOutside } from '@/framework/core/platform/openOutside';
import { stockColour } from '@/framework/screens/catalogue/shared/stockColour';
import { Text } from '@/framework/ui/components';
import { type GlyphName, Icon, type TextContent, TouchableOpacity, View } from '@/framework/ui/kit';
import type { Store } from './storeStock';

const STREET_ZOOM = 15;

/** The two links stand 10 apart, so they reach for their room away from each other. */
const REACH = { phone: { top: 21, bottom: 5 }, map: { top: 5, bottom: 21 } } satisfies Partial<Record<GlyphName, object>>;

const Link = ({ icon, onPress, children }: { icon: keyof typeof REACH; onPress: () => void; children: TextContent }) => (
  <TouchableOpacity role="link" hitSlop={REACH[icon]} className="productDetail.store.row" onPress={onPress}>
    <Icon name={icon} className="productDetail.store.icon" />
    <Text decorationLine="underline" className="productDetail.store.text">
      {children}
    </Text>
  </TouchableOpacity>
);

/** `onLeave` comes before the map opens, which would lie under the list otherwise. */
export const StoreItem = ({
  store: { name, address, phone, stock, position },
  onLeave,
}: {
  store: Store;
  onLeave: () => void;
}) => {
  const navigation = useNavigation();
  const { STORE_NAME, SEE_ON_MAP, STOCK_AMOUNT } = texts().product;

  const openMap = () => {
    onLeave();
    navigation.navigate('MapView', {
      title: name,
      safelyTranslation: true,
      watchPosition: false,
      initialLatLong: position,
      zoom: STREET_ZOOM,
      stock,
    });
  };

  return (
    <View role="group" aria-label={name} className="productDetail.store.storeItem">
      {!!name && (
        <Text role="heading" className="productDetail.store.name" textParams={{ name }}>
          {STORE_NAME}
        </Text>
      )}
      {!!address && (
        <View className="productDetail.store.row">
          <Icon name="pin" className="productDetail.store.icon" />
          <Text className="productDetail.store.text">{address}</Text>
        </View>
      )}
      {!!phone && (
        <Link icon="phone" onPress={() => openOutside(`tel:${phone}`)}>
          {phone}
        </Link>
      )}
      {position && (
        <Link icon="map" onPress={openMap}>
          {SEE_ON_MAP}
        </Link>
      )}
      {stock !== undefined && (
        <Text
          className={['productDetail.store.name', `productDetail.store.${stockColour(stock)}`]}
          textParams={{ stock: String(stock) }}
        >
          {STOCK_AMOUNT}
        </Text>
      )}
    </View>
  );
};
