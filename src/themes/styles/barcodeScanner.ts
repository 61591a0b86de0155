import type { Sheets } from '@/framework/ui/styles';
import { Colors, Metrics } from '@/framework/ui/tokens';
import { permissionNotice, row } from '@/src/themes/looks';

export const barcodeScanner = {
  $rules_gridElements: {
    barcodeScannerWrapper: { flex: 1 },
    messageBox: permissionNotice.box,
    permissionText: permissionNotice.text,
    barcodeHeader: { ...row, height: 50, paddingHorizontal: Metrics.baseMargin, backgroundColor: '#e8d4cd' },
    barcodeScannerIndicator: {
      position: 'absolute',
      bottom: '35%',
      alignSelf: 'center',
      color: Colors.white,
      pointerEvents: 'none',
    },
  },
} satisfies Sheets;
