import { keySelectorMapper, read, readFields } from '@/framework/core/container/records';
import type { Json } from '@/framework/core/http/request';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import type { Coordinates, MapMarker } from './records';

export class MapMarkerMappers {
  protected readonly $mapMarkers = ServiceContainer.get('integrationMaps').mapMarkers;

  markerMapper(stores: Json[]): MapMarker[] {
    return stores.map((store) => ({
      ...readFields(store, this.$mapMarkers, {
        title: 'TITLE',
        description: 'DESCRIPTION',
        phoneNumber: 'PHONE_NUMBER',
        township: 'TOWNSHIP_NAME',
        storeHours: 'STORE_HOURS',
      }),
      coords: this.coordMapper(store),
      extraData: keySelectorMapper(store, this.$mapMarkers.EXTRA_DATA),
    }));
  }

  coordMapper(store: Json): Coordinates {
    const { LATITUDE, LONGITUDE } = this.$mapMarkers.COORDINATES;
    return { latitude: Number.parseFloat(read(store, LATITUDE)), longitude: Number.parseFloat(read(store, LONGITUDE)) };
  }
}
