import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { ServiceContainer } from '@/framework/core/serviceContainer';
import { Colors } from '@/framework/ui/tokens';
import { pluginRegistry } from '@/plugins';

type Maps = typeof pluginRegistry.VoreltMaps;

/** The map of the store locator and of a product's stock. It fills its parent. */
export const StoreMap = (props: ComponentProps<Maps>) => (
  <pluginRegistry.VoreltMaps
    style={StyleSheet.absoluteFill}
    showsUserLocation
    showsMyLocationButton
    loadingEnabled
    loadingIndicatorColor={Colors.black}
    loadingBackgroundColor={Colors.white}
    {...props}
  />
);

export const StoreMarker = (props: Omit<ComponentProps<Maps['Marker']>, 'image'>) => (
  <pluginRegistry.VoreltMaps.Marker image={ServiceContainer.get('themeConfig').images.MARKER} tracksViewChanges {...props} />
);
