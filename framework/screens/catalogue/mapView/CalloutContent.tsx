import type { MapMarker } from '@/framework/containers/markers/records';
import { texts } from '@/framework/core/locale/language';
import { stockColour } from '@/framework/screens/catalogue/shared/stockColour';
import { Text } from '@/framework/ui/components';
import { type GlyphName, Icon, View } from '@/framework/ui/kit';

export interface CalloutContentProps {
  marker: MapMarker;
  /** Pieces of the product in this store, where that is known. */
  stock?: number | null;
}

const Line = ({ icon, children }: { icon: GlyphName; children?: string | null }) =>
  !!children && (
    <View className="mapView.gridElements.row">
      <Icon name={icon} className="mapView.gridElements.icon" />
      <Text className="mapView.gridElements.text">{children}</Text>
    </View>
  );

export const CalloutContent = ({ marker: { title, description, phoneNumber }, stock }: CalloutContentProps) => {
  const { GET_DIRECTIONS, STORE_NAME, STOCK_AMOUNT } = texts().product;
  return (
    <View className="mapView.gridElements.calloutContainer">
      <View className="mapView.gridElements.getDirectionWrapper">
        <Icon name="roadmap" className="mapView.gridElements.icon" />
        <Text className="mapView.gridElements.getDirectionText">{GET_DIRECTIONS}</Text>
      </View>
      <View className="mapView.gridElements.storeInfoWrapper">
        <Text className="productDetail.store.name" textParams={{ name: title }}>
          {STORE_NAME}
        </Text>
        <Line icon="pin">{description}</Line>
        <Line icon="phone">{phoneNumber}</Line>
        {stock != null && (
          <Text
            className={['mapView.gridElements.name', `mapView.gridElements.${stockColour(stock)}`]}
            textParams={{ stock: String(stock) }}
          >
            {STOCK_AMOUNT}
          </Text>
        )}
      </View>
    </View>
  );
};
