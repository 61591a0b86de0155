import { useState } from 'react';
import { StoreMap, StoreMarker } from '@/framework/screens/shared/StoreMap';
import { View } from '@/framework/ui/kit';
import type { Region } from '@/plugins/maps';
import { keyOf, type Shop } from './requests';

const CustomMarkers = ({ data }: { data: Shop[] }) =>
  data.map((shop) => <StoreMarker key={keyOf(shop)} coordinate={shop.coords} label={shop.name} />);

export const ShopsMap = ({ shops, ...regions }: { shops: Shop[]; region?: Region; initialRegion: Region }) => {
  const [isReady, setReady] = useState(false);
  const onReady = () => setReady(true);
  return (
    <View className="stores.gridElements.mapContainer">
      <StoreMap {...regions} onLayout={onReady} onMapReady={onReady}>
        {isReady && <CustomMarkers data={shops} />}
      </StoreMap>
    </View>
  );
};
