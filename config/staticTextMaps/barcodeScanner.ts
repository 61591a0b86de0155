export const barcodeScanner = {
  PAGE_TITLE: { tr: 'Barkod ile Ürün Ara', en: 'Search Product with Barcode' },
  SCAN_BARCODE: { tr: 'Barkod Okut', en: 'Scan Barcode' },
  BARCODE_PERMISSION_MESSAGE: {
    tr: 'Barkod okutabilmek için kameraya erişim izni vermeniz gerekmektedir.',
    en: 'You need to give camera permission to scan barcode.',
  },
  BARCODE_ERROR_MODAL_TITLE: { tr: 'Uyarı', en: 'Warning' },
  BARCODE_ERROR_MODAL_MESSAGE: { tr: 'Ürün Bulunamamıştır.', en: 'Product not found.' },
  BARCODE_ERROR_MODAL_BUTTON: { tr: 'Kapat', en: 'Close' },
  BUTTON_TITLE: { tr: 'Barkod Numarası ile Ara', en: 'Search with Barcode' },
  PLACEHOLDER: { tr: 'Barkod Numarası', en: 'Barcode Number' },
} as const;
