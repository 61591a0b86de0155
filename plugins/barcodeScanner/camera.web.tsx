import { StyleSheet, TextInput, View } from 'react-native';
import { texts } from '@/framework/core/locale/language';
import { spoken } from '@/framework/ui/kit';
import { Colors, Fonts } from '@/framework/ui/tokens';

type Port = typeof import('./camera');

const styles = StyleSheet.create({
  lens: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.backgroundDark },
  // It lies inside the screen's aiming frame, and the caret shows the focus.
  field: {
    ...Fonts.style.medium,
    width: 130,
    height: 44,
    textAlign: 'center',
    color: Colors.white,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});

/** The camera's browser half fetches its decoder from another host, so here the code is typed and sent with Enter. */
export const Lens: Port['Lens'] = ({ onBarCodeScanned }) => {
  const label = spoken(texts().barcodeScanner.SCAN_BARCODE);
  const read = (data: string) => data && onBarCodeScanned?.({ type: 'ean13', data });
  return (
    <View style={styles.lens}>
      <TextInput
        aria-label={label}
        placeholder={label}
        placeholderTextColor={Colors.gray}
        autoFocus
        style={styles.field}
        onSubmitEditing={({ nativeEvent }) => read(nativeEvent.text.trim())}
      />
    </View>
  );
};

export const getPermissionsAsync: Port['getPermissionsAsync'] = async () => ({
  status: 'granted',
  granted: true,
  canAskAgain: true,
});
export const requestPermissionsAsync: Port['requestPermissionsAsync'] = getPermissionsAsync;
export const scanFromURLAsync: Port['scanFromURLAsync'] = () => Promise.reject(new Error('The browser reads no barcodes.'));
