import { Text } from '@/framework/ui/components';
import { Icon, TouchableOpacity, View } from '@/framework/ui/kit';
import type { Shop } from './requests';

const ICON_SIZE = 20;

export const ShopRow = ({ shop: { name, address, phoneNumber }, onPress }: { shop: Shop; onPress: () => void }) => (
  <TouchableOpacity className="stores.gridElements.store" onPress={onPress}>
    <Text>{name}</Text>
    {!!address && (
      <View className="stores.gridElements.storeAddressWrapper">
        <Icon name="pin" size={ICON_SIZE} />
        <Text className="stores.gridElements.storeAddress">{address}</Text>
      </View>
    )}
    {/* The wrapper stays without a number: its border ends the row. */}
    <View className="stores.gridElements.storePhoneWrapper">
      {!!phoneNumber && (
        <>
          <Icon name="phone" size={ICON_SIZE} />
          <Text className="stores.gridElements.storePhone">{phoneNumber}</Text>
        </>
      )}
    </View>
  </TouchableOpacity>
);
