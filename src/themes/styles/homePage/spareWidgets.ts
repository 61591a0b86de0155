import type { Sheets } from '@/framework/ui/styles';
import { Colors, Fonts, Metrics, startWindow } from '@/framework/ui/tokens';
import { boldText, centred, circle, ends, glyph, row, square, text } from '@/src/themes/looks';

const { width } = startWindow;
const chosenWidth = width - 20;
const frame = { borderWidth: 1, borderColor: '#555' };
const STORY = 79.9;

/** The sheets of widgets that this edition's home page doesn't use. */
export const spareWidgets = {
  $rules_chosenProduct: {
    widthContainer: { width: chosenWidth },
    subView: { ...centred, padding: Metrics.smallMargin },
    imageSize: square((chosenWidth - 21) / 2.1),
    productPrice: { ...frame, ...centred, padding: Metrics.smallMargin },
    container: { alignItems: 'center', marginBottom: Metrics.baseMargin },
    content: { ...frame, ...ends, flexWrap: 'wrap' },
    title: { fontFamily: Fonts.type.bold, color: '#FFF', textAlign: 'center' },
    productName: { ...text(12), textAlign: 'center' },
    productRetailPrice: { ...text(12), textDecorationLine: 'line-through' },
    currencyType: text(14),
    labelColor: { color: '#A80000' },
  },
  $rules_homeRecommendation: {
    container: { marginVertical: Metrics.doubleBaseMargin },
    titleWrapper: { ...centred, marginBottom: Metrics.baseMargin },
    title: { ...text(22, '#eb6262'), fontFamily: 'icomoon' },
    productSliderWrapper: row,
    productWrapper: { width: (width - 10 - 10.5) / 1.5, backgroundColor: '#fff' },
    productInformationWrapper: { padding: Metrics.baseMargin },
    noRightMargin: { marginRight: 0 },
    withRightMargin: { marginRight: 7 },
    discountWrapper: {
      position: 'absolute',
      top: 5,
      left: 5,
      zIndex: 100,
      padding: Metrics.smallMargin,
      borderRadius: 10,
      backgroundColor: '#cd0000',
    },
    productName: { ...text(14, Colors.textDark), lineHeight: 16, textAlign: 'center' },
    headerTitleText: text(25, 'red'),
    productSliderButton: { ...circle(40), ...centred, position: 'absolute', top: '50%', zIndex: 1, backgroundColor: '#e95151' },
    productSliderButtonLeft: { left: '2%' },
    productSliderButtonRight: { right: '2%' },
    productSliderIcon: { ...glyph(15, Colors.white), fontWeight: 'bold' },
    productSliderButtonDisabled: { backgroundColor: '#dd9090b3' },
    productNameWrapper: centred,
    productPriceWrapper: { ...centred, marginTop: 30 },
    productPrice: { ...boldText(14, Colors.textDark), position: 'absolute', bottom: 0, textAlign: 'center' },
    bottomTitleText: { ...text(14, '#000'), fontFamily: 'icomoon', textDecorationLine: 'underline' },
  },
  $rules_homeSwiper: {
    scrollViewContainer: { flex: 1 },
    scrollView: { flexGrow: 1 },
    page: { width },
    imageBackground: { width: '100%', height: '100%' },
    indicatorContainer: { ...row, ...centred, width: '100%', bottom: 20 },
    indicatorWrapper: { flex: 1, alignItems: 'center', maxWidth: 40 },
    indicator: { width: '90%', height: 2, backgroundColor: 'rgba(0,0,0,0.6)' },
    activeIndicator: { backgroundColor: 'rgba(255,255,255,0.6)' },
    texts: { ...centred, flex: 1 },
    title: { ...text(40), lineHeight: 49, textAlign: 'center' },
  },
  $rules_story: {
    scroll: { paddingHorizontal: Metrics.doubleBaseMargin },
    spinner: { ...centred, width, height: 100.1608695652174 },
    title: { ...row, marginBottom: Metrics.baseMargin },
    titleText: boldText(16, '#002b70'),
    icon: glyph(25, '#ecbb0f'),
    storyBtnWrapper: { width: STORY, marginRight: 25 },
    imageWrapper: square(STORY),
    image: { ...circle(STORY), resizeMode: 'stretch' },
    imageBottomText: { ...text(14), fontWeight: 'bold', textDecorationLine: 'underline', textAlign: 'center' },
  },
} satisfies Sheets;
