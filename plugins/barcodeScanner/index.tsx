import type { BarcodeType } from 'expo-camera';
import { lazy, type ReactNode, Suspense } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { BarCodeType, barcodeTypes } from './barcodeTypes';
import type { LensProps } from './camera';

interface Props extends Partial<LensProps> {
  /** Without one the scanner fills its parent. */
  style?: StyleProp<ViewStyle>;
  /** Drawn over the camera's picture. */
  children?: ReactNode;
}

const camera = () => import('./camera');
const Lens = lazy(async () => ({ default: (await camera()).Lens }));

const BarcodeScanner = ({ style = StyleSheet.absoluteFill, children, ...props }: Props) => (
  <View style={style}>
    <Suspense>
      <Lens barcodeTypes={barcodeTypes} {...props} />
    </Suspense>
    {children}
  </View>
);

/** The view that reads barcodes. The camera's code is loaded when it is first needed. */
export const VoreltBarcodeScanner = Object.assign(BarcodeScanner, {
  getPermissionsAsync: async () => (await camera()).getPermissionsAsync(),
  requestPermissionsAsync: async () => (await camera()).requestPermissionsAsync(),
  scanFromURLAsync: async (url: string, types?: BarcodeType[]) => (await camera()).scanFromURLAsync(url, types),
  Constants: { BarCodeType },
});
