import { ScreenFactory } from '@/framework/screens/shared/ScreenFactory';
import { BarcodeScannerGrid } from './BarcodeScannerGrid';
import { useBarcodeScanner } from './useBarcodeScanner';

export const BarcodeScanner = ScreenFactory(BarcodeScannerGrid, useBarcodeScanner);
