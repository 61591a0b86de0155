import type { Sheets } from '@/framework/ui/styles';

export const barcodeScanner = {
  $rules_gridElements: {
    barcodeScannerWrapper: {},
    messageBox: {},
    permissionText: {},
    barcodeHeader: {},
    barcodeScannerIndicator: {},
  },
} satisfies Sheets;
