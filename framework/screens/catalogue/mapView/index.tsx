import { ScreenFactory, type ScreenProps } from '@/framework/screens/shared/ScreenFactory';
import { EmptyView } from '@/framework/ui/kit';
import { pluginRegistry } from '@/plugins';
import { huaweiMap } from './huaweiMap';
import { MapViewGrid } from './MapViewGrid';
import { useMapView } from './useMapView';

const StockMap = ScreenFactory(MapViewGrid, useMapView);

export const MapView = (screen: ScreenProps<'MapView'>) =>
  'VoreltLocation' in pluginRegistry || huaweiMap() ? <StockMap {...screen} /> : <EmptyView moduleName="vorelt-location" />;
