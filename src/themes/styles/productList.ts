import { Platform } from 'react-native';
import { TILE } from '@/framework/screens/catalogue/productList/tile/columns';
import type { Sheets, Style } from '@/framework/ui/styles';
import { Colors, Fonts, Metrics, startWindow } from '@/framework/ui/tokens';
import { boldText, centred, circle, ends, filledButton, filledButtonText, glyph, row, square, text } from '@/src/themes/looks';
import { badgeImageHeight, badgeImageWidth } from './components';

const EDGE = Metrics.doubleBaseMargin;
const IMAGE_RATIO = 67 / 83;
const ONE_COLUMN = Metrics.screenWidth - 2 * EDGE;
const TWO_COLUMNS = (ONE_COLUMN - Metrics.semiMargin) / 2;

const arBadgeWidth = badgeImageWidth / 4;

const wrappingRow = { flexDirection: 'row', flexWrap: 'wrap' } satisfies Style;

// The tile

const picture = (width: number) =>
  ({ width, height: width / IMAGE_RATIO, overflow: 'hidden', backgroundColor: Colors.backgroundGray }) satisfies Style;
/** In one column the shop's picture is taller than its box, which cuts the foot: centred, it would lose the neck. */
const wholePicture1 = { height: (ONE_COLUMN * TILE[1].imageHeight) / TILE[1].imageWidth, flexShrink: 0 };
const pictureButton = (side: number) =>
  ({
    ...square(side),
    ...centred,
    marginBottom: 12,
    borderRadius: Metrics.buttonRadiusVariant,
    backgroundColor: 'rgba(255,255,255,0.7)',
  }) satisfies Style;
const offerText = (size: number) => ({ ...text(size, Colors.textGinger), lineHeight: 15, flexShrink: 1 });
const offerPrice = (size: number) => ({ ...offerText(size), fontFamily: Fonts.type.secondary, paddingTop: 3 });
const offerIcon = (size: number) => ({ ...glyph(size, Colors.textGinger), marginRight: 3 });

// Sorting and filtering

const tabButton = { ...row, ...centred, flex: 1, height: '100%' } satisfies Style;
const tabIcon = { ...glyph(Fonts.size.medium), marginRight: Metrics.smallMargin };
const separator = { height: 1, backgroundColor: '#DBDBDB' };
const panelCloseButton = { flex: 1, height: '100%', justifyContent: 'center' } satisfies Style;
const panelCloseIcon = { ...text('mediumSmallerVariant'), marginLeft: -3 };
const panelCount = { ...text('normalSmallerVariant'), minWidth: Metrics.isNarrow ? 80 : 110, paddingRight: Metrics.baseMargin };
const panel = {
  header: {
    ...row,
    height: Metrics.doubleSection,
    paddingHorizontal: EDGE,
    borderBottomWidth: 0.5,
    borderBottomColor: Colors.gray,
    backgroundColor: Colors.white,
  },
  title: text(Fonts.size.input),
  footer: {
    ...row,
    paddingHorizontal: EDGE,
    paddingTop: Metrics.baseMargin,
    paddingBottom: Metrics.platformIsIos ? 0 : Metrics.doubleBaseMargin,
    borderTopWidth: 0.3,
    borderTopColor: Colors.borderDark,
  },
  applyButton: { ...filledButton, flex: 1 },
  applyButtonText: { ...filledButtonText, letterSpacing: 0.4 },
} satisfies Record<string, Style>;
const choiceGaps = { marginRight: Metrics.baseMargin, marginBottom: Metrics.baseMargin };

export const productList = {
  $rules_gridElements: {
    container: { backgroundColor: Colors.background },
    productList: { flex: 1, marginHorizontal: Metrics.smallMargin },
    titleWithCountContainer: { ...row, flexShrink: 1 },
    titleWithCountContainerSubCategory: row,
    title: { ...text(18), lineHeight: 22 },
    countText: { ...text(18, Colors.grayVariant), lineHeight: 22, flexShrink: 0 },
    productListContentContainer: { marginHorizontal: Metrics.semiMargin, flexGrow: 1 },
    productListEmpty: { flex: 1 },
    contentScrollTopContainer: {
      ...square(50),
      ...centred,
      position: 'absolute',
      right: 0,
      bottom: 0,
      zIndex: 999,
      borderRadius: Metrics.buttonRadiusVariant,
      backgroundColor: Colors.black,
    },
    contentScrollTopIcon: glyph(Metrics.icons.medium, Colors.white),
    tabContainer: {
      ...row,
      justifyContent: 'space-around',
      height: 45,
      borderBottomWidth: 1,
      borderBottomColor: Colors.gray,
      backgroundColor: Colors.background,
    },
    tabDivider: { flex: 0.01, height: 25, backgroundColor: Colors.gray },
    categoryMenu: { minHeight: Metrics.baseMargin },
    gridIconContainer: { ...centred, width: 45, height: '100%' },
    gridIcon: glyph(Metrics.icons.small, Colors.black),
    viewText: { ...text(10), lineHeight: 15 },
    basketBadgeContainer: { height: '100%', justifyContent: 'center' },
    titleWithCountTitle: { flexShrink: 1 },
  },
  views: {
    $rules_addToCartModal: {
      container: { flex: 1, justifyContent: 'flex-end', backgroundColor: 'rgba(0, 0, 0, 0.5)' },
      closeModalButton: { flex: 1, width: '100%', backgroundColor: Colors.transparent },
      modalWrapper: { width: '100%', maxHeight: '85%', backgroundColor: Colors.white },
      content: { flexShrink: 1, padding: EDGE },
      closeIconWrapper: {
        ...square(30),
        ...centred,
        position: 'absolute',
        top: -15,
        right: 15,
        zIndex: 1,
        borderRadius: 10,
        backgroundColor: Colors.background,
      },
      closeIcon: glyph(Metrics.icons.tiny),
      addToCartButton: { ...filledButton, marginTop: Metrics.baseMargin, borderRadius: 10 },
      addToCartIcon: { ...glyph(Metrics.icons.small, Colors.white), marginRight: Metrics.baseMargin },
      addToCartButtonText: boldText('normal', Colors.white),
      basketIcon: glyph(Metrics.icons.small, Colors.white),
      variantWrapper: { ...wrappingRow, paddingBottom: Metrics.baseMargin, marginBottom: Metrics.smallMargin },
      variantItem: {
        ...centred,
        minWidth: 44,
        height: 36,
        marginTop: 8,
        marginRight: 8,
        paddingHorizontal: Metrics.baseMargin,
        borderWidth: 1,
        borderColor: Colors.primary,
        borderRadius: Metrics.radius,
        backgroundColor: Colors.background,
      },
      variantItemDisabled: { opacity: 0.3 },
      selectedVariantItem: { backgroundColor: Colors.primary },
      variantText: text(14),
      selectedVariantText: { color: Colors.white },
      productName: { ...text(Fonts.size.regular - 1), marginTop: Metrics.semiMargin, textAlign: 'center' },
    },
    $rules_arView: {
      arBadge: { position: 'absolute', bottom: 0, width: arBadgeWidth, aspectRatio: badgeImageWidth / badgeImageHeight },
    },
    $rules_categoryBanner: {
      container: { ...centred, width: Metrics.screenWidth, aspectRatio: 2.5, backgroundColor: Colors.backgroundGray },
      title: { ...text('normal'), marginBottom: Metrics.smallMargin },
      text: { ...text('medium'), marginHorizontal: Metrics.doubleSection, textAlign: 'center' },
    },
    $rules_categoryMenu: {
      container: { ...row, flexWrap: 'nowrap', paddingVertical: Metrics.baseMargin, paddingLeft: EDGE, paddingRight: 15 },
      menuItemContainer: {
        marginRight: Metrics.smallMargin,
        paddingVertical: 6,
        paddingHorizontal: Metrics.baseMargin,
        borderWidth: 1,
        borderColor: Colors.white,
        borderRadius: Metrics.radius,
        backgroundColor: '#e8e8e8',
      },
      activeMenuItemContainer: { borderColor: Colors.primary, backgroundColor: Colors.background },
      text: { ...text(14), lineHeight: 18 },
    },
    $rules_colorVariants: {
      container: { ...row, flexWrap: 'nowrap', marginTop: Metrics.baseMargin },
      image: { ...square(20), marginRight: Metrics.smallMargin, borderRadius: 20, backgroundColor: Colors.backgroundGray },
      text: text(13),
    },
    $rules_discountFlag: {
      container: {},
      offerWrapper: {
        ...wrappingRow,
        marginTop: Metrics.smallMargin,
        paddingLeft: Metrics.smallMargin,
        borderLeftWidth: 0.5,
        borderLeftColor: Colors.textDark,
      },
      row: { ...row, width: '100%' },
      basketOfferText1: offerText(13),
      basketOfferText2: offerText(10),
      discountedPriceText2: offerPrice(12),
      // Digits of this size need more than the line that they stand on.
      discountedPriceText1: { ...offerPrice(18), marginTop: 2, paddingBottom: 2 },
      icon1: offerIcon(15),
      icon2: offerIcon(12),
    },
    $rules_emptyList: {
      container: { ...centred, paddingTop: Metrics.screenHeight / 6 },
      emptyContent: { width: '80%' },
      emptyContentText: { ...boldText(18), lineHeight: 30, marginBottom: EDGE, textAlign: 'center' },
      currentFiltersContainer: {
        ...wrappingRow,
        justifyContent: 'center',
        width: '80%',
        paddingTop: Metrics.baseMargin,
        borderTopWidth: 1,
        borderTopColor: '#ddd',
      },
      selectedFiltersText: { ...text('medium'), marginTop: Metrics.tripleBaseMargin, marginBottom: Metrics.baseMargin },
      currentFilterWrapper: {
        ...row,
        height: 44,
        margin: Metrics.smallMargin,
        paddingHorizontal: Metrics.semiMargin,
        borderWidth: 1,
        borderColor: '#ddd',
      },
      currentFilterIcon: { ...glyph(12), marginLeft: Metrics.baseMargin },
    },
    $rules_favouriteAndBasketButtons: {
      container: { position: 'absolute', top: 0, right: 8, zIndex: 9999, paddingTop: 8 },
      button1: pictureButton(30),
      button2: pictureButton(22),
      icon1: glyph(17, '#9b9b9b'),
      icon2: glyph(13, '#9b9b9b'),
      favIconActive: { color: '#c54752' },
    },
    $rules_filter: {
      ...panel,
      headerBackIconWrapper: panelCloseButton,
      headerBackIcon: panelCloseIcon,
      // On a narrow phone the link pushes the title aside rather than break.
      headerRemoveFilterWrapper: { flex: 1, minWidth: 125, alignItems: 'flex-end' },
      headerRemoveFilterText: { ...text('normalSmallerVariant'), textAlign: 'right', textDecorationLine: 'underline' },
      content: { paddingBottom: EDGE },
      filterContainer: tabButton,
      filterIcon: tabIcon,
      resultCount: panelCount,
    },
    $rules_filterItem: {
      header: { ...row, height: 54, paddingHorizontal: EDGE },
      headerTitle: text('normalSmallerVariant'),
      headerIcon: {
        ...text('mediumSmallerVariant'),
        position: 'absolute',
        right: Metrics.doubleSemiMargin + Metrics.smallMargin,
        alignSelf: 'center',
      },
      choicesContainer: { paddingHorizontal: Metrics.semiMargin },
      choicesWrapper: { ...wrappingRow, marginLeft: 5, marginRight: -5, paddingBottom: Metrics.baseMargin },
      choiceWrapper: {
        ...centred,
        ...choiceGaps,
        minWidth: Metrics.doubleSection,
        paddingVertical: 8,
        paddingHorizontal: Metrics.semiMargin,
        borderWidth: 1,
        borderColor: Colors.gray,
        borderRadius: Metrics.doubleBaseMargin,
      },
      choiceWrapperActive: { borderColor: Colors.primary, backgroundColor: Colors.primary },
      choiceText: text('mediumSmallerVariant'),
      choiceTextActive: { color: Colors.white },
      nonVisibleChoice: { display: 'none' },
      expandHideText: { textDecorationLine: 'underline' },
      visualFilterWrapper: {
        ...circle(Metrics.doubleSemiMargin + Metrics.smallMargin),
        ...centred,
        ...choiceGaps,
        borderWidth: 1,
        borderColor: Colors.gray,
      },
      visualFilterWrapperActive: { borderColor: Colors.black },
      visualFilter: circle(Metrics.section + 2),
      separator,
    },
    $rules_priceRangeFilter: {
      // A browser would take a thumb that is pulled to the right for the swipe that leaves the page.
      container: { height: 70, marginHorizontal: EDGE, paddingTop: 21, ...Platform.select({ web: { touchAction: 'pan-y' } }) },
      thumb: { ...square(Metrics.doubleBaseMargin), borderRadius: 4, backgroundColor: Colors.primary },
      track: { height: 2.1 },
      rangeLabelContainer: {
        minWidth: Metrics.doubleBaseMargin,
        width: 100,
        marginLeft: -50,
        marginBottom: -4,
        alignItems: 'center',
      },
      rangeLabel: text('mediumSmallerVariant', '#1a1a1a'),
    },
    $rules_productItem: {
      container1: { width: ONE_COLUMN, marginBottom: Metrics.section },
      container2: { width: TWO_COLUMNS, marginRight: Metrics.semiMargin, marginBottom: Metrics.doubleBaseMargin },
      imageWrapper1: picture(ONE_COLUMN),
      imageWrapper2: picture(TWO_COLUMNS),
      wholePicture1,
      image: { aspectRatio: 1 },
      pricesContainer: { ...row, flexWrap: 'wrap', marginTop: Metrics.smallMargin },
      brand: boldText(14),
      name1: { ...text(16, Colors.black), marginTop: Metrics.baseMargin },
      name2: { ...text(13, Colors.black), marginTop: Metrics.baseMargin },
      price1: boldText(18, Colors.black),
      price2: { ...boldText(12, Colors.black), lineHeight: 15 },
      nonRetailPrice: text(12, '#fff'),
      retailPrice: {
        ...text(12, '#898C94'),
        lineHeight: 15,
        marginRight: Metrics.smallMargin,
        textDecorationLine: 'line-through',
      },
      noStock: text(12),
      closeIconWrapper: { position: 'absolute', right: 0, padding: 10 },
      closeIcon: glyph(20),
    },
    $rules_productSort: {
      ...panel,
      container: tabButton,
      icon: tabIcon,
      closeIconContainer: panelCloseButton,
      closeIcon: panelCloseIcon,
      scrollView: { paddingBottom: EDGE },
      sortItemContainer: { ...row, height: 54, marginHorizontal: EDGE },
      checkOuter: {
        ...square(Metrics.doubleBaseMargin),
        marginRight: Metrics.semiMargin,
        padding: 2,
        borderWidth: 1,
        borderColor: Colors.primary,
        borderRadius: Metrics.radiusFull,
      },
      checkInner: { width: '100%', height: '100%', borderRadius: Metrics.radiusFull, backgroundColor: Colors.primary },
      label: { ...text('normal'), fontSize: Fonts.size.input },
      separator,
      productCount: panelCount,
    },
    $rules_scrollViewIndicators: {
      dotsWrapper: { ...row, ...centred, position: 'absolute', right: 0, bottom: 10, left: 0, pointerEvents: 'none' },
      besideBadge: { left: arBadgeWidth },
      dot: { ...circle(6), marginHorizontal: 2, backgroundColor: Colors.white },
      activeDot: { backgroundColor: Colors.primary },
    },
    $rules_sortItem: {
      container: { ...ends, width: startWindow.width, padding: Metrics.semiMargin, backgroundColor: '#fff' },
      content: text(14, '#000'),
      separator: { borderBottomWidth: 1, borderBottomColor: '#e8e8e8' },
    },
    $rules_totalCount: {
      wrapper: { paddingHorizontal: EDGE, paddingVertical: Metrics.smallMargin },
      text: { ...text(13), textAlign: 'right' },
    },
  },
} satisfies Sheets;
