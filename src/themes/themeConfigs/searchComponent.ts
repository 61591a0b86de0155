export const searchComponent = {
  BARCODE_BUTTON_VISIBLE: true,
};
