import { imageResize } from '@/framework/core/formatting';
import type { Sheets } from '@/framework/ui/styles';
import { Colors, Metrics, startWindow } from '@/framework/ui/tokens';
import { boldText, centred, ends, glyph, outlinedButton, row, square, text } from '@/src/themes/looks';

const imageSize = { width: 600, height: 454 };
const imageBox = imageResize(imageSize.width, imageSize.height, (startWindow.width - 40) * 0.4, 'w');

const swipePanel = { ...centred, width: 75, backgroundColor: '#f00' };
const price = text('normal', Colors.black);

export const lines = {
  $rules_basketItem: {
    container: { backgroundColor: Colors.white },
    swipeableContentContainer: swipePanel,
    swipeableContentIcon: glyph(30, '#fff'),
    swipeableContentText: text(16, '#fff'),
  },
  $rules_itemSwipableContent: { container: swipePanel, icon: glyph(30, '#fff'), text: text(16, '#000') },
  $rules_itemImage: {
    imageWrapper: {
      width: imageBox.width,
      aspectRatio: imageSize.width / imageSize.height,
      borderWidth: 1,
      borderColor: '#CCCCCC',
    },
    image: { width: '100%', height: '100%' },
  },
  $rules_itemName: { container: {}, text: text('medium', Colors.black) },
  $rules_itemBrand: { itemBrand: {}, itemBrandContent: boldText(14, '#000') },
  $rules_itemSku: { itemSku: {}, itemSkuContent: boldText(14, '#000') },
  $rules_itemVariants: {
    variantsContainer: {},
    variantContainer: { ...row, flexWrap: 'wrap' },
    variantText: { ...text('small'), marginRight: 3 },
  },
  $rules_itemPrice: {
    wrapper: row,
    priceContainer: { ...row, flexWrap: 'wrap' },
    text: { ...price, marginRight: Metrics.baseMargin, textDecorationLine: 'line-through' },
    defaultText: price,
  },
  $rules_itemRetailPrice: {
    priceWrapper: row,
    itemPrice: { ...text(14, '#9B9B9B'), textDecorationLine: 'line-through' },
    retailPriceText: text('normal', Colors.textGinger),
  },
  $rules_itemQuantityButtons: {
    buttonsContainer: row,
    button: { ...centred, ...square(28), backgroundColor: '#efefef' },
    disableButton: { borderColor: '#CCCCCC', backgroundColor: '#F6F6F6', opacity: 0.3 },
    buttonText: { ...boldText(18), textAlign: 'center' },
    textContainer: { ...centred, width: 40, height: 35 },
    text: text('normal'),
    icon: glyph(13, '#000'),
  },
  $rules_itemGiftNote: {
    container: { marginTop: Metrics.baseMargin },
    giftNoteContent: { paddingVertical: Metrics.baseMargin },
    giftToogleButton: ends,
    giftToogleButtonContent: row,
    giftNoteIcon: glyph(15),
    giftNoteInputContainer: { marginBottom: Metrics.baseMargin },
    giftNoteSubmitButton: outlinedButton,
    activeText: { color: '#FF0000' },
  },
} satisfies Sheets;
