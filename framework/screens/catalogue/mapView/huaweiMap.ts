import type { ComponentType, PropsWithChildren } from 'react';
import type { Coordinates } from '@/framework/containers/markers/records';
import { pluginRegistry } from '@/plugins';

interface HuaweiMap {
  HMSMarker: ComponentType<PropsWithChildren<{ coordinate: Coordinates; icon: { uri?: string }; onClick: () => void }>>;
  HMSInfoWindow: ComponentType<PropsWithChildren>;
}

/** The map kit of editions for phones without Google's services. This edition has none. */
export const huaweiMap = () => {
  const registry: typeof pluginRegistry & { VoreltHuaweiMap?: HuaweiMap } = pluginRegistry;
  return registry.VoreltHuaweiMap;
};
