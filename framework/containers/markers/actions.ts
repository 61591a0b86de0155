import { ContainerActions } from '@/framework/containers/shared/ContainerActions';
import { requestSteps } from '@/framework/containers/shared/requestSteps';
import { requireList } from '@/framework/containers/shared/requireField';
import { newest } from '@/framework/core/newest';
import { action } from '@/framework/core/store/types';

export class MapMarkerActions extends ContainerActions {
  private readonly markerLoads = newest();

  /** The stores within a kilometre of a position; with `nearest`, the nearest twenty however far. */
  fetchMarkers = (latitude: number, longitude: number, nearest?: boolean) => {
    const query = `format=json&latitude=${latitude}&longitude=${longitude}&radius=1&quantity=20${nearest ? '&nearest=true' : ''}`;
    return requestSteps({
      pending: action('FETCH_MARKER_PENDING'),
      request: async () => requireList(await this.request({ url: `${this.$urls.MAP_STORES}?${query}` }), 'results'),
      fulfilled: ({ results }) => action('FETCH_MARKER_FULLFILLED', { data: results, nearest }),
      rejected: (error) => action('FETCH_MARKER_REJECTED', { error }),
      only: this.markerLoads,
    });
  };
}
