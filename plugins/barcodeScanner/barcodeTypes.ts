import type { BarcodeType } from 'expo-camera';

/** What the phone's scanner can read. */
export const BarCodeType: { [Type in BarcodeType]: Type } = {
  aztec: 'aztec',
  codabar: 'codabar',
  code39: 'code39',
  code93: 'code93',
  code128: 'code128',
  datamatrix: 'datamatrix',
  ean8: 'ean8',
  ean13: 'ean13',
  itf14: 'itf14',
  pdf417: 'pdf417',
  qr: 'qr',
  upc_a: 'upc_a',
  upc_e: 'upc_e',
};

/** What is printed on goods. The square codes beside it on a label name no product. */
const ON_GOODS = [
  'ean13',
  'ean8',
  'code39',
  'code39mod43',
  'code93',
  'code128',
  'code138',
  'itf14',
  'maxicode',
  'codabar',
  'interleaved2of5',
  'upc_a',
  'upc_e',
  'upc_ean',
];

/** The scanner refuses a list with a type that it doesn't know. */
export const barcodeTypes = ON_GOODS.filter((type): type is BarcodeType => type in BarCodeType);
