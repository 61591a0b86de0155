import type { Sheets } from '@/framework/ui/styles';
import { ApplicationStyles, Colors, Fonts, Metrics } from '@/framework/ui/tokens';
import {
  boldText,
  CLEAR_OF_RAISED_MESSAGING,
  centred,
  circle,
  ends,
  filledButtonText,
  glyph,
  row,
  square,
  text,
} from '@/src/themes/looks';
import { general } from '@/src/themes/themeConfigs/general';
import { EDGE, HAIRLINE, WARNING_RED } from './common';

const STICKY_HEIGHT = 67;
const headerButton = { ...circle(40), ...centred, backgroundColor: Colors.background };
/** The block under the pictures has half of the edge itself. */
const inBlock = { marginLeft: Metrics.baseMargin, marginRight: EDGE };

export const page = {
  $rules_addToCartButton: {
    buttonContainer: { backgroundColor: Colors.transparent },
  },
  $rules_favouriteButton: {
    buttonContainer: headerButton,
    buttonContainerActive: { backgroundColor: Colors.background },
    buttonContent: glyph(22),
    buttonContentActive: { color: '#c54752' },
  },
  $rules_gridElements: {
    container: { backgroundColor: Colors.background },
    body: { flex: 1 },
    content: { paddingBottom: Metrics.doubleSemiMargin },
    contentFoot: { height: CLEAR_OF_RAISED_MESSAGING - STICKY_HEIGHT - Metrics.doubleSemiMargin },
    contentScrollTopContainer: {
      position: 'absolute',
      bottom: 10,
      right: 10,
      zIndex: 999,
      padding: Metrics.baseMargin,
      borderRadius: 40,
      backgroundColor: Colors.black,
    },
    contentScrollTopIcon: glyph(Fonts.size.small, Colors.white),
    favouriteAndShareContainer: row,
    pricesContainer: row,
    pricesContainerRow: { flexGrow: 1, marginRight: Metrics.smallMargin },
    // As high with one price as with two, so that the page doesn't jump from one variant to the next.
    stickyBottomArea: {
      ...ends,
      minHeight: STICKY_HEIGHT,
      paddingHorizontal: EDGE,
      paddingVertical: Metrics.smallMargin,
      borderTopWidth: 1,
      borderTopColor: Colors.borderLight,
    },
    stickyProductPrice: { ...text('h5', Colors.textDark), fontFamily: 'secondaryBold', textDecorationLine: 'line-through' },
    stickyDiscountPrice: { ...text('h5', Colors.textGinger), fontFamily: 'secondaryBold', letterSpacing: 1 },
  },
  $rules_navigation: {
    navigationContainer: {},
  },
  $rules_noStockInfo: {
    noStockContainer: { ...inBlock, marginTop: Metrics.semiMargin },
    noStockContent: { ...boldText(12, WARNING_RED), textAlign: 'left' },
  },
  $rules_opportunity: {
    container: {
      ...row,
      ...inBlock,
      marginTop: Metrics.baseMargin,
      // As high with two lines of text as while it is still empty.
      minHeight: 82,
      paddingVertical: Metrics.baseMargin,
      borderTopWidth: 1,
      borderBottomWidth: 1,
      borderColor: HAIRLINE,
    },
    text: { ...text(Fonts.size.regular, Colors.textDark), lineHeight: Fonts.lineHeight.h6 },
    imageWrapper: { ...square(Metrics.images.medium), marginRight: Metrics.baseMargin },
    image: square(Metrics.images.medium),
    textContainer: { width: '80%' },
  },
  $rules_productBrand: {
    brandContainer: inBlock,
    brandContent: boldText(16, Colors.black),
  },
  $rules_productSku: {
    skuContainer: { ...row, ...inBlock },
    skuLabelWrapper: { marginRight: Metrics.smallMargin },
    skuLabelContent: text(14),
    skuContent: text(14),
  },
  $rules_productTitle: {
    titleContainer: inBlock,
    titleContent: text('h5', Colors.black),
  },
  $rules_quantityButtons: {
    button: { ...square(40), ...centred, backgroundColor: Colors.backgroundGrayVariant },
    buttonDisabled: { backgroundColor: '#f6f6f6' },
    buttonIcon: glyph(Metrics.icons.tiny),
    buttonIconDisabled: { opacity: 0.5, color: '#D8D8D8' },
    buttonsContainer: row,
    container: {
      marginHorizontal: EDGE,
      paddingTop: Metrics.baseMargin,
      paddingBottom: Metrics.doubleBaseMargin,
      borderBottomWidth: 1,
      borderBottomColor: HAIRLINE,
    },
    // Wide enough for two digits: the plus button stays under the finger.
    quantityTextContainer: { ...centred, minWidth: 100, height: 40, paddingHorizontal: Metrics.baseMargin },
    quantityTextContent: text(Fonts.size.regular - 1, Colors.textDark),
    title: { ...text('medium', Colors.textDark), marginBottom: Metrics.baseMargin },
  },
  $rules_shareButton: {
    buttonContainer: { ...headerButton, marginLeft: Metrics.smallMargin },
    buttonContent: glyph(22),
  },
} satisfies Sheets;

/** What the longest price and the screen's edges take of the bar at the foot. */
const BESIDE_BUTTON = 190;

export const pageViews = {
  $rules_addToCartButton: {
    buttonContainer: {
      flexGrow: Metrics.isNarrow ? 2 : 0,
      flexShrink: 1,
      minWidth: Math.min(170, Metrics.screenWidth - BESIDE_BUTTON),
    },
    button: { flexDirection: 'row-reverse', ...ApplicationStyles.button, paddingHorizontal: Metrics.smallMargin },
    buttonText: { ...filledButtonText, flexShrink: 1, paddingLeft: 0, paddingRight: 0 },
    buttonDisable: { ...general.DISABLE_BUTTON },
    icon: { ...glyph(Metrics.icons.small, Colors.white), marginRight: Metrics.smallMargin },
  },
  $rules_favouriteButton: {
    buttonContainer: { marginRight: 50 },
    buttonContent: glyph(20, Colors.black),
    buttonContentActive: { color: '#FF0000' },
  },
} satisfies Sheets;
