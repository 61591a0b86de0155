import { StyleSheet } from 'react-native';
import { texts } from '@/framework/core/locale/language';
import { Page } from '@/framework/screens/shared/Page';
import { Text } from '@/framework/ui/components';
import { Header, Icon, View } from '@/framework/ui/kit';
import { pluginRegistry } from '@/plugins';
import type { BarcodeScannerScreen } from './useBarcodeScanner';

const { barcodeStyle } = StyleSheet.create({
  barcodeStyle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});

export const BarcodeScannerGrid = ({ permission, onBarCodeScanned }: BarcodeScannerScreen) => (
  <Page header={<Header excludeRight className="barcodeScanner.gridElements.barcodeHeader" />} pending={permission === 'asking'}>
    {permission === 'refused' && (
      <View className="barcodeScanner.gridElements.messageBox">
        <Text role="alert" className="barcodeScanner.gridElements.permissionText">
          {texts().barcodeScanner.BARCODE_PERMISSION_MESSAGE}
        </Text>
      </View>
    )}
    {permission === 'granted' && (
      <View className="barcodeScanner.gridElements.barcodeScannerWrapper">
        <pluginRegistry.VoreltBarcodeScanner style={barcodeStyle} onBarCodeScanned={onBarCodeScanned} />
        <Icon name="border" size={220} className="barcodeScanner.gridElements.barcodeScannerIndicator" />
      </View>
    )}
  </Page>
);
