import { divIcon, type Map as Leaflet, type LocationEvent, marker } from 'leaflet';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { texts } from '@/framework/core/locale/language';
import { spoken, TouchableOpacity } from '@/framework/ui/kit';
import { Colors, Metrics } from '@/framework/ui/tokens';

const STREET_ZOOM = 15;

const disc = (side: number) =>
  ({ width: side, height: side, borderRadius: side / 2, alignItems: 'center', justifyContent: 'center' }) as const;

const styles = StyleSheet.create({
  button: {
    ...disc(44),
    position: 'absolute',
    top: Metrics.doubleBaseMargin,
    right: Metrics.doubleBaseMargin,
    backgroundColor: Colors.white,
  },
  ring: { ...disc(16), borderWidth: 2, borderColor: Colors.primary },
  centre: { ...disc(8), backgroundColor: Colors.primary },
});

/** The shopper's dot and the button that moves the map there. Only the button asks for the permission. */
export const UserLocation = ({ map, hasButton }: { map: Leaflet; hasButton?: boolean }) => {
  useEffect(() => {
    const icon = divIcon({ className: 'user-location', iconSize: [18, 18] });
    const dot = marker([0, 0], { icon, interactive: false, keyboard: false });
    const place = ({ latlng }: LocationEvent) => dot.setLatLng(latlng).addTo(map);
    map.on('locationfound', place);
    navigator.permissions?.query({ name: 'geolocation' }).then(({ state }) => state === 'granted' && map.locate());
    return () => void map.off('locationfound', place);
  }, [map]);

  return (
    hasButton && (
      <TouchableOpacity
        aria-label={spoken(texts().spokenOnly.MY_LOCATION)}
        defaultStyle={styles.button}
        onPress={() => map.locate({ setView: true, maxZoom: STREET_ZOOM })}
      >
        <View style={styles.ring}>
          <View style={styles.centre} />
        </View>
      </TouchableOpacity>
    )
  );
};
