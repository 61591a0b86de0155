import { container } from '@/framework/core/container/container';
import { MapMarkerActions } from './actions';
import { MapMarkerMappers } from './mappers';
import type { MapMarker } from './records';

const state = {
  /** True only until the first fetch starts: the map stays in view while the stores of a new position are asked for. */
  pending: true,
  error: {} as unknown,
  markers: [] as MapMarker[],
  /** How the held stores were asked for. */
  nearest: false as boolean | undefined,
};

/** The stores round a position on the map. */
export const markers = container({
  state,
  model: MapMarkerMappers,
  actions: MapMarkerActions,
  steps: {
    FETCH_MARKER_PENDING: { set: { pending: false } },
    FETCH_MARKER_FULLFILLED: { map: 'markerMapper', set: ({ data, nearest }) => ({ pending: false, markers: data, nearest }) },
    FETCH_MARKER_REJECTED: { set: ({ error }) => ({ pending: false, error }) },
  },
});
