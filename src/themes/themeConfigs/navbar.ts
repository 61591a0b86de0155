export const navbar = {
  NAVBAR_CONFIGS: { logoPositionCenter: false, searchButtonVisible: false, headerIconColor: '#000000' },
  SEARCH_INPUT: { display: 'flex' },
  PROMOTION_TEXT_WRAPPER: { marginTop: 0, padding: 7, backgroundColor: '#DEDEDE' },
  PROMOTION_TEXT: { fontSize: 15, color: '#2F3032', fontPriority: 'primary', fontWeight: 'bold' },
  BARCODE_SCANNER: { display: 'flex', color: '#000000' },
  HEADER_TEXT: { fontSize: 15, fontPriority: 'primary', fontWeight: 'bold', color: '#000000' },
  BASKET_COUNT_WRAPPER: { backgroundColor: '#A80000' },
  SEARCH_INPUT_TEXT: {
    color: '#000000',
    fontSize: 15,
    fontPriority: 'primary',
    backgroundColor: '#f6f6f6',
    fontWeight: 'normal',
  },
  NAVBAR_ITEMS_CONTAINER: { shadow: false, backgroundColor: '#FFFFFF', borderBottomColor: '#DEDEDE' },
  BASKET_COUNT_TEXT: { fontSize: 12, color: '#FFFFFF', fontPriority: 'primary', fontWeight: 'normal' },
};
