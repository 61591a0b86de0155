import { Image } from 'react-native';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { StoreMarker } from '@/framework/screens/shared/StoreMap';
import { spoken } from '@/framework/ui/kit';
import { pluginRegistry } from '@/plugins';
import { CalloutContent, type CalloutContentProps } from './CalloutContent';
import { huaweiMap } from './huaweiMap';

export const StockMarker = ({ marker, stock, onPress }: CalloutContentProps & { onPress: () => void }) => {
  const content = <CalloutContent marker={marker} stock={stock} />;

  const huawei = huaweiMap();
  if (huawei) {
    const { uri } = Image.resolveAssetSource(ServiceContainer.get('themeConfig').images.MARKER);
    return (
      <huawei.HMSMarker coordinate={marker.coords} icon={{ uri }} onClick={onPress}>
        <huawei.HMSInfoWindow>{content}</huawei.HMSInfoWindow>
      </huawei.HMSMarker>
    );
  }

  const { Callout } = pluginRegistry.VoreltMaps;
  return (
    <StoreMarker coordinate={marker.coords} label={spoken(marker.title)}>
      <Callout tooltip onPress={onPress}>
        {content}
      </Callout>
    </StoreMarker>
  );
};
