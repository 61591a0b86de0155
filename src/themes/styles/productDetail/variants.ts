import { colorImage } from '@/framework/screens/catalogue/productDetail/pageOptions';
import type { Sheets, Style } from '@/framework/ui/styles';
import { Colors, Fonts, Metrics, startWindow } from '@/framework/ui/tokens';
import { centred, row, square, text } from '@/src/themes/looks';
import { EDGE, HAIRLINE, WARNING_RED } from './common';

const UNUSABLE = '#D8D8D8';
const OUTLINE = '#858181';

const edges = { paddingHorizontal: EDGE };
const wrapping = { ...edges, flexDirection: 'row', flexWrap: 'wrap' } satisfies Style;
const reminder = { ...text(15, WARNING_RED), textAlign: 'left' } satisfies Style;

// The edge is kept by a group's parts, not by the group: a row of colours scrolls from side to side of the screen.
const plainGroup = {
  container: {
    width: '100%',
    paddingTop: EDGE,
    paddingBottom: Metrics.semiMargin,
    borderBottomWidth: 1,
    borderBottomColor: HAIRLINE,
  },
  title: { ...edges, ...text(14, Colors.black), marginBottom: Metrics.semiMargin },
  titleSeperator: { width: '95%', height: 0, backgroundColor: '#ddd' },
  validationTextContainer: { ...edges, marginBottom: Metrics.semiMargin },
  validationText: reminder,
} satisfies Record<string, Style>;

const outlinedButton = {
  ...centred,
  minWidth: 40,
  height: 40,
  paddingHorizontal: Metrics.baseMargin,
  marginRight: Metrics.semiMargin,
  marginBottom: Metrics.semiMargin,
  borderWidth: 1,
  borderColor: OUTLINE,
} satisfies Style;

const labelGroup = {
  ...plainGroup,
  buttonsContainer: { ...wrapping, paddingRight: Metrics.smallMargin },
  buttonContainer: outlinedButton,
  buttonContainerDisabled: { borderColor: UNUSABLE },
  buttonContainerSelected: { borderWidth: 2, borderColor: Colors.black },
  buttonText: text(14, OUTLINE),
  buttonTextDisabled: { color: UNUSABLE },
  buttonTextSelected: { color: Colors.black },
} satisfies Record<string, Style>;

export const variants = {
  $rules_colors: {
    ...plainGroup,
    container: { ...plainGroup.container, backgroundColor: '#FFF' },
    buttonsContainer: { ...row, paddingLeft: EDGE, paddingRight: Metrics.baseMargin, paddingBottom: Metrics.semiMargin },
    buttonContainer: { marginRight: Metrics.baseMargin },
    buttonImageContainer: { borderWidth: 1, borderColor: '#ddd' },
    buttonImageContainerDisabled: { opacity: 0.3 },
    buttonImageContainerSelected: { borderWidth: 3, borderColor: '#000' },
    buttonImage: { ...colorImage, backgroundColor: Colors.backgroundGray },
  },
  $rules_defaultVariant: labelGroup,
  $rules_modalVariant: {
    container: { width: '100%', padding: EDGE },
    variantContainer: row,
    variantImageContainer: {
      ...square(startWindow.width / 5),
      marginRight: Metrics.semiMargin,
      borderWidth: 3,
      borderColor: Colors.black,
    },
    variantImage: { width: '100%', aspectRatio: 1 },
    variantLabelContainer: { flex: 1 },
    variantLabelText: text(16, '#000'),
    variantButtonContainer: { minHeight: 44, justifyContent: 'center', marginLeft: Metrics.baseMargin },
    variantButtonText: { ...text(16, '#000'), textDecorationLine: 'underline' },
  },
  $rules_sizes: {
    ...labelGroup,
    // A circle, which a label like "160x220" stretches.
    buttonContainer: { ...outlinedButton, paddingHorizontal: 7, borderRadius: 20 },
    validationText: { color: WARNING_RED },
  },
  $rules_variants: {
    container: { flexGrow: 1, paddingTop: Metrics.baseMargin },
  },
} satisfies Sheets;

const pageGroup = {
  container: { paddingTop: Metrics.baseMargin },
  titleWrapper: { ...wrapping, marginBottom: Metrics.baseMargin },
  title: text(Fonts.size.regular - 1, Colors.black),
  validationTextContainer: { ...edges, marginBottom: Metrics.baseMargin },
  validationText: reminder,
} satisfies Record<string, Style>;

const chosenName = text(Fonts.size.regular - 1, Colors.textGinger);

export const variantsViews = {
  $rules_colors: {
    ...pageGroup,
    selectedColor: chosenName,
    buttonsContainer: { paddingLeft: EDGE, paddingRight: Metrics.baseMargin, paddingBottom: Metrics.baseMargin },
    buttonContainer: { marginRight: Metrics.baseMargin, borderRadius: 35 },
    buttonImageContainer: { padding: 2, borderRadius: 35, borderWidth: 1, borderColor: Colors.transparent },
    buttonImageContainerDisabled: { opacity: 0.3 },
    buttonImageContainerSelected: { borderColor: Colors.textDark },
    buttonImage: { ...square(35), borderRadius: 35, backgroundColor: Colors.backgroundGray },
    buttonImageTriangle: {},
  },
  $rules_sizes: {
    ...pageGroup,
    selectedSize: chosenName,
    sizeChart: text(Fonts.size.small),
    buttonsContainer: { ...wrapping, paddingRight: Metrics.baseMargin },
    // The border is always there, so that nothing moves when it shows.
    buttonContainer: {
      ...centred,
      minWidth: 40,
      padding: Metrics.baseMargin - 1,
      marginRight: Metrics.baseMargin,
      marginBottom: Metrics.baseMargin,
      borderWidth: 1,
      borderColor: Colors.transparent,
      backgroundColor: Colors.backgroundGray,
    },
    buttonContainerDisabled: { backgroundColor: '#f6f6f6' },
    buttonContainerSelected: { backgroundColor: Colors.background, borderColor: Colors.primary },
    buttonText: text('medium'),
    buttonTextDisabled: { opacity: 0.5, color: UNUSABLE },
  },
} satisfies Sheets;
