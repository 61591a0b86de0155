import type { Sheets, Style } from '@/framework/ui/styles';
import { Colors, Fonts, Metrics, startWindow } from '@/framework/ui/tokens';
import { boldText, CLEAR_OF_RAISED_MESSAGING, centred, glyph, row, searchBar, square, text } from '@/src/themes/looks';

const TILE_WIDTH = startWindow.width / 2 - 27.5;
const IMAGE_RATIO = 80 / 99;
const HALF_SMALL_MARGIN = Metrics.smallMargin * 0.5;

const wrappingRow = { flexDirection: 'row', flexWrap: 'wrap' } satisfies Style;
const inCorner = { position: 'absolute', right: Metrics.baseMargin, bottom: Metrics.baseMargin, zIndex: 999 } satisfies Style;
const amount = { ...text(Fonts.size.small, Colors.black), lineHeight: 15, marginTop: HALF_SMALL_MARGIN };
const pictureButton = (top: number) =>
  ({
    position: 'absolute',
    top,
    right: Metrics.smallMargin,
    padding: Metrics.smallMargin,
    borderRadius: Metrics.radiusFull,
    backgroundColor: '#fff',
  }) satisfies Style;

export const favouriteList = {
  $rules_gridElements: {
    container: { backgroundColor: Colors.white },
    contentScrollTopContainer: {
      ...inCorner,
      padding: Metrics.baseMargin,
      borderRadius: Metrics.tripleBaseMargin,
      backgroundColor: Colors.black,
    },
    contentScrollTopIcon: glyph(Fonts.size.small, Colors.white),
    goToTopButton: { ...inCorner, ...square(Metrics.doubleSection), ...centred, backgroundColor: Colors.black },
    goToTopButtonIcon: glyph(Fonts.size.medium + 1, Colors.white),
    productList: { flex: 1, marginHorizontal: 12.5 },
    productListContentContainer: { flexGrow: 1, paddingBottom: CLEAR_OF_RAISED_MESSAGING - Metrics.navBarHeight },
    productListEmpty: { flex: 1 },
    ...searchBar,
  },
  $rules_navigation: {
    navigationContainer: {},
  },
  views: {
    $rules_colorVariants: {
      optionContainer: {
        ...square(Metrics.images.small),
        marginRight: 1.5,
        marginBottom: 1.5,
        padding: 1.5,
        borderWidth: 0.5,
        borderColor: Colors.transparent,
      },
      optionContainerSelected: { borderRadius: Metrics.radiusFull, borderWidth: 0.5, borderColor: Colors.textDark },
      hiddenContent: { display: 'none' },
      image: { width: '100%', aspectRatio: 1, borderRadius: Metrics.radiusFull, backgroundColor: Colors.backgroundGray },
      moreVariantsText: {
        ...text('mediumSmallerVariant'),
        marginLeft: Metrics.smallMargin,
        paddingTop: Metrics.platformIsIos ? 2 : 0,
      },
    },
    $rules_discountFlag: {
      container: {
        ...wrappingRow,
        alignItems: 'center',
        width: '100%',
        marginVertical: HALF_SMALL_MARGIN,
        paddingLeft: Metrics.smallMargin,
        borderLeftWidth: 1,
        borderLeftColor: Colors.black,
      },
      // A long label breaks beside its icon, not under it.
      labelRow: { flexDirection: 'row', maxWidth: '100%' },
      basketIcon: { ...glyph(Fonts.size.small, Colors.textGinger), marginTop: HALF_SMALL_MARGIN, marginRight: 3 },
      discountText: { ...text(Fonts.size.small - 1, Colors.textGinger), lineHeight: 15, flexShrink: 1 },
      biggerText: { fontSize: Fonts.size.small, fontFamily: Fonts.type.bold, marginLeft: 2 },
    },
    $rules_emptyList: {
      container: { flex: 1, alignItems: 'center', paddingTop: Metrics.doubleSection },
      iconPrimaryContainer: { marginTop: Metrics.semiMargin, padding: Metrics.smallMargin + 2 },
      iconSecondaryContainer: { position: 'absolute', top: 0, right: 0 },
      title: { ...text(Fonts.size.input), marginVertical: Metrics.section },
      content: {
        ...text('normalSmallerVariant'),
        ...Fonts.style.center,
        lineHeight: Fonts.lineHeight.regular + 3,
        paddingHorizontal: Metrics.tripleSemiMargin,
      },
    },
    $rules_productItem: {
      container: { width: TILE_WIDTH, marginTop: Metrics.baseMargin, marginHorizontal: Metrics.semiMargin / 2 },
      imageWrapper: { width: TILE_WIDTH, aspectRatio: IMAGE_RATIO, backgroundColor: Colors.backgroundGray },
      image: { aspectRatio: IMAGE_RATIO },
      // The text begins under the picture's edge.
      infoContainer: { flex: 1, marginHorizontal: -Metrics.smallMargin, padding: Metrics.smallMargin },
      brand: boldText(Fonts.size.medium, Colors.black),
      name: { ...text(Fonts.size.medium - 1, Colors.black), marginTop: Metrics.smallMargin },
      priceRow: { ...wrappingRow, alignItems: 'center', marginTop: HALF_SMALL_MARGIN },
      price: { ...amount, fontFamily: Fonts.type.bold, marginRight: 3 },
      retailPrice: { ...amount, color: '#898C94', marginRight: Metrics.smallMargin, textDecorationLine: 'line-through' },
      noStock: text(Fonts.size.small, Colors.grayDarkVariant),
      heartIconWrapper: pictureButton(Metrics.smallMargin),
      heartIcon: glyph(Fonts.size.medium + 1, Colors.red),
      addIconWrapper: pictureButton(Metrics.smallMargin + Metrics.doubleSemiMargin),
      addIcon: glyph(Fonts.size.medium + 1),
      bottomContainer: { ...row, marginTop: Metrics.smallMargin },
      variantsContainer: { ...wrappingRow, flexGrow: 1, flexShrink: 1 },
    },
    $rules_variantModal: {
      container: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
      closeArea: { flex: 1 },
      contentContainer: {
        maxHeight: '85%',
        padding: Metrics.section,
        borderTopLeftRadius: 10,
        borderTopRightRadius: 10,
        backgroundColor: Colors.white,
      },
      closeIconContainer: {
        position: 'absolute',
        top: -Metrics.semiMargin,
        right: Metrics.doubleBaseMargin,
        zIndex: 1,
        padding: Metrics.baseMargin,
        borderRadius: 10,
        backgroundColor: Colors.white,
      },
      closeIcon: glyph(Fonts.size.medium),
      variantLabel: text('medium'),
      optionsContainer: { ...wrappingRow, marginBottom: Metrics.semiMargin },
      optionContainer: {
        ...centred,
        minWidth: 44,
        minHeight: 36,
        marginTop: 8,
        marginRight: Metrics.semiMargin * 0.5,
        padding: Metrics.smallMargin,
        borderWidth: 1,
        borderColor: Colors.primary,
        borderRadius: 5,
        backgroundColor: Colors.white,
      },
      optionContainerDisabled: { borderColor: Colors.gray },
      optionContainerSelected: { borderColor: Colors.primary, backgroundColor: Colors.primary },
      optionLabel: { ...text('medium'), paddingHorizontal: Metrics.smallMargin },
      optionLabelSelected: { color: Colors.white },
      optionLabelDisabled: { color: Colors.gray },
      addToCartButton: {
        ...row,
        ...centred,
        marginTop: Metrics.baseMargin,
        paddingVertical: Metrics.semiMargin,
        borderRadius: 10,
        backgroundColor: Colors.primary,
      },
      addToCartIcon: { ...glyph(Metrics.icons.small, Colors.white), marginRight: Metrics.baseMargin },
      addToCartButtonText: boldText('normal', Colors.white),
      productNameContainer: { marginHorizontal: -Metrics.baseMargin, marginTop: Metrics.doubleBaseMargin },
      productName: { ...text('normal'), textAlign: 'center' },
    },
  },
} satisfies Sheets;
