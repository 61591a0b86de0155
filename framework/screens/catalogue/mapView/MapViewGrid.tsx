import { Page } from '@/framework/screens/shared/Page';
import { StoreMap } from '@/framework/screens/shared/StoreMap';
import { Text } from '@/framework/ui/components';
import { TouchableOpacity, View } from '@/framework/ui/kit';
import { pluginRegistry } from '@/plugins';
import { CalloutContent } from './CalloutContent';
import { StockMarker } from './StockMarker';
import type { MapViewScreen } from './useMapView';

const Body = ({ errorMessage, markers, openedStore, stock, openDirections, ...map }: Omit<MapViewScreen, 'hasFailed'>) => {
  if (errorMessage) {
    return (
      <View className="mapView.gridElements.permissionTextContainer">
        <Text role="alert" className="mapView.gridElements.errorText">
          {errorMessage}
        </Text>
      </View>
    );
  }

  // Without a map the page would be blank, so the store's callout stands alone.
  if (!pluginRegistry.VoreltMaps.isAvailable()) {
    return (
      openedStore && (
        <TouchableOpacity role="link" className="custom.layout.alignCenter" onPress={() => openDirections(openedStore.coords)}>
          <CalloutContent marker={openedStore} stock={stock} />
        </TouchableOpacity>
      )
    );
  }

  return (
    <StoreMap {...map}>
      {markers.map((marker) => (
        <StockMarker
          // Two stores of one shopping centre share their position.
          key={[marker.coords.latitude, marker.coords.longitude, marker.title].join('&')}
          marker={marker}
          stock={marker === openedStore ? stock : undefined}
          onPress={() => openDirections(marker.coords)}
        />
      ))}
    </StoreMap>
  );
};

export const MapViewGrid = ({ hasFailed, ...screen }: MapViewScreen) => (
  <Page failed={hasFailed}>
    <Body {...screen} />
  </Page>
);
