import { type BarcodeType, Camera, CameraView, type CameraViewProps, type PermissionResponse } from 'expo-camera';
import { StyleSheet } from 'react-native';

export interface Scan {
  type: string;
  data: string;
}

export interface LensProps extends Omit<CameraViewProps, 'onBarcodeScanned' | 'barcodeScannerSettings' | 'style' | 'children'> {
  barcodeTypes: BarcodeType[];
  /** Without it nothing is read. */
  onBarCodeScanned?: (scan: Scan) => void;
}

type Permission = Pick<PermissionResponse, 'granted' | 'canAskAgain'> & { status: `${PermissionResponse['status']}` };

export const Lens = ({ barcodeTypes, onBarCodeScanned, ...props }: LensProps) => (
  <CameraView
    style={StyleSheet.absoluteFill}
    barcodeScannerSettings={{ barcodeTypes }}
    onBarcodeScanned={onBarCodeScanned}
    {...props}
  />
);

export const getPermissionsAsync: () => Promise<Permission> = Camera.getCameraPermissionsAsync;
export const requestPermissionsAsync: () => Promise<Permission> = Camera.requestCameraPermissionsAsync;
export const scanFromURLAsync: (url: string, types?: BarcodeType[]) => Promise<Scan[]> = Camera.scanFromURLAsync;
