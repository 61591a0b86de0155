import type { Sheets, Style } from '@/framework/ui/styles';
import { Colors, Fonts, Metrics, startWindow } from '@/framework/ui/tokens';
import { centred, ends, row, spacedTitle, square, text } from '@/src/themes/looks';

const { screenWidth } = Metrics;

const picture = (width: number, height: number) => ({ width, height, backgroundColor: Colors.backgroundGray });
/** Over the pictures that it waits for: nothing moves when it goes. */
const spinnerOver = { ...centred, position: 'absolute', top: 0, left: 0, pointerEvents: 'none' } satisfies Style;
const acrossTop = { position: 'absolute', top: 0, left: 0, right: 0 } satisfies Style;

const caption = {
  titleContainer: { ...row, ...centred, marginTop: Metrics.baseMargin },
  title: { ...text('medium', Colors.textDark), flexShrink: 1, textAlign: 'center', marginRight: Metrics.smallMargin },
} satisfies Record<string, Style>;

const headline = (fontSize: number, letterSpacing: number, color?: string) => ({
  ...text(fontSize, color),
  ...spacedTitle(letterSpacing),
  fontFamily: Fonts.type.secondary,
  lineHeight: Fonts.lineHeight.h3,
});

const twinWidth = (screenWidth - Metrics.doubleSection) / 2;
const twinHeight = twinWidth * 1.4;
const singleWidth = screenWidth - 40;
const singleHeight = singleWidth * 0.45;
const tileWidth = (screenWidth - 60) / 3;
const videoWidth = startWindow.width - 20;

export const banners = {
  $rules_categories: {
    container: {
      paddingTop: Metrics.section,
      paddingBottom: Metrics.tripleBaseMargin,
      paddingHorizontal: Metrics.semiMargin,
      backgroundColor: Colors.background,
    },
    content: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
    title: { ...headline(25, 4), marginBottom: Metrics.smallMargin },
    itemWrapper: { width: tileWidth, paddingVertical: Metrics.semiMargin },
    imageWrapper: { width: tileWidth },
    spinner: { ...spinnerOver, top: Metrics.semiMargin, left: -Metrics.semiMargin, width: screenWidth, height: tileWidth },
    text: { ...text('small', Colors.textDark), textAlign: 'center', marginTop: Metrics.smallMargin },
  },
  $rules_homeBanner: {
    container: { marginVertical: Metrics.doubleBaseMargin },
    image: picture(screenWidth, 0.8 * screenWidth),
    titleWrapper: {
      ...acrossTop,
      ...ends,
      zIndex: 999,
      paddingVertical: Metrics.baseMargin,
      paddingHorizontal: Metrics.doubleBaseMargin,
      backgroundColor: '#F9F9F9',
    },
    title: { ...text('h4', Colors.textDark), flexShrink: 1, marginRight: Metrics.baseMargin },
    spinner: { ...centred, height: 0.8 * screenWidth },
    seeAllWrapper: row,
    seeAllText: { ...text('small', Colors.textDark), marginRight: Metrics.smallMargin },
  },
  $rules_landingPage: {
    imageWrapper: { marginTop: Metrics.doubleSemiMargin },
    imageTextContentWrapper: { ...acrossTop, ...centred, top: Metrics.doubleBaseMargin },
    image: picture(screenWidth, screenWidth / 0.6198347107438017),
    imageTitle: { ...text('h1', Colors.white), ...spacedTitle(5) },
    buttonWrapper: {
      marginTop: Metrics.doubleBaseMargin,
      paddingVertical: Metrics.baseMargin,
      paddingHorizontal: Metrics.doubleSemiMargin,
      borderWidth: 1,
    },
    buttonText: { ...text(Fonts.size.regular - 1, Colors.white), lineHeight: Fonts.lineHeight.regular },
    descriptionWrapper: { ...centred, padding: Metrics.doubleBaseMargin, paddingBottom: Metrics.tripleBaseMargin },
    title: { ...headline(Fonts.size.h4 + 2, 5, Colors.textDark), marginBottom: Metrics.baseMargin },
    description: { ...text('medium', Colors.textDark), textAlign: 'center' },
  },
  $rules_singleBanner: {
    // Least heights: a taller picture must not run into the next widget.
    container: { width: singleWidth, minHeight: singleHeight + 30, marginHorizontal: Metrics.doubleBaseMargin },
    content: { width: singleWidth, minHeight: singleHeight },
    spinner: { ...spinnerOver, width: singleWidth, height: singleHeight },
    ...caption,
  },
  $rules_textBanner: {
    spinner: { ...centred, width: screenWidth },
    label: { ...headline(Fonts.size.h4 - 1, 4), paddingVertical: Metrics.doubleBaseMargin },
  },
  $rules_textIconBanner: {
    container: { ...row, ...centred, minHeight: 40, paddingHorizontal: Metrics.baseMargin },
    icon: square(25),
    label: { ...text('h6'), flexShrink: 1, textAlign: 'center', paddingTop: 3, marginRight: Metrics.baseMargin },
  },
  $rules_twinBanner: {
    container: {
      flexDirection: 'row',
      justifyContent: 'space-between',
      paddingTop: Metrics.smallMargin,
      paddingBottom: Metrics.semiMargin,
      paddingHorizontal: Metrics.doubleBaseMargin,
    },
    spinner: { ...spinnerOver, right: 0, height: twinHeight + 15 },
    imageContainer: picture(twinWidth, twinHeight),
    image: { width: twinWidth, height: twinHeight },
    ...caption,
    titleContainer: { ...caption.titleContainer, width: twinWidth },
  },
  $rules_videoBanner: {
    container: { width: videoWidth, alignSelf: 'center', marginBottom: Metrics.baseMargin },
    titleWrapper: { ...row, ...centred, marginBottom: Metrics.smallMargin },
    title: { flexShrink: 1, paddingHorizontal: Metrics.smallMargin },
    titleLine: { flex: 1, height: 1, backgroundColor: '#dedede' },
    spinnerContainer: { ...centred, width: videoWidth },
    contentContainer: { width: videoWidth },
    videoTitleBox: centred,
    desc: { ...text('small', Colors.textDark), textAlign: 'center' },
  },
} satisfies Sheets;
