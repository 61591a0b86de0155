import type { Sheets, Style } from '@/framework/ui/styles';
import { Colors, Metrics, startWindow } from '@/framework/ui/tokens';
import { boldText, centred, dialog, ends, glyph, row, square, text, veil } from '@/src/themes/looks';
import { EDGE, HAIRLINE, oldPrice } from './common';

const { width } = startWindow;
const TINT = '#dcdcdc80';

const warning = {
  ...dialog,
  modalText: { ...text('medium', Colors.textDark), textAlign: 'center' },
  modalButtonText: text(16),
} satisfies Record<string, Style>;

const centredInfo = { ...text(15, '#000'), textAlign: 'center' } satisfies Style;

export const modals = {
  $rules_contentDrawer: {
    outofModal: { width: '20%', height: '100%' },
    modalContent: { width: '80%', height: '100%', borderWidth: 1, borderColor: '#d9d9d9d9', backgroundColor: Colors.white },
    modalCloseIconWrapper: { ...square(50), ...centred, alignSelf: 'flex-end' },
    modalCloseIcon: glyph(20, '#000'),
    itemsContainer: { flex: 1 },
    scrollView: { flexGrow: 1 },
    itemContainer: { ...ends, padding: Metrics.semiMargin },
    selectedItemContainer: { backgroundColor: TINT },
    itemInfoContainer: { ...row, flex: 1 },
    itemImageWrapper: { ...square(35), marginRight: Metrics.baseMargin },
    itemImage: { width: '100%', height: '100%', borderWidth: 1, borderColor: TINT },
    disabledItemImage: { opacity: 0.4 },
    itemPriceContainer: { alignItems: 'flex-end', marginLeft: Metrics.baseMargin },
    itemLabelText: { ...text(16, Colors.textDark), flexShrink: 1 },
    itemLabelTextDisabled: { color: '#999' },
    priceContent: { ...boldText(16, Colors.black), lineHeight: 22 },
    modalDisabledPrice: { color: '#999' },
    retailPriceContent: oldPrice,
  },
  $rules_error: warning,
  $rules_productAddedToFavourite: {
    ...warning,
    modalButtonSeparator: { width: '100%', height: 1, backgroundColor: HAIRLINE },
  },
  $rules_quickAddToCart: {
    modalContainer: veil('flex-end'),
    backdrop: { flex: 1, alignSelf: 'stretch' },
    modalContentWrapper: { alignSelf: 'stretch', alignItems: 'center' },
    modalContent: { width, borderTopLeftRadius: 10, borderTopRightRadius: 10, backgroundColor: Colors.white },
    product: { ...row, padding: EDGE, borderBottomWidth: 1, borderBottomColor: HAIRLINE },
    productImage: { width: 50, height: 80, marginRight: Metrics.semiMargin, backgroundColor: Colors.backgroundGray },
    productInfo: { flex: 1 },
    productName: { alignSelf: 'stretch' },
    productRetailPrice: { marginTop: Metrics.smallMargin },
    productRetailPriceContent: { ...oldPrice, fontFamily: 'primaryBold' },
    productPrice: { marginTop: Metrics.smallMargin },
    productDetailPriceContent: { ...boldText(20, Colors.black), lineHeight: 22 },
    variants: { flexDirection: 'row', flexWrap: 'wrap' },
    productNameText: text(15, Colors.black),
  },
  $rules_validation: warning,
  addedToCartModal: {
    $rules_modal: {
      modalContainer: veil('flex-start'),
      modalContent: {
        width: '100%',
        paddingTop: Metrics.tripleBaseMargin + Metrics.doubleSemiMargin,
        paddingBottom: Metrics.doubleSemiMargin,
        paddingHorizontal: 7.5,
        borderRadius: 10,
        backgroundColor: Colors.white,
      },
      contentWrapper: { ...row, ...centred },
      contentIcon: glyph(Metrics.icons.large),
      contentText: { ...text('normal'), flexShrink: 1, marginLeft: Metrics.semiMargin },
    },
    $rules_modalBasketButton: {
      buttonContainer: { padding: 10 },
    },
    $rules_modalCloseButton: {
      buttonContainer: {
        width: '100%',
        padding: Metrics.semiMargin,
        borderTopWidth: 1,
        borderBottomWidth: 1,
        borderColor: HAIRLINE,
      },
      buttonText: centredInfo,
    },
    $rules_modalInfo: {
      infoContent: centredInfo,
    },
    $rules_modalTitle: {
      titleContainer: { ...centred, padding: Metrics.baseMargin },
      titleContent: { ...boldText(20, Colors.textDark), lineHeight: 24 },
    },
  },
} satisfies Sheets;

export const modalsViews = {
  addedToCartModal: {
    $rules_modalHeader: {
      titleContainer: {
        ...ends,
        width: '100%',
        padding: Metrics.semiMargin,
        borderBottomWidth: 1,
        borderBottomColor: 'rgb(242,242,242)',
      },
      titleContent: { ...boldText(20, Colors.textDark), lineHeight: 30 },
      closeIcon: glyph(16),
    },
    $rules_modalInfo: {
      container: { flexDirection: 'row', padding: Metrics.semiMargin },
      infoContent: centredInfo,
      imageWrapper: { width: width / 3, height: width / 2 },
      image: { flex: 1, aspectRatio: 0.65 },
      contentContainer: { flex: 1, height: width / 2, justifyContent: 'space-between', marginLeft: Metrics.semiMargin },
      contentText: text(14, Colors.textDark),
      pricesContainer: row,
      priceContainer: { marginRight: Metrics.smallMargin },
      retailPriceItem: { ...text(14), textDecorationLine: 'line-through' },
      priceItem: text(14, Colors.textDark),
    },
  },
} satisfies Sheets;
