/** @jest-environment jsdom */
import { fireEvent, screen } from '@testing-library/react';
import { barcodeTypes } from '@/plugins/barcodeScanner/barcodeTypes';
import { Lens } from '@/plugins/barcodeScanner/camera';
import { renderScreen } from '@/tests/support/renderScreen';

test('the scanner is asked for the codes of goods that it knows, and for no square code', () => {
  expect(barcodeTypes).toEqual(['ean13', 'ean8', 'code39', 'code93', 'code128', 'itf14', 'codabar', 'upc_a', 'upc_e']);
});

test('in the browser a typed code counts as a scan, and an empty field as none', () => {
  const onBarCodeScanned = jest.fn();
  renderScreen(<Lens barcodeTypes={barcodeTypes} onBarCodeScanned={onBarCodeScanned} />);
  for (const value of ['', '8694210062501 ']) {
    fireEvent.change(screen.getByRole('textbox'), { target: { value } });
    fireEvent.keyDown(screen.getByRole('textbox'), { key: 'Enter' });
  }
  expect(onBarCodeScanned.mock.calls).toEqual([[{ type: 'ean13', data: '8694210062501' }]]);
});
